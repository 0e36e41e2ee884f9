/*
 * Checks that a start instant and a length in minutes give the right dates and minutes on a zone's
 * wall clock.
 */
import { minuteOf, sessionTimes } from './clock';

// Lengths count real time: in Berlin, 60 minutes from 01:30 end at 03:30 (minutes 90 and 210),
// because that night skips 02:00 to 03:00.
test.each([
  {
    what: 'a morning in New York',
    start: '2025-03-05T14:30:00.000Z',
    minutes: 45,
    timezone: 'America/New_York',
    from: ['2025-03-05', '09:30'],
    to: ['2025-03-05', '10:15'],
  },
  {
    what: 'past midnight',
    start: '2025-06-01T13:30:00.000Z',
    minutes: 120,
    timezone: 'Asia/Tokyo',
    from: ['2025-06-01', '22:30'],
    to: ['2025-06-02', '00:30'],
  },
  {
    what: 'the night that has one hour less',
    start: '2025-03-30T00:30:00.000Z',
    minutes: 60,
    timezone: 'Europe/Berlin',
    from: ['2025-03-30', '01:30'],
    to: ['2025-03-30', '03:30'],
  },
  {
    what: 'half an hour off the full hour',
    start: '2025-01-10T20:00:00.000Z',
    minutes: 30,
    timezone: 'Asia/Kolkata',
    from: ['2025-01-11', '01:30'],
    to: ['2025-01-11', '02:00'],
  },
])('$what', ({ start, minutes, timezone, from, to }) => {
  const times = sessionTimes(Date.parse(start), minutes, timezone);
  // `Date.parse` reads a bare date as 00:00 UTC, so it yields a day stamp in any machine's zone.
  expect(times).toMatchObject({
    startDate: Date.parse(from[0]),
    startMinute: minuteOf(from[1]),
    endDate: Date.parse(to[0]),
    endMinute: minuteOf(to[1]),
    startTime: start,
  });
});
