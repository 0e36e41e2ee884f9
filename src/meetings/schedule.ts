/*
 * Merges meetings and registered sessions into one list of timed items and groups them into titled
 * days. Sessions first get their times under the keys that meetings use, so that filtering,
 * sorting and grouping can treat both alike. The grouping relies on the sort before it, since the
 * days come out in the order in which their first items arrive. The rest are small lookups without
 * shared state: overlap of two times, the kind of an item, the other participant and the name of a
 * zone.
 */
import { startOfToday } from 'date-fns/startOfToday';
import type { MeetingParticipant } from '@/api/records/meetings';
import {
  MEETING_STATUS_FREE,
  MEETING_STATUS_PENDING,
  MEETING_STATUS_SCHEDULED,
  SCHEDULE_ITEM_PROPERTIES,
} from '@/foundation/constants';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import type {
  ScheduleDay,
  ScheduledSession,
  ScheduleItem,
  ScheduleItemKind,
  TimedMeeting,
} from '@/meetings/types';

/** ISO texts of instants. */
export type Timeslot = { startDate: string; endDate: string };

/** One that ends when the other begins leaves it alone. */
export const isOverlappingTimeslot = (one: Timeslot, other: Timeslot) =>
  Date.parse(one.startDate) < Date.parse(other.endDate) &&
  Date.parse(other.startDate) < Date.parse(one.endDate);

/** In time order, without what began before today on the device's calendar. */
export function fromTodayOn<Item extends Timeslot>(items: Item[]) {
  // A start that doesn't parse gives NaN, which fails the comparison, so such an item is dropped
  // before the sort could meet it. The filter makes a new array, so sorting leaves the caller's
  // list as it was.
  const today = startOfToday().getTime();
  return items
    .filter(({ startDate }) => Date.parse(startDate) > today)
    .sort((one, other) => Date.parse(one.startDate) - Date.parse(other.startDate));
}

export function getScheduleItemProperties(
  status: string | undefined,
  participants: MeetingParticipant[] = [],
  userProfileId?: number,
): ScheduleItemKind {
  const { SCHEDULED, PENDING_HOST, PENDING_GUEST, FREE_TIMESLOT, SESSION } =
    SCHEDULE_ITEM_PROPERTIES;
  if (status === MEETING_STATUS_SCHEDULED) return SCHEDULED;
  if (status === MEETING_STATUS_FREE) return FREE_TIMESLOT;
  // An item without a status ends here, and so does one with a status not named above.
  // Participants matter for pending ones alone.
  if (status !== MEETING_STATUS_PENDING) return SESSION;
  const host = participants.find(({ isHost }) => isHost);
  // With host 12, person 12 gets PENDING_HOST and person 30 gets PENDING_GUEST. A list without a
  // host gives PENDING_GUEST too.
  return host && host.userProfileId === userProfileId ? PENDING_HOST : PENDING_GUEST;
}

/** Whom the person meets. */
export const getMeetingParticipantVenueId = (
  participants: MeetingParticipant[] = [],
  userProfileId?: number,
) => participants.find((one) => one.userProfileId !== userProfileId)?.userProfileId ?? null;

type RegisteredSession = Pick<ScheduledSession, 'id' | 'title' | 'location'> & {
  startTime?: string;
  endTime?: string;
};

/**
 * Returns a list of one or none, so that flatMap leaves out a session that lacks either time.
 */
const withTimes = ({ id, title, location, startTime, endTime }: RegisteredSession) =>
  startTime && endTime ? [{ id, title, location, startDate: startTime, endDate: endTime }] : [];

export const withSeats = (
  meetings: TimedMeeting[],
  sessions: RegisteredSession[],
): ScheduleItem[] => [...meetings, ...sessions.flatMap(withTimes)];

/** Meetings and seats, day by day on the event's calendar. */
export function addRegisteredSessionsToTimeline(
  meetings: TimedMeeting[],
  sessions: RegisteredSession[],
  timezone = 'UTC',
): ScheduleDay[] {
  // A Map keeps the order in which its keys were first set, which here is time order.
  const days = new Map<string, ScheduleItem[]>();
  for (const item of fromTodayOn(withSeats(meetings, sessions))) {
    // The title is also the key of the day. In America/Los_Angeles, 2025-03-05T02:00Z is still the
    // evening before and falls under "2025::Tue, Mar 4". The year keeps equal dates of two years
    // apart.
    const title = formatInTimeZone(item.startDate, timezone, 'y::E, LLL d');
    days.set(title, [...(days.get(title) ?? []), item]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}

const US_ZONES: Record<string, string | undefined> = {
  'America/New_York': 'Eastern Time',
  'America/Detroit': 'Eastern Time',
  'America/Louisville': 'Eastern Time',
  'America/Indianapolis': 'Eastern Time',
  'America/Chicago': 'Central Time',
  'America/Winnipeg': 'Central Time',
  'America/Denver': 'Mountain Time',
  'America/Phoenix': 'Mountain Time (No DST)',
  'America/Los_Angeles': 'Pacific Time',
  'America/Anchorage': 'Alaska Time',
  'America/Adak': 'Hawaii-Aleutian Time',
  'Pacific/Honolulu': 'Hawaii Time',
};

/** As people there call their time. Elsewhere it is the zone's id. */
export const getUsLocaleTimezoneName = (timezone = '') => US_ZONES[timezone] ?? timezone;
