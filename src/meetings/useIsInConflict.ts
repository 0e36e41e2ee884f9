/*
 * Sets one meeting against the rest of the person's time at the open event: the other meetings in
 * the cached list and the sessions they have a seat in.
 */
import { getRegisteredSessions } from '@/agenda/selectors';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { isSameId } from '@/foundation/utilities/isSameId';
import { withSeats } from '@/meetings/schedule';
import { isInConflict } from '@/meetings/scheduleRows';
import { useGetMeetingsQuery } from '@/meetings/services/meetingsApi';
import type { TimedMeeting } from '@/meetings/types';

/** Whether a meeting is an invitation to a time that is taken. Undefined until the others have come. */
export function useIsInConflict(meeting: TimedMeeting) {
  const eventId = useStoreSelector(eventIdSelector);
  const seats = useStoreSelector(getRegisteredSessions);
  // Shares the cached list that declining and cancelling patch, so a freed time counts at once.
  // Without an event the query is skipped and isn't loading, and the seats alone are compared.
  const { data = [], isLoading } = useGetMeetingsQuery({ eventId }, { skip: !eventId });
  if (isLoading) return undefined;
  // The list holds the meeting itself too, and it would overlap with its own time.
  const others = data.filter(({ id }) => !isSameId(id, meeting.id));
  return isInConflict(meeting, withSeats(others, seats));
}
