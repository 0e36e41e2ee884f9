import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { FaceProps, Pictures } from './types';

const CACHE = 'memory-disk';

function Face({ photo, look, sign, signLook }: FaceProps) {
  // The sign would show through a photo with clear parts.
  const [shown, setShown] = useState<string>();
  return (
    <View aria-hidden style={[styles.face, look]}>
      {photo && photo === shown ? null : (
        <Text allowFontScaling={false} style={signLook}>
          {sign}
        </Text>
      )}
      {photo ? (
        <Image
          source={photo}
          recyclingKey={photo}
          cachePolicy={CACHE}
          contentFit="cover"
          contentPosition="top"
          accessible={false}
          style={styles.photo}
          onLoad={() => setShown(photo)}
        />
      ) : null}
    </View>
  );
}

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
  Face,
  prefetch: (address) => Image.prefetch(address, CACHE),
  async measure(address) {
    const picture = await Image.loadAsync(address);
    const { width, height } = picture;
    picture.release();
    return { width, height };
  },
};

const styles = StyleSheet.create({
  face: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { ...StyleSheet.absoluteFill },
});
