/*
 * Helpers shared by the scenes: stars and gradient return finished SVG, while smooth returns only
 * path data, which callers close into a shape or draw as a line, and mix returns a single colour.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, round, tag } from '../svg';

export const stars = (width: number, height: number, luck: Dice, count = 46) =>
  Array.from({ length: count }, () =>
    circle(
      luck.between(0, width),
      height * luck.next() ** 1.7,
      (width / 1200) * luck.between(0.8, 2.4) + 0.3,
      '#fff',
      { opacity: round(luck.between(0.2, 0.85)) },
    ),
  ).join('');

/**
 * Runs from top to bottom with even steps: five colours stand at 0, 25, 50, 75 and 100%. Fills
 * refer to it by its id.
 */
export const gradient = (id: string, colors: string[]) =>
  tag(
    'linearGradient',
    { id, x1: 0, y1: 0, x2: 0, y2: 1 },
    ...colors.map((color, at) =>
      tag('stop', {
        offset: `${Math.round((at / (colors.length - 1)) * 100)}%`,
        'stop-color': color,
      }),
    ),
  );

/** A soft line through the points. */
export function smooth(points: number[][]): string {
  const [start, ...rest] = points;
  let path = `M${round(start[0])} ${round(start[1])}`;
  // Each point is a control point, and the curve joins halfway to the next one. It therefore
  // passes near the inner points, not through them; only the first and last are met exactly, the
  // last by a straight line.
  rest.forEach(([x, y], at) => {
    const [fromX, fromY] = at === 0 ? start : rest[at - 1];
    path += `Q${round(fromX)} ${round(fromY)} ${round((fromX + x) / 2)} ${round((fromY + y) / 2)}`;
  });
  const [x, y] = points[points.length - 1];
  return `${path}L${round(x)} ${round(y)}`;
}

/** The colour at a place between 0 and 1 along a row of colours. */
export function mix(colors: string[], place: number): string {
  // The cap keeps a next colour available at place 1. With four colours, 0.5 gives 1.5: halfway
  // between the second and the third.
  const at = Math.min(place, 0.9999) * (colors.length - 1);
  const [from, to] = [colors[Math.floor(at)], colors[Math.floor(at) + 1]];
  const share = at % 1;
  // Reads two hex digits for red, green or blue, so colours must be written as # and six digits.
  const part = (color: string, index: number) =>
    Number.parseInt(color.slice(1 + 2 * index, 3 + 2 * index), 16);
  return `#${[0, 1, 2]
    .map((index) => Math.round(part(from, index) * (1 - share) + part(to, index) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}
