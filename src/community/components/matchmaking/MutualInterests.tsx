import { StyleSheet, View } from 'react-native';
import { userInterestsSelector } from '@/community/matchmakingSelectors';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { matchmakingCommunity } from '@/foundation/texts';
import { withOpacity } from '@/foundation/theme/colorTools';
import { ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** How many of somebody's interests the signed-in person shares. */
export function MutualInterests({ interests }: { interests: string[] }) {
  const color = useTheme().colors.mainTextColor;
  const own = useStoreSelector(userInterestsSelector);
  const count = interests.filter((interest) => own.includes(interest)).length;
  if (count === 0) return null;
  const { singleMutualInterests, multipleMutualInterests } = matchmakingCommunity;
  return (
    <View style={[styles.badge, { backgroundColor: withOpacity(color, 0.1) }]}>
      <CustomIcon name="match" size={ICON_SMALL_SIZE_CURRENT} color={color} />
      <Text style={[T81, { color }]}>
        {count} {count === 1 ? singleMutualInterests : multipleMutualInterests}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 24,
    marginTop: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
});
