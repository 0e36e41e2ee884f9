/*
 * Checks that free times are grouped, and times written, by the zone that is passed in, with
 * instants whose date there differs from the one in UTC.
 */
import { deriveTimeslotsFromAvailability, formatMeetingTime } from '@/meetings/timeslots';

const MINUTES = 60_000;

test("free times stand under the event's own days, whatever UTC and the device say", () => {
  // New York is four hours behind UTC here: 02:00 on the 15th is 22:00 on the 14th, so the first
  // two share a day. Within it they keep the order in which they came, not that of the clock.
  const times = ['2024-05-15T02:00:00Z', '2024-05-14T13:30:00Z', '2024-05-15T14:00:00Z'];
  const slots = deriveTimeslotsFromAvailability(
    { times, duration: 30 * MINUTES },
    'America/New_York',
  );
  expect([...slots]).toEqual([
    [
      '2024-05-14',
      [
        { start: times[0], end: '2024-05-15T02:30:00.000Z' },
        { start: times[1], end: '2024-05-14T14:00:00.000Z' },
      ],
    ],
    ['2024-05-15', [{ start: times[2], end: '2024-05-15T14:30:00.000Z' }]],
  ]);
});

test.each([
  { zone: 'US/Eastern', text: 'Tuesday May 14, 10:30AM' },
  { zone: 'Pacific/Auckland', text: 'Wednesday May 15, 2:30AM' },
])('a time in $zone: $text', ({ zone, text }) => {
  expect(formatMeetingTime('2024-05-14T14:30:00Z', zone)).toBe(text);
});
