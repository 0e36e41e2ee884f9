/*
 * Draws square signs as SVG markup in a space of 400 by 400, without the `svg` element around
 * them. Each sign hands its colours and shapes to `tile`, which paints the gradient, lays the
 * shapes over it in the order given and clips it all to rounded corners. The ids `tile` and `edge`
 * are the same in every sign, so a document should hold one sign only. Some signs reuse a tool or
 * a bread from the larger scenes, scaled up.
 */
import { box, circle, line, shape, tag } from '../svg';
import { hammer, spanner } from './bench';
import { round } from './breads';
import { gradient } from './tools';

/** Small signs on a rounded tile of 400 by 400, clear at the size of a thumb. */
const tile = (colors: string[], ...parts: string[]) =>
  [
    gradient('tile', colors),
    '<clipPath id="edge"><rect width="400" height="400" rx="92"/></clipPath>',
    tag('g', { 'clip-path': 'url(#edge)' }, box(0, 0, 400, 400, 'url(#tile)'), ...parts),
  ].join('');

/**
 * One crest in the left half and one trough in the right, then down to the foot of the tile, so a
 * later wave covers the lower part of an earlier one. `S` mirrors the control point at x = 130,
 * which keeps the middle smooth. `lean` moves only the first control point: 0.6 puts it at 36, 1.5
 * at 90.
 */
const wave = (y: number, color: string, lean = 1) =>
  shape(
    `M0 ${y}C${60 * lean} ${y - 46} 130 ${y - 46} 200 ${y}S${340} ${y + 46} 400 ${y}V400H0Z`,
    color,
  );

/**
 * Three colours give waves at 216, 274 and 332. The lean alternates so that neighbours do not run
 * parallel.
 */
export const sunAndWaves = (sky: string[], sun: string, water: string[]) =>
  tile(
    sky,
    circle(236, 158, 104, sun, { opacity: 0.22 }),
    circle(236, 158, 76, sun),
    ...water.map((color, at) => wave(216 + at * 58, color, at % 2 ? 1.5 : 0.6)),
  );

/**
 * The two dark caps come after the lantern's body, which reaches from y = 94 to 318: at 82 to 106
 * and 308 to 332 they cover both of its ends, and the upper one the end of the cord as well.
 */
export const lanternSign = () =>
  tile(
    ['#12263a', '#2f6b68'],
    circle(200, 206, 170, '#ffb85c', { opacity: 0.16 }),
    line('M200 0V84', '#0d1b2a', 8),
    '<ellipse cx="200" cy="206" rx="106" ry="112" fill="#ffb85c"/>',
    '<ellipse cx="200" cy="214" rx="58" ry="72" fill="#fff2cd" opacity=".7"/>',
    line('M114 150Q200 176 286 150M96 206Q200 236 304 206M114 262Q200 290 286 262', '#8a3a22', 5, {
      opacity: 0.4,
    }),
    box(158, 82, 84, 24, '#0d1b2a', { rx: 8 }),
    box(158, 308, 84, 24, '#0d1b2a', { rx: 8 }),
    line('M200 334V366', '#ffb85c', 10),
  );

/**
 * The crescent is what lies between two arcs through the same two points, both bulging to the
 * left: radius 132 on the way out, 112 on the way back.
 */
export const moonSign = () =>
  tile(
    ['#0f1440', '#6b4aa0'],
    shape('M252 78A132 132 0 1 0 322 264A112 112 0 1 1 252 78Z', '#ffe9b8'),
    ...[
      [272, 150, 11],
      [322, 108, 7],
      [312, 196, 7],
      [92, 84, 6],
      [66, 300, 5],
    ].map(([x, y, r]) => circle(x, y, r, '#fff')),
  );

/**
 * The lower corners of the filling use the same radius of 42 as the glass, so it fits without a
 * rim. The lid overlaps the glass by 6, and the pale strip comes last to shine over the filling.
 */
export const jarSign = () =>
  tile(
    ['#ffe3b3', '#f6c08a'],
    box(104, 116, 192, 226, '#fff6e4', { rx: 42 }),
    shape(
      'M104 190C150 168 250 214 296 186V300A42 42 0 0 1 254 342H146A42 42 0 0 1 104 300Z',
      '#c8452f',
    ),
    ...[
      [150, 250, 15],
      [204, 286, 19],
      [250, 240, 12],
      [176, 312, 8],
      [240, 316, 8],
      [206, 228, 8],
    ].map(([x, y, r]) => circle(x, y, r, '#ffd9b8', { opacity: 0.85 })),
    box(122, 72, 156, 50, '#7a3a20', { rx: 14 }),
    box(124, 150, 14, 130, '#fff', { rx: 7, opacity: 0.6 }),
  );

/**
 * A dash and its gap take 31, and the ring is about 653 round, so some 21 pairs close it almost
 * without a seam. The food is turned as one group around the middle of the plate.
 */
export const plateSign = () =>
  tile(
    ['#2b5c5c', '#1c3f42'],
    circle(200, 200, 128, '#fff'),
    '<circle cx="200" cy="200" r="104" fill="none" stroke="#e3a33a" stroke-width="11" stroke-dasharray="18 13"/>',
    tag(
      'g',
      { transform: 'rotate(-24 200 200)' },
      '<ellipse cx="200" cy="206" rx="58" ry="42" fill="#f6c93f"/>',
      circle(258, 206, 10, '#e0b02c'),
      shape('M150 180Q128 128 176 124Q206 146 176 178Z', '#5d8a4a'),
    ),
  );

/**
 * Equal and opposite turns cross the two tools. The hammer is drawn last and lies on top.
 */
export const benchSign = () =>
  tile(
    ['#2c5f66', '#1d444a'],
    tag('g', { transform: 'translate(206 196) rotate(38) scale(2.9)' }, spanner('#f2b544')),
    tag('g', { transform: 'translate(194 204) rotate(-38) scale(2.9)' }, hammer('#ff7f66')),
  );

/**
 * The loaf has a radius of 40 × 3.4 = 136. It sits a little up and left of the middle, as its
 * shadow falls to the other side.
 */
export const roundLoafSign = () =>
  tile(
    ['#4c7187', '#2f4a5c'],
    tag('g', { transform: 'translate(196 194) rotate(12) scale(3.4)' }, round('#d99a5b')),
  );

/** The organisers’ own signs. */
export const qrdSign = (letters: string) =>
  tile(
    ['#343b86', '#232860'],
    letters,
    line('M74 292C116 262 158 262 200 292S284 322 326 292', '#3bc9cd', 20),
  );

/**
 * The loaf ends at about y = 283, so the crumbs, from 322 down, lie clear of it.
 */
export const loafSign = () =>
  tile(
    ['#b04a2a', '#84301a'],
    shape(
      'M84 262C66 164 130 104 200 104C270 104 334 164 316 262C312 290 88 290 84 262Z',
      '#f2c27d',
    ),
    line('M140 150L170 226M192 134L222 230M246 144L272 222', '#b5703a', 15),
    ...[
      [118, 322, 8],
      [154, 336, 6],
      [196, 322, 9],
      [238, 338, 6],
      [280, 322, 8],
    ].map(([x, y, r]) => circle(x, y, r, '#fff6e4')),
  );
