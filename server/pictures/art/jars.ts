/*
 * Builds the markup for a wall of jars as one string of SVG. drawJars lays boards from top to
 * bottom and fills each from left to right. For each jar it calls jar, which asks pattern for the
 * contents and cuts them to the shape of the glass. One Dice is handed all the way down, so an
 * extra draw anywhere shifts the choices made after it.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, line, round, tag } from '../svg';

/**
 * Order matters within a row: the first colour draws the marks and sometimes the lid, the second
 * the liquid, the third the glass behind it.
 */
const fillings = [
  ['#c8452f', '#e87a4d', '#f6c08a'],
  ['#6f8f3f', '#a3b85a', '#dfe6a5'],
  ['#e3a33a', '#f2c766', '#fff0c2'],
  ['#7a3b5e', '#b0597f', '#eab0c2'],
  ['#2f6b68', '#5fa39a', '#bfe0d2'],
  ['#b5703a', '#d99a5b', '#f7dcb4'],
];

/** Shelves full of jars. No two are alike, and all of them are busy. */
export function drawJars(width: number, height: number, luck: Dice): string {
  const size = Math.min(width, height);
  const shelf = size * 0.36;
  const parts = [tag('rect', { width, height, fill: '#fbeedb' })];
  // Runs one shelf beyond the height, so jars whose board lies below the picture still show their
  // upper part. At 1200 by 900 a shelf is 324, and the boards lie at about 298, 622 and 946.
  for (let bottom = shelf * 0.92; bottom < height + shelf; bottom += shelf) {
    parts.push(tag('rect', { y: bottom, width, height: size * 0.022, fill: '#8a4a2a' }));
    parts.push(
      tag('rect', {
        y: bottom + size * 0.022,
        width,
        height: size * 0.03,
        fill: '#8a4a2a',
        opacity: 0.16,
      }),
    );
    // Starts left of the edge so that the first jar is cut off. The step depends on the width just
    // drawn, which is why it stands in the body.
    for (let x = -shelf * luck.between(0.1, 0.4); x < width; ) {
      const wide = shelf * luck.between(0.34, 0.6);
      // The tallest jar is 0.76 of a shelf and its lid adds 0.076. That stays just below the board
      // above and its shadow, which end 0.856 of a shelf above this board.
      parts.push(jar(x, bottom, wide, shelf * luck.between(0.5, 0.76), luck));
      x += wide + shelf * 0.07;
    }
  }
  return parts.join('');
}

function jar(x: number, bottom: number, wide: number, tall: number, luck: Dice): string {
  const [dark, color, pale] = luck.pick(fillings);
  // Ties the clip path to the group that uses it. Position goes into it so that neighbours on a
  // shelf get different ids: x 100 on a board at 298.08 gives jar998.
  const id = `jar${Math.round(x * 7 + bottom)}`;
  const top = bottom - tall;
  const neck = wide * 0.78;
  const rim = tall * 0.1;
  const inside = pattern(x, top, wide, tall, [dark, color, pale], luck);
  // Shared by the clip path and the pale glass, so both have the same outline.
  const body = { x, y: top, width: wide, height: tall, rx: wide * 0.17 };
  return [
    tag('clipPath', { id }, tag('rect', body)),
    tag('rect', { ...body, fill: pale }),
    tag('g', { 'clip-path': `url(#${id})` }, inside),
    tag('rect', {
      x: x + wide * 0.1,
      y: top + tall * 0.12,
      width: wide * 0.07,
      height: tall * 0.68,
      rx: wide * 0.035,
      fill: '#fff',
      opacity: 0.5,
    }),
    tag('rect', {
      x: x + (wide - neck) / 2,
      y: top - rim,
      width: neck,
      height: rim * 1.3,
      rx: rim * 0.3,
      fill: luck.pick(['#3a2418', '#c98a1b', '#f4f1ea', dark]),
    }),
  ].join('');
}

function pattern(
  x: number,
  y: number,
  wide: number,
  tall: number,
  colors: string[],
  luck: Dice,
): string {
  const [dark, color] = colors;
  const level = y + tall * luck.between(0.14, 0.3);
  // As tall as the whole jar though it starts lower, so it runs out below. The clip path in jar
  // cuts that off, along with marks that cross the sides.
  const liquid = tag('rect', { x, y: level, width: wide, height: tall, fill: color });
  // The choices are functions, so only the chosen one is run and draws from luck.
  const marks = luck.pick([
    // Bubbles
    () =>
      Array.from({ length: 16 }, () =>
        circle(
          luck.between(x, x + wide),
          luck.between(level, y + tall),
          wide * luck.between(0.025, 0.08),
          luck.pick(['#fff', dark]),
          { opacity: 0.45 },
        ),
      ),
    // Layers
    () =>
      [0.3, 0.5, 0.7, 0.9].map((share) =>
        tag('rect', {
          x,
          y: y + tall * share,
          width: wide,
          height: tall * 0.1,
          fill: dark,
          opacity: 0.75,
        }),
      ),
    // Slices
    () =>
      [0.36, 0.62, 0.88].flatMap((share, row) =>
        [0.22, 0.74].map((column) => {
          // Odd rows move right and even rows left, which staggers the slices: centres at 0.18 and
          // 0.70 of the width, then at 0.30 and 0.82.
          const [cx, cy, r] = [
            x + wide * (column + (row % 2 ? 0.08 : -0.04)),
            y + tall * share,
            wide * 0.19,
          ];
          return (
            circle(cx, cy, r, dark) +
            circle(cx, cy, r * 0.72, colors[2]) +
            circle(cx, cy, r * 0.28, dark, { opacity: 0.6 })
          );
        }),
      ),
    // Leaves
    () =>
      Array.from({ length: 5 }, (_, at) => {
        const left = x + wide * (0.14 + 0.18 * at);
        return line(
          `M${round(left)} ${round(y + tall)}Q${round(left + wide * 0.14)} ${round(y + tall * 0.66)} ${round(left - wide * 0.02)} ${round(level + tall * 0.08)}`,
          dark,
          wide * 0.07,
        );
      }),
  ]);
  return liquid + marks().join('');
}
