import type { CalendarEntry } from './types';

const LINE_END = '\r\n';
/** Bytes of a line. A longer one goes on in the next, which begins with a blank. */
const LINE_LENGTH = 75;

const sizeOf = (character: string) => {
  const code = character.codePointAt(0) ?? 0;
  if (code < 0x80) return 1;
  if (code < 0x800) return 2;
  return code < 0x10000 ? 3 : 4;
};

/** Cuts between characters only: half of one would be unreadable. */
function folded(line: string) {
  let text = '';
  let length = 0;
  for (const character of line) {
    const size = sizeOf(character);
    if (length + size > LINE_LENGTH) {
      text += `${LINE_END} `;
      length = 1;
    }
    text += character;
    length += size;
  }
  return text;
}

const escaped = (text: string) =>
  text
    .replace(/\r\n?/g, '\n')
    // biome-ignore lint/suspicious/noControlCharactersInRegex: a calendar refuses a file with them
    .replace(/[\x00-\x08\x0b-\x1f\x7f]/g, '')
    .replace(/[\\;,]/g, '\\$&')
    .replace(/\n/g, '\\n');

/** "20240501T130000Z" */
const utc = (time: number) =>
  new Date(time).toISOString().replace(/\.\d+/, '').replace(/[-:]/g, '');

/** An entry as calendars exchange it, by RFC 5545. */
export function calendarFile(
  { id, title, start, end, location, notes }: CalendarEntry,
  { host, now }: { host: string; now: number },
) {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//${host}//Attendee app//EN`,
    'BEGIN:VEVENT',
    `UID:${id}@${host}`,
    `DTSTAMP:${utc(now)}`,
    `DTSTART:${utc(start)}`,
    ...(end > start ? [`DTEND:${utc(end)}`] : []), // one that doesn't last has no end
    `SUMMARY:${escaped(title)}`,
    ...(location ? [`LOCATION:${escaped(location)}`] : []),
    ...(notes ? [`DESCRIPTION:${escaped(notes)}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map((line) => folded(line) + LINE_END).join('');
}
