import { toEventDays, toServerDays } from '@/meetings/hoursByDate';

const at = (start: string, end: string) => ({ start: Date.parse(start), end: Date.parse(end) });

test.each([
  {
    place: 'London: both go by the same dates',
    timeZone: 'Europe/London',
    server: [
      { date: '2025-03-04', intervals: [at('2025-03-04T09:00Z', '2025-03-04T17:00Z')] },
      { date: '2025-03-05', intervals: [] },
    ],
    shown: ['2025-03-04', '2025-03-05'],
  },
  {
    place: 'Melbourne: a morning begins on the day before',
    timeZone: 'Australia/Melbourne',
    server: [
      { date: '2025-03-03', intervals: [at('2025-03-03T22:00Z', '2025-03-04T07:00Z')] },
      { date: '2025-03-04', intervals: [at('2025-03-04T02:00Z', '2025-03-04T03:00Z')] },
      { date: '2025-03-05', intervals: [] },
    ],
    shown: ['2025-03-04', '2025-03-05'],
  },
  {
    place: 'Los Angeles: an evening is already the next day',
    timeZone: 'America/Los_Angeles',
    server: [
      { date: '2025-03-04', intervals: [at('2025-03-04T17:00Z', '2025-03-05T01:00Z')] },
      { date: '2025-03-05', intervals: [at('2025-03-05T01:00Z', '2025-03-05T02:00Z')] },
    ],
    shown: ['2025-03-04', '2025-03-05'],
  },
])('$place', ({ timeZone, server, shown }) => {
  const event = {
    startTimestamp: Date.parse('2025-03-04T20:00Z'),
    endTimestamp: Date.parse('2025-03-05T12:00Z'),
    timeZone,
  };
  if (timeZone === 'Australia/Melbourne') event.startTimestamp = Date.parse('2025-03-03T22:00Z');
  const days = toEventDays(server, event);
  expect(days.map(({ date }) => date)).toEqual(shown);
  expect(days[0].intervals).toEqual(server.flatMap(({ intervals }) => intervals));
  expect(toServerDays(days)).toEqual(server);
});
