import { formatDate } from '@/foundation/time/formatDate';
import { DAY, HOUR, MINUTE, type TimeValue, toMilliseconds } from '@/foundation/time/timestamps';
import { getInstant, getOffset } from '@/foundation/time/zoneClock';

// Instants are milliseconds since 1970. A day stamp is the UTC midnight of a calendar date.

/** The day stamp of the date that the zone's calendar shows at an instant. */
export function utcStart(timestamp: TimeValue, zone?: string) {
  const instant = toMilliseconds(timestamp);
  return Math.floor((instant + getOffset(instant, zone)) / DAY) * DAY;
}

/** The instant at which the zone's clock shows the stamp's date and so many minutes past midnight. */
export const getTimeZoneDate = (dayStamp: TimeValue, minutes: number, zone?: string) =>
  getInstant(utcStart(dayStamp) + minutes * MINUTE, zone);

/** A moment, and the zone on whose calendar it is read. */
export type ZonedInstant = { instant: TimeValue; zone?: string };

export const isOffsetSameDay = (one: ZonedInstant, other: ZonedInstant) =>
  formatDate(one.instant, 'MMM D', one.zone) === formatDate(other.instant, 'MMM D', other.zone);

export const isSameUtcOffset = (one: string, other: string, instant: TimeValue = Date.now()) =>
  getOffset(toMilliseconds(instant), one) === getOffset(toMilliseconds(instant), other);

/** Whole minutes from one time of day to another, each given as a day stamp and minutes. */
export function getDiffInMinutes(
  startDay: TimeValue,
  endDay: TimeValue,
  startMinutes = 0,
  endMinutes = 0,
) {
  const days = (utcStart(endDay) - utcStart(startDay)) / MINUTE;
  return Math.trunc(days + endMinutes - startMinutes);
}

/** What stands beside a time of the event: letters that its visitors know, such as EST, or GMT +2. */
export function getEventTimeZoneAbbreviation(instant: TimeValue, zone?: string) {
  const offset = getOffset(toMilliseconds(instant), zone) / HOUR;
  const abbreviation = formatDate(instant, 'z', zone);
  if (offset >= -10 && offset <= -3 && /^[A-Z]+$/.test(abbreviation)) return abbreviation;
  return offset >= 0 ? `GMT +${offset}` : `GMT ${offset}`;
}
