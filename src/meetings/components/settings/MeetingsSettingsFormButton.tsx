/*
 * Draws a setting as a pressable row, with its title and present value on the left and an icon on
 * the right, above a bottom border. What it is given as children goes inside the border but
 * outside the press area, so pressing an unfolded choice doesn't also press the row.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T61, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  title: string;
  subtitle: string;
  /**
   * Applied last, so it can override the theme's text colour.
   */
  subtitleStyle?: StyleProp<TextStyle>;
  iconName: GlyphName;
  /**
   * Left undefined, the row isn't marked as something that unfolds; false marks it as folded.
   */
  isExpanded?: boolean;
  onPress: () => void;
  /** Below the row, above its line. */
  children?: ReactNode;
};

/** One setting: its name, and what it is now. */
export function MeetingsSettingsFormButton({
  title,
  subtitle,
  subtitleStyle,
  iconName,
  isExpanded,
  onPress,
  children,
}: Props) {
  const { colors, colorMode } = useTheme();
  return (
    <View style={[styles.setting, { borderColor: colors.backgroundCardsColor }]}>
      <PressArea
        aria-expanded={isExpanded}
        onPress={onPress}
        style={({ pressed }) => [
          styles.row,
          pressed && { backgroundColor: pressedBackground(colorMode) },
        ]}
      >
        <View style={styles.texts}>
          <Text style={[T61, { color: colors.mainTitleColor }]}>{title}</Text>
          <Text style={[T71, { color: colors.mainTextColor }, subtitleStyle]}>{subtitle}</Text>
        </View>
        <CustomIcon name={iconName} size={ICON_SIZE_CURRENT} color={colors.mainTitleColor} />
      </PressArea>
      {children}
    </View>
  );
}

/**
 * The texts take all the width that is left, which keeps the icon at the right edge and makes long
 * values wrap. The negative outlineOffset draws the focus outline inside the row, where its
 * neighbours can't cover it.
 */
const styles = StyleSheet.create({
  setting: { borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingVertical: VERTICAL_MARGIN_CURRENT,
    outlineOffset: -2,
  },
  texts: { flex: 1, gap: 4 },
});
