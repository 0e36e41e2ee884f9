import { TZDate } from '@date-fns/tz';
import type { SessionTimes } from '../records';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The date (as a day stamp) and the minute of the day that a zone's wall clock shows. */
export function wallClock(instant: number, timezone: string) {
  const local = new TZDate(instant, timezone);
  return {
    day: Date.UTC(local.getFullYear(), local.getMonth(), local.getDate()),
    minute: local.getHours() * 60 + local.getMinutes(),
  };
}

/** The instant at which a zone's wall clock shows this day stamp and minute. */
export function instantOf(day: number, minute: number, timezone: string): number {
  const date = new Date(day);
  return new TZDate(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    Math.floor(minute / 60),
    minute % 60,
    timezone,
  ).getTime();
}

/** All six time fields of a session that starts at an instant. */
export function sessionTimes(start: number, minutes: number, timezone: string): SessionTimes {
  const end = start + minutes * MINUTE;
  const from = wallClock(start, timezone);
  const to = wallClock(end, timezone);
  return {
    startDate: from.day,
    startMinute: from.minute,
    endDate: to.day,
    endMinute: to.minute,
    startTime: new Date(start).toISOString(),
    endTime: new Date(end).toISOString(),
  };
}

/** `'09:30'` as minutes of the day. */
export function minuteOf(time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  return hours * 60 + minutes;
}
