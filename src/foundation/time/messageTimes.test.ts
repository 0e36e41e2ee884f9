/*
 * Checks the short label of a message's time, with and without the hour, seen from New York at a
 * fixed moment.
 */
import { getDateIndicator } from '@/foundation/time/messageTimes';

jest.mock('@/foundation/time/deviceTimeZone', () => ({
  getDeviceTimeZone: () => 'America/New_York',
}));

beforeEach(() => {
  // Wednesday, 13 March, at eight in the evening; clocks went forward on Sunday.
  jest.useFakeTimers({ now: Date.parse('2024-03-14T00:00Z') });
});

afterEach(() => {
  jest.useRealTimers();
});

// Days are those of the calendar in New York: 03:59Z on the 13th is still 11:59pm on the 12th. The
// weekday gives way to the date at midnight seven days back, between 05:01Z and 05:00Z.
test.each([
  { sent: '2024-03-13T13:05Z', shows: '9:05am', withTime: 'Today, 9:05am' },
  { sent: '2024-03-13T03:59Z', shows: 'Yesterday', withTime: 'Yesterday, 11:59pm' },
  { sent: '2024-03-11T16:00Z', shows: 'Mon', withTime: 'Mon, 12:00pm' },
  { sent: '2024-03-06T05:01Z', shows: 'Wed', withTime: 'Wed, 12:01am' },
  { sent: '2024-03-06T05:00Z', shows: 'Mar 6, 2024', withTime: 'Mar 6, 2024 | 12 AM' },
  { sent: '2024-01-05T14:05Z', shows: 'Jan 5, 2024', withTime: 'Jan 5, 2024 | 9:05 AM' },
  { sent: '2024-03-15T16:00Z', shows: 'Fri', withTime: 'Fri, 12:00pm' },
  { sent: 'never', shows: '', withTime: '' },
])('a message of $sent shows "$shows"', ({ sent, shows, withTime }) => {
  // "never" parses to NaN, which has to give empty text.
  const time = Date.parse(sent);
  expect([getDateIndicator(time), getDateIndicator(time, true)]).toEqual([shows, withTime]);
});
