import { Image } from 'expo-image';
import type { Pictures } from './types';

const CACHE = 'memory-disk';

export const pictures: Pictures = {
  View: ({ source, alt, fit, style, onError }) => (
    <Image
      source={source}
      recyclingKey={String(source)} // else a reused row shows its last picture until the next comes
      cachePolicy={CACHE}
      contentFit={fit}
      accessible={Boolean(alt)}
      alt={alt}
      style={style}
      onError={onError}
    />
  ),
  prefetch: (address) => Image.prefetch(address, CACHE),
  async measure(address) {
    const picture = await Image.loadAsync(address);
    const { width, height } = picture;
    picture.release();
    return { width, height };
  },
};
