import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { getEventTabsData } from '@/api/eventTabs';
import { NoMembers } from '@/community/components/members/NoMembers';
import { useMembers } from '@/community/components/members/useMembers';
import { type Member, membersSelector } from '@/community/memberSelectors';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Spinner } from '@/components/loaders/Spinner';
import { SearchHeader } from '@/components/search/SearchHeader';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { ATTENDEE_ITEM_HEIGHT, HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { RecyclingList } from '@/platform/recyclingList';

const keyOf = ({ id }: Member) => String(id);

/** The members of the community, to search and to page through. */
export function CommunityContent() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { SCREEN_WIDTH } = useOrientationChange();
  const people = useStoreSelector(membersSelector);
  const members = useMembers();
  const isBusy = members.isLoadingList || members.isRefreshing || members.isInfinite;

  const open = useCallback(
    ({ id }: Member) => navigation.navigate('AttendeePage', { attendeeId: id }),
    [navigation],
  );
  const renderItem = useCallback(
    ({ item }: { item: Member }) => <PersonListItemVesk person={item} onPress={open} />,
    [open],
  );

  return (
    <View style={styles.page}>
      <SearchHeader
        oneliner
        isHeaderShown
        searchTerm={members.query}
        updateSearchTerm={members.search}
        style={{ width: SCREEN_WIDTH - 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT }}
      />
      <RecyclingList
        data={people}
        renderItem={renderItem}
        keyExtractor={keyOf}
        estimatedItemSize={ATTENDEE_ITEM_HEIGHT}
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <PullToRefresh
            refreshing={members.isRefreshing}
            onRefresh={() => {
              dispatch(getEventTabsData());
              members.refresh();
            }}
          />
        }
        onEndReached={() => members.hasMore && !isBusy && networkValidator(members.fetchMore)}
        ListEmptyComponent={<NoMembers members={members} />}
        ListFooterComponent={
          members.isInfinite ? <Spinner containerStyle={styles.more} /> : undefined
        }
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  more: { height: 50 },
});
