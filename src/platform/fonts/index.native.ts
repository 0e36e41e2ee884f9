import type { FontFamily, LoadFonts } from './types';

/** Both native projects have them built in (`plugins/fonts.js`). */
export const loadFonts: LoadFonts = () => {};

/** The style's `fontWeight` chooses the face of the family. */
export const fontFamily: FontFamily = (face) => (face.startsWith('Inter') ? 'Inter' : 'Outfit');
