/*
 * Draws a card of shimmering bars in the shape of a post: a round picture with two lines beside
 * it, a line of text, and a bottom row. To a screen reader it is one image with a loading label,
 * so the bars need no names of their own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { blobSize } from '@/components/avatars/ImageBlob';
import { Shimmer } from '@/components/loaders/Shimmer';
import { spoken } from '@/foundation/texts/spoken';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** Before the time, at the bottom. */
  children?: ReactNode;
  /**
   * Applied last, so it can replace the background, the gap and the padding too.
   */
  style?: StyleProp<ViewStyle>;
};

/** Stands where something that somebody wrote is about to come. */
export const AuthoredPlaceholder = ({ children, style }: Props) => (
  <View
    role="img"
    aria-label={spoken.loading}
    style={[styles.card, { backgroundColor: useTheme().colors.backgroundCardsColor }, style]}
  >
    <View style={styles.author}>
      <Shimmer width={blobSize.TINY} height={blobSize.TINY} isRound />
      <View style={styles.names}>
        <Shimmer width="45%" height={14} />
        <Shimmer width="65%" height={12} />
      </View>
    </View>
    <Shimmer width="85%" height={14} />
    <View style={styles.bottom}>
      {children}
      <Shimmer width="25%" height={12} />
    </View>
  </View>
);

/**
 * The names take the width left beside the picture, and their bars are 45% and 65% of that, not of
 * the card.
 */
const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, gap: 12, padding: 16 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 6 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
