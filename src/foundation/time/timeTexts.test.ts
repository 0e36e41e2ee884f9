/*
 * Checks the texts for a time of day and for a length in minutes.
 */
import { humanizeMinutesDuration, standardizedTimeString } from '@/foundation/time/timeTexts';

test.each([
  ['09:00am', '9 AM'],
  ['09:30am', '9:30 AM'],
  ['10:15am', '10:15 AM'],
  ['12:00am', '12 AM'],
  ['12:00pm', '12 PM'],
  ['12:45pm', '12:45 PM'],
])('%s is shown as %s', (time, shows) => {
  expect(standardizedTimeString(time)).toBe(shows);
});

// Zero still gives a text, and 1500 minutes stay 25 hours rather than a day and one.
test.each([
  [0, '0 min'],
  [45, '45 min'],
  [60, '1 hour'],
  [61, '1 hour, 1 min'],
  [150, '2 hours, 30 min'],
  [1500, '25 hours'],
])('%i minutes are shown as %s', (minutes, shows) => {
  expect(humanizeMinutesDuration(minutes)).toBe(shows);
});
