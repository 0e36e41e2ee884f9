/*
 * Holds the hairstyles as functions that return up to two layers of SVG, one to be painted before
 * the face and one after it. pickHair chooses a function by sex, complexion and grey hair but
 * doesn't run it; the caller does that with a colour, a darker shade of it and the dice. The
 * headscarf has the same form but is in none of the lists, so it never comes up by chance.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, line, shape } from '../svg';

/** What lies behind the head, and what falls over the face. The face fills 138–262 by 88–262. */
export type Hair = { back?: string; front: string };

/**
 * `dark` is for strands and for hair in the shade behind the head. Only the scarf makes use of the
 * dice.
 */
type Style = (color: string, dark: string, luck: Dice) => Hair;

/** Close to the skull, down to the ears. Most short hair begins with it. */
const cap = 'M133 172C126 108 154 74 200 74C246 74 274 108 267 172C264 150 258 132 246 120';

/**
 * Circles of one colour overlap and merge into a single mass with a bumpy edge.
 */
const curls = (color: string, spots: [x: number, y: number, r: number][]) =>
  spots.map(([x, y, r]) => circle(x, y, r, color)).join('');

/**
 * `cap` is an open path that stops at 246 120. A style that starts with it has to add the hairline
 * back to the left side and close it with Z.
 */
const shortStyles: Record<string, Style> = {
  // The hairline peaks at 160 104, and the strand starts at that same point to show the parting.
  sideParting: (color, dark) => ({
    front:
      shape(`${cap}C214 124 178 120 160 104C154 122 141 138 137 172Z`, color) +
      line('M160 104C172 92 190 86 208 85', dark, 2.5, { opacity: 0.5 }),
  }),
  swept: (color, dark) => ({
    front:
      shape(
        'M134 170C126 128 132 92 160 76C190 56 244 56 262 84C276 106 272 142 266 170C263 148 257 132 248 122C222 128 196 120 178 108C164 124 142 134 134 170Z',
        color,
      ) + line('M178 108C196 96 222 90 244 94', dark, 2.5, { opacity: 0.5 }),
  }),
  // Slightly transparent, so that the skin shows through the short hair.
  buzz: (color) => ({
    front: shape(`${cap}C232 108 168 108 154 120C142 132 136 150 133 172Z`, color, {
      opacity: 0.82,
    }),
  }),
  quiff: (color, dark) => ({
    front:
      shape(
        'M134 168C128 134 132 106 148 92C150 62 196 42 240 56C268 66 270 96 264 108C270 126 268 150 266 168C262 146 256 132 246 122C214 118 184 120 156 124C146 134 138 146 134 168Z',
        color,
      ) + line('M162 96C178 74 214 66 244 72', dark, 2.5, { opacity: 0.5 }),
  }),
  curlyTop: (color) => ({
    front:
      shape(`${cap}C232 112 168 112 154 120C142 132 136 150 133 172Z`, color) +
      curls(color, [
        [148, 108, 20],
        [164, 88, 22],
        [186, 76, 23],
        [212, 74, 23],
        [236, 86, 22],
        [252, 108, 20],
        [176, 106, 16],
        [200, 102, 16],
        [224, 106, 16],
      ]),
  }),
  // The lower edge goes up and down around y 140, just above the brows.
  fringe: (color) => ({
    front: shape(
      'M133 174C124 106 152 70 200 70C248 70 276 106 267 174C264 160 261 150 256 140C240 146 230 132 222 138C212 146 204 134 194 140C184 146 174 134 164 142C156 146 150 140 146 142C140 150 136 160 133 174Z',
      color,
    ),
  }),
  // Only two strips beside the head; the crown stays free.
  bald: (color) => ({
    front:
      shape('M133 176C128 152 130 132 140 118C140 138 138 156 138 176Z', color) +
      shape('M267 176C272 152 270 132 260 118C260 138 262 156 262 176Z', color),
  }),
  // The knot reaches down to y 87 and is part of the back, so the hair on top, painted later,
  // hides its lower edge.
  tiedUp: (color, dark) => ({
    back: circle(200, 62, 25, color),
    front:
      shape(`${cap}C230 104 170 104 154 120C142 132 136 150 133 172Z`, color) +
      line('M178 82C188 78 212 78 222 82', dark, 3, { opacity: 0.6 }),
  }),
  // The volume is all in the back layer, from x 100 to 300 and up to y 28. The front only draws
  // the hairline.
  afro: (color) => ({
    back: curls(color, [
      [200, 112, 84],
      [140, 138, 40],
      [260, 138, 40],
    ]),
    front: shape(`${cap}C232 110 168 110 154 120C142 132 136 150 133 172Z`, color),
  }),
};

/**
 * In a portrait the clothes are painted between the two layers. Long hair in `back` therefore
 * disappears under the shoulders, while locks in `front` fall over them.
 */
const longStyles: Record<string, Style> = {
  straight: (color, dark) => ({
    back: shape(
      'M122 330C104 240 98 66 200 66C302 66 296 240 278 330C240 344 160 344 122 330Z',
      dark,
    ),
    front: shape(
      'M200 82C172 86 148 112 142 164C140 204 136 250 132 322C110 316 106 262 108 200C110 116 138 62 200 62C262 62 290 116 292 200C294 262 290 316 268 322C264 250 260 204 258 164C252 112 228 86 200 82Z',
      color,
    ),
  }),
  waves: (color, dark) => ({
    back: shape(
      'M118 316C92 296 112 270 104 244C94 216 108 200 108 172C108 104 144 62 200 62C256 62 292 104 292 172C292 200 306 216 296 244C288 270 308 296 282 316C240 336 160 336 118 316Z',
      dark,
    ),
    front: shape(
      'M176 80C160 96 146 128 142 168C140 196 146 214 134 236C126 254 138 276 124 304C98 292 112 268 104 244C96 218 108 198 108 172C110 106 146 62 200 62C256 62 290 106 292 172C292 198 304 218 296 244C288 268 302 292 276 304C262 276 274 254 266 236C254 214 260 196 258 168C250 136 218 116 176 80Z',
      color,
    ),
  }),
  // Ends at about y 262, level with the chin.
  bob: (color, dark) => ({
    back: shape(
      'M118 262C104 170 110 66 200 66C290 66 296 170 282 262C250 276 150 276 118 262Z',
      dark,
    ),
    front: shape(
      'M134 250C112 262 108 236 110 196C112 112 142 62 200 62C258 62 288 112 290 196C292 236 288 262 266 250C264 212 264 176 258 140C238 148 212 148 196 144C176 150 156 148 142 142C136 176 136 212 134 250Z',
      color,
    ),
  }),
  // The same circle twice: the dark one at low opacity gives a shade between the two colours,
  // which sets the bun off from the hair in front.
  bun: (color, dark) => ({
    back: circle(200, 54, 30, color) + circle(200, 54, 30, dark, { opacity: 0.35 }),
    front:
      shape(
        'M133 178C122 106 152 70 200 70C248 70 278 106 267 178C264 140 240 112 200 96C160 112 136 140 133 178Z',
        color,
      ) + line('M200 96C200 88 200 80 200 74', dark, 2.5, { opacity: 0.5 }),
  }),
  // The tail hangs on the right side only and comes out from behind the head.
  ponytail: (color, dark) => ({
    back: shape(
      'M252 92C300 86 318 132 306 184C298 226 314 256 286 286C268 262 284 232 270 196C260 166 270 128 252 92Z',
      dark,
    ),
    front: shape(
      'M133 176C122 106 152 70 200 70C248 70 278 106 267 176C262 146 252 128 236 114C206 126 172 118 164 112C148 126 138 146 133 176Z',
      color,
    ),
  }),
  pixie: (color, dark) => ({
    front:
      shape(
        'M132 186C116 116 146 66 204 66C258 66 284 112 268 186C266 160 262 144 254 130C230 142 196 138 172 118C160 136 146 146 144 170C140 176 136 180 132 186Z',
        color,
      ) + line('M172 118C180 104 200 92 222 92', dark, 2.5, { opacity: 0.5 }),
  }),
  // Both lists mirror each other around x 200, so the two x values of a pair add up to 400, as 126
  // and 274 do. Large dark curls behind and smaller light ones along the forehead give depth.
  curlsLong: (color, dark) => ({
    back: curls(dark, [
      [126, 250, 34],
      [274, 250, 34],
      [118, 210, 34],
      [282, 210, 34],
      [120, 168, 36],
      [280, 168, 36],
      [134, 126, 36],
      [266, 126, 36],
      [160, 94, 36],
      [240, 94, 36],
      [200, 82, 38],
    ]),
    front: curls(color, [
      [136, 152, 19],
      [138, 126, 20],
      [152, 106, 21],
      [174, 92, 21],
      [200, 86, 22],
      [226, 92, 21],
      [248, 106, 21],
      [262, 126, 20],
      [264, 152, 19],
    ]),
  }),
  // There is no back layer: the braids hang in front, over the clothes.
  braids: (color, dark) => {
    // Five beads, 21 apart from y 226 to 310, shrink from radius 14 to 10 and alternate between
    // the two colours. The clasp at 326 closes the braid.
    const braid = (x: number) =>
      [0, 1, 2, 3, 4]
        .map((at) => circle(x, 226 + at * 21, 14 - at, at % 2 ? dark : color))
        .join('') + circle(x, 326, 6, '#f6c453');
    return {
      front:
        shape(
          'M132 214C116 120 148 68 200 68C252 68 284 120 268 214C262 160 240 120 200 92C160 120 138 160 132 214Z',
          color,
        ) +
        line('M200 92C200 84 200 78 200 72', dark, 2.5, { opacity: 0.6 }) +
        braid(128) +
        braid(272),
    };
  },
};

/** Covers hair and neck. */
export const scarf: Style = (_color, _dark, luck) => {
  // The cloth has its own pairs of colours; the hair colours are accepted only to fit the type.
  const [cloth, fold] = luck.pick([
    ['#e9dfcf', '#d8c9b2'],
    ['#2f7f79', '#256762'],
    ['#c8553d', '#ab4431'],
    ['#4b4f8f', '#3c4077'],
    ['#e7b7b0', '#d79d95'],
  ]);
  // The front is one path with two outlines. `evenodd` turns the inner one into a hole for the
  // face, whichever way the outlines run. Without it the cloth could cover the face.
  return {
    back: shape(
      'M112 196C108 104 144 58 200 58C256 58 292 104 288 196C290 250 296 300 304 326C262 362 138 362 96 326C104 300 110 250 112 196Z',
      fold,
    ),
    front:
      shape(
        'M112 200C108 104 144 58 200 58C256 58 292 104 288 200C288 262 276 306 242 334C226 346 174 346 158 334C124 306 112 262 112 200ZM200 96C164 96 146 126 144 168C142 216 164 258 200 258C236 258 258 216 256 168C254 126 236 96 200 96Z',
        cloth,
        { 'fill-rule': 'evenodd' },
      ) +
      line('M152 262C172 296 228 300 258 252', fold, 5) +
      line('M146 290C176 322 224 322 256 290', fold, 4),
  };
};

/**
 * Names must differ between the two groups, as a long style would replace a short one of the same
 * name. Keys are plain strings here, so a name in `choices` that matches no style shows up only
 * when it is picked.
 */
const styles = { ...shortStyles, ...longStyles };

/** Who wears what: straight or wavy hair, and hair with tight curls. */
const choices = {
  m: {
    wavy: ['sideParting', 'swept', 'buzz', 'quiff', 'curlyTop', 'fringe', 'tiedUp', 'bald'],
    tight: ['buzz', 'buzz', 'afro', 'curlyTop', 'bald', 'tiedUp'],
    grey: ['bald', 'bald', 'sideParting'],
  },
  w: {
    wavy: ['straight', 'waves', 'bob', 'bun', 'ponytail', 'pixie', 'curlsLong'],
    tight: ['afro', 'afro', 'curlsLong', 'braids', 'bun'],
    grey: ['bob', 'bun', 'pixie'],
  },
};

/**
 * Complexions 5 and 6 use the tight list whether or not the hair is grey. For the others, grey
 * styles are added to the wavy ones rather than replacing them: a grey man picks from 8 + 3
 * entries, three of which are `bald`.
 */
export function pickHair(sex: 'w' | 'm', complexion: number, isGrey: boolean, luck: Dice): Style {
  const { wavy, tight, grey } = choices[sex];
  if (complexion >= 5) return styles[luck.pick(tight)];
  return styles[luck.pick(isGrey ? [...wavy, ...grey] : wavy)];
}
