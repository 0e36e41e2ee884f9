/*
 * Turns a title, pairs of texts and two colours into the SVG elements of a sheet 800 wide and 1200
 * high, painted from the paper upwards and still without an svg root.
 */
import { box, lettering, line, shape } from './svg';

export type Poster = {
  title: string;
  lines: [string, string][];
  foot: string;
  color: string;
  paper: string;
};

export const posters: Record<string, Poster> = {
  menu: {
    title: 'What’s for Lunch?',
    color: '#c8452f',
    paper: '#fff4e2',
    lines: [
      ['Red lentil soup', 'vegan'],
      ['Grilled mackerel, lemon', 'from the quay'],
      ['Flatbread with herbs', 'vegan'],
      ['Potatoes, thirteen kinds', 'no gluten'],
      ['Rice bowl with pickles', 'vegan'],
      ['Plum cake', 'while it lasts'],
    ],
    foot: 'Served on the terrace from 12:30 to 13:45',
  },
  boats: {
    title: 'Last Boats Home',
    color: '#1d4f7c',
    paper: '#e6f4f3',
    lines: [
      ['Old Town', '22:10'],
      ['Central Station', '22:30'],
      ['Fishermen’s Steps', '22:45'],
      ['Lighthouse', '23:00'],
      ['North Shore', '23:15'],
      ['Everywhere else', '23:30'],
    ],
    foot: 'Free with your badge, from the Boat Stage',
  },
};

/** A tall sheet to read on a phone. */
export function drawPoster({ title, lines, foot, color, paper }: Poster): string {
  const rows = lines.flatMap(([what, more], at) => {
    // Six rows fit: the last starts at 430 + 5 * 112 = 990 and its rule lies at 1054. A seventh
    // would put its second text at 1142, on top of the foot at 1146.
    const y = 430 + at * 112;
    return [
      lettering(what, { x: 70, y, size: 42, fill: color }),
      lettering(more, { x: 70, y: y + 40, size: 27, fill: color, weight: 'light' }),
      line(`M70 ${y + 64}H730`, color, 2, { opacity: 0.25 }),
    ];
  });
  // The header's lower edge runs from right to left in 16 curves of 50, exactly the width of 800.
  return [
    box(0, 0, 800, 1200, paper),
    shape(`M0 0H800V292${'q-25 36 -50 0'.repeat(16)}Z`, color),
    lettering(title, { x: 70, y: 186, size: 78, fill: '#fff' }),
    ...rows,
    lettering(foot, { x: 70, y: 1146, size: 26, fill: color }),
  ].join('');
}
