/*
 * Stacks an icon, a picture, a title, a text and the caller's children in one column, leaving out
 * what isn't given. `EmptyList` and `FailureNotice` are built on it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { BIG_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  icon?: GlyphName;
  /** The picture of a search. */
  hasPicture?: boolean;
  title: string;
  text?: string;
  /**
   * Drawn last, below the text.
   */
  children?: ReactNode;
  /** In the middle of its page. Else high enough for the keyboard of a search. */
  isCentred?: boolean;
};

/** In place of what there isn't, or couldn't be had. */
export function Notice({ icon, hasPicture, title, text, children, isCentred }: Props) {
  const { colors } = useTheme();
  // Polite, so that screen readers tell of a change in here without breaking off what they are
  // saying.
  return (
    <View aria-live="polite" style={[styles.space, isCentred && styles.centred]}>
      {icon ? (
        <CustomIcon name={icon} size={BIG_ICON_SIZE_CURRENT} color={colors.mainTitleColor} />
      ) : null}
      {hasPicture ? (
        <Picture source={require('@/assets/images/Search.png')} style={styles.picture} />
      ) : null}
      <Text style={[T60, styles.text, { color: colors.mainTitleColor }]}>{title}</Text>
      {text ? (
        <Text style={[T71, styles.text, { color: colors.mainTextColor }]}>{text}</Text>
      ) : null}
      {children}
    </View>
  );
}

/**
 * `centred` follows `space` in the style array, so its top padding of 32 replaces the 48. It also
 * grows to fill its parent, without which there would be no spare height to centre in.
 */
const styles = StyleSheet.create({
  space: { alignItems: 'center', gap: 8, padding: 32, paddingTop: 48 },
  centred: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', paddingTop: 32 },
  picture: { width: 105, height: 105, marginBottom: 8 },
  text: { textAlign: 'center' },
});
