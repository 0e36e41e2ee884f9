/*
 * Draws the platform's own spinner; from 36 up, every size becomes the same 'large'.
 */
import { ActivityIndicator } from 'react-native';
import type { BusyRingProps } from './types';

export const BusyRing = ({ size, color, label }: BusyRingProps) => (
  <ActivityIndicator
    aria-label={label}
    color={color}
    size={size < 36 ? size : 'large'} // iOS knows two sizes only
  />
);
