import { dice } from '../../world/tools/dice';
import { box, circle, lettering, shape } from '../svg';
import { loafSign, qrdSign } from './emblems';
import { drawJars } from './jars';
import { drawSea, eveningSea } from './sea';
import { gradient, mix, smooth } from './tools';

type GroupArt = {
  sign: () => string;
  /**
   * Gives markup for any size asked for; the banner lays its shade over it.
   */
  scene: (width: number, height: number) => string;
  /** Pale colours for the page that one signs in on: from the paper to the front wave. */
  paper: string[];
  sun: string;
};

const qrd: GroupArt = {
  sign: () =>
    qrdSign(lettering('QRD', { x: 200, y: 220, size: 150, fill: '#fff', anchor: 'middle' })),
  // Calls `dice` for each drawing instead of keeping one between them, so that one scene does not
  // use up the numbers of the next.
  scene: (width, height) => drawSea(width, height, eveningSea, dice('group 7')),
  paper: ['#fbfaf6', '#e9f3f3', '#d2ebeb'],
  sun: '#ffe3c4',
};

const saltAndCrumb: GroupArt = {
  sign: loafSign,
  scene: (width, height) => drawJars(width, height, dice('group 12')),
  paper: ['#fdf9f2', '#faeedd', '#f6dfc3'],
  sun: '#f9e0b8',
};

/**
 * Any id other than '12' gets the first group's art, an unknown one too.
 */
export const groupArt = (id: string) => (id === '12' ? saltAndCrumb : qrd);

/** Dark at the foot, where white words stand. */
export const drawBanner = ({ scene }: GroupArt, width: number, height: number) =>
  [
    scene(width, height),
    '<linearGradient id="foot" x1="0" y1="0" x2="0" y2="1"><stop offset=".4" stop-color="#10122e" stop-opacity="0"/><stop offset="1" stop-color="#10122e" stop-opacity=".72"/></linearGradient>',
    box(0, 0, width, height, 'url(#foot)'),
  ].join('');

/** A quiet page: everything on it has to stay easy to read. */
export function drawLoginPage({ paper, sun }: GroupArt, width: number, height: number): string {
  const rows = 7;
  const waves = Array.from({ length: rows }, (_, row) => {
    // At a height of 1000 the waves lie at 780, 813 and so on to 978, each swinging by at most 16.
    // Two swings make 32, less than the 33 between rows, so the points of one wave stay above
    // those of the next.
    const base = height * (0.78 + row * 0.033);
    // 21 points make 20 steps, so the last one falls exactly on the right edge.
    const points = Array.from({ length: 21 }, (__, at) => [
      (at / 20) * width,
      base + Math.sin(at * 0.42 + row * 1.3) * height * 0.016,
    ]);
    // Closes the wave down to the foot of the page, so each row covers the one behind it. The
    // share runs from 0 to 1 over the rows and needs at least two of them.
    return shape(`${smooth(points)}V${height}H0Z`, mix(paper, row / (rows - 1)));
  });
  // Sun at the top right and waves from about three quarters down leave the middle of the page
  // plain.
  return [
    gradient('paper', [paper[0], paper[0], paper[1]]),
    box(0, 0, width, height, 'url(#paper)'),
    circle(width * 0.86, height * 0.09, width * 0.2, sun, { opacity: 0.6 }),
    circle(width * 0.86, height * 0.09, width * 0.29, sun, { opacity: 0.25 }),
    ...waves,
  ].join('');
}
