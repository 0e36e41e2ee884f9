/*
 * Checks the built icon font against its JSON description by reading the bytes of the font file
 * itself. The helpers find a table in the font's directory and collect width and outline by code
 * point. Both tests then compare two maps made at load: codes by icon name and glyphs by code
 * point.
 */
import { readFileSync } from 'node:fs';
import { icons } from '@/assets/icons/appicons.json';

const font = readFileSync(require.resolve('@/assets/icons/appicons.ttf'));

/** Where a table of the font file begins. */
function table(tag: string) {
  const count = font.readUInt16BE(4);
  // The directory starts at byte 12 with 16 bytes a table: the tag comes first, the offset 8 bytes
  // later.
  for (let at = 12; at < 12 + count * 16; at += 16)
    if (font.toString('latin1', at, at + 4) === tag) return font.readUInt32BE(at + 8);
  throw new Error(`The font has no table ${tag}.`);
}

/** What the font holds by code point, read from its second character map: 12 bytes an entry. */
function readFont() {
  const map = table('cmap') + font.readUInt32BE(table('cmap') + 16);
  const offset = (glyph: number) => font.readUInt16BE(table('loca') + 2 * glyph);
  const glyphs = new Map<number, { width: number; isDrawn: boolean }>();
  for (let entry = 0; entry < font.readUInt32BE(map + 12); entry++) {
    const at = map + 16 + 12 * entry;
    const glyph = font.readUInt32BE(at + 8);
    // A glyph's outline ends where the next one begins, so equal offsets mean that nothing is
    // drawn.
    glyphs.set(font.readUInt32BE(at), {
      width: font.readUInt16BE(table('hmtx') + 4 * glyph),
      isDrawn: offset(glyph + 1) > offset(glyph),
    });
  }
  return glyphs;
}

const glyphs = readFont();
const codes = new Map(icons.map(({ properties: { name, code } }) => [name, code]));

test.each([
  ['phone-line', 0xe900, 1024],
  ['agenda', 0xe928, 1024],
  ['linkedin-circle-fill-vesk', 0xe914, 1048],
  ['x-circle-fill-vesk', 0xe915, 1048],
  ['fb-circle-fill-vesk', 0xe916, 1073],
  ['exclamation-point-line', 0xe923, 307],
  ['x-logo', 0xe92f, 1117],
])('%s keeps its code point and its width', (name, code, width) => {
  expect(codes.get(name)).toBe(code);
  expect(glyphs.get(code)).toEqual({ width, isDrawn: true });
});

test('every glyph has a drawing and a code point of its own', () => {
  const empty = [...codes].filter(([, code]) => !glyphs.get(code)?.isDrawn);
  expect(empty).toEqual([]);
  // Two icons with the same code, or the same name, leave fewer codes than icons.
  expect(new Set(codes.values()).size).toBe(icons.length);
});
