/*
 * Shows a person's picture, or a grey area of the same size with an icon when there is no image
 * address. The thumbnail alone decides between the two; the names are only passed to the avatar.
 */
import { StyleSheet, View } from 'react-native';
import type { ShownPerson } from '@/community/embeds/person/types';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { Avatar } from '@/components/avatars/Avatar';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { GREY_400, GREY_500 } from '@/foundation/theme/colors';

type Props = { person?: ShownPerson | null; thumbnailUrl?: string | null };

/** A person's picture, as wide as the screen. */
export function MainImage({ person, thumbnailUrl }: Props) {
  // Held upright, the width is the screen's. In landscape it is 0.8 of the screen's height, so 320
  // on a screen of 800 by 400.
  const { width, height } = usePictureSize();
  const { SCREEN_WIDTH } = useOrientationChange();
  const imageUrl = useHighQualityImageUrl(thumbnailUrl ?? undefined, width);
  if (!imageUrl)
    return (
      <View style={[styles.nobody, { width, height }]}>
        <CustomIcon name="user-line-vesk" size={0.4 * SCREEN_WIDTH} color={GREY_500} />
      </View>
    );
  // `size` is a single length, so the height is set separately: it differs from the width by a
  // ratio where IS_IPHONE_X is false.
  return (
    <Avatar
      imageUrl={imageUrl}
      firstName={person?.firstname}
      lastName={person?.lastname}
      size={width}
      radius={0}
      style={{ height }}
    />
  );
}

const styles = StyleSheet.create({
  nobody: { alignItems: 'center', justifyContent: 'center', backgroundColor: GREY_400 },
});
