/*
 * Compares the font faces that the app's styles ask for with those that the native projects carry.
 * Both are brought to one shape, weights by family: the asked ones from the text of src, the built
 * ones from the generated folders, which must exist before. Android's come from its font lists and
 * file names, those of iOS from the font files themselves.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import icons from '../../src/assets/icons/appicons.json';
import { fontFamily } from '../../src/platform/fonts/index.native';
import type { FaceName } from '../../src/platform/fonts/types';
import { type Check, type Projects, read } from './projects';

/** Weights by the family that has them. */
type Faces = Record<string, number[]>;

const REGULAR = 400;
const NAMED_WEIGHTS: Record<string, number> = { normal: REGULAR, bold: 700 };

/** A style may set the weight alone, over any other: so each family needs every weight that is named. */
function askedFaces(): Faces {
  const styles = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((name) => /(?<!\.test)\.tsx?$/.test(name))
    .map((name) => read('src', name))
    .join('\n');
  const named = (what: RegExp) => Array.from(styles.matchAll(what), ([, name]) => name);
  const weights = named(/fontWeight: '(\w+)'/g).map((name) => NAMED_WEIGHTS[name] ?? Number(name));
  const families = [
    ...named(/fontFamily\('(.+?)'\)/g).map((face) => fontFamily(face as FaceName)),
    ...named(/fontFamily: '(.+?)'/g),
  ];
  // The icon font comes last, so that its one weight replaces the full list if a style names that
  // family too.
  return {
    ...Object.fromEntries(families.map((family) => [family, [...new Set(weights)]])),
    [icons.preferences.fontPref.metadata.fontFamily]: [REGULAR],
  };
}

function facesOnAndroid({ application }: Projects['android']): Faces {
  const folder = 'android/app/src/main';
  const families = application.matchAll(/addCustomFont\(this, "(.+?)", R\.font\.(\w+)\)/g);
  const faces = Array.from(families, ([, family, list]) => {
    const fonts = read(folder, 'res/font', `${list}.xml`).matchAll(
      /app:font="@font\/(\w+)".*?app:fontWeight="(\d+)"/g,
    );
    // A font that the list names counts only if its file is there as well.
    const built = [...fonts].filter(([, name]) => existsSync(`${folder}/res/font/${name}.ttf`));
    return [family, built.map(([, , weight]) => Number(weight))];
  });
  // These are found by the names of their files.
  const single = readdirSync(`${folder}/assets/fonts`).map((file) => path.parse(file).name);
  return Object.fromEntries([...faces, ...single.map((family) => [family, [REGULAR]])]);
}

/** The family and the weight of a font, as its file gives them. */
function readFont(file: string) {
  const font = readFileSync(file);
  // The search starts behind the 12 bytes of the header, in the table directory; a table's offset
  // stands 8 bytes after its tag.
  const table = (name: string) => font.subarray(font.readUInt32BE(font.indexOf(name, 12) + 8));
  const names = table('name');
  const texts = new Map<number, string>();
  for (let index = 0; index < names.readUInt16BE(2); index++) {
    const entry = names.subarray(6 + 12 * index);
    // The offset of a text counts from the start of the text storage, which the table gives at
    // byte 4.
    const [platform, meaning, length, offset] = [0, 6, 8, 10].map((at) => entry.readUInt16BE(at));
    const start = names.readUInt16BE(4) + offset;
    const text = new TextDecoder('utf-16be').decode(names.subarray(start, start + length));
    // Platform 3 is Windows, whose names are UTF-16; those of other platforms may be encoded
    // differently.
    if (platform === 3) texts.set(meaning, text);
  }
  // A family of more than four faces has a name of its own.
  return { family: texts.get(16) ?? texts.get(1) ?? '', weight: table('OS/2').readUInt16BE(4) };
}

function facesOnIos({ info, project }: Projects['ios']): Faces {
  const faces: Faces = {};
  const [, files = ''] = info.match(/<key>UIAppFonts<\/key>\s*<array>(.*?)<\/array>/s) ?? [];
  for (const [, file] of files.matchAll(/<string>(.+?)<\/string>/g)) {
    const [, place] = project.match(new RegExp(`path = "?([^";]*/${file})"?;`)) ?? [];
    // A font that Info.plist lists, but the Xcode project has no path for, is left out and so
    // counts as missing.
    if (!place) continue;
    const { family, weight } = readFont(path.join('ios', place));
    faces[family] = [...(faces[family] ?? []), weight];
  }
  return faces;
}

function* textsHaveTheirFaces({ ios, android }: Projects) {
  const built = { iOS: facesOnIos(ios), Android: facesOnAndroid(android) };
  for (const [system, faces] of Object.entries(built)) {
    for (const [family, weights] of Object.entries(askedFaces())) {
      // With 400 and 700 asked and only 400 built, 700 is left; a family that isn't there lacks
      // every weight.
      const missing = weights.filter((weight) => !faces[family]?.includes(weight));
      if (missing.length) yield `${system} lacks ${family} in the weights ${missing.join(', ')}.`;
    }
  }
}

export const fontChecks: Check[] = [textsHaveTheirFaces];
