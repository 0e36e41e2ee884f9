/*
 * Draws a pressable row with an optional icon, a label on one line and a check mark when selected,
 * and a thin line below it. The row and its line are siblings in a fragment, so the line keeps its
 * look while the row changes its background under a finger. Props that aren't named here go on to
 * `PressArea`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea, type PressAreaProps } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  MENU_ITEM_HEIGHT,
} from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * `style` is declared anew, as a plain style, because the row builds its own function of `pressed`
 * around it.
 */
type Props = Omit<PressAreaProps, 'style' | 'children'> & {
  icon?: GlyphName | '';
  label: string;
  /** Draws a line above the row too. */
  first?: boolean;
  hasSeparator?: boolean;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
};

/** One row of a menu. With its line it takes `MENU_ITEM_HEIGHT`. */
export function MenuLinkItem({
  icon,
  label,
  first = false,
  hasSeparator = true,
  selected = false,
  style,
  labelStyle,
  separatorStyle,
  ...pressable
}: Props) {
  const { colors, colorMode } = useTheme();
  const color = colors.mainTextColor;
  // The line lies outside the row, so a width given to the row has to be read from its style and
  // handed on. Without a style, `flatten` gives undefined.
  const { width } = StyleSheet.flatten(style) ?? {};
  const separator = hasSeparator ? (
    <View
      style={[
        styles.separator,
        { backgroundColor: colors.backgroundCardsColor, width },
        separatorStyle,
      ]}
    />
  ) : null;

  // `first` has no effect without `hasSeparator`. The caller's props come after the label and the
  // state, so an `accessibilityState` from there replaces the one with `selected` as a whole.
  return (
    <>
      {first ? separator : null}
      <PressArea
        aria-label={label}
        accessibilityState={{ selected }}
        {...pressable}
        style={({ pressed }) => [
          styles.row,
          pressed && { backgroundColor: pressedBackground(colorMode) },
          style,
        ]}
      >
        {icon ? <CustomIcon name={icon} size={ICON_SIZE_CURRENT} color={color} /> : null}
        <Text numberOfLines={1} style={[T61, styles.label, { color }, labelStyle]}>
          {label}
        </Text>
        {selected ? (
          <CustomIcon name="check-line-vesk" size={ICON_SIZE_CURRENT} color={color} />
        ) : null}
      </PressArea>
      {separator}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: MENU_ITEM_HEIGHT - 1,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    outlineOffset: -2, // a row has no room around it
  },
  label: { flex: 1 },
  separator: { height: 1, marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
