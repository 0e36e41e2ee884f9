import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Styles of a `StyleSheet.create` are read only once. */
type Look<Style> = { look?: StyleProp<Style>; children?: ReactNode };

export type BoxProps = Look<ViewStyle> & {
  /** Of one that says something without words. */
  'aria-label'?: string;
};

export type WordsProps = Look<TextStyle> & {
  numberOfLines?: 1 | 2 | 3;
  /** Stands within other words. */
  isInline?: boolean;
  'aria-hidden'?: boolean;
};

export type PressProps = Look<ViewStyle> & {
  onPress?: (press?: { nativeEvent: { pageX: number; pageY: number } }) => void;
  disabled?: boolean;
  /** Behind it while it is pressed. Without one, all of it turns pale. */
  pressedColor?: string;
  /** Takes touches that miss it, too. */
  isSmall?: boolean;
  'aria-label'?: string;
  'aria-pressed'?: boolean;
  'aria-busy'?: boolean;
};

export type StripProps = Look<ViewStyle> & {
  /** What is scrolled fades into this colour at both ends, 16 points wide. */
  edgeColor: string;
};

/**
 * What the rows of long lists are made of. React Native's own elements can do so much more that a
 * browser on an old phone can't make them as fast as a list is flung.
 */
export type ListElements = {
  Box: ComponentType<BoxProps>;
  Words: ComponentType<WordsProps>;
  /** A button. */
  Press: ComponentType<PressProps>;
  /** Scrolls sideways, without a bar. */
  Strip: ComponentType<StripProps>;
};
