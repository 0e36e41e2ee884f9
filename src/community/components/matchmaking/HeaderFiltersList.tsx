import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { setQueryArgs } from '@/community/actions';
import { queryArgsSelector } from '@/community/matchmakingSelectors';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { isFetching: boolean; style?: StyleProp<ViewStyle> };

/** The interests by which the community is narrowed. A press takes one away. */
export function HeaderFiltersList({ isFetching, style }: Props) {
  const dispatch = useStoreDispatch();
  const { mainTextColor, backgroundSkinColor } = useTheme().colors;
  const { filters } = useStoreSelector(queryArgsSelector);
  if (filters.length === 0) return null;

  const look = { backgroundColor: backgroundSkinColor, borderColor: mainTextColor };
  const remove = (removed: string) =>
    dispatch(setQueryArgs({ filters: filters.filter((interest) => interest !== removed) }));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
      contentContainerStyle={styles.chips}
    >
      {filters.map((interest) => (
        <VeskSecondaryButton
          key={interest}
          text={interest}
          iconName="close-line-vesk"
          iconLeft={false}
          textColor={mainTextColor}
          disabled={isFetching}
          disabledStyle={{ ...look, color: mainTextColor }}
          pressedDarken
          onPress={() => remove(interest)}
          style={look}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: {
    gap: 8,
    paddingTop: 4,
    paddingBottom: 12,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
