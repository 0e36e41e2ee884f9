import type { ViewStyle } from 'react-native';

/** A background that runs from one colour to another, on the right unless said otherwise. */
export const gradient = (from: string, to: string, way = 'to right'): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(${way}, ${from}, ${to})`,
});
