/*
 * Makes a logo out of nothing but a company's name: a sign in two colours on the left, the name in
 * one or two lines on the right. A dice seeded with the name decides colours, sign, weight and
 * capitals one after the other, so the order of these draws is part of the result. The size of the
 * letters then follows from the longest line, and the width of the picture from that size. Some
 * names have a fixed sign, which replaces that one draw.
 */
import { dice } from '../world/tools/dice';
import { box, circle, lettering, line, type Picture, shape, svg, tag, widthOf } from './svg';

/**
 * Returns bare shapes without a wrapper, so that drawLogo can place and scale each sign with the
 * same transform.
 */
type Mark = (color: string, second: string) => string;

/** Signs in a field of 100 by 100. */
const marks: Record<string, Mark> = {
  battery: (a, b) =>
    box(14, 26, 64, 48, a, { rx: 12 }) +
    box(82, 40, 8, 20, a, { rx: 4 }) +
    shape('M50 32L30 54H44L40 68L62 46H48Z', b),
  rails: (a, b) =>
    line('M30 90L42 10M70 90L58 10', a, 9) + line('M22 74H78M27 54H73M32 36H68M36 20H64', b, 6),
  basket: (a, b) =>
    line('M26 46C26 6 74 6 74 46', b, 8) +
    shape('M10 44H90L80 86A8 8 0 0 1 72 92H28A8 8 0 0 1 20 86Z', a),
  sail: (a, b) =>
    shape('M52 8V70H92Z', a) + shape('M44 22V70H14Z', b) + shape('M10 78H90L80 92H22Z', a),
  // Four bars through the centre make eight teeth, as each sticks out at both ends: it runs from 6
  // to 94, while the disc on top covers only 18 to 82.
  gear: (a, b) =>
    [0, 45, 90, 135]
      .map((turn) =>
        tag('rect', {
          x: 40,
          y: 6,
          width: 20,
          height: 88,
          rx: 6,
          fill: a,
          transform: `rotate(${turn} 50 50)`,
        }),
      )
      .join('') +
    circle(50, 50, 32, a) +
    circle(50, 50, 15, b),
  sun: (a, b) =>
    shape('M14 62A36 36 0 0 1 86 62Z', a) +
    line('M8 76H92M22 90H78', b, 8) +
    line('M50 8V16M14 22L20 29M86 22L80 29', a, 7),
  // The arc covers the right half of the first disc with the second colour.
  eraser: (a, b) =>
    circle(50, 50, 42, a) + shape('M50 8A42 42 0 0 1 50 92Z', b) + circle(50, 50, 15, '#fff'),
  letter: (a, b) => shape('M50 8L88 92H70L50 46L30 92H12Z', a) + circle(50, 78, 10, b),
  cats: (a, b) =>
    shape('M10 88V30L24 44H40L54 30V88Z', a) +
    shape('M50 92V48L62 60H76L90 48V92Z', b) +
    circle(25, 60, 4, '#fff') +
    circle(40, 60, 4, '#fff'),
  // The upper box has a radius of half its side, 19 of 38, and so becomes a circle.
  blocks: (a, b) =>
    box(10, 52, 38, 38, a, { rx: 6 }) +
    box(52, 52, 38, 38, b, { rx: 6 }) +
    box(31, 10, 38, 38, a, { rx: 19 }),
  tide: (a, b) =>
    circle(66, 28, 20, b) +
    line('M8 58C22 44 36 44 50 58S78 72 92 58M8 80C22 66 36 66 50 80S78 94 92 80', a, 10),
  seed: (a, b) =>
    shape('M50 92C10 70 14 26 50 8C86 26 90 70 50 92Z', a) +
    line('M50 84V34M50 62L66 46M50 52L36 38', b, 6),
  radio: (a, b) =>
    circle(50, 62, 12, b) +
    line('M30 42A28 28 0 0 1 70 42M16 28A48 48 0 0 1 84 28', a, 9) +
    line('M50 66V94', b, 8),
  eye: (a, b) =>
    shape('M4 50C26 14 74 14 96 50C74 86 26 86 4 50Z', a) +
    circle(50, 50, 20, '#fff') +
    circle(50, 50, 11, b),
  cross: (a, b) =>
    box(36, 10, 28, 80, a, { rx: 8 }) + box(10, 36, 80, 28, a, { rx: 8 }) + circle(50, 50, 10, b),
  // The upright strips are painted over the bars but have gaps where a bar should pass in front.
  // The outer strips are open from 36 to 62, which shows the middle bar at 42 to 58; the middle
  // strip starts at 34 and leaves the top bar free.
  weave: (a, b) =>
    [14, 42, 70].map((y) => box(6, y, 88, 16, a, { rx: 8 })).join('') +
    [14, 42, 70]
      .map(
        (x, at) =>
          box(x, at % 2 ? 34 : 6, 16, at % 2 ? 32 : 30, b, { rx: 8 }) +
          box(x, at % 2 ? 72 : 62, 16, at % 2 ? 22 : 32, b, { rx: 8 }),
      )
      .join(''),
  cactus: (a, b) =>
    box(40, 12, 20, 80, a, { rx: 10 }) +
    line('M22 34V48A10 10 0 0 0 40 58M78 26V42A10 10 0 0 1 60 52', a, 13) +
    circle(50, 10, 8, b),
  hive: (a, b) =>
    shape('M50 6L88 28V72L50 94L12 72V28Z', a) + shape('M50 30L68 40V60L50 70L32 60V40Z', b),
  // Each pipe starts 14 higher and is 14 longer than the one before, so all end at y 92: 60 + 32
  // for the first, 18 + 74 for the last.
  pipes: (a, b) =>
    [16, 34, 52, 70]
      .map((x, at) => box(x, 60 - at * 14, 13, 32 + at * 14, at % 2 ? b : a, { rx: 6 }))
      .join(''),
  bread: (a, b) =>
    shape('M10 66C6 30 30 16 50 16S94 30 90 66C88 84 12 84 10 66Z', a) +
    line('M32 34L42 62M52 30L62 62M70 36L76 58', b, 7),
  book: (a, b) =>
    shape('M50 22C36 12 20 12 8 18V84C20 78 36 78 50 88Z', a) +
    shape('M50 22C64 12 80 12 92 18V84C80 78 64 78 50 88Z', b),
  // The jaw is a white wedge painted on top, not a hole. It works because the logo stands on
  // white.
  spanner: (a, b) =>
    line('M34 66L70 30', a, 16) +
    circle(26, 74, 18, a) +
    circle(26, 74, 8, '#fff') +
    circle(76, 24, 18, b) +
    shape('M76 24L96 2L98 26Z', '#fff'),
  cup: (a, b) =>
    shape('M14 34H74V64A26 26 0 0 1 48 90H40A26 26 0 0 1 14 64Z', a) +
    line('M76 42A13 13 0 0 1 76 68', a, 9) +
    line('M32 22C28 14 38 12 34 4M54 22C50 14 60 12 56 4', b, 6),
  cloud: (a, b) =>
    circle(34, 44, 22, a) +
    circle(60, 38, 26, a) +
    box(14, 40, 76, 26, a, { rx: 13 }) +
    line('M30 76V90M50 76V94M70 76V90', b, 7),
};

/** Which sign a company chose. All others get one by the fall of the dice. */
const chosen: Record<string, keyof typeof marks> = {
  'Saltlight Energy': 'battery',
  'Norrsken Rail': 'rails',
  'Ọjà Markets': 'basket',
  'Kalafatis Yard': 'sail',
  'Minato Machine Works': 'gear',
  'Dune Power Collective': 'sun',
  'Stiller Server': 'eraser',
  'Small Capitals': 'letter',
  'Two Cats Studio': 'cats',
  'Klods & Co': 'blocks',
  'Severn Lagoon Company': 'tide',
  'Penhallow Seed Archive': 'seed',
  'Radio Teranga': 'radio',
  'Clearview Clinics': 'eye',
  'Kay Sante Workshop': 'cross',
  'Benang Cooperative': 'weave',
  'Laboratorio Nopal': 'cactus',
  'Coral Works': 'hive',
  'Open Delta Project': 'tide',
  'Nhà Mưa': 'cloud',
  'Vilnius Urban Hives': 'hive',
  'Weiss & Töchter': 'pipes',
  'Lievito Madre Lab': 'bread',
  'Harbour Bookshop': 'book',
  'The Repair Bench': 'spanner',
  'Low Tide Brewing': 'tide',
  'Crumb & Sons': 'bread',
  'Copper Kettle Supply': 'cup',
  'Wattle Street Kitchen': 'seed',
  'Paddock & Rind': 'eraser',
  'House of Forty Jars': 'basket',
  'The Cork Exchange': 'hive',
  'Lamplight Coaching': 'sun',
  'Simu Health': 'radio',
};

/**
 * The first colour also paints the name, so it has to be readable on white. The second is for
 * details of the sign.
 */
const inks = [
  ['#1f6f78', '#f2a65a'],
  ['#2c3271', '#3bc9cd'],
  ['#c8452f', '#2a2230'],
  ['#2f6b45', '#e3b23c'],
  ['#5b3f8c', '#f08a7c'],
  ['#1d4f7c', '#f2b544'],
  ['#8a3a5e', '#f2b8a0'],
  ['#2a2230', '#e4572e'],
];

/**
 * The height is the same for every logo; only the width follows the name.
 */
const HEIGHT = 168;
const MARGIN = 16;

/** A sign and a word on white, so that it stands on any card. */
export function drawLogo(name: string): Picture {
  // The prefix gives a logo other draws than a portrait whose id is the same string.
  const luck = dice(`logo ${name}`);
  const [color, second] = luck.pick(inks);
  // `Object.hasOwn` keeps a name like "constructor" from finding something that plain objects
  // inherit. The dice is thrown only for names not listed, so adding a name to `chosen` can also
  // change its weight and capitals. A new sign in `marks` changes the list that all unlisted names
  // pick from.
  const mark = marks[Object.hasOwn(chosen, name) ? chosen[name] : luck.pick(Object.keys(marks))](
    color,
    second,
  );
  // Bold stands in the list twice to come up more often.
  const weight = luck.pick(['bold', 'bold', 'light'] as const);
  // `\w` knows only plain Latin letters, digits and the underscore, so a name with accents keeps
  // its own case, as does one longer than 14 characters. "Kalafatis Yard" has exactly 14 and may
  // be set in capitals. The dice is thrown only if the name passes.
  const isLoud = /^[\w &]{1,14}$/.test(name) && luck.chance(0.3);
  const lines = inTwoLines(isLoud ? name.toUpperCase() : name);

  const size = Math.min(62, 325 / Math.max(...lines.map((text) => widthOf(text, 1, weight))));
  // 120 is the sign after scaling by 1.2, and 26 is the gap. The 146 in the position of the
  // letters is the same sum and has to change with it.
  const wide = 120 + 26 + Math.max(...lines.map((text) => widthOf(text, size, weight)));
  // Baseline of the first line, so that the block of text is centred on the height. At size 50 one
  // line sits at 84 + 18 = 102; two lines sit at 75 and 129.
  const first = HEIGHT / 2 + size * 0.36 - ((lines.length - 1) * size * 1.08) / 2;
  const width = Math.round(wide) + 2 * MARGIN;
  return svg(
    width,
    HEIGHT,
    box(0, 0, width, HEIGHT, '#fff'),
    tag('g', { transform: `translate(${MARGIN} ${HEIGHT / 2 - 60}) scale(1.2)` }, mark),
    ...lines.map((text, at) =>
      lettering(text, { x: MARGIN + 146, y: first + at * size * 1.08, size, fill: color, weight }),
    ),
  );
}

/** Breaks a long name where both halves are about equally long. */
function inTwoLines(name: string): string[] {
  // Names of fewer than 11 characters, or of a single word, stay on one line.
  const words = name.split(' ');
  if (name.length < 11 || words.length === 1) return [name];
  // Tries a break after each word but the last. "Minato Machine Works" gives a longest half of 13
  // after the first word and 14 after the second, so the first break wins. Characters are counted
  // here, not drawn widths.
  const breaks = words.slice(1).map((_, at) => {
    const halves = [words.slice(0, at + 1).join(' '), words.slice(at + 1).join(' ')];
    return { halves, longest: Math.max(...halves.map((half) => half.length)) };
  });
  // There are at least two words by now, so the list has an entry. Between equal breaks the
  // earlier one stays in front.
  return breaks.sort((one, other) => one.longest - other.longest)[0].halves;
}
