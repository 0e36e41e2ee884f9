/*
 * Draws a like button with an icon and, once there are votes, their number beside it. It keeps no
 * state: the count, the liked and loading flags and the handler are props, so a press shows only
 * when the parent passes new ones. Their type is shared with the person's page, which takes the
 * same props and hands them on together.
 */
import { StyleSheet } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Text } from '@/components/text/Text';
import { chosen } from '@/foundation/texts/spoken';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

export type Likes = {
  /**
   * PersonVesk draws the button only when this is given.
   */
  likePerson?: () => void;
  iconName?: GlyphName;
  /**
   * Zero and missing look the same: the icon alone.
   */
  voteCount?: number;
  isLiked?: boolean;
  isLoadingLike?: boolean;
};

/** Stands on the lower corner of a person's picture. */
export function LikeButton({
  likePerson,
  iconName,
  voteCount = 0,
  isLiked = false,
  isLoadingLike,
}: Likes) {
  const { backgroundCardsColor } = useTheme().colors;
  const color = useMainColorOn('backgroundCardsColor');
  // Decides the label, the pressed background and the place together, since the number makes the
  // button wider. With 12 votes the label is "Like, 12"; with none, `filter` drops the `false` and
  // leaves "Like".
  const hasCount = voteCount !== 0;
  return (
    <TertiaryButtonVesk
      aria-label={['Like', hasCount && voteCount].filter(Boolean).join(', ')}
      {...chosen(isLiked)}
      name={iconName}
      size={SECONDARY_ICON_SIZE_CURRENT}
      buttonTextColor={color}
      backgroundColor={backgroundCardsColor}
      activeBackgroundColor={derivePressedColor(backgroundCardsColor, true)}
      pressedBackgroundOffset={hasCount ? 18 : 12}
      pressedBackgroundYOffset={hasCount ? 10 : 12}
      isLoading={isLoadingLike}
      onPress={likePerson}
      marginLeft={0}
      marginRight={0}
      style={[styles.button, hasCount ? styles.withCount : styles.alone]}
    >
      {hasCount ? <Text style={[T61, styles.count, { color }]}>{voteCount}</Text> : null}
    </TertiaryButtonVesk>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute' },
  withCount: { right: 34, bottom: 24 },
  alone: { right: 28, bottom: 26 },
  count: { marginLeft: 4 },
});
