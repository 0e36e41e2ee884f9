/*
 * Draws a banner somewhat wider than the cards, with the event's cover or a built-in picture
 * behind its children. The width comes from the card width plus an overhang on both sides, and the
 * height follows from that width. The children are laid out at the bottom edge, over the picture.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BACKDROP, PHOTO_GROUND, Picture } from '@/components/pictures/Picture';
import { useCardWidth } from '@/events/home/useCardWidth';
import { useEventPictureHeight } from '@/events/home/useEventPictureHeight';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';

const builtInCover = require('@/assets/images/event/HomeScreenCoverVesk.png');
/** Height by width. */
const BUILT_IN_RATIO = 7 / 11;
/** How far the picture reaches beyond the cards, on either side. */
const OVERHANG = HORIZONTAL_SCREEN_MARGIN_CURRENT / 4;

type Props = PropsWithChildren<{ coverPhotoUrl?: string; style?: StyleProp<ViewStyle> }>;

/** The event's cover picture, whole, with what is laid over its lower part. */
export function MainCardBackground({ coverPhotoUrl, children, style }: Props) {
  // With a screen margin of 16 the overhang is 4, so cards of 343 give a banner of 351.
  const width = useCardWidth() + 2 * OVERHANG;
  // Called without a cover too, because hooks can't be conditional; the built-in ratio then
  // replaces its result, for example 351 * 7 / 11, about 223. Either height is a minimum, so tall
  // children can stretch the banner.
  const height = useEventPictureHeight(coverPhotoUrl, width, 200);
  return (
    <View
      style={[
        styles.banner,
        { width, minHeight: coverPhotoUrl ? height : width * BUILT_IN_RATIO },
        style,
      ]}
    >
      <Picture
        source={coverPhotoUrl || builtInCover}
        alt="event banner"
        style={[BACKDROP, styles.picture]}
      />
      {children}
    </View>
  );
}

/**
 * The negative side margins match the width added above; change OVERHANG rather than one of the
 * two.
 */
const styles = StyleSheet.create({
  banner: {
    alignSelf: 'center',
    justifyContent: 'flex-end',
    padding: VERTICAL_MARGIN_CURRENT,
    marginHorizontal: -OVERHANG,
    marginBottom: VERTICAL_MARGIN_CURRENT,
  },
  picture: { borderRadius: 16, backgroundColor: PHOTO_GROUND },
});
