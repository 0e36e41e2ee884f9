/*
 * Makes a CSS background image that blends two colours, to the right by default.
 */
import type { ViewStyle } from 'react-native';

export const gradient = (from: string, to: string, way = 'to right') =>
  ({ backgroundImage: `linear-gradient(${way}, ${from}, ${to})` }) as ViewStyle;
