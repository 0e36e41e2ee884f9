/*
 * Lists the meeting invitations that wait for the person's answer. The meetings of the open event
 * come from a query, are narrowed by filterPendingInvites with the person's own id, and feed both
 * the list and the count in the header. With no invitations, the list shows a first load, a
 * failure with a retry, or a notice that there are none. Pulling to refresh and the retry share
 * one function.
 */
import { StyleSheet, View } from 'react-native';
import { failureText } from '@/api/failures';
import { personSelector } from '@/community/selectors';
import { BackButton } from '@/components/headers/BackButton';
import { CustomHeader } from '@/components/headers/CustomHeader';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, pendingResponse } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { CountedTitle } from '@/meetings/components/invites/CountedTitle';
import { PendingInvitesListItem } from '@/meetings/components/invites/PendingInvitesListItem';
import { filterPendingInvites } from '@/meetings/meetingList';
import { useGetMeetingsQuery } from '@/meetings/services/meetingsApi';
import type { TimedMeeting } from '@/meetings/types';
import { RecyclingList } from '@/platform/recyclingList';

/**
 * List keys have to be text.
 */
const keyOf = ({ id }: TimedMeeting) => String(id);
/**
 * Defined outside the component, so that the list gets the same function at every render.
 */
const renderItem = ({ item }: { item: TimedMeeting }) => (
  <View style={styles.item}>
    <PendingInvitesListItem meeting={item} />
  </View>
);

type EmptyProps = { failure: unknown; onRetry: () => Promise<unknown> };

/**
 * Any truthy failure brings the retry; without one, an empty list is a normal result and gets the
 * friendly notice.
 */
const PendingInvitesEmpty = ({ failure, onRetry }: EmptyProps) =>
  failure ? (
    <RetryNotice title={failureText(failure)} onRetry={onRetry} />
  ) : (
    <Notice
      icon="chat-smile-line"
      title={pendingResponse.emptyListTitle}
      text={pendingResponse.emptyListSubtitle}
      isCentred
    />
  );

/** The invitations that others have sent, until they are answered. */
export function PendingInvites({ navigation }: OfScreen) {
  const { backgroundSkinColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  // Undefined as long as the person's own record isn't in the store, and passed on to the filter
  // like that.
  const personId = useStoreSelector(personSelector)?.id;
  // Fetches again each time the screen opens, even if an answer is cached, since invitations may
  // have changed meanwhile. Without an event id there is nothing to ask for, so the query is
  // skipped.
  const { data, isFetching, error, refetch } = useGetMeetingsQuery(
    { eventId },
    { refetchOnMountOrArgChange: true, skip: !eventId },
  );
  // A query that was skipped can't be refetched: refetch throws if nothing was started. The check
  // on the id prevents that, and async makes the result a promise in either case, as onRetry
  // demands.
  const refresh = async () => eventId && refetch();
  // One array serves the header's count and the rows, so the two can't disagree.
  const invites = filterPendingInvites(data, personId);
  // FirstLoad shows only while fetching with neither data nor an error. Once data has arrived, a
  // failed refetch isn't passed to the empty view, so an empty list then still reads as no
  // invitations. A skipped query isn't fetching and shows the same notice.
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <View style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
        <CustomHeader
          headerTitle={() => (
            <CountedTitle title={pendingResponse.headerTitle} count={invites.length} />
          )}
          headerLeft={() => <BackButton onPress={navigation.goBack} />}
        />
        <RecyclingList
          endsPage
          followsStart
          data={invites}
          renderItem={renderItem}
          keyExtractor={keyOf}
          refreshControl={<PullToRefresh onRefresh={refresh} />}
          ListEmptyComponent={
            isFetching && !data && !error ? (
              <FirstLoad />
            ) : (
              <PendingInvitesEmpty failure={data ? undefined : error} onRetry={refresh} />
            )
          }
          contentContainerStyle={styles.list}
        />
      </View>
    </ErrorBoundaryWithNavigation>
  );
}

/**
 * With flexGrow, a short list still fills the screen, which gives the centred notice room to be
 * centred in.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  item: { paddingBottom: 12 },
});
