import { useEffect, useMemo } from 'react';
import { getRegisteredSessions } from '@/agenda/selectors';
import { getShownPerson } from '@/community/selectors';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useToday } from '@/foundation/time/messageTimes';
import { addRegisteredSessionsToTimeline } from '@/meetings/schedule';
import { toScheduleRows } from '@/meetings/scheduleRows';
import { useGetMeetingsQuery } from '@/meetings/services/meetingsApi';
import { meetingsPeopleService } from '@/meetings/services/meetingsPeopleService';
import type { TimedMeeting } from '@/meetings/types';

/** Whom the person meets, each once. */
export const extractUniqueParticipantIds = (meetings: TimedMeeting[], userProfileId?: number) => [
  ...new Set(
    meetings
      .flatMap(({ participants }) => participants.map((one) => one.userProfileId))
      .filter((id) => id !== userProfileId),
  ),
];

/** Looks up the people of a list, and again with each answer: some may not have been found before. */
function usePeople(eventId: number, meetings?: TimedMeeting[], answeredAt?: number) {
  const dispatch = useStoreDispatch();
  const { id } = useStoreSelector(getShownPerson);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer can bring the same list
  useEffect(() => {
    const userProfileIds = extractUniqueParticipantIds(meetings ?? [], id);
    if (userProfileIds.length === 0) return;
    const { getPeople } = meetingsPeopleService.endpoints;
    dispatch(getPeople.initiate({ eventId, userProfileIds }, { track: false }));
  }, [dispatch, eventId, id, meetings, answeredAt]);
}

/** The person's meetings and seats at the open event, day by day. */
export function useSchedule(deletedMeetingId?: TimedMeeting['id']) {
  const eventId = useStoreSelector(eventIdSelector);
  const { timezone } = useStoreSelector(getEvent);
  const sessions = useStoreSelector(getRegisteredSessions);
  const { data, isFetching, error, fulfilledTimeStamp, refetch } = useGetMeetingsQuery(
    { eventId, deletedMeetingId },
    { refetchOnMountOrArgChange: true, skip: !eventId },
  );
  const isLoading = isFetching && !data && !error;
  usePeople(eventId, data, fulfilledTimeStamp);
  const today = useToday();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day takes the last one's away
  const rows = useMemo(
    () =>
      isLoading
        ? []
        : addRegisteredSessionsToTimeline(data ?? [], sessions, timezone).flatMap(toScheduleRows),
    [isLoading, data, sessions, timezone, today],
  );
  return {
    rows,
    isLoading,
    failure: data ? undefined : error,
    refresh: async () => eventId && refetch(),
  };
}
