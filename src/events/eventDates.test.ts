import {
  checkTimestampIsAfterToday,
  checkTimestampIsTodayCreator,
  getEventDateRange,
  getUTCDate,
} from '@/events/eventDates';
import { isTimeStampValid } from '@/foundation/time/timestamps';

jest.mock('@/foundation/time/deviceTimeZone', () => ({
  getDeviceTimeZone: () => 'America/New_York',
}));

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2024-03-05T15:00Z') });
});

afterEach(() => {
  jest.useRealTimers();
});

test.each([
  [999999999999, false],
  [1000000000000, true],
  [9999999999999, true],
  [-999999999999, false],
  [0, false],
  ['2024', true],
  ['soon', false],
  [undefined, false],
])('%s is a valid time: %s', (value, isValid) => {
  expect(isTimeStampValid(value)).toBe(isValid);
});

test.each([
  { from: '2024-01-05T09:00Z', to: '2024-01-05T18:00Z', shows: 'Jan 5, 2024' },
  { from: '2024-01-05', to: '2024-01-07', shows: 'Jan 5 - 7, 2024' },
  { from: '2024-01-30', to: '2024-02-02', shows: 'Jan 30 - Feb 2, 2024' },
  { from: '2024-01-05', to: '2024-02-05', shows: 'Jan 5 - Feb 5, 2024' },
  { from: '2023-12-30', to: '2024-01-02', shows: 'Dec 30, 2023 - Jan 2, 2024' },
  {
    from: '2024-01-05T02:00Z',
    to: '2024-01-05T18:00Z',
    zone: 'US/Pacific',
    shows: 'Jan 4 - 5, 2024',
  },
  { from: 'soon', to: '2024-01-07', shows: '' },
])('an event from $from to $to shows "$shows"', ({ from, to, zone, shows }) => {
  expect(getEventDateRange(Date.parse(from), Date.parse(to), zone)).toBe(shows);
});

describe('whether a day is today, at ten in the morning of 5 March in New York', () => {
  test.each([
    { stamp: '2024-03-05', isToday: true, as: 'a day stamp' },
    { stamp: '2024-03-04', isToday: false, as: 'the day stamp before' },
    { stamp: '2024-02-05', isToday: false, as: 'the same day of another month' },
    { stamp: '2024-03-06T04:59Z', isToday: true, as: 'the last minute there' },
    { stamp: '2024-03-05T04:59Z', isToday: false, as: 'the minute before it began there' },
  ])('$as: $isToday', ({ stamp, isToday }) => {
    expect(checkTimestampIsTodayCreator('America/New_York')(Date.parse(stamp))).toBe(isToday);
  });

  test('the event’s zone decides, not the device’s', () => {
    jest.setSystemTime(Date.parse('2024-03-05T23:00Z'));
    expect(checkTimestampIsTodayCreator('Asia/Tokyo')(Date.parse('2024-03-06'))).toBe(true);
  });
});

test.each([
  ['2024-03-05T05:00Z', true],
  ['2024-03-09T05:00Z', true],
  ['2024-03-05T04:59Z', false],
  ['soon', false],
])('%s is today or later on the device: %s', (stamp, isAhead) => {
  expect(checkTimestampIsAfterToday(Date.parse(stamp))).toBe(isAhead);
});

test('getUTCDate takes the current time in place of none', () => {
  expect(getUTCDate(0)).toBe('2024-03-05T15:00:00.000+00:00');
  expect(getUTCDate(Date.parse('2024-01-05T09:30Z'), 'MMM D, HH:mm')).toBe('Jan 5, 09:30');
});
