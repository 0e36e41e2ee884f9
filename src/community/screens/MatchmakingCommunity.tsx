import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MatchedPerson } from '@/api/records/matchmaking';
import { CommunityListItem } from '@/community/components/matchmaking/CommunityListItem';
import { InterestsFilterModal } from '@/community/components/matchmaking/InterestsFilterModal';
import { MatchmakingSearchHeader } from '@/community/components/matchmaking/MatchmakingSearchHeader';
import { NoPeopleFound } from '@/community/components/matchmaking/NoPeopleFound';
import { PromoteUploadImageModal } from '@/community/components/matchmaking/PromoteUploadImageModal';
import { SortSheet } from '@/community/components/matchmaking/SortSheet';
import { usePeopleSearch } from '@/community/components/matchmaking/usePeopleSearch';
import {
  getImageUploadPromoShown,
  ifInterestsShownSelector,
  queryArgsSelector,
} from '@/community/matchmakingSelectors';
import { useGetProfileQuery } from '@/community/services/profileService';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { RecyclingList } from '@/platform/recyclingList';

const keyOf = ({ contactId }: MatchedPerson) => String(contactId);

/** What somebody is asked once in each event: first for interests, then for a picture. */
function Questions({ eventId }: { eventId: number }) {
  const wasAskedForInterests = useStoreSelector(ifInterestsShownSelector);
  const wasAskedForPicture = useStoreSelector(getImageUploadPromoShown);
  const { data: profile } = useGetProfileQuery({ eventId }, { refetchOnReconnect: true });
  if (!wasAskedForInterests) return <InterestsFilterModal />;
  return profile && !wasAskedForPicture ? <PromoteUploadImageModal /> : null;
}

function People() {
  const navigation = useAppNavigation();
  const queryArgs = useStoreSelector(queryArgsSelector);
  const [isSorting, setIsSorting] = useState(false);
  const { people, shownSearch, isFetching, isFetchingNextPage, ...search } = usePeopleSearch();

  const open = useCallback(
    ({ userProfileId, contactId }: MatchedPerson) =>
      navigation.navigate('MatchmakingAttendeeScreen', { userProfileId, contactId }),
    [navigation],
  );
  const renderItem = useCallback(
    ({ item }: { item: MatchedPerson }) => <CommunityListItem attendee={item} open={open} />,
    [open],
  );

  return (
    <>
      <MatchmakingSearchHeader
        initialQueryArgs={queryArgs}
        onSortPress={() => setIsSorting(!isSorting)}
        isFetching={isFetching}
      />
      <RecyclingList
        key={shownSearch} // each search begins at the top
        data={people}
        renderItem={renderItem}
        keyExtractor={keyOf}
        keyboardShouldPersistTaps="handled"
        refreshControl={<PullToRefresh onRefresh={search.refetch} />}
        onEndReached={() => search.hasNextPage && !isFetching && search.fetchNextPage()}
        ListEmptyComponent={<NoPeopleFound isLoading={isFetching} />}
        ListFooterComponent={
          isFetchingNextPage ? <Spinner containerStyle={styles.more} /> : undefined
        }
        contentContainerStyle={styles.list}
      />
      <SortSheet isVisible={isSorting} close={() => setIsSorting(false)} />
    </>
  );
}

/** The people of an event with matchmaking, for who is one of them. */
export function MatchmakingCommunity() {
  const eventId = useStoreSelector(eventIdSelector);
  const { backgroundSkinColor } = useTheme().colors;
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <View key={eventId} style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
        <People />
        <Questions eventId={eventId} />
      </View>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1 },
  more: { margin: 16 },
});
