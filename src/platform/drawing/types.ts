/** A path of SVG, in the units of its drawing. */
export type Line = { d: string; fill?: string; stroke?: string; dash?: string };

export type DrawingProps = {
  /** Units of the drawing. */
  size: [width: number, height: number];
  /** Points that it takes on the screen. */
  width: number;
  height: number;
  /** From the back to the front. */
  lines: Line[];
  /** Without one, screen readers pass over it. */
  label?: string;
  /** Keeps the edges of small squares sharp. */
  isPixelArt?: boolean;
};
