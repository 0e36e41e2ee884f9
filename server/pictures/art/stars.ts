/*
 * Paints a night sky as a string of SVG: a gradient, scattered stars, three line figures over them
 * and dark roofs at the foot. The figures are lists of points on a small grid of their own, which
 * drawNightSky scales and moves into the picture before joining them in order.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, line, round, tag } from '../svg';
import { roofs } from './lanterns';
import { gradient, stars } from './tools';

/** Constellations that nobody has named yet: a whale, a kettle and a pair of headphones. */
const figures = [
  [
    [2, 30],
    [14, 18],
    [32, 12],
    [52, 16],
    [66, 28],
    [80, 22],
    [92, 10],
    [80, 22],
    [94, 26],
    [66, 28],
    [46, 36],
    [24, 38],
    [2, 30],
  ],
  [
    [10, 10],
    [40, 10],
    [46, 40],
    [4, 40],
    [10, 10],
    [25, 2],
    [40, 10],
    [46, 40],
    [43, 24],
    [58, 12],
  ],
  [
    [6, 40],
    [6, 22],
    [20, 4],
    [40, 4],
    [54, 22],
    [54, 40],
    [46, 44],
    [46, 30],
    [54, 26],
  ],
];

export function drawNightSky(width: number, height: number, luck: Dice): string {
  const size = Math.min(width, height);
  // One entry for each figure, in the same order: left and top as shares of the picture, then the
  // size of a grid unit as a share of the shorter side. At 1200 by 900 the first point of the
  // first figure, 2 30, lands near 80 239.
  const places = [
    [0.06, 0.14, 0.0042],
    [0.62, 0.09, 0.0044],
    [0.4, 0.42, 0.0036],
  ];
  return [
    gradient('night', ['#0b1033', '#1c1f5c', '#4a3a8c', '#b0659b']),
    tag('rect', { width, height, fill: 'url(#night)' }),
    stars(width, height * 0.95, luck, 160),
    ...figures.map((points, at) => {
      const [left, top, unit] = places[at];
      // A line that goes back over a point lists it again, so that star is drawn twice, each time
      // with its own size.
      const spots = points.map(([x, y]) => [
        round(left * width + x * unit * size),
        round(top * height + y * unit * size),
      ]);
      return [
        line(`M${spots.map((spot) => spot.join(' ')).join('L')}`, '#fff', size / 420, {
          opacity: 0.4,
        }),
        ...spots.map(([x, y]) => circle(x, y, size / luck.pick([95, 130, 150]), '#ffe9b8')),
      ].join('');
    }),
    roofs(width, height, luck, '#0a0d2a'),
  ].join('');
}
