/*
 * Checks the calendar file by reading it back as a calendar would: a helper undoes the folding and
 * the escaping, so the tests compare plain values. The helper also checks line ends and line
 * length on the way, so each test covers these too.
 */
import { calendarFile } from './calendarFile';
import type { CalendarEntry } from './types';

const entry: CalendarEntry = {
  id: 'session-12',
  title: 'Opening',
  start: Date.UTC(2026, 2, 29, 0, 30),
  end: Date.UTC(2026, 2, 29, 1, 15),
  location: '',
  notes: '',
};
/**
 * The 678 milliseconds must be gone from DTSTAMP, which has whole seconds only.
 */
const made = { host: 'app.example', now: Date.UTC(2026, 0, 2, 3, 4, 5, 678) };

/** The file as a calendar reads it: its lines unfolded, each as name and value. */
function readBack(changed: Partial<CalendarEntry>) {
  const text = calendarFile({ ...entry, ...changed }, made);
  expect(text.endsWith('\r\n')).toBe(true);
  expect(text.replaceAll('\r\n', '')).not.toMatch(/[\r\n]/);
  const rows = text.split('\r\n').slice(0, -1);
  // Counted in bytes, not characters: 会 is one character but three bytes.
  expect(Math.max(...rows.map((row) => Buffer.byteLength(row)))).toBeLessThanOrEqual(75);
  const lines = rows.join('\r\n').replaceAll('\r\n ', '').split('\r\n');
  const fields = Object.fromEntries(
    lines.map((line) => [line.split(':')[0], line.slice(line.indexOf(':') + 1)]),
  );
  // Takes the pairs in one pass. In `C:\\new` the two backslashes become one, and the n after them
  // stays a letter instead of a line end.
  const unescaped = (value?: string) =>
    value?.replace(/\\(.)/g, (_, sign) => (sign === 'n' ? '\n' : sign));
  return { lines, fields, notes: unescaped(fields.DESCRIPTION) };
}

test('an entry is what a calendar expects, at its instant', () => {
  expect(readBack({ location: 'Hall ,Room; 2' }).lines).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//app.example//Attendee app//EN',
    'BEGIN:VEVENT',
    'UID:session-12@app.example',
    'DTSTAMP:20260102T030405Z',
    'DTSTART:20260329T003000Z',
    'DTEND:20260329T011500Z',
    'SUMMARY:Opening',
    'LOCATION:Hall \\,Room\\; 2',
    'END:VEVENT',
    'END:VCALENDAR',
  ]);
});

// An end at the start and one a minute before it are treated alike.
test.each([entry.start, entry.start - 60_000])('one that does not last has no end', (end) => {
  expect(readBack({ end }).fields).toMatchObject({ DTSTART: '20260329T003000Z' });
  expect(readBack({ end }).fields).not.toHaveProperty('DTEND');
});

test.each([
  'a'.repeat(9000),
  'Ünïcödé 会議 👩‍👩‍👧 '.repeat(200),
  '<p>C:\\new; "see", \\n\nsecond line\n\n</p>',
])('the notes come back whole: %.20s', (notes) => {
  expect(readBack({ notes }).notes).toBe(notes);
});

test('line ends of every kind are one, and what no calendar takes is dropped', () => {
  expect(readBack({ notes: 'a\r\nb\rc\u0000\u000b\td' }).notes).toBe('a\nb\nc\td');
});
