/*
 * Draws the site map as one string of SVG by joining shapes in painting order on a field of 1200
 * by 900. Ground and paths come first, then trees, rooms, quay, water and the compass, and
 * whatever comes later covers what lies below it. Positions are fixed numbers, except for the
 * trees, which fall by a dice with a constant seed.
 */
import { dice } from '../world/tools/dice';
import { box, circle, lettering, line, round, shape, tag } from './svg';

/**
 * `at` is left, top, width and height in the units of the whole drawing.
 */
type Room = { name: string; note?: string; at: [number, number, number, number]; color: string };

const rooms: Room[] = [
  { name: 'Harbour Hall', note: 'Keynotes', at: [90, 90, 400, 250], color: '#3bc9cd' },
  { name: 'Net Loft', note: 'Upstairs', at: [530, 90, 230, 150], color: '#ff8f75' },
  { name: 'Chart Room', at: [800, 90, 150, 150], color: '#f2b544' },
  { name: 'Tide Room', at: [970, 90, 140, 150], color: '#8fa0ee' },
  { name: 'Boiler House', at: [530, 280, 230, 160], color: '#f2b544' },
  { name: 'Workshop Deck', note: 'Hands on', at: [800, 280, 310, 160], color: '#7fcf9f' },
  { name: 'Exhibition', note: 'Stands 1–34', at: [90, 380, 400, 130], color: '#c9b8f0' },
];

const ink = '#1a2358';

/** The harbour site from above: halls, quay, water. */
export function drawFloorPlan(): string {
  // Trees go before the rooms because some land on them: one at y 462 and x 300 lies inside the
  // Exhibition and has to vanish under it. The quay hides the ends of the paths, which run on to y
  // 560.
  return [
    box(0, 0, 1200, 900, '#f3ead9'),
    line('M-20 262H1220M510 -20V560M780 -20V560', '#fffaf0', 26),
    ...trees(),
    ...rooms.map(drawRoom),
    quay(),
    water(),
    compass(1120, 505),
  ].join('');
}

function drawRoom({ name, note, at: [x, y, width, height], color }: Room): string {
  // Name and note are both centred here. For Harbour Hall that is 90 + 200 = 290, with the name at
  // y 217 and the note at 245. Without a note the name sits 8 lower.
  const middle = x + width / 2;
  // A room of 150 gets letters of 23, one of 230 gets 31.
  const size = width < 200 ? 23 : 31;
  return [
    box(x + 7, y + 9, width, height, ink, { rx: 16, opacity: 0.16 }),
    box(x, y, width, height, '#fff', { rx: 16 }),
    box(x + 7, y + 7, width - 14, height - 14, color, { rx: 11 }),
    // The door
    box(middle - 22, y + height - 9, 44, 11, '#fff', { rx: 3 }),
    lettering(name, {
      x: middle,
      y: y + height / 2 + (note ? 2 : 10),
      size,
      fill: ink,
      anchor: 'middle',
    }),
    note
      ? lettering(note, {
          x: middle,
          y: y + height / 2 + 30,
          size: 20,
          fill: ink,
          anchor: 'middle',
          weight: 'light',
        })
      : '',
  ].join('');
}

function quay(): string {
  // All planks are one path. The last starts at 39 × 31 = 1209, so the joints reach across the
  // full width.
  const planks = Array.from({ length: 40 }, (_, at) => `M${at * 31} 560V672`).join('');
  const spot = (x: number, name: string) =>
    circle(x, 604, 17, '#ff7f66') +
    circle(x, 604, 7, '#fff') +
    lettering(name, { x, y: 650, size: 21, fill: ink, anchor: 'middle' });
  return [
    box(0, 556, 1200, 118, '#dcbf94'),
    line(planks, '#c9a877', 2),
    spot(190, 'Coffee Bar'),
    spot(450, 'Terrace'),
    spot(960, 'Boat Stage'),
    // The crane
    line('M660 640L690 570L720 640M672 612H708M640 566L790 552M690 570V556', '#c8452f', 8),
    line('M776 554V596', '#c8452f', 3),
    box(760, 596, 32, 22, '#2c3271', { rx: 3 }),
    lettering('Crane', { x: 690, y: 664, size: 21, fill: ink, anchor: 'middle' }),
  ].join('');
}

function water(): string {
  // One wave is 120 long, so odd rows start half a wave to the left and the crests are staggered.
  // Eleven waves make 1320, which reaches past the right edge even from -60. Opacity falls from
  // 0.5 to 0.26 towards the viewer.
  const waves = [720, 766, 812, 858].map((y, row) => {
    const start = row % 2 ? -60 : 0;
    return line(`M${start} ${y}${'q30 -16 60 0t60 0'.repeat(11)}`, '#fff', 4, {
      opacity: round(0.5 - row * 0.08),
    });
  });
  // `x` and `y` are the left end of the deck; the sails rise above it to y - 62.
  const boat = (x: number, y: number, color: string) =>
    shape(`M${x} ${y}h92l-16 26h-58Z`, ink) +
    shape(`M${x + 46} ${y - 62}v54h38Z`, '#fff6e6') +
    shape(`M${x + 40} ${y - 50}v42h-26Z`, color);
  return [
    box(0, 674, 1200, 226, '#2aa7b5'),
    box(0, 674, 1200, 12, ink, { opacity: 0.18 }),
    ...waves,
    boat(250, 786, '#ff7f66'),
    boat(880, 812, '#f2b544'),
    lettering('Last boat 23:30', { x: 600, y: 800, size: 26, fill: '#fff', anchor: 'middle' }),
  ].join('');
}

function trees(): string[] {
  const luck = dice('trees');
  return Array.from({ length: 34 }, () => {
    // Each tree takes its draws in the order x, y, radius, colour. Another draw in between would
    // move the trees that follow.
    const [x, y] = [luck.between(10, 1190), luck.pick([38, 52, 262, 462, 530])];
    const r = luck.between(10, 19);
    return (
      circle(x + 3, y + 4, r, ink, { opacity: 0.12 }) +
      circle(x, y, r, luck.pick(['#9cc48a', '#82b377', '#b4d39b']))
    );
  });
}

/**
 * Drawn around 0, 0 and then moved into place. As a `const` it exists only once the module has
 * loaded, so drawFloorPlan can't be called from code further up while the file is still being
 * read.
 */
const compass = (x: number, y: number) =>
  tag(
    'g',
    { transform: `translate(${x} ${y})` },
    circle(0, 0, 30, '#fff'),
    shape('M0 -24L8 0H-8Z', '#e4572e'),
    shape('M0 24L8 0H-8Z', ink),
  );
