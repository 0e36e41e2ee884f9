import { DAY } from '@/foundation/time/timestamps';
import { dayOf } from '@/meetings/timeslots';
import type { EditedMeetingSettings } from '@/meetings/types';

type Days = EditedMeetingSettings['schedulingHours'];
type EventTimes = { startTimestamp: number; endTimestamp: number; timeZone: string };

/** Puts each time under the date on which it begins in a zone. Only these dates are there. */
const under = (dates: string[], zone: string, days: Days): Days =>
  [...new Set(dates)].map((date) => ({
    date,
    intervals: days.flatMap(({ intervals }) =>
      intervals.filter(({ start }) => dayOf(start, zone) === date),
    ),
  }));

const startsOf = (days: Days) =>
  days.flatMap(({ intervals }) => intervals.map(({ start }) => start));

/**
 * Times as people see them: under the event's own days. The server has them under their UTC date,
 * and far from UTC each of these is a part of two days.
 */
export function toEventDays(sent: Days, { startTimestamp, endTimestamp, timeZone }: EventTimes) {
  const listed = sent.flatMap(({ date }) => {
    const from = Math.max(Date.parse(date), startTimestamp);
    const to = Math.min(Date.parse(date) + DAY - 1, endTimestamp || Infinity);
    return from <= to ? [from, to] : [];
  });
  const dates = [...listed, ...startsOf(sent)].map((time) => dayOf(time, timeZone));
  return under(dates.sort(), timeZone, sent);
}

/** Times as the server had them. What wasn't changed is under the same date as before. */
export const toServerDays = (days: Days, sent: Days) =>
  under(
    [...sent.map(({ date }) => date), ...startsOf(days).map((time) => dayOf(time, 'UTC'))],
    'UTC',
    days,
  );
