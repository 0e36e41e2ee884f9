import letters from './letters.json';

export type Picture = { type: string; body: string | Uint8Array };

/** A whole picture. Its size is written down, as the app measures pictures by it. */
export const svg = (width: number, height: number, ...parts: string[]): Picture => ({
  type: 'image/svg+xml',
  body: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`,
});

/** `tag('circle', { r: 4 })`. Attributes without a value are left out. */
export function tag(
  name: string,
  attributes: Record<string, string | number | undefined>,
  ...children: string[]
): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? round(value) : value}"`)
    .join('');
  return children.length > 0
    ? `<${name}${written}>${children.join('')}</${name}>`
    : `<${name}${written}/>`;
}

export const round = (value: number) => Math.round(value * 10) / 10;

export const shape = (d: string, fill: string, more: Record<string, string | number> = {}) =>
  tag('path', { d, fill, ...more });

export const line = (
  d: string,
  stroke: string,
  width: number,
  more: Record<string, string | number> = {},
) =>
  tag('path', {
    d,
    stroke,
    'stroke-width': width,
    fill: 'none',
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  });

export const circle = (
  cx: number,
  cy: number,
  r: number,
  fill: string,
  more: Record<string, string | number> = {},
) => tag('circle', { cx, cy, r, fill, ...more });

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more: Record<string, string | number> = {},
) => tag('rect', { x, y, width, height, fill, ...more });

type Lettering = {
  x: number;
  /** The line that the letters stand on. */
  y: number;
  size: number;
  fill: string;
  weight?: keyof typeof letters;
  anchor?: 'start' | 'middle' | 'end';
  /** Space between letters, in parts of the size. */
  spacing?: number;
};

/**
 * Text as outlines, since a picture can't load a font. The letters are those of Outfit (SIL Open
 * Font License 1.1). One that isn't there loses its accent.
 */
export function lettering(text: string, options: Lettering): string {
  const { x, y, size, fill, weight = 'bold', anchor = 'start', spacing = 0 } = options;
  const scale = size / unitsPerSize;
  let pen = 0;
  const outlines = glyphs(text, weight).map(({ width, outline }) => {
    const at = pen;
    pen += width + spacing * unitsPerSize;
    return (
      outline && tag('path', { d: outline, transform: at ? `translate(${round(at)})` : undefined })
    );
  });
  const width = pen * scale;
  const left = x - (anchor === 'middle' ? width / 2 : anchor === 'end' ? width : 0);
  const transform = `translate(${round(left)} ${round(y)}) scale(${Math.round(scale * 1e4) / 1e4})`;
  return tag('g', { transform, fill }, ...outlines);
}

export function widthOf(text: string, size: number, weight: Lettering['weight'] = 'bold'): number {
  const units = glyphs(text, weight).reduce((sum, { width }) => sum + width, 0);
  return (units * size) / unitsPerSize;
}

const unitsPerSize = 500;

function glyphs(text: string, weight: keyof typeof letters) {
  const alphabet: Record<string, string> = letters[weight];
  return [...text].map((letter) => {
    const plain = letter.normalize('NFD')[0];
    const [width, ...outline] = (alphabet[letter] ?? alphabet[plain] ?? alphabet['?']).split(' ');
    return { width: Number(width), outline: outline.join(' ') };
  });
}
