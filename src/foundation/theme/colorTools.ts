import { weakMapMemoize } from '@reduxjs/toolkit';
import { PRESSED_COLOR_COEFFICIENT, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';

const HEX = /^#([0-9a-f]{3}|[0-9a-f]{6})$/i;
const FUNCTIONAL = /^rgba?\(([^)]+)\)$/;

/** Channels from 0 to 255, opacity from 0 to 1. */
type Rgba = [red: number, green: number, blue: number, opacity: number];

export const isColorHexString = (value: unknown) => typeof value === 'string' && HEX.test(value);

/** A group's settings may lack a colour: there, nothing shows. */
function parseColor(color?: string | null): Rgba {
  if (!color) return [0, 0, 0, 0];
  const functional = FUNCTIONAL.exec(color);
  if (functional) {
    const [red, green, blue, opacity = 1] = functional[1].split(',').map(Number);
    return [red, green, blue, opacity];
  }
  const digits = color.replace('#', '');
  const pairs =
    (digits.length < 6 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)) ?? [];
  const [red = 0, green = 0, blue = 0, opacity = 255] = pairs.map((pair) =>
    Number.parseInt(pair, 16),
  );
  return [red, green, blue, opacity / 255];
}

const toText = ([red, green, blue, opacity]: Rgba) =>
  `rgba(${Math.round(red)}, ${Math.round(green)}, ${Math.round(blue)}, ${opacity})`;

/** Moves the lightness (0 to 1); hue, saturation and opacity stay. */
function shiftLightness([red, green, blue, opacity]: Rgba, by: number): Rgba {
  const high = Math.max(red, green, blue) / 255;
  const low = Math.min(red, green, blue) / 255;
  const lightness = (high + low) / 2;
  const range = 1 - Math.abs(2 * lightness - 1);
  const saturation = range === 0 ? 0 : (high - low) / range;
  const shifted = Math.min(1, Math.max(0, lightness + by));
  const chroma = saturation * (1 - Math.abs(2 * shifted - 1));
  const place = (channel: number) =>
    high === low ? shifted : shifted - chroma / 2 + (chroma * (channel / 255 - low)) / (high - low);
  return [place(red) * 255, place(green) * 255, place(blue) * 255, opacity];
}

/** The colour of a control while it is pressed. White, which can't get lighter, gets darker. */
export const derivePressedColor = weakMapMemoize(
  (color: string, darken = false, amount = PRESSED_COLOR_COEFFICIENT) => {
    const rgba = parseColor(color);
    const isWhite = rgba.slice(0, 3).every((channel) => channel === 255);
    return toText(shiftLightness(rgba, darken || isWhite ? -amount : amount));
  },
);

export function withOpacity(color: string, opacity: number) {
  const [red, green, blue] = parseColor(color);
  return toText([red, green, blue, opacity]);
}

/** `share` of white, from 0 to 1. */
export const mixWithWhite = weakMapMemoize((color: string, share: number) => {
  const [red, green, blue, opacity] = parseColor(color);
  const lighter = (channel: number) => share * 255 + (1 - share) * channel;
  return toText([lighter(red), lighter(green), lighter(blue), opacity]);
});

/** The background of text inputs. */
export const deriveInputBgColor = (input: { colorMode?: string; backgroundColor: string }) =>
  input.colorMode === 'light' ? mixWithWhite(input.backgroundColor, 0.2) : TARVOMAIN_COLOR_CURRENT;

/** Relative luminance, as the accessibility guidelines for web content define it. */
function luminance(color?: string) {
  const [red, green, blue] = parseColor(color).map((channel) => {
    const part = channel / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

export function getIsBackgroundDarkAndroid(color: string) {
  const digits = color.replace('#', '');
  return digits.length >= 6 && luminance(`#${digits.slice(0, 6)}`) < 0.5;
}

/** Whether white can be read on it better than black. */
export const isDark = (color?: string) => Boolean(color) && luminance(color) < 0.179;

export const inkOn = (background: string) => (isDark(background) ? '#ffffff' : '#000000');

/**
 * A group has one main colour for both colour modes. Where words in it would drown in the
 * background, the other colour takes its place. Small words need a contrast of 4.5.
 */
export function readableOn(background: string, color: string, otherwise: string, least = 3) {
  const [low, high] = [luminance(background), luminance(color)].sort((a, b) => a - b);
  return (high + 0.05) / (low + 0.05) < least ? otherwise : color;
}
