import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { resizeImageSize } from '@/foundation/utilities/imageSize';
import { pictures } from '@/platform/pictures';

const BOX = { maxWidth: 180, maxHeight: 48 };

type Size = { width: number; height: number };

/** A partner's mark. Its place is kept until its proportions are known, and given up without them. */
export function Logo({ address }: { address: string }) {
  const [size, setSize] = useState<Size | 'unknown'>();

  useEffect(() => {
    let isWanted = true;
    const take = ({ width, height }: Size) => {
      const isKnown = width > 0 && height > 0;
      if (isWanted) setSize(isKnown ? resizeImageSize({ ...BOX, width, height }) : 'unknown');
    };
    pictures.measure(address).then(take, () => take({ width: 0, height: 0 }));
    return () => {
      isWanted = false;
    };
  }, [address]);

  if (size === 'unknown') return null;
  return (
    <View style={styles.place}>
      {size ? <Picture source={address} fit="contain" style={[styles.logo, size]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: BOX.maxHeight, justifyContent: 'center' },
  /** Many have a white ground, which shows in the dark. */
  logo: { borderRadius: 4 },
});
