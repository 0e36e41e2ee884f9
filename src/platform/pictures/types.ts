import type { ComponentType } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

export type PictureProps = {
  /** An address, or what `require` gives for a picture that comes with the app. */
  source: string | number;
  /** What a screen reader says. Empty for a picture that only adorns. */
  alt: string;
  /** Whether it fills its place or shows whole in it. */
  fit: 'cover' | 'contain';
  /** Must give it a size. */
  style: StyleProp<ImageStyle>;
  onError?: () => void;
};

/** Draws pictures, SVG too, and keeps those it has fetched for the time without a connection. */
export type Pictures = {
  View: ComponentType<PictureProps>;
  /** Fetches a picture before it is shown. Ends with whether it came. */
  prefetch(address: string): Promise<boolean>;
  measure(address: string): Promise<{ width: number; height: number }>;
};
