import { time } from '@/foundation/texts';
import { DAY, HOUR, MINUTE, SECOND } from '@/foundation/time/timestamps';

/** Days, on average. */
const MONTH = 146097 / 4800;
const WEEK = 7;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** "01:05:09". Past a day the hours go on. */
export const clockText = (duration: number) =>
  [duration / HOUR, (duration % HOUR) / MINUTE, (duration % MINUTE) / SECOND]
    .map(twoDigits)
    .join(':');

export type Amount = { value: string; unit: string };
const amount = (count: number, unit: string): Amount => ({
  value: String(count),
  unit: count === 1 ? unit : `${unit}s`,
});

/** How long it is until something begins, in its two largest units; on its last day as a clock. */
export function countdown(duration: number): Amount[] {
  const days = duration / DAY;
  const months = Math.floor(days / MONTH);
  const daysOfMonth = Math.floor(days) - Math.ceil(months * MONTH);
  const and = (rest: number) => amount(Math.round(rest), time.day);

  if (months % 12 > 0) return [amount(months, time.month), and(days - months * MONTH)];
  if (daysOfMonth >= WEEK) {
    return [amount(Math.floor(days / WEEK), time.week), and(days % WEEK)];
  }
  return daysOfMonth >= 1 ? [and(days)] : [{ value: clockText(duration), unit: '' }];
}
