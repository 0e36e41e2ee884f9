import type { CompactJSON } from './types';

const WIDE = /[^\0-\x7f]/g;
/** By how many bytes a character grows that stands as its number. */
const ESCAPED = 5;

const escapeCharacter = (character: string) =>
  `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/**
 * A browser stores a text with two bytes for each character as soon as one of them needs two: a
 * single dash would double what every start reads. Only texts of other scripts stay so.
 */
export const compactJSON: CompactJSON = (value) => {
  const text = JSON.stringify(value);
  const wide = text.match(WIDE)?.length ?? 0;
  if (wide === 0 || wide * ESCAPED > text.length) return text;
  // What was changed keeps its two bytes, what is decoded has one.
  const bytes = new TextEncoder().encode(text.replace(WIDE, escapeCharacter));
  return new TextDecoder().decode(bytes);
};
