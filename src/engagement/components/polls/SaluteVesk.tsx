/*
 * Draws twelve rays around a centre, each with a dot beyond its end. The paths are computed once
 * when the module loads, and rendering only adds the colours.
 */
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { Drawing } from '@/platform/drawing';

const SIZE = 72;
/**
 * Half the side of a drawing of 36 by 36 units, shown at 72.
 */
const CENTER = 18;
const COLORS = ['#f2b544', '#43A96C', '#ED434B'];

/**
 * Turn 0 with radius 14 gives "32.00 18.00".
 */
const at = (turn: number, radius: number) =>
  [Math.cos(turn), Math.sin(turn)].map((part) => (CENTER + radius * part).toFixed(2)).join(' ');

const isLong = (index: number) => index % 2 === 0;
/**
 * Even rays end at 14 and odd ones at 10. The dots sit 2.5 further out, so the farthest reaches
 * 17.5 with its radius of 1 and stays within the 18 there are.
 */
const rays = Array.from({ length: 12 }, (_, index) => {
  const turn = (index * Math.PI) / 6;
  const end = isLong(index) ? 14 : 10;
  return { d: `M${at(turn, 5)}L${at(turn, end)}`, tip: at(turn, end + 2.5) };
});
/**
 * Two half circles, because a single arc can't return to its own start.
 */
const dot = (place: string) => `M${place}m-1 0a1 1 0 1 0 2 0a1 1 0 1 0 -2 0`;

/** A firework. */
export function SaluteVesk() {
  const mainColor = useMainColorOn('backgroundSkinColor');
  return (
    <Drawing
      size={[2 * CENTER, 2 * CENTER]}
      width={SIZE}
      height={SIZE}
      lines={rays.flatMap(({ d, tip }, index) => [
        { d, stroke: isLong(index) ? mainColor : COLORS[index % COLORS.length] },
        { d: dot(tip), fill: COLORS[(index + 1) % COLORS.length] },
      ])}
    />
  );
}
