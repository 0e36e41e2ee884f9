/*
 * Shows the person's schedule at the open event to members, and the invitation to join to others.
 * The id of a deleted meeting comes in as a route parameter, is held as state in Schedule and goes
 * into useSchedule, which gives back the rows for the list. A row draws a day heading only if it
 * carries a day, and then its time beside its card. Pulling to refresh forgets the deleted id and
 * asks for the rows again.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JoinCommunity } from '@/community/embeds/JoinCommunity';
import { BackButton } from '@/components/headers/BackButton';
import { CustomHeader } from '@/components/headers/CustomHeader';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getEvent } from '@/foundation/event/selectors';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, mySchedule } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { PendingInvitesButton } from '@/meetings/components/invites/PendingInvitesButton';
import { MyScheduleEmpty } from '@/meetings/components/schedule/MyScheduleEmpty';
import { ScheduleCard } from '@/meetings/components/schedule/ScheduleCard';
import { ScheduleItemTimeslotView } from '@/meetings/components/schedule/ScheduleItemTimeslotView';
import { ScheduleSection } from '@/meetings/components/schedule/ScheduleSection';
import { isMemberSelector } from '@/meetings/selectors';
import type { ScheduleRow } from '@/meetings/types';
import { useSchedule } from '@/meetings/useSchedule';
import { RecyclingList } from '@/platform/recyclingList';

/** A session can have the id of a meeting. */
const keyOf = ({ item: { id, status } }: ScheduleRow) => `${status ? 'meeting' : 'session'} ${id}`;

/** Points, of a common row. */
const ROW_HEIGHT = 130;

/** `freed` is the meeting that a push told off. Its time shows until the person refreshes. */
function Schedule({ freed }: { freed?: string | number }) {
  // The parameter only gives the first value. It is copied into state because the person's refresh
  // must be able to clear it while the route still holds it.
  const [deletedMeetingId, setDeletedMeetingId] = useState(freed);
  // Takes over an id that arrives while the screen is already open, as useState ignores later
  // values. It runs when the parameter changes, so a render after a refresh doesn't bring the
  // cleared id back.
  useEffect(() => setDeletedMeetingId(freed), [freed]);
  const { rows, isLoading, failure, refresh } = useSchedule(deletedMeetingId);
  // Tells the topmost heading from the later ones. It is undefined for an empty list, which
  // renders no rows.
  const firstDay = rows.at(0)?.day;

  // The list gets the same function until the first day changes. That day has to be a dependency,
  // or a heading could keep an outdated isFirst after the rows change.
  const renderItem = useCallback(
    ({ item: row }: { item: ScheduleRow }) => (
      <View style={row.isLast ? styles.lastRow : styles.row}>
        {row.day ? <ScheduleSection title={row.day} isFirst={row.day === firstDay} /> : null}
        <View style={styles.entry}>
          <ScheduleItemTimeslotView {...row} />
          <ScheduleCard item={row.item} isConflicting={row.isConflicting} />
        </View>
      </View>
    ),
    [firstDay],
  );
  // The button for pending invitations stands outside the list, so it stays in place while the
  // rows scroll and also when there are none. The empty view is told of loading and failure, and
  // its retry calls refresh alone, without clearing the deleted id.
  return (
    <>
      <PendingInvitesButton />
      <RecyclingList
        endsPage
        followsStart
        data={rows}
        estimatedItemSize={ROW_HEIGHT}
        renderItem={renderItem}
        keyExtractor={keyOf}
        refreshControl={
          <PullToRefresh
            onRefresh={() => {
              // Cleared along with the refresh, so the freed time goes away at the person's own
              // request and not before.
              setDeletedMeetingId(undefined);
              refresh();
            }}
          />
        }
        ListEmptyComponent={
          <MyScheduleEmpty isLoading={isLoading} failure={failure} onRetry={refresh} />
        }
        contentContainerStyle={styles.list}
      />
    </>
  );
}

/** What the person has planned at the open event: meetings, invitations and saved seats. */
export function MySchedule({ navigation, route }: OfRoute<'MySchedule'>) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const isMember = useStoreSelector(isMemberSelector);
  const { backgroundSkinColor } = useTheme().colors;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refreshed event is no new view
  useEffect(() => {
    // Runs once when the screen mounts, with the event of that moment, and for people who aren't
    // members as well. A later change of the event object sends no second view.
    const { MY_SCHEDULE_OPENED_VIEW } = events.MEETING_AREA;
    dispatch(clearDeepLinkData(PUSH_DEEP_LINK, event.id));
    snowplowTracking.trackScreenView(MY_SCHEDULE_OPENED_VIEW);
    trackPageView(MY_SCHEDULE_OPENED_VIEW, trackingTypes.meetings, event);
  }, []);

  // The header is outside the choice, so both kinds of people can leave. Schedule mounts for
  // members alone, which keeps its useSchedule from running for others.
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <View style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
        <CustomHeader
          title={mySchedule.headerTitle}
          headerLeft={() => <BackButton name="close-line-vesk" onPress={navigation.goBack} />}
        />
        {isMember ? <Schedule freed={route.params?.deletedMeetingId} /> : <JoinCommunity />}
      </View>
    </ErrorBoundaryWithNavigation>
  );
}

/**
 * The last row of a day gets more space below it than the 8 points between rows, which sets the
 * days apart. With flexGrow the content fills the list even when it is short, so the empty view
 * has the whole height.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { paddingBottom: 8 },
  lastRow: { paddingBottom: 2 * VERTICAL_MARGIN_CURRENT },
  entry: { flexDirection: 'row' },
  list: { flexGrow: 1, padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
