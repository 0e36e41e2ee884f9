import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { resizeImageSize } from '@/partners/embeds/imageSize';
import { pictures } from '@/platform/pictures';

type Size = { width: number; height: number };
type Props = {
  address: string;
  /** The room that it may take. */
  maxWidth?: number;
  maxHeight?: number;
};

/** Never higher than its box, as `resizeImageSize` would let a wide picture be. */
function fitInto(maxWidth: number, maxHeight: number, size: Size): Size {
  const { width, height } = resizeImageSize({ maxWidth, maxHeight, ...size });
  const scale = Math.min(1, maxHeight / height);
  return { width: width * scale, height: height * scale };
}

/** Nothing until it has been read. */
function useSize(address: string) {
  const [size, setSize] = useState<Size | 'unknown'>();

  useEffect(() => {
    let isWanted = true;
    const take = ({ width, height }: Size) => {
      const isKnown = width > 0 && height > 0;
      if (isWanted) setSize(isKnown ? { width, height } : 'unknown');
    };
    pictures.measure(address).then(take, () => take({ width: 0, height: 0 }));
    return () => {
      isWanted = false;
    };
  }, [address]);
  return size;
}

/** A partner's mark. Its place is kept until its proportions are known, and given up without them. */
export function Logo({ address, maxWidth = 180, maxHeight = 48 }: Props) {
  const size = useSize(address);
  if (size === 'unknown') return null;
  const shown = size && fitInto(maxWidth, maxHeight, size);
  return (
    <View style={[styles.place, { height: maxHeight }]}>
      {shown ? <Picture source={address} fit="contain" style={[styles.logo, shown]} /> : null}
    </View>
  );
}

/** On the partner's own page, as wide as its text. Square until its proportions are known. */
export function WideLogo({ address, width }: { address: string; width: number }) {
  const size = useSize(address);
  const aspectRatio = typeof size === 'object' ? size.width / size.height : 1;
  return <Picture source={address} fit="contain" style={[styles.logo, { width, aspectRatio }]} />;
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  /** Many have a white ground, which shows in the dark. */
  logo: { borderRadius: 4 },
});
