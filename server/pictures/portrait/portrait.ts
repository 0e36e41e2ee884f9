/*
 * Draws a head and shoulders from an id and an optional short code for the looks. One dice seeded
 * with the id is passed through all the helpers, so a draw that is added, dropped or moved changes
 * what comes after it in existing portraits. Traits are settled first, then the parts are stacked:
 * background, hair behind the head and neck, clothes, and at last the face with its features,
 * front hair and accessories.
 */
import { type Dice, dice } from '../../world/tools/dice';
import { box, circle, line, type Picture, shape, svg, tag } from '../svg';
import { drawClothes } from './clothes';
import { greys, hairs, scenes, skins } from './colors';
import { pickHair, scarf } from './hair';

const face =
  'M138 166C138 112 164 86 200 86C236 86 262 112 262 166C262 218 238 262 200 262C162 262 138 218 138 166Z';
const ink = '#2a2230';

/**
 * A person, always the same for an id. `look` says what has to fit the name: `w` or `m`, the
 * complexion from 1 to 6, `g` for grey hair and `s` for a headscarf, as in `w3g`. Without it, the
 * id decides.
 */
export function drawPortrait(id: string, look = ''): Picture {
  const luck = dice(`portrait ${id}`);
  // The first character counts only if it is `w` or `m`; otherwise the dice decides.
  const sex = look[0] === 'w' || look[0] === 'm' ? look[0] : luck.pick(['w', 'm'] as const);
  // A missing or unreadable second character gives NaN, and 0 is falsy too, so both fall back to
  // the dice. A given digit has to be 1 to 6, as the colour tables have six rows.
  const complexion = Number(look[1]) || luck.whole(1, 6);
  // Any `look` settles this without a draw: `w3` is never grey. Only an empty one leaves it to
  // chance.
  const isGrey = look ? look.includes('g') : luck.chance(0.15);

  const skin = skins[complexion - 1];
  const hairColor = isGrey ? luck.pick(greys) : luck.pick(hairs[complexion - 1]);
  const hasScarf = look.includes('s');
  const style = hasScarf ? scarf : pickHair(sex, complexion, isGrey, luck);
  const hair = style(hairColor, darker(hairColor), luck);
  const scene = luck.pick(scenes);
  const [clothes, second] = luck.some(scene.clothes, 2);

  // The head comes in two parts because the clothes go between them: they cover the lower end of
  // the neck, while the chin and the front hair lie over the collar.
  const head = [
    hair.back ?? '',
    // Neck
    shape('M170 236H230V300C226 322 174 322 170 300Z', skin.shade),
  ];
  // Filling this list already throws the dice for features, glasses and earrings. These draws come
  // before those for background and clothes, although the face is painted after them.
  const front = [
    hasScarf ? '' : circle(137, 180, 13, skin.shade) + circle(263, 180, 13, skin.face),
    shape(face, skin.face),
    // The side away from the light
    shape(
      'M138 166C138 112 164 86 200 86C170 100 158 130 158 168C158 214 174 250 200 262C162 262 138 218 138 166Z',
      skin.shade,
      { opacity: 0.55 },
    ),
    features(sex, skin, hairColor, isGrey, luck),
    hair.front,
    glasses(luck),
    sex === 'w' && !hasScarf && luck.chance(0.45) ? earrings(luck) : '',
  ];
  // Makes the head slightly narrower or wider around x 200. At 0.95 the shift is 10, and 10 + 0.95
  // × 200 is 200 again. Both parts of the head use the same transform, or hair and face would come
  // apart.
  const width = luck.between(0.94, 1.04);
  const fit = `translate(${200 * (1 - width)} 8) scale(${width} 1)`;
  // After the shift and the scaling, about x 33 to 367 and y 18 to 352 of the field remain in
  // view.
  return svg(
    400,
    400,
    // A little closer, as most people are seen in a circle of 48 points
    '<g transform="translate(-40 -22) scale(1.2)">',
    box(0, 0, 400, 400, scene.sky),
    backdrop(scene.sun, luck),
    tag('g', { transform: fit }, ...head),
    drawClothes(clothes, second, luck),
    tag('g', { transform: fit }, ...front),
    '</g>',
  );
}

function features(
  sex: 'w' | 'm',
  skin: (typeof skins)[number],
  hair: string,
  isGrey: boolean,
  luck: Dice,
): string {
  const brow = darker(hair);
  // Moves both brows together; a negative value raises them.
  const lift = luck.between(-3, 3);
  // Open eyes are listed twice, so they come up more often than the closed, smiling ones.
  const eyes = luck.pick([
    () => circle(176, 176, 5.5, ink) + circle(224, 176, 5.5, ink),
    () => circle(176, 176, 5.5, ink) + circle(224, 176, 5.5, ink),
    () =>
      line('M168 178C172 170 180 170 184 178', ink, 4.5) +
      line('M216 178C220 170 228 170 232 178', ink, 4.5),
  ]);
  const mouth = luck.pick([
    () => line('M182 224C190 234 210 234 218 224', skin.lips, 4.5),
    () => line('M184 226C194 232 208 231 217 222', skin.lips, 4.5),
    () =>
      shape('M178 220C190 225 210 225 222 220C220 240 180 240 178 220Z', '#fff') +
      line('M178 220C190 225 210 225 222 220C220 240 180 240 178 220Z', skin.lips, 3),
    () => shape('M182 225C192 219 208 219 218 225C210 235 190 235 182 225Z', skin.lips),
  ]);
  // The beard goes before the mouth, which has to stay visible on top of it.
  return [
    circle(162, 204, 12, '#f0563f', { opacity: 0.13 }),
    circle(238, 204, 12, '#f0563f', { opacity: 0.13 }),
    beard(sex, hair, luck),
    line(
      `M165 ${158 + lift}C171 ${152 + lift} 180 ${152 + lift} 187 ${157 + lift}`,
      brow,
      sex === 'm' ? 6 : 4,
    ),
    line(
      `M213 ${157 + lift}C220 ${152 + lift} 229 ${152 + lift} 235 ${158 + lift}`,
      brow,
      sex === 'm' ? 6 : 4,
    ),
    eyes(),
    sex === 'w' ? line('M169 172L163 168M231 172L237 168', ink, 3.5) : '',
    line('M201 180C197 192 192 200 195 204C198 207 204 207 207 204', skin.shade, 4),
    isGrey
      ? line('M152 184C149 188 149 192 151 195M248 184C251 188 251 192 249 195', skin.shade, 3)
      : '',
    mouth(),
  ].join('');
}

function beard(sex: 'w' | 'm', color: string, luck: Dice): string {
  // Returns before the dice is touched.
  if (sex === 'w') return '';
  const full =
    'M138 176C142 196 150 206 166 210C180 208 188 212 200 212C212 212 220 208 234 210C250 206 258 196 262 176C264 228 242 272 200 274C158 272 136 228 138 176Z';
  // One number decides among four outcomes: a full beard below 0.28, the same shape as faint
  // stubble below 0.42, a moustache below 0.5, and otherwise nothing. 0.35 gives stubble.
  const chance = luck.next();
  if (chance < 0.28) return shape(full, color);
  if (chance < 0.42) return shape(full, color, { opacity: 0.28 });
  if (chance < 0.5)
    return shape(
      'M172 220C178 208 192 206 200 211C208 206 222 208 228 220C216 218 208 217 200 217C192 217 184 218 172 220Z',
      color,
    );
  return '';
}

function glasses(luck: Dice): string {
  // The frame is picked even if no glasses follow, so this takes two draws either way and the
  // later ones don't shift.
  const frame = luck.pick([ink, ink, '#7a3b2e', '#c98a1b', '#2f7f79']);
  const chance = luck.next();
  if (chance > 0.36) return '';
  // Below 0.2 the lenses are round, from there up to 0.36 they are rectangular.
  const lens = (x: number) =>
    chance < 0.2
      ? tag('circle', {
          cx: x,
          cy: 177,
          r: 20,
          fill: '#fff',
          'fill-opacity': 0.12,
          stroke: frame,
          'stroke-width': 4.5,
        })
      : tag('rect', {
          x: x - 21,
          y: 162,
          width: 42,
          height: 31,
          rx: 9,
          fill: '#fff',
          'fill-opacity': 0.12,
          stroke: frame,
          'stroke-width': 4.5,
        });
  return (
    lens(175) +
    lens(225) +
    line('M196 174C199 171 201 171 204 174M155 174L140 170M245 174L260 170', frame, 4.5)
  );
}

function earrings(luck: Dice): string {
  const color = luck.pick(['#f6c453', '#f6c453', '#e4572e', '#8fd8d2']);
  return luck.chance(0.5)
    ? circle(136, 200, 6, color) + circle(264, 200, 6, color)
    : tag(
        'g',
        { fill: 'none', stroke: color, 'stroke-width': 4 },
        '<circle cx="136" cy="206" r="11"/><circle cx="264" cy="206" r="11"/>',
      );
}

function backdrop(color: string, luck: Dice): string {
  // Only the chosen variant runs. The small disc takes three more draws than the others, and the
  // clothes are drawn after it from the same dice.
  return luck.pick([
    () => circle(200, 190, 150, color),
    () => circle(luck.whole(270, 330), luck.whole(70, 120), luck.whole(80, 120), color),
    () => shape('M0 260C90 200 150 300 240 240C310 196 360 220 400 190V400H0Z', color),
    () => shape('M0 0H170L400 400H0Z', color),
    () => box(60, 40, 280, 400, color, { rx: 140 }),
  ])();
}

/** The same colour with less light on it. */
export function darker(color: string, by = 0.78): string {
  // Expects `#` and six hex digits. '#c8452f' has 200, 69 and 47, which become 156, 54 and 37, so
  // the result is '#9c3625'.
  const parts = [1, 3, 5].map((at) =>
    Math.round(Number.parseInt(color.slice(at, at + 2), 16) * by),
  );
  // Padding keeps a small part at two digits, 8 as `08`. `by` shouldn't exceed 1, as a part above
  // 255 would take three.
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}
