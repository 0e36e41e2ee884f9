import { StyleSheet, View } from 'react-native';
import { memberListSelector } from '@/community/memberSelectors';
import { searchMembers } from '@/community/services/members';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** For the first member, who meets nobody yet. */
function FirstMember() {
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const firstName = useStoreSelector((state) => state.userProfile.firstName);
  const { hi, first, firstEnd, invitation } = community.firstMember;
  return (
    <>
      <Text role="heading" style={[T40, styles.text, { color: colors.mainTitleColor }]}>
        {`${[hi, firstName].filter(Boolean).join(' ')}, ${first}\n${firstEnd}`}
      </Text>
      <Text style={[T71, styles.text, { color: colors.mainTextColor }]}>{invitation}</Text>
      <VeskPrimaryButton
        text={community.viewMyProfile}
        iconName="arrow-right-line-vesk"
        iconRight
        backgroundColor={colors.mainColor}
        borderColor={colors.mainColor}
        buttonTextColor={colors.buttonTextColor}
        onPress={() => navigation.navigate('UserProfile')}
      />
    </>
  );
}

function NothingFound() {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  return (
    <>
      <CustomIcon name="search-line-vesk" size={ICON_SIZE_CURRENT} color={mainTextColor} />
      <Text style={[T60, styles.text, { color: mainTitleColor }]}>{community.notFound}</Text>
      <Text style={[T71, styles.text, { color: mainTextColor }]}>{community.editQuery}</Text>
    </>
  );
}

/** In place of members. */
export function CommunityContentEmptyVesk() {
  const dispatch = useStoreDispatch();
  const { isShown, isMissing, isOnItsWay, query, shownQuery } =
    useStoreSelector(memberListSelector);
  const isOfSearch = !query && shownQuery; // which tells nothing of who is there
  if (!isShown || isOfSearch) {
    if (!isMissing || isOnItsWay) return <FirstLoad />;
    const retry = async () => dispatch(searchMembers(query));
    return <RetryNotice title={community.cannotLoad} onRetry={retry} />;
  }
  return (
    <View aria-live="polite" style={styles.page}>
      {query ? <NothingFound /> : <FirstMember />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: VERTICAL_MARGIN_CURRENT,
    marginTop: 4.5 * VERTICAL_MARGIN_CURRENT,
    marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  text: { textAlign: 'center' },
});
