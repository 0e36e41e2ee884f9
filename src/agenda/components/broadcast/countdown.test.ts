/*
 * Tests both texts for durations: the countdown in its largest units and the running clock.
 */
import { clockText, countdown } from '@/agenda/components/broadcast/countdown';
import { DAY, HOUR, MINUTE } from '@/foundation/time/timestamps';

// The last unit is rounded: 3 days 13 hours say 4 days. At 368 days there are 12 whole months,
// which the months' branch leaves out, so plain days follow.
test.each([
  [5 * MINUTE - 1000, '00:04:59'],
  [DAY - 1000, '23:59:59'],
  [DAY + 2 * HOUR, '1 day'],
  [3 * DAY + 13 * HOUR, '4 days'],
  [9 * DAY, '1 week 2 days'],
  [14 * DAY, '2 weeks 0 days'],
  [40 * DAY, '1 month 10 days'],
  [368 * DAY, '368 days'],
  [400 * DAY, '13 months 4 days'],
])('%d ms before the start it says %s', (duration, says) => {
  const texts = countdown(duration).map(({ value, unit }) => `${value} ${unit}`.trim());
  expect(texts.join(' ')).toBe(says);
});

test('a session of more than a day goes past 24 hours', () => {
  expect(clockText(25 * HOUR + 61_000)).toBe('25:01:01');
});
