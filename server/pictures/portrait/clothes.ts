/*
 * Draws the upper body for a portrait in one of seven styles, in the same 400 by 400 field as the
 * head. The styles are functions, so only the one picked is drawn. Most paint the shoulders in the
 * main colour and add details; the jacket and the dungarees paint them in `second` and lay the
 * main colour over it.
 */
import type { Dice } from '../../world/tools/dice';
import { circle, line, shape } from '../svg';

/**
 * Dips between x 160 and 240 to leave room for the neck.
 */
const shoulders = 'M40 400C44 338 92 312 160 298C176 318 224 318 240 298C308 312 356 338 360 400Z';

/** From the shoulders down. `second` is the colour of what is worn underneath. */
export function drawClothes(color: string, second: string, luck: Dice): string {
  const body = shape(shoulders, color);
  // Thin black at low opacity darkens whatever lies below, so one crease suits every colour of
  // cloth.
  const crease = (d: string) => line(d, '#000', 3, { opacity: 0.12 });
  // The stripes follow the slope of the shoulders: at y 336 one runs from 81 to 319, at y 380 from
  // 67 to 333.
  const styles = [
    // Round neck
    () => body + line('M158 300C174 326 226 326 242 300', '#000', 6, { opacity: 0.14 }),
    // Stripes
    () =>
      body +
      [336, 358, 380]
        .map((y) =>
          line(
            `M${60 + (400 - y) / 3} ${y}C130 ${y + 8} 270 ${y + 8} ${340 - (400 - y) / 3} ${y}`,
            second,
            7,
          ),
        )
        .join(''),
    // Turtleneck
    () =>
      body +
      shape('M158 268C172 280 228 280 242 268L246 312C226 326 174 326 154 312Z', color) +
      crease('M156 296C176 308 224 308 244 296'),
    // Shirt with a collar
    () =>
      body +
      shape('M160 292L200 336L176 352L146 306Z', second) +
      shape('M240 292L200 336L224 352L254 306Z', second) +
      crease('M200 338V400') +
      circle(200, 362, 3.5, second) +
      circle(200, 384, 3.5, second),
    // Jacket over a shirt
    () =>
      shape(shoulders, second) +
      shape('M40 400C44 338 92 312 156 298L196 400Z', color) +
      shape('M360 400C356 338 308 312 244 298L204 400Z', color) +
      crease('M156 298L142 340L166 346L196 400') +
      crease('M244 298L258 340L234 346L204 400'),
    // Hooded jumper
    () =>
      shape(
        'M122 318C122 276 150 262 200 262C250 262 278 276 278 318C250 340 150 340 122 318Z',
        color,
      ) +
      body +
      crease('M160 300C160 330 190 340 200 340C210 340 240 330 240 300') +
      line('M182 336V372', second, 4) +
      line('M218 336V366', second, 4),
    // Dungarees
    () =>
      shape(shoulders, second) +
      shape('M128 400V352H272V400Z', color) +
      line('M136 356L126 310', color, 15) +
      line('M264 356L274 310', color, 15) +
      circle(137, 360, 5, '#f6c453') +
      circle(263, 360, 5, '#f6c453'),
  ];
  // Takes one draw whichever style comes up.
  return luck.pick(styles)();
}
