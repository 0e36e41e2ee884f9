/*
 * Draws a made-up street map of 800 by 440 as SVG elements. All chance comes from one dice made
 * from the place, so the order of the draws matters: blocks first, then the river, then the turn
 * of the map. An extra draw in between changes what comes after it. Night changes the colours and
 * takes no part in the draws.
 */
import { dice } from '../world/tools/dice';
import { box, circle, line, round, tag } from './svg';

const day = {
  land: '#f3f0ea',
  road: '#ffffff',
  house: '#e5dfd4',
  park: '#cde5c2',
  tree: '#a9cf9c',
  water: '#a8d4df',
};
const night: typeof day = {
  land: '#24282e',
  road: '#3a4049',
  house: '#2e333a',
  park: '#26382f',
  tree: '#31493b',
  water: '#1b3a46',
};

const BLOCK = 130;
const STREET = 22;

/** The streets around a place, which stands in the middle. Every place has its own. */
export function drawStreets(place: string, isNight: boolean): string {
  const luck = dice(place);
  const colors = isNight ? night : day;
  // Eight blocks of 130 reach from -520 to 520. The picture's corners are about 457 from its
  // middle, so they stay covered however the map is turned.
  const steps = [-4, -3, -2, -1, 0, 1, 2, 3];

  const block = (x: number, y: number) => {
    const size = BLOCK - STREET;
    if (luck.next() < 0.14) {
      const trees = Array.from({ length: 7 }, () =>
        circle(
          x + luck.between(14, size - 14),
          y + luck.between(14, size - 14),
          luck.between(5, 10),
          colors.tree,
        ),
      );
      return box(x, y, size, size, colors.park, { rx: 10 }) + trees.join('');
    }
    // With a share of 0.4, the split is 43.2 of 108: a house lot of that width on the left, and
    // two lots of 64.8 on the right, 43.2 and 64.8 high.
    const split = luck.between(0.35, 0.65) * size;
    return [
      [x, y, split, size],
      [x + split, y, size - split, split],
      [x + split, y + split, size - split, size - split],
    ]
      .map(([left, top, width, height]) =>
        box(left + 4, top + 4, width - 8, height - 8, colors.house, { rx: 4 }),
      )
      .join('');
  };

  const blocks = steps.flatMap((column) =>
    steps.map((row) => block(column * BLOCK + STREET / 2, row * BLOCK + STREET / 2)),
  );
  const streets = steps.map((at) => `M${at * BLOCK} -600V600M-600 ${at * BLOCK}H600`).join('');
  const bank = luck.between(200, 250);
  const river = [-650, -350, -50, 250, 650].map((x) => [x, bank + luck.between(-25, 25)]);
  // Blocks cover the edges of the roads, and the river comes last to run over both.
  return [
    box(0, 0, 800, 440, colors.land),
    tag(
      'g',
      { transform: `translate(400 220) rotate(${luck.between(-28, 28)})` },
      line(streets, colors.road, STREET - 6),
      line('M-600 0H600', colors.road, STREET + 8),
      ...blocks,
      line(smooth(river), colors.water, 120),
    ),
  ].join('');
}

/** A line that bends gently through the points. */
function smooth(points: number[][]): string {
  // Each point but the last is the handle of a curve that ends halfway to the next point, so the
  // pieces join without a corner. From (-650, 200) to (-350, 240) the first piece ends at (-500,
  // 220). The closing L reaches the last point.
  const [start, ...rest] = points;
  let path = `M${round(start[0])} ${round(start[1])}`;
  rest.forEach(([x, y], at) => {
    const [fromX, fromY] = at === 0 ? start : rest[at - 1];
    path += `Q${round(fromX)} ${round(fromY)} ${round((fromX + x) / 2)} ${round((fromY + y) / 2)}`;
  });
  const [x, y] = points[points.length - 1];
  return `${path}L${round(x)} ${round(y)}`;
}
