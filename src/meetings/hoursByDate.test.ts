/*
 * Checks that hours can be moved from the server's UTC dates to the event's own days and back
 * without loss. The table runs each place both ways: first the days that people see, then the
 * unchanged return trip. The last test changes a time in between, so that it ends up under another
 * date.
 */
import { toEventDays, toServerDays } from '@/meetings/hoursByDate';

/**
 * Intervals are in milliseconds, so times are compared as moments, whatever zone they are shown
 * in.
 */
const at = (start: string, end: string) => ({ start: Date.parse(start), end: Date.parse(end) });

// Two days from 9 in the morning to 5 in the afternoon, on the calendar of each place.
const auckland = {
  startTimestamp: Date.parse('2025-03-03T20:00Z'),
  endTimestamp: Date.parse('2025-03-05T04:00Z'),
  timeZone: 'Pacific/Auckland',
};
/**
 * Eight hours behind UTC in early March: 17:00Z is 9 in the morning, and 01:00Z is 5 in the
 * afternoon of the day before.
 */
const losAngeles = {
  startTimestamp: Date.parse('2025-03-04T17:00Z'),
  endTimestamp: Date.parse('2025-03-06T01:00Z'),
  timeZone: 'America/Los_Angeles',
};
/**
 * An offset that isn't in whole hours: 03:15Z is 9:00 there.
 */
const kathmandu = {
  startTimestamp: Date.parse('2025-03-04T03:15Z'),
  endTimestamp: Date.parse('2025-03-05T11:15Z'),
  timeZone: 'Asia/Kathmandu',
};

// `shown` maps each day of the event to its number of intervals. A day with 0 must still be
// listed, or nobody could add hours to it again. In the third Auckland case the 6th lies after the
// event's end and is there only because an interval begins on it.
test.each([
  {
    place: 'Auckland, where a morning begins on the day before',
    event: auckland,
    server: [
      { date: '2025-03-03', intervals: [at('2025-03-03T20:00Z', '2025-03-04T04:00Z')] },
      { date: '2025-03-04', intervals: [at('2025-03-04T20:00Z', '2025-03-05T04:00Z')] },
    ],
    shown: { '2025-03-04': 1, '2025-03-05': 1 },
  },
  {
    place: 'Auckland, after the last day was emptied',
    event: auckland,
    server: [
      { date: '2025-03-03', intervals: [at('2025-03-03T20:00Z', '2025-03-04T04:00Z')] },
      { date: '2025-03-04', intervals: [] },
    ],
    shown: { '2025-03-04': 1, '2025-03-05': 0 },
  },
  {
    place: "Auckland, from a server that goes by the event's days",
    event: auckland,
    server: [
      { date: '2025-03-04', intervals: [at('2025-03-04T20:00Z', '2025-03-05T04:00Z')] },
      { date: '2025-03-05', intervals: [at('2025-03-05T20:00Z', '2025-03-06T04:00Z')] },
    ],
    shown: { '2025-03-04': 0, '2025-03-05': 1, '2025-03-06': 1 },
  },
  {
    place: 'Los Angeles, where an evening is already the next day',
    event: losAngeles,
    server: [
      { date: '2025-03-04', intervals: [at('2025-03-04T17:00Z', '2025-03-05T01:00Z')] },
      { date: '2025-03-05', intervals: [at('2025-03-05T02:00Z', '2025-03-05T04:00Z')] },
    ],
    shown: { '2025-03-04': 2, '2025-03-05': 0 },
  },
  {
    place: 'Kathmandu, 5:45 ahead',
    event: kathmandu,
    server: [
      { date: '2025-03-04', intervals: [at('2025-03-04T03:15Z', '2025-03-04T11:15Z')] },
      { date: '2025-03-05', intervals: [] },
    ],
    shown: { '2025-03-04': 1, '2025-03-05': 0 },
  },
])('$place', ({ event, server, shown }) => {
  const days = toEventDays(server, event);
  // Compared as a list of pairs, so the order of the days counts as well.
  expect(days.map(({ date, intervals }) => [date, intervals.length])).toEqual(
    Object.entries(shown),
  );
  // The dates sent by the server go in again, so those that have been emptied come back with no
  // intervals rather than vanish.
  expect(toServerDays(days, server)).toEqual(server);
});

test('a changed time goes under the UTC date on which it begins, listed or not', () => {
  const server = [
    { date: '2025-03-04', intervals: [at('2025-03-04T17:00Z', '2025-03-05T01:00Z')] },
    { date: '2025-03-05', intervals: [at('2025-03-05T17:00Z', '2025-03-06T01:00Z')] },
  ];
  const [first, last] = toEventDays(server, losAngeles);
  // 18:00 to 20:00 on the 5th in Los Angeles, so it belongs to the event's last day, though in UTC
  // it begins on the 6th. The 5th stays in the result, now empty, and the 6th is added.
  const evening = at('2025-03-06T02:00Z', '2025-03-06T04:00Z');
  expect(toServerDays([first, { ...last, intervals: [evening] }], server)).toEqual([
    server[0],
    { date: '2025-03-05', intervals: [] },
    { date: '2025-03-06', intervals: [evening] },
  ]);
});
