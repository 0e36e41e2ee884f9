/*
 * Checks how a session's day stamps and minutes become texts on the event's clock or another
 * zone's, a duration, and an instant for the calendar. The device's zone is fixed to Tokyo, so
 * results don't depend on where the tests run, and a call that names no reader's zone gets Tokyo's
 * clock.
 */
import {
  getHourOfDayFromMinutes,
  getSessionTimeZonedDate,
  parseSessionDuration,
  parseSessionEventTime,
  parseSessionLocalTime,
} from '@/foundation/time/sessionTimes';

jest.mock('@/foundation/time/deviceTimeZone', () => ({ getDeviceTimeZone: () => 'Asia/Tokyo' }));

const day = (date: string) => Date.parse(date);
const aSession = (startMinute: number, endMinute: number, endDate = '2024-03-05') => ({
  startDate: day('2024-03-05'),
  endDate: day(endDate),
  startMinute,
  endMinute,
});

test('a session of one day has no end day', () => {
  const session = aSession(540, 630);
  expect(parseSessionEventTime(session)).toEqual({
    startDay: 'Mar 5',
    startTime: '9 AM',
    endTime: '10:30 AM',
  });
  expect(parseSessionDuration(session)).toBe('1 hour, 30 min');
});

test('a session past midnight names its end day', () => {
  const session = aSession(1380, 60, '2024-03-06');
  expect(parseSessionEventTime(session)).toEqual({
    startDay: 'Mar 5',
    startTime: '11 PM',
    endTime: '1 AM',
    endDay: 'Mar 6',
    showStartDate: false,
    showEndDate: true,
  });
  // The stamps lie 1440 minutes apart; plus 60, less 1380, that makes 120.
  expect(parseSessionDuration(session)).toBe('2 hours');
});

test('a session that ends on an earlier day lasts no time', () => {
  // Without the check for an earlier end, this would come to -1440 + 60 minutes.
  expect(parseSessionDuration(aSession(0, 60, '2024-03-04'))).toBe('0 min');
});

// An undefined minute is not a number, and a day stamp of 0 is below the 1e12 that a valid time
// needs.
test.each([
  ['minute', { ...aSession(0, 60), startMinute: undefined }],
  ['day', { ...aSession(0, 60), endDate: 0 }],
])('without a %s there are no times', (_, session) => {
  expect(parseSessionEventTime(session)).toBeNull();
  expect(parseSessionDuration(session)).toBeNull();
  expect(parseSessionLocalTime(session, 'UTC')).toBeNull();
});

describe('elsewhere', () => {
  test('a session can fall on the next day, on the device’s clock', () => {
    // 10:00 in New York is 15:00 UTC, which is midnight of 6 March in Tokyo. Both ends share that
    // day, so only the start's date is flagged.
    expect(parseSessionLocalTime(aSession(600, 690), 'America/New_York')).toEqual({
      startDay: 'Mar 6',
      endDay: 'Mar 6',
      startTime: '12 AM',
      endTime: '1:30 AM',
      showStartDate: true,
      showEndDate: false,
    });
  });

  test('a session can end on the next day', () => {
    const times = parseSessionLocalTime(aSession(1320, 1380), 'Europe/Berlin', 'Europe/Helsinki');
    expect(times).toMatchObject({
      startTime: '11 PM',
      endTime: '12 AM',
      endDay: 'Mar 6',
      showStartDate: false,
      showEndDate: true,
    });
  });

  test('a zone that the phone doesn’t know costs nobody the agenda', () => {
    expect(parseSessionLocalTime(aSession(600, 690), 'Europe/New_Town')).not.toBeNull();
  });
});

// Nine hours added to the instant of New York's midnight would be an hour off on both days of
// change: 14:00 instead of 13:00 UTC in March.
test.each([
  { date: '2024-05-01', minutes: 540, is: '2024-05-01T13:00' },
  // clocks change at two in the morning
  { date: '2024-03-10', minutes: 540, is: '2024-03-10T13:00' },
  { date: '2024-03-10', minutes: 60, is: '2024-03-10T06:00' },
  { date: '2024-11-03', minutes: 540, is: '2024-11-03T14:00' },
])('the calendar gets $date, minute $minutes in New York as $is UTC', ({ date, minutes, is }) => {
  const written = getSessionTimeZonedDate(day(date), minutes, 'America/New_York');
  expect(written).toBe(`${is}:00.000+00:00`);
});

test('the hour of day starts again after midnight', () => {
  expect(getHourOfDayFromMinutes(17 * 60, 'hh:mm A')).toBe('05:00 PM');
  expect(getHourOfDayFromMinutes(25 * 60, 'hh:mm A')).toBe('01:00 AM');
});
