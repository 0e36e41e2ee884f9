import type { Meeting, TimedMeeting } from '@/api/records/meetings';
import { MEETING_STATUS_FREE } from '@/foundation/constants';
import { isSameId } from '@/foundation/utilities/isSameId';
import { fromTodayOn, isOverlappingTimeslot } from '@/meetings/schedule';

type Session = { startTime?: string; endTime?: string };

/** The list once a meeting is off. Its time is free, unless something else takes it. */
export function withFreeTimeslot(
  meetings: TimedMeeting[],
  meetingId: Meeting['id'],
  sessions: Session[],
): TimedMeeting[] {
  const meeting = meetings.find(({ id }) => isSameId(id, meetingId));
  if (!meeting) return meetings;
  const others = meetings.filter((one) => one !== meeting);
  const seats = sessions.flatMap(({ startTime: startDate, endTime: endDate }) =>
    startDate && endDate ? [{ startDate, endDate }] : [],
  );
  const isTaken = [...others, ...seats].some((one) => isOverlappingTimeslot(one, meeting));
  if (isTaken) return others;
  return meetings.map((one) => (one === meeting ? { ...one, status: MEETING_STATUS_FREE } : one));
}

/** The list with a meeting as it was, whatever else has changed in the meantime. */
export const withMeetingBack = (meetings: TimedMeeting[], meeting: TimedMeeting) =>
  meetings.some(({ id }) => id === meeting.id)
    ? meetings.map((one) => (one.id === meeting.id ? meeting : one))
    : fromTodayOn([...meetings, meeting]);
