import { Image } from 'react-native';
import type { Pictures } from './types';

/** A browser draws and keeps pictures by itself. */
export const pictures: Pictures = {
  View: ({ source, fit, ...rest }) => (
    <Image
      source={typeof source === 'string' ? { uri: source } : source}
      resizeMode={fit}
      {...rest}
    />
  ),
  prefetch: (address) =>
    Image.prefetch(address).then(
      () => true,
      () => false,
    ),
  measure: (address) =>
    new Promise((resolve, reject) =>
      Image.getSize(address, (width, height) => resolve({ width, height }), reject),
    ),
};
