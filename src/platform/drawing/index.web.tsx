/*
 * Draws the paths with the browser's own SVG element. Without a label it is hidden from screen
 * readers. Pixel art asks for crisp edges, and as a block the drawing leaves no gap for a line of
 * text below it.
 */
import type { DrawingProps } from './types';

export const Drawing = ({ size, width, height, lines, label, isPixelArt }: DrawingProps) => (
  <svg
    width={width}
    height={height}
    viewBox={`0 0 ${size.join(' ')}`}
    shapeRendering={isPixelArt ? 'crispEdges' : undefined}
    role={label ? 'img' : undefined}
    aria-label={label}
    aria-hidden={!label}
    style={{ display: 'block' }}
  >
    {lines.map(({ d, fill = 'none', stroke, dash }) => (
      <path key={d} d={d} fill={fill} stroke={stroke} strokeDasharray={dash} />
    ))}
  </svg>
);
