import { meetingSettings as texts } from '@/foundation/texts';
import { DAY, MINUTE } from '@/foundation/time/timestamps';
import { getTimeZoneDate, utcStart } from '@/foundation/time/zoneTimes';
import type { EditedMeetingSettings } from '@/meetings/types';

/** Instants in milliseconds. A new one has none yet. */
export type Interval = { start?: number; end?: number };
/** The times of one day of the event: "2024-05-14". */
export type DayHours = { date: string; intervals: Interval[] };
/** The settings while somebody changes them. */
export type SettingsDraft = Omit<EditedMeetingSettings, 'schedulingHours'> & {
  schedulingHours: DayHours[];
};

export type EventTimes = { startTimestamp: number; endTimestamp: number; timeZone: string };

/** What is wrong, by day and interval. */
export type Faults = (string | undefined)[][];

/** The end of the event's last day, on its own clock. */
const lastMoment = ({ endTimestamp, timeZone }: EventTimes) =>
  endTimestamp
    ? getTimeZoneDate(utcStart(endTimestamp, timeZone), DAY / MINUTE, timeZone)
    : Infinity;

function intervalFault({ start, end }: Interval, event: EventTimes) {
  if (start === undefined) return texts.errorStartTimeUndefined;
  if (end === undefined) return texts.errorEndTimeUndefined;
  if (end < start) return texts.errorEndBeforeStart;
  if (start < event.startTimestamp - MINUTE) return texts.errorStartBeforeEvent;
  if (end > lastMoment(event) + MINUTE) return texts.errorEndAfterEvent;
  return undefined;
}

/** An interval is held against the length of a meeting once all of them are in order. */
export function findFaults(
  { schedulingHours, meetingDuration }: Pick<SettingsDraft, 'schedulingHours' | 'meetingDuration'>,
  event: EventTimes,
): Faults {
  const faults = schedulingHours.map(({ intervals }) =>
    intervals.map((interval) => intervalFault(interval, event)),
  );
  const isInOrder = faults.flat().every((fault) => !fault || fault === texts.errorEndAfterEvent);
  if (!isInOrder) return faults;
  const isShort = ({ start = 0, end = 0 }: Interval) => end - start < meetingDuration;
  return schedulingHours.map(({ intervals }, day) =>
    intervals.map(
      (interval, index) =>
        faults[day][index] ?? (isShort(interval) ? texts.errorSmallTimeslot : undefined),
    ),
  );
}

export const hasFaults = (faults: Faults) => faults.flat().some(Boolean);
