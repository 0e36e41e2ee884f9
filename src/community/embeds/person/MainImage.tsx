import { StyleSheet, View } from 'react-native';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { usePicture } from '@/components/avatars/usePicture';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';
import { GREY_400, GREY_500 } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

/** A person's picture, as wide as the screen. */
export function MainImage({ thumbnailUrl }: { thumbnailUrl?: string | null }) {
  const { width, height } = usePictureSize();
  const picture = usePicture(useHighQualityImageUrl(thumbnailUrl ?? undefined, width));
  const { colors, colorMode } = useTheme();
  const backgroundColor = colorMode === 'dark' ? colors.backgroundCardsColor : GREY_400;
  const box = [styles.box, { width, height, backgroundColor }];
  if (picture) return <Picture {...picture} style={box} />;
  return (
    <View style={box}>
      <CustomIcon name="user-line-vesk" size={0.4 * width} color={GREY_500} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
