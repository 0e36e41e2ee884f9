import type { EventTimes } from '@/meetings/settingsRules';
import { dayOf } from '@/meetings/timeslots';
import type { EditedMeetingSettings } from '@/meetings/types';

type Days = EditedMeetingSettings['schedulingHours'];

/** Puts each time under the date on which it starts in a zone. The dates in `kept` stay without any. */
function byDateIn(zone: string, days: Days, kept: string[]): Days {
  const hours = new Map<string, Days[number]['intervals']>(kept.map((date) => [date, []]));
  for (const interval of days.flatMap(({ intervals }) => intervals)) {
    const date = dayOf(interval.start, zone);
    hours.set(date, [...(hours.get(date) ?? []), interval]);
  }
  return [...hours.keys()].sort().map((date) => ({ date, intervals: hours.get(date) ?? [] }));
}

/**
 * The server has times under their UTC date, and people see them under the event's. Far from UTC
 * these differ: a morning in Melbourne begins on the day before.
 */
export function toEventDays(days: Days, { startTimestamp, endTimestamp, timeZone }: EventTimes) {
  const [first, last] = [startTimestamp, endTimestamp].map((time) => time && dayOf(time, timeZone));
  const isOfEvent = (date: string) => (!first || date >= first) && (!last || date <= last);
  const dates = days.map(({ date }) => date);
  return byDateIn(timeZone, days, dates.filter(isOfEvent));
}

export const toServerDays = (days: Days) =>
  byDateIn(
    'UTC',
    days,
    days.map(({ date }) => date),
  );
