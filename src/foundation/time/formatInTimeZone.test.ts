/*
 * Checks how zone names are understood, what happens to an unknown one, and that the device's own
 * clock changes stay out of the result. Error reports and the device's zone are mocked.
 */
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { formatInTimeZone, toZonedTime } from '@/foundation/time/formatInTimeZone';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));
// Nine hours ahead of UTC, so a result in the device's zone can't be taken for one in UTC.
jest.mock('@/foundation/time/deviceTimeZone', () => ({ getDeviceTimeZone: () => 'Asia/Tokyo' }));

const NOON = '2024-01-05T12:00:00Z';

// "GMT+3" is ahead of UTC, but names under "Etc/" count the other way, so the same noon shows as
// 15:00 and as 09:00. An empty zone means UTC.
test.each([
  { zone: 'US/Eastern', pattern: 'h:mmaa', shows: '7:00AM' },
  { zone: 'GMT+3', pattern: 'HH:mm', shows: '15:00' },
  { zone: 'Etc/GMT+3', pattern: 'HH:mm', shows: '09:00' },
  { zone: 'UTC', pattern: 'y::E, LLL d', shows: '2024::Fri, Jan 5' },
  { zone: '', pattern: 'EEEE, MMMM do', shows: 'Friday, January 5th' },
  { zone: 'Pacific/Auckland', pattern: 'iiii d, h:mm aaa', shows: 'Saturday 6, 1:00 am' },
])('noon in UTC is $shows in "$zone"', ({ zone, pattern, shows }) => {
  expect(formatInTimeZone(NOON, zone, pattern)).toBe(shows);
  expect(onError).not.toHaveBeenCalled();
});

test('an unknown zone is reported, and the device’s own takes its place', () => {
  expect(formatInTimeZone(NOON, 'Mars/Olympus', 'HH:mm')).toBe('21:00');
  expect(onError).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledWith(
    expect.objectContaining({ errorType: ERROR_TYPES.invalidTimezone }),
  );
});

test('a clock change of the device leaves other zones alone', () => {
  // The hours that clocks of New York, Berlin and Auckland skip in 2024.
  for (const skipped of ['2024-03-10T02:30Z', '2024-03-31T02:30Z', '2024-09-29T02:30Z']) {
    // A plain `Date` shifted to these fields would jump an hour on a device whose clock skips
    // them.
    expect(toZonedTime(skipped, 'UTC').getHours()).toBe(2);
    expect(formatInTimeZone(skipped, 'UTC', 'HH:mm')).toBe('02:30');
  }
});
