import type { Meeting, TimedMeeting } from '@/api/records/meetings';
import {
  MEETING_STATUS_CANCELLED,
  MEETING_STATUS_FREE,
  MEETING_STATUS_PENDING,
  SCHEDULE_ITEM_PROPERTIES,
} from '@/foundation/constants';
import { inUtc } from '@/foundation/time/timestamps';
import { isSameId } from '@/foundation/utilities/isSameId';
import { fromTodayOn, getScheduleItemProperties } from '@/meetings/schedule';
import { deriveEndTime } from '@/meetings/timeslots';

/** A meeting with its times: an invitation has those that were proposed first. Null: it is off. */
export function transformSingleMeeting(meeting: Meeting): TimedMeeting | null {
  const { status, times, duration } = meeting;
  if (status === MEETING_STATUS_CANCELLED) return null;
  if (status === MEETING_STATUS_PENDING) {
    const [start] = times;
    if (!start) return null;
    return {
      ...meeting,
      status,
      startDate: inUtc(start),
      endDate: deriveEndTime(start, duration),
    };
  }
  const { startDate, endDate } = meeting;
  return startDate && endDate ? { ...meeting, status, startDate, endDate } : null;
}

function freedBy({ startDate, endDate, ...meeting }: Meeting): TimedMeeting[] {
  const isFree = meeting.status === MEETING_STATUS_CANCELLED && startDate && endDate;
  return isFree ? [{ ...meeting, status: MEETING_STATUS_FREE, startDate, endDate }] : [];
}

/** What is to come, and the time that one meeting has left free. */
export function transformScheduleResponseData(
  meetings: Meeting[],
  deletedMeetingId?: Meeting['id'] | null,
): TimedMeeting[] {
  const deleted = meetings.find(({ id }) => isSameId(id, deletedMeetingId));
  return fromTodayOn([
    ...meetings.flatMap((meeting) => transformSingleMeeting(meeting) ?? []),
    ...(deleted ? freedBy(deleted) : []),
  ]);
}

/** Invitations that wait for this person's answer: none until it is known who they are. */
export const filterPendingInvites = (meetings: TimedMeeting[] = [], userProfileId?: number) =>
  meetings.filter(
    ({ status, participants }) =>
      userProfileId !== undefined &&
      getScheduleItemProperties(status, participants, userProfileId) ===
        SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST,
  );
