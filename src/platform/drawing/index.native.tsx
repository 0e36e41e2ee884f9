/*
 * Draws paths as an SVG: `size` sets the units that the paths are written in, `width` and `height`
 * the room they fill. Each `d` is also the key, so the lines of a drawing have to differ in it.
 */
import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './types';

export const Drawing = ({ size, width, height, lines, label }: DrawingProps) => (
  <Svg
    width={width}
    height={height}
    viewBox={`0 0 ${size.join(' ')}`}
    role={label ? 'img' : undefined}
    aria-label={label}
  >
    {lines.map(({ d, fill = 'none', stroke, dash }) => (
      <Path key={d} d={d} fill={fill} stroke={stroke} strokeDasharray={dash} />
    ))}
  </Svg>
);
