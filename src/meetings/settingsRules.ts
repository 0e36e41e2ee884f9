import { meetingSettings as texts } from '@/foundation/texts';
import { MINUTE } from '@/foundation/time/timestamps';
import type { EditedMeetingSettings } from '@/meetings/types';

/** Instants in milliseconds. A new one has none yet. */
export type Interval = { start?: number; end?: number };
/** The times of one day of the event: "2024-05-14". */
export type DayHours = { date: string; intervals: Interval[] };
/** The settings while somebody changes them. */
export type SettingsDraft = Omit<EditedMeetingSettings, 'schedulingHours'> & {
  schedulingHours: DayHours[];
};

/** What is wrong, by day and interval. */
export type Faults = (string | undefined)[][];

type Hours = Pick<SettingsDraft, 'schedulingHours' | 'meetingDuration'>;

function intervalFault({ start, end }: Interval, eventStart: number) {
  if (start === undefined) return texts.errorStartTimeUndefined;
  if (end === undefined) return texts.errorEndTimeUndefined;
  if (end < start) return texts.errorEndBeforeStart;
  if (start < eventStart - MINUTE) return texts.errorStartBeforeEvent;
  return undefined;
}

const isShort = ({ start = 0, end = 0 }: Interval, { meetingDuration }: Hours) =>
  end - start < meetingDuration;

export const hasFaults = (faults: Faults) => faults.flat().some(Boolean);

/**
 * What is wrong with the times that the person has changed. The others are as the server wants them:
 * they can only be too short for a longer meeting. That is looked at once all else is in order.
 */
export function findFaults(draft: Hours, sent: Hours, eventStart: number): Faults {
  const before = sent.schedulingHours.flatMap(({ intervals }) => intervals);
  const wasSent = ({ start, end }: Interval) =>
    before.some((one) => one.start === start && one.end === end);
  const each = (faultOf: (interval: Interval) => string | undefined) =>
    draft.schedulingHours.map(({ intervals }) => intervals.map(faultOf));

  const faults = each((one) => (wasSent(one) ? undefined : intervalFault(one, eventStart)));
  if (hasFaults(faults)) return faults;
  return each((one) =>
    isShort(one, draft) && !(wasSent(one) && isShort(one, sent))
      ? texts.errorSmallTimeslot
      : undefined,
  );
}
