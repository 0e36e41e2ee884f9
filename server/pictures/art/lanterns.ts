/*
 * Paints a dusk scene as a string of SVG: sky, stars and roofs first, then three strings of
 * lanterns on top. Each string is drawn as a curve, and stringAt gives the height of that same
 * curve, so that lantern can hang its paper from it. The rows grow larger and sag deeper from
 * first to last, and later ones cover earlier ones. The roofs stand apart as an export because the
 * night sky uses them too, in another colour.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, line, round, shape, tag } from '../svg';
import { gradient, stars } from './tools';

const papers = ['#ffb85c', '#ff8f5e', '#ffe2a6', '#f26d5b', '#ffd27a'];

/** Paper lanterns on three strings, over dark roofs. */
export function drawLanterns(width: number, height: number, luck: Dice): string {
  const size = Math.min(width, height);
  const parts = [
    gradient('dusk', ['#12263a', '#1d4350', '#2f6b68', '#c98d5f']),
    tag('rect', { width, height, fill: 'url(#dusk)' }),
    stars(width, height * 0.4, luck, 30),
    roofs(width, height, luck),
  ];
  for (const [row, scale] of [0.5, 0.75, 1.1].entries()) {
    const left = height * (0.06 + 0.1 * row);
    const right = height * (0.16 + 0.03 * row);
    const sag = height * (0.12 + 0.05 * row);
    // The same curve as the path below, written out. Its control point lies halfway across, so
    // share runs evenly with x; at 0.5 the string hangs exactly sag below the mean of its ends.
    // Change one and the other must follow, or the lanterns leave the string.
    const stringAt = (share: number) =>
      left * (1 - share) + right * share + 4 * sag * share * (1 - share);
    parts.push(
      line(
        `M0 ${round(left)}Q${round(width / 2)} ${round((left + right) / 2 + 2 * sag)} ${width} ${round(right)}`,
        '#0d1b2a',
        size / 320,
      ),
    );
    // Wider pictures get more lanterns, and each row fewer than the last: 11, 8 and 5 at 1200 by
    // 900, but 8, 6 and 4 at 900 by 1900.
    const count = Math.round((width / size) * (8 - 2 * row));
    for (let at = 0; at < count; at++) {
      // Each lantern has its own slot and strays at most 0.14 of it from the middle, so neighbours
      // keep at least 0.72 of a slot between their centres.
      const share = (at + 0.5 + luck.between(-0.14, 0.14)) / count;
      parts.push(lantern(share * width, stringAt(share), (size / 13) * scale, luck));
    }
  }
  return parts.join('');
}

function lantern(x: number, top: number, r: number, luck: Dice): string {
  const color = luck.pick(papers);
  const tall = luck.pick([0.8, 1, 1.25]);
  // Leaves 0.35 r of cord between the string and the top of the paper, however tall the lantern
  // is.
  const y = top + r * (tall + 0.35);
  // Follows the outline of the ellipse: at place 0.6 the half width is 0.8 r, and 0.98 keeps the
  // ends just inside the edge.
  const ribs = [-0.6, -0.2, 0.2, 0.6].map((place) => {
    const half = r * Math.sqrt(1 - place * place) * 0.98;
    const at = y + place * r * tall;
    return `M${round(x - half)} ${round(at)}Q${round(x)} ${round(at + r * 0.16)} ${round(x + half)} ${round(at)}`;
  });
  // Later pieces cover earlier ones. The two faint circles make the glow, and the paper hides the
  // lower part of the cord, which runs down to the centre.
  return [
    circle(x, y, r * 2.1, color, { opacity: 0.1 }),
    circle(x, y, r * 1.5, color, { opacity: 0.14 }),
    line(`M${round(x)} ${round(top)}V${round(y)}`, '#0d1b2a', r / 14),
    tag('ellipse', { cx: x, cy: y, rx: r, ry: r * tall, fill: color }),
    tag('ellipse', {
      cx: x,
      cy: y + r * 0.1,
      rx: r * 0.55,
      ry: r * tall * 0.6,
      fill: '#fff6dc',
      opacity: 0.5,
    }),
    line(ribs.join(''), '#7a2e22', r / 26, { opacity: 0.35 }),
    tag('rect', {
      x: x - r * 0.34,
      y: y - r * tall - r * 0.1,
      width: r * 0.68,
      height: r * 0.18,
      rx: r * 0.05,
      fill: '#0d1b2a',
    }),
    tag('rect', {
      x: x - r * 0.34,
      y: y + r * tall - r * 0.08,
      width: r * 0.68,
      height: r * 0.18,
      rx: r * 0.05,
      fill: '#0d1b2a',
    }),
    line(`M${round(x)} ${round(y + r * (tall + 0.1))}v${round(r * 0.5)}`, color, r / 12),
  ].join('');
}

/** Houses with a few windows still lit. */
export function roofs(width: number, height: number, luck: Dice, color = '#0d1b2a'): string {
  const parts: string[] = [];
  const house = Math.min(width, height) / 7;
  for (let x = -house * 0.3; x < width; ) {
    const wide = house * luck.between(0.8, 1.5);
    const top = height - house * luck.between(1, 2.1);
    // With a peak of 0 the middle point lies level with both corners, which gives a flat roof.
    const peak = luck.chance(0.6) ? house * luck.between(0.25, 0.5) : 0;
    parts.push(
      shape(
        `M${round(x)} ${height}V${round(top)}L${round(x + wide / 2)} ${round(top - peak)}L${round(x + wide)} ${round(top)}V${height}Z`,
        color,
      ),
    );
    for (let row = 0; row < 3; row++) {
      for (let column = 0; column < 3; column++) {
        // Nine places for windows and a chance of 0.36 for each, so about three are lit in a
        // house.
        if (!luck.chance(0.36)) continue;
        const side = house * 0.13;
        const left = x + wide * (0.2 + 0.25 * column);
        parts.push(
          tag('rect', {
            x: left,
            y: top + house * (0.18 + 0.34 * row),
            width: side,
            height: side * 1.4,
            rx: 1,
            fill: luck.pick(['#ffd27a', '#ffb85c', '#fff0c4']),
          }),
        );
      }
    }
    // A little less than the full width, so that houses overlap and no sky shows between them.
    x += wide * 0.98;
  }
  return parts.join('');
}
