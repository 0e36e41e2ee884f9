import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A view that can be moved around, and stays where it is left, even off the screen. */
export type DraggableViewProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  /** Points from where the layout puts the view. Read once. */
  initialPosition?: { x: number; y: number };
  /** How many fingers it takes. */
  minPointers?: number;
}>;
