import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { askLater, measureOnline } from './askLater';
import type { FaceProps, PictureProps, Pictures } from './types';

const CACHE = 'memory-disk';

/** A picture that failed is asked for again as a new one, by its `key`. */
function useTries(address = '') {
  const [key, setKey] = useState(0);
  return { key, onFailure: () => askLater(address, () => setKey((last) => last + 1)) };
}

function Face({ photo, look, sign, signLook }: FaceProps) {
  // The sign would show through a photo with clear parts.
  const [shown, setShown] = useState<string>();
  const { key, onFailure } = useTries(photo);
  return (
    <View aria-hidden style={[styles.face, look]}>
      {photo && photo === shown ? null : (
        <Text allowFontScaling={false} style={signLook}>
          {sign}
        </Text>
      )}
      {photo ? (
        <Image
          key={key}
          source={photo}
          recyclingKey={photo}
          cachePolicy={CACHE}
          contentFit="cover"
          contentPosition="top"
          accessible={false}
          style={styles.photo}
          onLoad={() => setShown(photo)}
          onError={onFailure}
        />
      ) : null}
    </View>
  );
}

function Picture({ source, alt, fit, style, onLoad, onError }: PictureProps) {
  const { key, onFailure } = useTries(String(source));
  return (
    <Image
      key={key}
      source={source}
      recyclingKey={String(source)} // else a reused row shows its last picture until the next comes
      cachePolicy={CACHE}
      contentFit={fit}
      accessible={Boolean(alt)}
      alt={alt}
      style={style}
      onLoad={(picture) => onLoad?.(picture.source)}
      onError={() => {
        onFailure();
        onError?.();
      }}
    />
  );
}

export const pictures: Pictures = {
  View: Picture,
  Face,
  prefetch: (address) => Image.prefetch(address, CACHE),
  measure: (address) =>
    measureOnline(address, async () => {
      const picture = await Image.loadAsync(address);
      const { width, height } = picture;
      picture.release();
      return { width, height };
    }),
};

const styles = StyleSheet.create({
  face: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { ...StyleSheet.absoluteFill },
});
