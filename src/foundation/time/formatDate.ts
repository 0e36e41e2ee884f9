/*
 * Writes an instant as English text on a zone's clock. A pattern is cut once into parts, each a
 * function that prints a token or a fixed piece of text, and the parts are kept for the next call.
 * `formatDate` shifts the instant by the zone's offset and lets each part read the result through
 * UTC getters, so the device's own zone has no say.
 */
import { HOUR, MINUTE, type TimeValue, toMilliseconds } from '@/foundation/time/timestamps';
import { getZoneAbbreviation } from '@/foundation/time/zoneAbbreviation';
import { getOffset } from '@/foundation/time/zoneClock';

const MONTHS =
  'January February March April May June July August September October November December';
const monthNames = MONTHS.split(' ');
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

type Reading = {
  /** Its UTC fields show the zone's calendar and clock. */
  clock: Date;
  /**
   * The true moment, not shifted, as the zone's abbreviation is looked up by it.
   */
  instant: number;
  offset: number;
  zone?: string;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

function ordinal(day: number) {
  // 11, 12 and 13 take "th" despite their last digit: 12 is "12th", but 22 is "22nd".
  const ending = day > 10 && day < 14 ? undefined : { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10];
  return `${day}${ending ?? 'th'}`;
}

/**
 * 0 and 12 both leave 0, which `||` turns into 12; 13 gives 1.
 */
const hour12 = ({ clock }: Reading) => clock.getUTCHours() % 12 || 12;
const isMorning = ({ clock }: Reading) => clock.getUTCHours() < 12;

function offsetText({ offset }: Reading) {
  // Works on the size and puts the sign in front, as rounding down a negative offset would give an
  // hour too many. 5:45 ahead gives "+05:45".
  const size = Math.abs(offset);
  const hours = twoDigits(Math.floor(size / HOUR));
  const minutes = twoDigits(Math.floor((size % HOUR) / MINUTE));
  return `${offset < 0 ? '-' : '+'}${hours}:${minutes}`;
}

/**
 * The order of the keys is the order in which the expression below tries them, so a longer token
 * has to stand before its own beginning: with `D` before `Do`, the 5th would print as "5o".
 */
const tokens: Record<string, ((reading: Reading) => string | number) | undefined> = {
  YYYY: ({ clock }) => clock.getUTCFullYear(),
  MMMM: ({ clock }) => monthNames[clock.getUTCMonth()],
  MMM: ({ clock }) => monthNames[clock.getUTCMonth()].slice(0, 3),
  MM: ({ clock }) => twoDigits(clock.getUTCMonth() + 1),
  DD: ({ clock }) => twoDigits(clock.getUTCDate()),
  Do: ({ clock }) => ordinal(clock.getUTCDate()),
  D: ({ clock }) => clock.getUTCDate(),
  ddd: ({ clock }) => weekdays[clock.getUTCDay()],
  HH: ({ clock }) => twoDigits(clock.getUTCHours()),
  hh: (reading) => twoDigits(hour12(reading)),
  h: hour12,
  mm: ({ clock }) => twoDigits(clock.getUTCMinutes()),
  ss: ({ clock }) => twoDigits(clock.getUTCSeconds()),
  s: ({ clock }) => clock.getUTCSeconds(),
  SSS: ({ clock }) => String(clock.getUTCMilliseconds()).padStart(3, '0'),
  A: (reading) => (isMorning(reading) ? 'AM' : 'PM'),
  a: (reading) => (isMorning(reading) ? 'am' : 'pm'),
  Z: offsetText,
  z: ({ instant, zone }) => getZoneAbbreviation(instant, zone),
};

type Part = (reading: Reading) => string | number;

/**
 * Tries a bracketed text first, then the tokens, then a single character, line breaks included. So
 * no character is lost, and an unclosed bracket is printed as it is.
 */
const LITERAL_OR_TOKEN = new RegExp(`\\[[^\\]]*\\]|${Object.keys(tokens).join('|')}|[^]`, 'g');

const toPart = (piece: string): Part => {
  // "[at]" loses its brackets and gives "at"; a lone "[" has to stay whole.
  const literal = piece.startsWith('[') && piece.length > 1 ? piece.slice(1, -1) : piece;
  return tokens[piece] ?? (() => literal);
};

/**
 * Kept for as long as the app runs, which suits a fixed set of patterns.
 */
const patterns = new Map<string, Part[]>();

function partsOf(pattern: string) {
  const known = patterns.get(pattern);
  if (known) return known;
  // An empty pattern matches nothing and gives null, hence the empty list.
  const parts = (pattern.match(LITERAL_OR_TOKEN) ?? []).map(toPart);
  patterns.set(pattern, parts);
  return parts;
}

/**
 * English text of an instant on the clock of a zone, UTC without one. The pattern is written in
 * the tokens above, such as "MMM D, YYYY"; other letters, and what stands in [brackets], are
 * printed as they are. `formatInTimeZone` has another pattern language.
 */
export function formatDate(value: TimeValue, pattern: string, zone?: string) {
  const instant = toMilliseconds(value);
  const offset = getOffset(instant, zone);
  const reading = { clock: new Date(instant + offset), instant, offset, zone };
  let text = '';
  for (const part of partsOf(pattern)) text += part(reading);
  return text;
}
