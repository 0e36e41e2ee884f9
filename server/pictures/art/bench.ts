/*
 * Draws a wall of tools as SVG markup, without the `svg` element around it. The board and its
 * pattern of holes come first, then rows of tools, each drawn around the origin and moved into
 * place by a group of its own. The pattern has the fixed id `holes`, so two of these drawings in
 * one document would share an id.
 */
import type { Dice } from '../../world/tools/dice';
import { box, circle, line, shape, tag } from '../svg';

const paints = ['#ff7f66', '#f2b544', '#3bc9cd', '#f7efe1'];
const STEEL = '#c9d3d6';

/** A board full of tools, each on its hook. */
export function drawBench(width: number, height: number, luck: Dice): string {
  const size = Math.min(width, height);
  const place = size * 0.3;
  const holes = size * 0.05;
  const parts = [
    box(0, 0, width, height, '#2c5f66'),
    tag(
      'pattern',
      { id: 'holes', width: holes, height: holes, patternUnits: 'userSpaceOnUse' },
      circle(holes / 2, holes / 2, holes * 0.09, '#1d444a'),
    ),
    box(0, 0, width, height, 'url(#holes)'),
  ];
  let last = -1;
  // Both loops run half a place past the edge, so tools there are cut off instead of leaving a
  // gap. At a size of 400 a place is 120: rows stand 120 apart and tools 88.8. Where a row begins
  // is drawn anew for each row, so the tools do not form columns.
  for (let y = place * 0.5; y < height + place / 2; y += place) {
    for (let x = place * luck.between(0.3, 0.5); x < width + place / 2; x += place * 0.74) {
      // A step of 1 to 5 through six tools cannot come back to the same one, so no tool follows
      // itself: from 4, a step of 3 gives 7 % 6 = 1. Starting at -1 keeps the first pick at 0 or
      // above.
      const next = (last + luck.whole(1, tools.length - 1)) % tools.length;
      last = next;
      const at = `translate(${x} ${y}) rotate(${luck.whole(-5, 5)}) scale(${place / 110})`;
      parts.push(tag('g', { transform: at }, tools[next](luck.pick(paints))));
    }
  }
  return parts.join('');
}

// Each tool hangs around the origin, in a space of 70 by 100.

const handle = (paint: string, top = 4) =>
  box(-7, top, 14, 44, paint, { rx: 7 }) + box(-7, top + 30, 14, 5, '#1d444a', { opacity: 0.25 });

export const hammer = (paint: string) =>
  box(-4, -30, 8, 40, '#d9a066') +
  handle(paint) +
  shape('M-26 -46H12C24 -46 28 -38 30 -28H-26Z', STEEL) +
  box(-30, -48, 9, 22, '#9fb0b5', { rx: 2 });

/**
 * The grip reaches down to y = 2 and is painted over the blade, which begins at 0, so the joint is
 * hidden.
 */
const screwdriver = (paint: string) =>
  box(-2.5, 0, 5, 46, STEEL) +
  shape('M-4 40H4L3 50H-3Z', STEEL) +
  box(-9, -48, 18, 50, paint, { rx: 8 }) +
  line('M-3 -38V-10M3 -38V-10', '#1d444a', 1.6, { opacity: 0.4 });

/**
 * The hole in the lower end is a disc in the colour of the board, not a real opening. On another
 * ground it would show.
 */
export const spanner = (paint: string) =>
  shape('M-7 -20H7V26H-7Z', STEEL) +
  shape('M-20 -50L-8 -38V-30H8V-38L20 -50C26 -34 18 -20 7 -16H-7C-18 -20 -26 -34 -20 -50Z', STEEL) +
  circle(0, 34, 15, STEEL) +
  circle(0, 34, 7, '#2c5f66') +
  box(-7, -8, 14, 26, paint);

const scissors = (paint: string) =>
  line('M-14 -48L10 16M14 -48L-10 16', STEEL, 8) +
  circle(0, -10, 2.6, '#1d444a') +
  ring(-15, 32, paint) +
  ring(15, 32, paint);

const ring = (cx: number, cy: number, stroke: string) =>
  tag('ellipse', { cx, cy, rx: 11, ry: 15, fill: 'none', stroke, 'stroke-width': 7 });

const brush = (paint: string) =>
  box(-6, -50, 12, 52, '#d9a066', { rx: 6 }) +
  box(-17, 0, 34, 14, STEEL, { rx: 2 }) +
  shape('M-16 14H16L13 46Q0 38 -13 46Z', paint);

const thread = (paint: string) =>
  box(-20, -30, 40, 9, '#d9a066', { rx: 3 }) +
  box(-14, -21, 28, 42, paint) +
  line('M-14 -12L14 -16M-14 -2L14 -6M-14 8L14 4M-14 18L14 14', '#1d444a', 1.6, { opacity: 0.35 }) +
  box(-20, 21, 40, 9, '#d9a066', { rx: 3 });

/**
 * Has to stand below the tools: they are constants, and this list reads them while the module
 * loads.
 */
const tools = [hammer, screwdriver, spanner, scissors, brush, thread];
