import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureText } from '@/api/failures';
import type { MatchedPerson } from '@/api/records/matchmaking';
import {
  CommunityListItem,
  ITEM_HEIGHT,
} from '@/community/components/matchmaking/CommunityListItem';
import { InterestsFilterModal } from '@/community/components/matchmaking/InterestsFilterModal';
import { MatchmakingSearchHeader } from '@/community/components/matchmaking/MatchmakingSearchHeader';
import { PromoteUploadImageModal } from '@/community/components/matchmaking/PromoteUploadImageModal';
import { SortSheet } from '@/community/components/matchmaking/SortSheet';
import { usePeopleSearch } from '@/community/components/matchmaking/usePeopleSearch';
import {
  getImageUploadPromoShown,
  ifInterestsShownSelector,
  queryArgsSelector,
  userInterestsSelector,
} from '@/community/matchmakingSelectors';
import { useGetProfileQuery } from '@/community/services/profileService';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, matchmakingCommunity } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { RecyclingList } from '@/platform/recyclingList';

const keyOf = ({ contactId }: MatchedPerson) => String(contactId);

/** Why there are no people. */
function NoPeople({ failure, onRetry }: { failure: unknown; onRetry: () => Promise<unknown> }) {
  const { noSearchResults, noSearchResultsSub } = matchmakingCommunity;
  if (!failure) return <Notice hasPicture title={noSearchResults} text={noSearchResultsSub} />;
  return <RetryNotice title={failureText(failure)} onRetry={onRetry} />;
}

function People() {
  const navigation = useAppNavigation();
  const queryArgs = useStoreSelector(queryArgsSelector);
  const interests = useStoreSelector(userInterestsSelector);
  const [isSorting, setIsSorting] = useState(false);
  const { people, shownSearch, isFetching, isFetchingNextPage, ...search } = usePeopleSearch();

  const open = useCallback(
    ({ userProfileId, contactId }: MatchedPerson) =>
      navigation.navigate('MatchmakingAttendeeScreen', { userProfileId, contactId }),
    [navigation],
  );
  const renderItem = useCallback(
    ({ item }: { item: MatchedPerson }) => (
      <CommunityListItem attendee={item} ownInterests={interests} open={open} />
    ),
    [open, interests],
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
        followsStart
        renderItem={renderItem}
        keyExtractor={keyOf}
        estimatedItemSize={ITEM_HEIGHT}
        keyboardShouldPersistTaps="handled"
        refreshControl={<PullToRefresh onRefresh={search.refetch} />}
        onEndReached={() => search.hasNextPage && !isFetching && search.fetchNextPage()}
        ListEmptyComponent={
          isFetching && !search.failure ? (
            <FirstLoad />
          ) : (
            <NoPeople failure={search.failure} onRetry={search.refetch} />
          )
        }
        ListFooterComponent={
          isFetchingNextPage ? <Spinner containerStyle={styles.more} /> : undefined
        }
        contentContainerStyle={styles.list}
      />
      <SortSheet isVisible={isSorting} close={() => setIsSorting(false)} />
    </>
  );
}

/**
 * The people of an event with matchmaking, for who is one of them. They are asked for interests on
 * their first visit, and then for a picture.
 */
export function MatchmakingCommunity() {
  const { backgroundSkinColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const wasAskedForInterests = useStoreSelector(ifInterestsShownSelector);
  const wasAskedForPicture = useStoreSelector(getImageUploadPromoShown);
  const { data: profile, isLoading } = useGetProfileQuery({ eventId }, { skip: !eventId });
  const interests = useStoreSelector(userInterestsSelector);
  // The best matches are others once the interests are.
  const content = wasAskedForInterests ? (
    <People key={interests.join()} />
  ) : (
    <InterestsFilterModal />
  );
  // Before the profile is there, nobody knows whether the person is a member.
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <View key={eventId} style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
        {isLoading ? <FirstLoad /> : content}
        {wasAskedForInterests && profile && !wasAskedForPicture ? (
          <PromoteUploadImageModal />
        ) : null}
      </View>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  /** The last row clears the button that floats over the list. */
  list: { flexGrow: 1, paddingBottom: 88 },
  more: { margin: 16 },
});
