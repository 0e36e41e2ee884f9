/*
 * Checks the tokens of `formatDate` against one instant in several zones, then the twelve-hour
 * clock at its turning points.
 */
import { ANDROID_DATE_ISO_STRING_FORMAT, IOS_DATE_ISO_STRING_FORMAT } from '@/foundation/constants';
import { formatDate } from '@/foundation/time/formatDate';

/**
 * Months count from 0, so 2 is March. The small day, minute and second show whether a token pads
 * with zeros.
 */
const MARCH = Date.UTC(2024, 2, 5, 21, 4, 5, 67);

// Kathmandu is 5:45 ahead, so 21:04 becomes 02:49 on the 6th.
test.each([
  { pattern: 'ddd, MMM D, YYYY', shows: 'Tue, Mar 5, 2024' },
  { pattern: 'MMMM DD [at] h:mmA', shows: 'March 05 at 9:04PM' },
  { pattern: 'MMMM Do', shows: 'March 5th' },
  { pattern: 'YYYY MM DD', shows: '2024 03 05' },
  { pattern: 'hh:mma', zone: 'America/New_York', shows: '04:04pm' },
  { pattern: 'HH:mm z Z', zone: 'America/New_York', shows: '16:04 EST -05:00' },
  { pattern: 'D HH:mm Z', zone: 'Asia/Kathmandu', shows: '6 02:49 +05:45' },
  { pattern: IOS_DATE_ISO_STRING_FORMAT, shows: '2024-03-05T21:04:05.067+00:00' },
  // the phone's calendar takes the seconds twice in place of the milliseconds
  { pattern: ANDROID_DATE_ISO_STRING_FORMAT, shows: '2024-03-05T21:04:05.055Z' },
])('$pattern shows $shows', ({ pattern, zone, shows }) => {
  expect(formatDate(MARCH, pattern, zone)).toBe(shows);
});

// Hours 0 and 12 both leave no remainder by 12 and have to show as 12.
test.each([
  [0, '12:00am'],
  [11, '11:00am'],
  [12, '12:00pm'],
  [23, '11:00pm'],
])('%i o’clock is %s', (hour, shows) => {
  expect(formatDate(Date.UTC(2024, 2, 5, hour), 'h:mma')).toBe(shows);
});
