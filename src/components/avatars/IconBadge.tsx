/*
 * Draws a small round badge whose type sets its colour and its usual glyph. The caller may swap
 * the glyph, resize it or add a style, such as the absolute position that Avatar passes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import * as palette from '@/foundation/theme/colors';
import { BADGE_SIZE, CARD_BORDER_BANNER, ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';

export type IconBadgeProps = {
  type?: 'success' | 'error' | 'warning';
  /** In place of the type's own glyph. */
  icon?: GlyphName;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Keyed by plain string, so the compiler won't complain when a type of badge has no entry here.
 */
const looks: Record<string, { color: string; glyph: GlyphName }> = {
  success: { color: palette.BADGE_SUCCESS_COLOR, glyph: 'check-line-vesk' },
  error: { color: palette.BADGE_ERROR_COLOR, glyph: 'close-line-vesk' },
  warning: { color: palette.BADGE_WARNING_COLOR, glyph: 'question-mark-vesk' },
};

/** How things stand with a person, on the edge of their avatar. */
export function IconBadge({
  type = 'warning',
  icon,
  iconSize = ICON_SMALL_SIZE_CURRENT,
  style,
}: IconBadgeProps) {
  // The default parameter covers only undefined. A null or unknown type at run time ends up here
  // and is drawn as a warning.
  const { color, glyph } = looks[type] ?? looks.warning;
  // An icon replaces the glyph but keeps the type's colour. The caller's style comes last and can
  // override size and background.
  return (
    <View style={[styles.badge, { backgroundColor: color }, style]}>
      <CustomIcon name={icon ?? glyph} size={iconSize} color={palette.GREY_800} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...CARD_BORDER_BANNER,
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderWidth: 1,
    borderColor: palette.WHITE,
  },
});
