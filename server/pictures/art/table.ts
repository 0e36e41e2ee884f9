/*
 * Paints a laid table from above that crosses the picture at a slant. Everything is placed in flat
 * coordinates, with 0 0 in the middle of the table, and one group then moves and turns the whole.
 * drawTable first collects chairs, plates and the things in the middle, and only then puts them in
 * order, because chairs belong under the table and plates on top of it.
 */
import type { Dice } from '../../world/tools/dice';
import { box, circle, line, shape, tag } from '../svg';

/** One very long table from above, with plates, lemons, olives and candles. */
export function drawTable(width: number, height: number, luck: Dice): string {
  const size = Math.min(width, height);
  // Long enough that neither end shows once the table is turned. At 1200 by 900 each half measures
  // 900, while the farthest corner is about 795 from the turning point.
  const long = Math.hypot(width, height) * 1.2;
  const broad = size * 0.52;
  const seat = size * 0.21;
  // Rounded up so that the seats reach the far end: 1800 / 189 is 9.5, which makes 10 on each
  // side.
  const seats = Math.ceil(long / seat);
  const things: string[] = [];
  for (let at = 0; at < seats; at++) {
    const x = -long / 2 + (at + 0.5) * seat;
    for (const side of [-1, 1]) {
      // Always one chair and then one plate. The filters below sort them by even and odd places,
      // so a third thing here would mix them up.
      things.push(
        chair(x, side * broad * 0.62, seat, luck),
        plate(x, side * broad * 0.3, seat * 0.33, luck),
      );
    }
  }
  const middle: string[] = [];
  for (let x = -long / 2; x < long / 2; x += seat * 0.5) {
    // The four share their first three arguments, so any can be called the same way. They stand
    // half a seat apart and stray a little from the middle line.
    middle.push(
      luck.pick([lemon, olives, candle, bread])(x, luck.between(-0.04, 0.04) * broad, seat * 0.13),
    );
  }
  const chairs = things.filter((_, at) => at % 2 === 0);
  const plates = things.filter((_, at) => at % 2 === 1);
  return [
    box(0, 0, width, height, '#21484a'),
    tag(
      'g',
      { transform: `translate(${width / 2} ${height * 0.42}) rotate(-24)` },
      ...chairs,
      box(-long / 2, -broad / 2 + size * 0.02, long, broad, '#122c2e', { opacity: 0.5 }),
      box(-long / 2, -broad / 2, long, broad, '#f7ecd9'),
      line(`M${-long / 2} 0H${long / 2}`, '#e9d3b0', broad * 0.24),
      ...plates,
      ...middle,
    ),
  ].join('');
}

const chair = (x: number, y: number, seat: number, luck: Dice) =>
  box(
    x - seat * 0.3,
    y - seat * 0.28,
    seat * 0.6,
    seat * 0.56,
    luck.pick(['#c8553d', '#e3a33a', '#3f7d76', '#f0c9a0']),
    { rx: seat * 0.16 },
  );

/**
 * The cutlery stands 1.22 r from the centre on both sides. With r at 0.33 of a seat that comes to
 * about 0.42 with the stroke, so it stays within its own half of the seat.
 */
function plate(x: number, y: number, r: number, luck: Dice): string {
  const rim = luck.pick(['#3f7fa6', '#c8553d', '#2f6b68', '#e3a33a']);
  return [
    circle(x + r * 0.08, y + r * 0.1, r, '#c9b28d', { opacity: 0.6 }),
    circle(x, y, r, '#fff'),
    tag('circle', {
      cx: x,
      cy: y,
      r: r * 0.82,
      fill: 'none',
      stroke: rim,
      'stroke-width': r * 0.1,
      'stroke-dasharray': luck.pick(['', `${r * 0.16} ${r * 0.12}`]) || undefined,
    }),
    circle(x, y, r * 0.5, '#f6efe2'),
    line(`M${x + r * 1.22} ${y - r * 0.7}V${y + r * 0.7}`, '#a9b4b5', r * 0.1),
    line(`M${x - r * 1.22} ${y - r * 0.7}V${y + r * 0.7}`, '#a9b4b5', r * 0.1),
  ].join('');
}

const lemon = (x: number, y: number, r: number) =>
  tag('ellipse', { cx: x, cy: y, rx: r * 1.25, ry: r * 0.9, fill: '#f6c93f' }) +
  circle(x + r * 1.25, y, r * 0.2, '#e0b02c') +
  shape(
    `M${x - r} ${y - r * 0.5}q${-r * 0.9} ${-r * 0.9} ${-r * 0.2} ${-r * 1.3}q${r * 0.8} ${r * 0.5} ${r * 0.2} ${r * 1.3}Z`,
    '#5d8a4a',
  );

/**
 * The farthest olive ends about 1.0 r from the centre, inside the inner circle of 1.1 r, so none
 * hangs over the bowl.
 */
const olives = (x: number, y: number, r: number) =>
  circle(x, y, r * 1.3, '#b5703a') +
  circle(x, y, r * 1.1, '#8f5429') +
  [
    [-0.4, -0.3],
    [0.4, -0.2],
    [0, 0.45],
    [-0.55, 0.35],
    [0.55, 0.4],
  ]
    .map(([dx, dy]) => circle(x + dx * r, y + dy * r, r * 0.32, '#7d9245'))
    .join('');

/**
 * The wide, faint circles come first, so the glow lies under the candle and its flame.
 */
const candle = (x: number, y: number, r: number) =>
  circle(x, y, r * 2.6, '#ffd27a', { opacity: 0.22 }) +
  circle(x, y, r * 1.7, '#ffd27a', { opacity: 0.3 }) +
  circle(x, y, r * 0.8, '#fffaf0') +
  circle(x, y, r * 0.34, '#ff9c3f');

const bread = (x: number, y: number, r: number) =>
  tag('ellipse', { cx: x, cy: y, rx: r * 1.7, ry: r * 0.85, fill: '#c68642' }) +
  line(
    `M${x - r} ${y - r * 0.4}l${r * 0.5} ${r * 0.8}M${x - r * 0.2} ${y - r * 0.5}l${r * 0.5} ${r * 0.9}M${x + r * 0.6} ${y - r * 0.4}l${r * 0.4} ${r * 0.7}`,
    '#f2cf9a',
    r * 0.2,
  );
