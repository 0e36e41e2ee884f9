/*
 * Draws a table of loaves as SVG markup, without the `svg` element around it. Places are laid out
 * in shifted rows, and each gets a bread of random kind, crust and turn. The bread functions draw
 * around the origin in their own space, and a group scales them to the size of a place.
 */
import type { Dice } from '../../world/tools/dice';
import { box, circle, line, tag } from '../svg';

const crusts = ['#c68642', '#b5703a', '#d99a5b', '#a65f2c'];
const FLOUR = '#fbeedb';

/** Fresh bread on a dark table, dusted with flour. */
export function drawBreads(width: number, height: number, luck: Dice): string {
  const size = Math.min(width, height);
  const place = size * 0.27;
  const breads: string[] = [];
  // Goes on until the middle of a bread would lie a whole place beyond the edge, so the border is
  // covered even after the shifts.
  for (let row = 0; row * place * 0.86 < height + place; row++) {
    for (let column = 0; column * place < width + place; column++) {
      // Odd rows move half a place to the right. At a size of 400 a place is 108, so before the
      // small random shift the first bread of row 1 lies at x = 54, y = 92.88.
      const x = (column + (row % 2) / 2 + luck.between(-0.06, 0.06)) * place;
      const y = (row * 0.86 + luck.between(-0.06, 0.06)) * place;
      const turn = `translate(${x} ${y}) rotate(${luck.whole(-70, 70)}) scale(${place / 100})`;
      // `round` is listed twice to come up more often than the other kinds.
      const bake = luck.pick([round, round, baguette, roll, pretzel]);
      breads.push(tag('g', { transform: turn }, bake(luck.pick(crusts))));
    }
  }
  const flour = Array.from({ length: 260 }, () =>
    circle(
      luck.between(0, width),
      luck.between(0, height),
      size * luck.between(0.001, 0.004),
      FLOUR,
      { opacity: 0.5 },
    ),
  );
  // The order is the depth: the flour comes before the breads, so it lies on the table and not on
  // the crusts.
  return [box(0, 0, width, height, '#2f4a5c'), ...flour, ...breads].join('');
}

// Each bread lies around the origin, in a space of 100 by 100.

const shadow = (rx: number, ry: number) =>
  tag('ellipse', { cx: 3, cy: 5, rx, ry, fill: '#14222c', opacity: 0.35 });

export const round = (crust: string) =>
  shadow(40, 40) +
  circle(0, 0, 40, crust) +
  circle(0, 0, 30, FLOUR, { opacity: 0.28 }) +
  line('M-22 -22L22 22M22 -22L-22 22', FLOUR, 5);

const baguette = (crust: string) =>
  shadow(46, 13) +
  box(-46, -13, 92, 26, crust, { rx: 13 }) +
  line('M-32 6L-20 -6M-14 6L-2 -6M4 6L16 -6M22 6L34 -6', FLOUR, 5);

const roll = (crust: string) =>
  shadow(27, 21) +
  tag('ellipse', { cx: 0, cy: 0, rx: 27, ry: 21, fill: crust }) +
  line('M-17 0Q0 -7 17 0', FLOUR, 5);

/**
 * One open stroke, so the table shows through the loops. The second half of the path mirrors the
 * first around x = 0, and the grains of salt are listed in mirrored pairs.
 */
const pretzel = (crust: string) =>
  line(
    'M21 34C15 18 7 10 0 4C-14 -14 -44 -26 -42 4C-40 32 -14 36 0 36C14 36 40 32 42 4C44 -26 14 -14 0 4C-7 10 -15 18 -21 34',
    crust,
    10,
  ) +
  [
    [-38, -6],
    [38, -6],
    [-18, -11],
    [18, -11],
    [-30, 26],
    [30, 26],
  ]
    .map(([x, y]) => circle(x, y, 1.8, '#fff'))
    .join('');
