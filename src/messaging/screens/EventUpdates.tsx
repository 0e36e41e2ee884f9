/*
 * Lists the event's updates from the store and reports them as read while the screen is in focus.
 * `useReading` does so on focus and again when the list changes, and leaving clears the deep link
 * data of the event's push. `Updates` itself loads only on a pull or a retry. When the list is
 * empty, `isKnown` and the state of the answer decide between a loader, a text that there is
 * nothing, and an offer to retry.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { updateMessagesAsRead } from '@/api/endpoints/messages';
import type { EventUpdate } from '@/api/records/messages';
import { EmptyList } from '@/components/lists/EmptyList';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, eventUpdates } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { getEventUpdates, removeEventUpdatesBadge } from '@/messaging/actions';
import { ListItem } from '@/messaging/components/updates/ListItem';
import { getCurrentEventUpdates } from '@/messaging/selectors';
import { RecyclingList } from '@/platform/recyclingList';

const keyOf = ({ id }: EventUpdate) => String(id);
/**
 * Defined outside the component, so the list gets the same function each time. As `ListItem` is
 * memoized, a row whose update object is unchanged isn't rendered again just because the list is.
 */
const renderItem = ({ item }: { item: EventUpdate }) => <ListItem update={item} />;

/** Whatever is listed while somebody looks counts as read. */
function useReading(eventId: number, updates: EventUpdate[]) {
  const dispatch = useStoreDispatch();
  // The callback has to be memoized, since `useFocusEffect` runs it again whenever it gets a new
  // function; an inline one would report the updates as read on each render. For the same reason
  // `updates` must stay the same array while nothing in it has changed.
  useFocusEffect(
    useCallback(() => {
      dispatch(removeEventUpdatesBadge());
      updateMessagesAsRead(updates);
      // Runs when the screen loses focus or unmounts, and also before each rerun, so a changed
      // list clears the deep link data too.
      return () => dispatch(clearDeepLinkData(PUSH_DEEP_LINK, eventId));
    }, [dispatch, eventId, updates]),
  );
}

function Updates() {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const eventId = useStoreSelector(eventIdSelector);
  const updates = useStoreSelector(getCurrentEventUpdates);
  const isKnown = useStoreSelector((state) => state.eventUpdates.isKnown);
  const answer = useStoreSelector((state) => getAnswerState(state, 'eventUpdates'));
  const isRefresh = useStoreSelector((state) => state.eventUpdates.isRefresh);
  // Only a pull passes true. The handlers below wrap the call in arrow functions, so nothing that
  // they are called with can land in `isPulled`.
  const load = (isPulled = false) => dispatch(getEventUpdates({ eventId, isRefresh: isPulled }));
  useReading(eventId, updates);

  // biome-ignore lint/correctness/useExhaustiveDependencies: fresh data doesn't make another view
  useEffect(() => {
    // Reported once per mount, with the event as it was at that moment.
    trackPageView(trackingActions.viewUpdatesPage, trackingTypes.eventGroup, event);
  }, []);

  // For an empty list, `isKnown` is looked at first: once it holds, the text that there are no
  // updates shows, even if a later answer is missing. Before that the loader shows, unless the
  // answer is "missing", and only then is a retry offered.
  return (
    <RecyclingList
      endsPage
      followsStart
      data={updates}
      renderItem={renderItem}
      keyExtractor={keyOf}
      refreshControl={<PullToRefresh refreshing={isRefresh} onRefresh={() => load(true)} />}
      ListEmptyComponent={
        isKnown || answer !== 'missing' ? (
          <EmptyList isLoading={!isKnown} title={eventUpdates.noEventUpdateVesk} />
        ) : (
          <RetryNotice title={eventUpdates.cannotLoad} onRetry={() => load()} />
        )
      }
      contentContainerStyle={styles.list}
    />
  );
}

/** What the organiser tells, and what happened to the person at the event. */
export const EventUpdates = () => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <Updates />
  </ErrorBoundaryWithNavigation>
);

/**
 * Growing to the full height gives the loader, the empty text and the retry notice the whole page,
 * and leaves the list room to be pulled even when it is short.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
