import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { useImageAspectRatio, useMeasuredSize } from '@/foundation/hooks/useImageAspectRatio';
import { resizeImageSize } from '@/partners/embeds/imageSize';
import type { PictureSize } from '@/platform/pictures/types';

type Props = {
  address: string;
  /** The room that it may take. */
  maxWidth?: number;
  maxHeight?: number;
};

/** Never higher than its box, as `resizeImageSize` would let a wide picture be. */
function fitInto(maxWidth: number, maxHeight: number, size: PictureSize): PictureSize {
  const { width, height } = resizeImageSize({ maxWidth, maxHeight, ...size });
  const scale = Math.min(1, maxHeight / height);
  return { width: width * scale, height: height * scale };
}

/** A partner's mark. Its place is kept until its proportions are known, and given up without them. */
export function Logo({ address, maxWidth = 180, maxHeight = 48 }: Props) {
  const size = useMeasuredSize(address);
  if (size === null) return null;
  const shown = size && fitInto(maxWidth, maxHeight, size);
  return (
    <View style={[styles.place, { height: maxHeight }]}>
      {shown ? <Picture source={address} fit="contain" style={[styles.logo, shown]} /> : null}
    </View>
  );
}

/** On the partner's own page, as wide as its text. Square until its proportions are known. */
export function WideLogo({ address, width }: { address: string; width: number }) {
  const height = useImageAspectRatio(address, width, width);
  return <Picture source={address} fit="contain" style={[styles.logo, { width, height }]} />;
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  /** Many have a white ground, which shows in the dark. */
  logo: { borderRadius: 4 },
});
