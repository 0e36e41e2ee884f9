/*
 * Codes and English names both give the name; other text, even an inherited property's name, gives
 * nothing.
 */
import { countryNameOf } from '@/community/countries';

test.each([
  ['SE', 'Sweden'],
  ['Sweden', 'Sweden'],
  ['', undefined],
  ['The North', undefined],
  ['constructor', undefined],
])('for "%s" in a profile, the country is %s', (stored, shown) => {
  expect(countryNameOf(stored)).toBe(shown);
});
