import type { MeetingLocation, TimedMeeting } from '@/api/records/meetings';
import type { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';

export type { MeetingLocation, TimedMeeting };

/** What a row of the schedule is for this person, and how it is drawn. */
export type ScheduleItemKind =
  (typeof SCHEDULE_ITEM_PROPERTIES)[keyof typeof SCHEDULE_ITEM_PROPERTIES];

/** A session with a seat. */
export type ScheduledSession = {
  id: number;
  title: string;
  /** A place's name. */
  location: string;
  /** ISO texts, as those of meetings. */
  startDate: string;
  endDate: string;
  status?: undefined;
  participants?: undefined;
};

/** One row of the schedule. */
export type ScheduleItem = TimedMeeting | ScheduledSession;

/** A day of the schedule. `title` holds its year and what its header says, with "::" between. */
export type ScheduleDay = { title: string; data: ScheduleItem[] };

/** An item as it stands in its day. */
export type ScheduleRow = {
  item: ScheduleItem;
  /** Its title, on the first row only. */
  day?: string;
  isLast: boolean;
  /** The row above has another one. */
  shouldRenderTimeslot: boolean;
  shouldRenderIndicator: boolean;
  /** An invitation to a time that is taken. */
  isConflicting: boolean;
};

/** Meeting settings as they are edited: times are instants, in milliseconds. */
export type EditedMeetingSettings = {
  timezoneId: string;
  bufferTime: number;
  leadTime: number;
  meetingDuration: number;
  maxMeetingsPerDay: number | null;
  /** `date` is a calendar date: "2024-05-14". */
  schedulingHours: { date: string; intervals: { start: number; end: number }[] }[];
};

/** Somebody whom the person wants to meet. */
export type Guest = {
  /** Of their profile at the event. */
  id: number;
  firstName?: string;
  lastName?: string;
  photoUrl?: string;
  title?: string;
  company?: string;
};
