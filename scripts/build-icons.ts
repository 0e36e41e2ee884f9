/** Builds the icon font and its description from the table in `src/assets/icons/glyphs.ts`. */
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import { glyphs } from '../src/assets/icons/glyphs';

const EM = 1024;
/** Part of the em below the baseline: it centres a glyph on the capitals of a text beside it. */
const DESCENT = 128;
const FAMILY = 'appicons';

const root = path.join(__dirname, '..');
const folder = path.join(root, 'src/assets/icons');
const packaged = path.join(root, 'node_modules/remixicon');
const fontFile = path.join(folder, `${FAMILY}.ttf`);
const descriptionFile = path.join(folder, `${FAMILY}.json`);

type Entry = { name: string; code: number; drawing: string; width?: number };
const entries: Entry[] = Object.entries(glyphs).map(([name, glyph]) => ({ name, ...glyph }));

function isUpToDate(): boolean {
  const own = path.join(folder, 'own');
  const sources = [
    __filename,
    path.join(folder, 'glyphs.ts'),
    path.join(packaged, 'package.json'),
    own,
    ...readdirSync(own).map((file) => path.join(own, file)),
  ];
  const results = [fontFile, descriptionFile];
  const changed = (file: string) => statSync(file).mtimeMs;
  return (
    results.every((file) => existsSync(file)) &&
    Math.min(...results.map(changed)) > Math.max(...sources.map(changed))
  );
}

/** The drawing's SVG. A width from the table replaces its own, with the drawing in the middle. */
function readDrawing({ name, drawing, width }: Entry): string {
  const file = path.join(
    drawing.startsWith('own/') ? folder : `${packaged}/icons`,
    `${drawing}.svg`,
  );
  if (!existsSync(file)) throw new Error(`The glyph "${name}" has no drawing: ${file} is missing.`);
  return readFileSync(file, 'utf8').replace(/viewBox="0 0 (\S+) (\S+)"/, (viewBox, wide, high) => {
    if (!width) return viewBox;
    const asked = (width / EM) * high;
    return `viewBox="${(wide - asked) / 2} 0 ${asked} ${high}"`;
  });
}

async function buildFont(): Promise<Uint8Array> {
  const font = new SVGIcons2SVGFontStream({
    fontName: FAMILY,
    fontHeight: EM,
    descent: DESCENT,
    normalize: true,
    round: 100,
  });
  for (const entry of entries) {
    const metadata = { name: entry.name, unicode: [String.fromCodePoint(entry.code)] };
    font.write(Object.assign(Readable.from([readDrawing(entry)]), { metadata }));
  }
  font.end();
  // A fixed date, so that the same drawings give the same file.
  return svg2ttf(await text(font), { description: 'Icons of the attendee app', ts: 0 }).buffer;
}

/** What the app reads of an IcoMoon selection: the names, the codes and the family. */
const describe = () => ({
  IcoMoonType: 'selection',
  icons: entries.map(({ name, code }) => ({ properties: { name, code } })),
  height: EM,
  metadata: { name: FAMILY },
  preferences: { fontPref: { metadata: { fontFamily: FAMILY } } },
});

async function build() {
  if (isUpToDate()) return;
  writeFileSync(fontFile, await buildFont());
  writeFileSync(descriptionFile, `${JSON.stringify(describe())}\n`);
}

build().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
