import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommunityContentEmptyVesk } from '@/community/components/members/CommunityContentEmptyVesk';
import {
  MemberSearch,
  MoreToCome,
  RefreshMembers,
} from '@/community/components/members/MemberListParts';
import { type Member, memberListSelector, membersSelector } from '@/community/memberSelectors';
import { fetchMoreMembers } from '@/community/services/members';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { ATTENDEE_ITEM_HEIGHT, HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { RecyclingList } from '@/platform/recyclingList';

const keyOf = ({ id }: Member) => String(id);
const withoutPhoto = (member: Member): Member => ({
  ...member,
  thumbnailUrl: undefined,
  thumbnailSet: undefined,
});

/** The members of the community, to search and to page through. */
export function CommunityContent() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { backgroundCardsColor } = useTheme().colors;
  const members = useStoreSelector(membersSelector);
  const shownQuery = useStoreSelector((state) => memberListSelector(state).shownQuery);

  const open = useCallback(
    ({ id }: Member) => navigation.navigate('AttendeePage', { attendeeId: id }),
    [navigation],
  );
  const renderItem = useCallback(
    ({ item, isBrief }: { item: Member; isBrief?: boolean }) => (
      <PersonListItemVesk
        person={isBrief ? withoutPhoto(item) : item}
        onPress={open}
        lineColor={backgroundCardsColor}
      />
    ),
    [open, backgroundCardsColor],
  );

  // All around the rows follows the store by itself, so that only other members draw the list anew.
  return (
    <View style={styles.page}>
      <MemberSearch />
      <RecyclingList
        key={shownQuery} // each search begins at the top
        data={members}
        renderItem={renderItem}
        keyExtractor={keyOf}
        canBeBrief
        estimatedItemSize={ATTENDEE_ITEM_HEIGHT}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={<RefreshMembers />}
        onEndReached={() => dispatch(fetchMoreMembers())}
        ListEmptyComponent={<CommunityContentEmptyVesk />}
        ListFooterComponent={<MoreToCome />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
