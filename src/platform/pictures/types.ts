import type { ComponentType } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

export type PictureSize = { width: number; height: number };

export type PictureProps = {
  /** An address, or what `require` gives for a picture that comes with the app. */
  source: string | number;
  /** What a screen reader says. Empty for a picture that only adorns. */
  alt: string;
  /** Whether it fills its place or shows whole in it. */
  fit: 'cover' | 'contain';
  /** Must give it a size. */
  style: StyleProp<ImageStyle>;
  /** The picture is there, and of this size by itself. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
};

export type FaceProps = {
  /** Address of the photo, where there is one. */
  photo?: string;
  /** Must give it a size. */
  look: StyleProp<ViewStyle>;
  /** Letters, or a glyph. */
  sign: string;
  signLook: StyleProp<TextStyle>;
};

/** Draws pictures, SVG too, and keeps those it has fetched for the time without a connection. */
export type Pictures = {
  View: ComponentType<PictureProps>;
  /**
   * Somebody's photo, cut off at the bottom only. A sign shows in its place until it is there, and
   * for good where it can't be had. Long lists are full of them. Screen readers pass it by.
   */
  Face: ComponentType<FaceProps>;
  /** Fetches a picture before it is shown. Ends with whether it came. */
  prefetch(address: string): Promise<boolean>;
  /** Offline, it waits for the line. */
  measure(address: string): Promise<PictureSize>;
};
