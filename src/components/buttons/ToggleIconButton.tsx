import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea, type PressAreaProps } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { chosen, glyphButtonName } from '@/foundation/texts/spoken';
import { GREY_400, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { derivePressedColor, mixWithWhite } from '@/foundation/theme/colorTools';
import {
  BUTTON_BORDER_RADIUS,
  BUTTON_SMALL_HEIGHT,
  BUTTON_TOUCH_AREA_CURRENT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Omit<PressAreaProps, 'style' | 'children'> & {
  isToggled?: boolean;
  icon?: GlyphName;
  iconProps?: { size?: number; color?: string };
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One glyph that is on or off. */
export function ToggleIconButton({
  isToggled = false,
  icon,
  iconProps,
  disabled = false,
  isLoading = false,
  style,
  ...pressable
}: Props) {
  const { colors } = useTheme();
  const size = iconProps?.size ?? SECONDARY_ICON_SIZE_CURRENT;
  const lineColor = isToggled ? TARVOMAIN_COLOR_CURRENT : colors.mainTitleColor;
  const fills = isToggled ? mixWithWhite(colors.mainColor, 0.8) : colors.backgroundCardsColor;
  const fill = disabled && !isLoading ? GREY_400 : fills;

  return (
    <PressArea
      aria-label={icon && glyphButtonName(icon)}
      {...chosen(isToggled)}
      aria-busy={isLoading}
      disabled={disabled}
      hitSlop={BUTTON_TOUCH_AREA_CURRENT}
      {...pressable}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: pressed ? derivePressedColor(fill, isToggled) : fill },
        isToggled ? null : { borderWidth: 1, borderColor: lineColor },
        style,
      ]}
    >
      {isLoading ? <Spinner loaderSize={{ width: size, height: size }} color={lineColor} /> : null}
      {icon && !isLoading ? (
        <CustomIcon
          name={icon}
          size={size}
          color={iconProps?.color ?? (disabled ? colors.backgroundCardsColor : lineColor)}
        />
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    ...BUTTON_BORDER_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SMALL_HEIGHT,
    height: BUTTON_SMALL_HEIGHT,
    overflow: 'visible', // the touch area reaches beyond
  },
});
