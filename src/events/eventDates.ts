import { DATE_ISO_STRING_FORMAT } from '@/foundation/constants';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { formatDate } from '@/foundation/time/formatDate';
import {
  DAY,
  isTimeStampValid,
  type TimeValue,
  toMilliseconds,
} from '@/foundation/time/timestamps';
import { utcStart } from '@/foundation/time/zoneTimes';

/** Such as "Jan 5 - 7, 2024": what both days share is written once. */
export function getEventDateRange(start: TimeValue, end: TimeValue, zone?: string) {
  if (!isTimeStampValid(start) || !isTimeStampValid(end)) return '';
  const text = (value: TimeValue, pattern: string) => formatDate(value, pattern, zone);
  const isSame = (pattern: string) => text(start, pattern) === text(end, pattern);

  const last = text(end, 'MMM D, YYYY');
  if (!isSame('YYYY')) return `${text(start, 'MMM D, YYYY')} - ${last}`;
  if (!isSame('MMM')) return `${text(start, 'MMM D')} - ${last}`;
  if (!isSame('D')) return `${text(start, 'MMM D')} - ${text(end, 'D, YYYY')}`;
  return last;
}

/** Whether the device's calendar shows today or a later day at that time. */
export function checkTimestampIsAfterToday(timestamp: TimeValue) {
  const zone = getDeviceTimeZone();
  return isTimeStampValid(timestamp) && utcStart(timestamp, zone) >= utcStart(Date.now(), zone);
}

/**
 * Whether a timestamp is today in the event's zone. A day stamp stands for its date there, though
 * it is a midnight in UTC.
 */
export const checkTimestampIsTodayCreator = (zone: string) => (timestamp: TimeValue) => {
  if (!isTimeStampValid(timestamp)) return false;
  const isDayStamp = toMilliseconds(timestamp) % DAY === 0;
  return utcStart(timestamp, isDayStamp ? undefined : zone) === utcStart(Date.now(), zone);
};

/** In UTC, the current time where there is none. */
export const getUTCDate = (timestamp: TimeValue, pattern = DATE_ISO_STRING_FORMAT) =>
  formatDate(isTimeStampValid(timestamp) ? timestamp : Date.now(), pattern);
