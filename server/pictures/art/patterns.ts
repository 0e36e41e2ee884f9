/*
 * Makes an abstract picture from a palette and one of four patterns, both chosen by the Dice.
 * drawPattern shuffles the palette first, and each pattern then gives the colours their parts by
 * position, so one palette can yield very different pictures. The patterns share one signature and
 * return a string of SVG that starts with its own ground, so any of them can stand in for another.
 */
import type { Dice } from '../../world/tools/dice';
import { box, circle, line, round, shape, tag } from '../svg';
import { mix, smooth } from './tools';

const palettes = [
  ['#2c3271', '#3bc9cd', '#ff7f66', '#ffd27a', '#f7efe1'],
  ['#1d4f7c', '#f2b544', '#e4572e', '#bfe6e4', '#fdf3e3'],
  ['#4b3f72', '#ffb199', '#3bc9cd', '#ffe2a6', '#f4f1ea'],
  ['#21484a', '#e3a33a', '#c8553d', '#a9d3c3', '#f7ecd9'],
  ['#352f5b', '#8fd8d2', '#f08a4b', '#f6c453', '#efe9fb'],
];

/** An abstract picture for a session; its id decides which. */
export function drawPattern(width: number, height: number, luck: Dice): string {
  const colors = luck.shuffle(luck.pick(palettes));
  return luck.pick([tiles, hills, rings, ribbons])(width, height, colors, luck);
}

/**
 * Whatever is added to the choice in drawPattern must take these arguments in this order and work
 * with five colours.
 */
type Pattern = (width: number, height: number, colors: string[], luck: Dice) => string;

/** Quarter circles, half circles and dots in a grid. */
const tiles: Pattern = (width, height, colors, luck) => {
  // Four rows whatever the size, and as many columns as the width needs: 1200 by 600 gives tiles
  // of 150 in eight columns. Where the width is no multiple of the side, the last column runs past
  // the edge.
  const side = height / 4;
  const parts: string[] = [];
  for (let y = 0; y < height; y += side) {
    for (let x = 0; x < width; x += side) {
      const [ground, front, dot] = luck.some(colors, 3);
      // Both shapes start at the tile's own corner at 0 0. The quarter is centred on that corner;
      // the half hangs from the top edge and reaches down to the middle.
      const quarter = `M0 0H${side}A${side} ${side} 0 0 1 0 ${side}Z`;
      const half = `M0 0H${side}A${side / 2} ${side / 2} 0 0 1 0 0Z`;
      const piece = luck.pick([
        () => shape(quarter, front),
        () =>
          shape(quarter, front) +
          shape(`M0 0H${side / 2}A${side / 2} ${side / 2} 0 0 1 0 ${side / 2}Z`, dot),
        () =>
          shape(half, front) +
          tag('g', { transform: `translate(0 ${side / 2})` }, shape(half, dot)),
        () =>
          circle(side / 2, side / 2, side * 0.36, front) +
          circle(side / 2, side / 2, side * 0.14, dot),
      ])();
      // Quarter turns about the middle of the tile keep each piece within its square. The piece is
      // turned first and then moved into place, and the ground is 0.5 larger to cover hairline
      // seams.
      const turn = luck.pick([0, 90, 180, 270]);
      parts.push(
        box(x, y, side + 0.5, side + 0.5, ground),
        tag(
          'g',
          { transform: `translate(${x} ${y}) rotate(${turn} ${side / 2} ${side / 2})` },
          piece,
        ),
      );
    }
  }
  return parts.join('');
};

/** Soft hills behind each other, and a sun or a moon. */
const hills: Pattern = (width, height, [sky, sun, near, far], luck) => {
  const parts = [
    box(0, 0, width, height, sky),
    circle(width * luck.between(0.2, 0.8), height * luck.between(0.28, 0.45), height * 0.2, sun),
  ];
  const rows = 6;
  for (let row = 0; row < rows; row++) {
    // The hills go from back to front, from 0.46 to 0.96 of the height, each covering the foot of
    // the one behind.
    const base = height * (0.46 + 0.1 * row);
    const [shift, length] = [luck.between(0, 7), luck.between(1.1, 2.2)];
    // 25 points make 24 steps, so the first lies at 0 and the last exactly at the width.
    const points = Array.from({ length: 25 }, (_, at) => [
      (at / 24) * width,
      base - height * 0.09 * Math.sin(shift + (at / 24) * length * Math.PI * 2),
    ]);
    // Closes the curve along the bottom edge. Dividing by rows - 1 gives the rearmost hill the
    // pure far colour and the front one the pure near colour.
    parts.push(shape(`${smooth(points)}V${height}H0Z`, mix([far, near], row / (rows - 1))));
  }
  return parts.join('');
};

/** Rings in water, from two stones. */
const rings: Pattern = (width, height, [ground, one, two, three], luck) => {
  const stones = [
    [width * luck.between(0.15, 0.4), height * luck.between(0.3, 0.7)],
    [width * luck.between(0.6, 0.88), height * luck.between(0.2, 0.8)],
  ];
  // Rings get thinner outwards: at a height of 600 the stroke falls from 20.4 to about 5.9. With
  // more than 16 rings the width would drop below zero.
  const circles = stones.flatMap(([x, y], stone) =>
    Array.from({ length: 12 }, (_, at) =>
      tag('circle', {
        cx: x,
        cy: y,
        r: height * 0.08 * (at + 1),
        fill: 'none',
        stroke: stone ? two : one,
        'stroke-width': round(height * (0.034 - at * 0.0022)),
      }),
    ),
  );
  return [
    box(0, 0, width, height, ground),
    ...circles,
    ...stones.map(([x, y]) => circle(x, y, height * 0.045, three)),
  ].join('');
};

/** Broad ribbons that cross the picture. */
const ribbons: Pattern = (width, height, [ground, ...colors], luck) => {
  const parts = [box(0, 0, width, height, ground)];
  const broad = height / 9;
  // Drawn once for all seven ribbons, so that they run side by side instead of crossing.
  const [start, end, bend] = [
    luck.between(0, 0.4),
    luck.between(0.1, 0.6),
    luck.between(-0.9, 0.9),
  ];
  for (let at = 0; at < 7; at++) {
    const from = height * start + at * broad;
    const to = height * end + at * broad;
    // Added at the first control point and taken away at the second, which bends the ribbon into
    // an S. A negative bend turns the S over.
    const pull = height * bend;
    parts.push(
      line(
        `M-20 ${round(from)}C${round(width * 0.35)} ${round(from + pull)} ${round(width * 0.65)} ${round(to - pull)} ${width + 20} ${round(to)}`,
        colors[at % colors.length],
        round(broad * 1.03),
      ),
    );
  }
  return parts.join('');
};
