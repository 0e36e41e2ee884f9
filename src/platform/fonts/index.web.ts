import type { FaceName, FontFamily, LoadFonts } from './types';

/** The addresses of a face's files: for western European text, and for the rest of Latin. */
type Files = [latin: string, latinExtended: string];

// Outfit is the open stand-in for the titles' face. A licensed one takes its place here, in
// index.native.ts and in `plugins/fonts.js`.
const outfitRegular: Files = [
  require('@fontsource/outfit/files/outfit-latin-400-normal.woff2'),
  require('@fontsource/outfit/files/outfit-latin-ext-400-normal.woff2'),
];
const outfitMedium: Files = [
  require('@fontsource/outfit/files/outfit-latin-500-normal.woff2'),
  require('@fontsource/outfit/files/outfit-latin-ext-500-normal.woff2'),
];
const outfitBold: Files = [
  require('@fontsource/outfit/files/outfit-latin-700-normal.woff2'),
  require('@fontsource/outfit/files/outfit-latin-ext-700-normal.woff2'),
];
const interRegular: Files = [
  require('@fontsource/inter/files/inter-latin-400-normal.woff2'),
  require('@fontsource/inter/files/inter-latin-ext-400-normal.woff2'),
];
const interSemiBold: Files = [
  require('@fontsource/inter/files/inter-latin-600-normal.woff2'),
  require('@fontsource/inter/files/inter-latin-ext-600-normal.woff2'),
];
const interBold: Files = [
  require('@fontsource/inter/files/inter-latin-700-normal.woff2'),
  require('@fontsource/inter/files/inter-latin-ext-700-normal.woff2'),
];

// A style may ask for a bold regular face: that is the bold file, not a smeared regular one.
const anyWeight = '1 1000';
const light = '1 599';
const bold = '600 1000';
const faces: [FaceName, weight: string, Files][] = [
  ['LaNordV2.1-Regular', light, outfitRegular],
  ['LaNordV2.1-Regular', bold, outfitBold],
  ['LaNordV2.1-Medium', anyWeight, outfitMedium],
  ['LaNordV2.1-Bold', anyWeight, outfitBold],
  ['Inter-Regular', light, interRegular],
  ['Inter-Regular', bold, interBold],
  ['Inter-SemiBold', anyWeight, interSemiBold],
  ['Inter-Bold', anyWeight, interBold],
];

/** The characters that each of the two files holds, as the packages state them. */
const ranges = [
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF',
];

/** The device's own face, drawn as wide as ours, so that lines hardly move when ours arrives. */
const standIns = [
  ['LaNord', light, '', 98],
  ['LaNord', bold, ' Bold', 94],
  ['Inter', light, '', 106],
  ['Inter', bold, ' Bold', 102],
];

const rules = [
  ...faces.flatMap(([family, weight, files]) =>
    files.map(
      (file, index) =>
        `font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}") format("woff2");unicode-range:${ranges[index]}`,
    ),
  ),
  ...standIns.map(
    ([family, weight, style, width]) =>
      `font-family:"${family} stand-in";font-weight:${weight};src:local("Arial${style}"),local("Roboto${style}");size-adjust:${width}%`,
  ),
  // Windows would add a gap above the glyphs.
  `font-family:appicons;font-display:block;src:url("${require('@/assets/icons/appicons.ttf')}");ascent-override:87.5%;descent-override:12.5%;line-gap-override:0%`,
];

/** Milliseconds from the start until the browser asks for the files that no text has needed yet. */
const START = 3000;

/**
 * The browser fetches a file when a text first needs it; nobody has to wait. One that comes while
 * somebody scrolls lays out all texts of its face again, so the rest is there before.
 */
export const loadFonts: LoadFonts = () => {
  const style = document.createElement('style');
  style.textContent = rules.map((rule) => `@font-face{${rule}}`).join('');
  document.head.append(style);
  const loadRest = () => document.fonts.forEach((face) => void face.load().catch(() => {}));
  setTimeout(loadRest, START);
};

// Quoted, since CSS takes a name with a point in it for a fault and drops the whole family.
export const fontFamily: FontFamily = (face) =>
  `"${face}","${face.startsWith('Inter') ? 'Inter' : 'LaNord'} stand-in",sans-serif`;
