import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { deriveEndTime } from '@/meetings/timeslots';

/**
 * Such as "Tuesday, May 14, 1:00 PM - 1:30 PM", on the event's clock. Of the starts that were
 * proposed, the first one counts. `duration` is in milliseconds.
 */
export function deriveMeetingTimeslot(times: string[], duration: number, timezone = 'UTC') {
  const [start] = times;
  if (!start) return '';
  const from = formatInTimeZone(start, timezone, 'EEEE, LLL d, h:mm aa');
  return `${from} - ${formatInTimeZone(deriveEndTime(start, duration), timezone, 'h:mm aa')}`;
}
