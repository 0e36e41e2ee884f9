/*
 * Checks that the search ignores case, reads numbers as texts and finds nothing in missing values.
 */
import { isIncludingText } from '@/foundation/utilities/isIncludingText';

test.each([
  ['Keynote', 'NOTE', true],
  [2024, '02', true],
  ['Keynote', '', true],
  [null, '', false],
  [undefined, 'undefined', false],
])('%s includes "%s": %s', (value, search, isIncluded) => {
  expect(isIncludingText(value, search)).toBe(isIncluded);
});
