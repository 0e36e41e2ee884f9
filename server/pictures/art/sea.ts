/*
 * Paints a sea with a low sun, and two cranes that can be laid over it. drawSea stacks its layers
 * from back to front: sky, stars, sun, gulls, then the rows of water, which hide the lower part of
 * the sun. Each row takes its height and colour from its depth, and its shape from the Dice.
 * drawCranes returns a string of its own without a background and must come after the sea, with
 * the same horizon.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, line, round, shape, tag } from '../svg';
import { gradient, mix, smooth, stars } from './tools';

/**
 * Both rows need at least two colours: gradient divides by their number less one, and mix looks
 * for a next colour to blend with.
 */
export type SeaColors = {
  /** From the top to the horizon. */
  sky: string[];
  sun: string;
  /** From the horizon to the front. */
  water: string[];
};

export const eveningSea: SeaColors = {
  sky: ['#161a45', '#2c3271', '#6a4c93', '#f08a72', '#ffd2a1'],
  sun: '#fff0cf',
  water: ['#ffb28a', '#c9798f', '#6f6bb0', '#3f8fb0', '#3bc9cd', '#238a9c', '#1d4f7c', '#1a2358'],
};

/** Long waves under a low sun. The horizon is a share of the height. */
export function drawSea(
  width: number,
  height: number,
  colors: SeaColors,
  luck: Dice,
  horizon = 0.46,
): string {
  const level = height * horizon;
  const size = Math.min(width, height);
  // The centre is 0.1 of the size above the horizon and the radius 0.17, so the lowest 0.07 sinks
  // behind the water.
  const sun = { x: width * 0.64, y: level - size * 0.1, r: size * 0.17 };
  // The sky reaches a little below the horizon, because the troughs of the first wave dip under it
  // and would otherwise show nothing behind them.
  return [
    gradient('sky', colors.sky),
    tag('rect', { width, height: level + size * 0.1, fill: 'url(#sky)' }),
    stars(width, level * 0.6, luck),
    circle(sun.x, sun.y, sun.r * 1.75, colors.sun, { opacity: 0.14 }),
    circle(sun.x, sun.y, sun.r * 1.35, colors.sun, { opacity: 0.2 }),
    circle(sun.x, sun.y, sun.r, colors.sun),
    gulls(sun.x - size * 0.36, sun.y - size * 0.12, size),
    ...waves(width, height, level, colors.water, luck),
  ].join('');
}

/** Rows of water, each a little higher, darker and slower than the one behind it. */
function waves(width: number, height: number, level: number, colors: string[], luck: Dice) {
  const rows = 22;
  const boatRow = 4;
  const parts: string[] = [];
  for (let row = 0; row < rows; row++) {
    const depth = row / (rows - 1);
    // The power crowds the rows near the horizon and spreads them towards the front. At 1200 by
    // 900 the second row lies about 6 below the first, the last about 33 below the one before it.
    const base = level + (height - level) * depth ** 1.45 * 0.98;
    const swell = (height - level) * (0.008 + 0.07 * depth);
    // Goes by the height as well, so that waves in a tall, narrow picture are not squeezed
    // together.
    const length = Math.max(width, height * 0.9) * (0.22 + 0.75 * depth);
    const shift = luck.between(0, length);
    const crest = width * luck.between(0.1, 0.9);
    // The envelope lets each row swell in one place: 1.35 at its crest, falling to about 0.45 far
    // away. The small wave is 2.55 times as quick as the main one, so the two do not repeat
    // together after one wavelength. The sum is subtracted because y grows downwards.
    const heightAt = (x: number) => {
      const envelope = 0.45 + 0.9 * Math.exp(-(((x - crest) / (width * 0.34)) ** 2));
      const main = Math.sin(((x + shift) / length) * 2 * Math.PI);
      const small = 0.28 * Math.sin(((x + 2 * shift) / length) * 5.1 * Math.PI);
      return base - swell * envelope * (main + small);
    };
    const points = Array.from({ length: 41 }, (_, at) => (at / 40) * width);
    const top = smooth(points.map((x) => [x, heightAt(x)]));
    const color = mix(colors, depth);
    // Goes in before the water of its own row, which then covers the bottom of the hull, and after
    // the rows behind it. It takes its height from this row's wave, so it sits on the surface.
    if (row === boatRow)
      parts.push(boat(width * 0.27, heightAt(width * 0.27), Math.min(width, height)));
    parts.push(
      shape(`${top}V${height}H0Z`, color),
      line(top, '#fff', 1 + 2 * depth, { opacity: round((0.5 - 0.32 * depth) * 10) / 10 }),
    );
  }
  return parts;
}

/**
 * Measures are hundredths of the size, counted from the point where the boat meets the water;
 * negative dy is up.
 */
function boat(x: number, y: number, size: number): string {
  const unit = size / 100;
  const at = (dx: number, dy: number) => `${round(x + dx * unit)} ${round(y + dy * unit)}`;
  return [
    shape(`M${at(-5, -1)}L${at(6, -1)}L${at(4, 2.5)}L${at(-3.5, 2.5)}Z`, '#1a2358'),
    shape(`M${at(0.4, -16)}L${at(0.4, -2)}L${at(7, -2)}Z`, '#fff6e6'),
    shape(`M${at(-0.5, -13)}L${at(-0.5, -2)}L${at(-5, -2)}Z`, '#ff7f66'),
  ].join('');
}

function gulls(x: number, y: number, size: number): string {
  const unit = size / 100;
  // Offset right, offset down and scale of each bird, in the same hundredths.
  return [
    [0, 0, 1],
    [7, 4, 0.7],
    [-6, 6, 0.6],
  ]
    .map(([dx, dy, scale]) => {
      const wing = 3.2 * unit * scale;
      const [cx, cy] = [x + dx * unit, y + dy * unit];
      const up = (to: number) => `${round(cx + to)} ${round(cy - wing * 0.5)}`;
      return line(
        `M${up(-wing * 1.6)}Q${round(cx - wing * 0.6)} ${round(cy - wing * 0.9)} ${round(cx)} ${round(cy)}Q${round(cx + wing * 0.6)} ${round(cy - wing * 0.9)} ${up(wing * 1.6)}`,
        '#fff',
        unit * 0.7 * scale,
        { opacity: 0.85 },
      );
    })
    .join('');
}

export const morningSea: SeaColors = {
  sky: ['#8fc7dc', '#bfe0df', '#fbe6bf', '#ffd08a'],
  sun: '#fff8e3',
  water: ['#ffd9a0', '#9fcbc4', '#5aa7b3', '#2f7f98', '#21587c', '#1b3a5f'],
};

/** Two harbour cranes at work, standing at the water’s edge. */
export function drawCranes(width: number, height: number, horizon = 0.46): string {
  // The smaller limit wins, so the cranes fit both ways. The larger one reaches 48 * 1.15, about
  // 55 units, above its feet, which is within the 64 units between the horizon and the top. At
  // 1200 by 900 the height decides, with about 6.5 to a unit.
  const unit = Math.min(width / 100, (height * horizon) / 64);
  const crane = (x: number, size: number, color: string, load: string) => {
    const y = height * horizon + 3 * unit;
    const u = unit * size;
    const at = (dx: number, dy: number) => `${round(x + dx * u)} ${round(y + dy * u)}`;
    // One path for the whole frame: legs, crossbeams, the long arm and its stays. The H takes an
    // absolute x, so it is worked out by hand and not through at.
    const beams = `M${at(-7, 0)}L${at(-4, -30)}L${at(4, -30)}L${at(7, 0)}M${at(-6, -12)}H${round(x + 6 * u)}M${at(-5, -12)}L${at(4, -29)}M${at(5, -12)}L${at(-4, -29)}M${at(-14, -32)}L${at(34, -38)}M${at(0, -30)}L${at(2, -48)}L${at(33, -38)}M${at(2, -48)}L${at(-13, -32)}`;
    return [
      line(beams, color, u * 1.3),
      shape(`M${at(-15, -34)}L${at(-8, -35)}L${at(-8, -29)}L${at(-15, -29)}Z`, color),
      line(`M${at(24, -37)}L${at(24, -20)}`, color, u * 0.5),
      shape(`M${at(19, -20)}L${at(29, -20)}L${at(29, -14)}L${at(19, -14)}Z`, load),
    ].join('');
  };
  // The smaller crane comes second and so covers the larger one where they meet.
  return (
    crane(width * 0.17, 1.15, '#c8452f', '#2f7f98') + crane(width * 0.04, 0.8, '#1b3a5f', '#f2b544')
  );
}
