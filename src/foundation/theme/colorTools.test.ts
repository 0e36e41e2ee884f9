/*
 * Holds the colour helpers to exact results, mostly near the edges where an answer flips or a
 * channel is clamped. Each case passes in its own colours, so their order doesn't matter.
 */
import {
  deriveInputBgColor,
  derivePressedColor,
  getIsBackgroundDarkAndroid,
  isColorHexString,
  mixWithWhite,
  readableOn,
} from '@/foundation/theme/colorTools';

test.each([
  ['#ABC', true],
  ['#abcdef', true],
  ['#abcd', false],
  ['#ABCDEF12', false],
  ['ABCDEF', false],
  [undefined, false],
])('%s is a hex colour: %s', (value, is) => expect(isColorHexString(value)).toBe(is));

// A grey of 187 has a luminance of about 0.497 and one of 188 about 0.503, on either side of the
// limit of 0.5.
test.each([
  ['#bbbbbb', true],
  ['#bcbcbc', false],
  ['#000000ff', true],
  ['#000', false],
])('%s is a dark background: %s', (color, is) =>
  expect(getIsBackgroundDarkAndroid(color)).toBe(is),
);

// Lightness moves by 0.1: #3399cc goes from 0.5 to 0.4 and keeps its saturation of 0.6, so red
// becomes (0.4 - 0.24) * 255 = 40.8, rounded to 41.
test.each([
  { of: '#3399cc', darken: true, is: 'rgba(41, 122, 163, 1)' },
  { of: '#3399cc', darken: false, is: 'rgba(92, 173, 214, 1)' },
  { of: 'rgba(64, 64, 64, 0.07)', darken: false, is: 'rgba(90, 90, 90, 0.07)' },
  { of: '#000', darken: true, is: 'rgba(0, 0, 0, 1)' },
  { of: '#ffffff', darken: false, is: 'rgba(230, 230, 230, 1)' },
])('$of turns to $is while it is pressed', ({ of, darken, is }) =>
  expect(derivePressedColor(of, darken)).toBe(is),
);

test('inputs are a little lighter than a light screen, and grey on a dark one', () => {
  const backgroundColor = '#000000';
  expect(deriveInputBgColor({ colorMode: 'light', backgroundColor })).toBe('rgba(51, 51, 51, 1)');
  expect(deriveInputBgColor({ colorMode: 'dark', backgroundColor })).toBe('#404040');
});

test('a colour that a group lacks fails no screen', () => {
  const none = undefined as unknown as string;
  expect(derivePressedColor(none)).toMatch(/, 0\)$/);
  expect(mixWithWhite(none, 0.8)).toMatch(/, 0\)$/);
  // Both luminances are 0, which makes a contrast of 1, below the default least of 3.
  expect(readableOn(none, none, '#404040')).toBe('#404040');
});
