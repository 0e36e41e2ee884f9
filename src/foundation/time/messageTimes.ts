import { useClock } from '@/foundation/hooks/useClock';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { formatDate } from '@/foundation/time/formatDate';
import {
  DAY,
  isTimeStampValid,
  type TimeValue,
  toMilliseconds,
} from '@/foundation/time/timestamps';
import { standardizedTimeString } from '@/foundation/time/timeTexts';
import { getTimeZoneDate, utcStart } from '@/foundation/time/zoneTimes';

const getToday = () => utcStart(Date.now(), getDeviceTimeZone());

/** For whatever shows a date indicator: draws it anew when the next day begins. */
export const useToday = () => useClock(getToday);

/** When a message was sent: the shorter ago, the closer. On the device's clock. */
export function getDateIndicator(timestamp: TimeValue, isWithTime = false) {
  if (!isTimeStampValid(timestamp)) return '';
  const zone = getDeviceTimeZone();
  const text = (pattern: string) => formatDate(timestamp, pattern, zone);
  const today = getToday();
  const daysAgo = (today - utcStart(timestamp, zone)) / DAY;
  const weekAgo = getTimeZoneDate(today - 7 * DAY, 0, zone);

  if (daysAgo === 0) return isWithTime ? `Today, ${text('h:mma')}` : text('h:mma');
  if (daysAgo === 1) return isWithTime ? `Yesterday, ${text('h:mma')}` : 'Yesterday';
  if (toMilliseconds(timestamp) > weekAgo) return text(isWithTime ? 'ddd, h:mma' : 'ddd');
  const date = text('MMM D, YYYY');
  return isWithTime ? `${date} | ${standardizedTimeString(text('hh:mma'))}` : date;
}
