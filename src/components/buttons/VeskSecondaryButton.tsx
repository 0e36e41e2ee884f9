/*
 * Draws a compact button from an optional icon, a text or the caller's own children, and a spinner
 * while loading. The fill is not a prop: it is read back from the style the caller passes, and the
 * edge and the pressed colour are worked out from it. All of this is layered in one style list,
 * where the later entries win.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea, type PressAreaProps } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  BACKGROUND_COLOR_CURRENT,
  GREY_400,
  PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT,
  TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import {
  BUTTON_ICON_HORIZONTAL_MARGIN,
  BUTTON_TOUCH_AREA_CURRENT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';

type Props = Omit<PressAreaProps, 'style' | 'children'> & {
  text?: string;
  /** In place of the text. */
  children?: ReactNode;
  iconName?: GlyphName;
  iconLeft?: boolean;
  textColor?: string;
  disabledStyle?: { backgroundColor?: string; borderColor?: string; color?: string };
  /** Shows a spinner. The button can still be pressed. */
  isLoading?: boolean;
  pressedColor?: string;
  pressedDarken?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Gives the edge the colour of the fill, so it can't be seen unless a later style colours it
 * differently.
 */
const paint = (color: string) => ({ backgroundColor: color, borderColor: color });

/** A small button for what matters less. */
export function VeskSecondaryButton({
  text,
  children,
  iconName,
  iconLeft = true,
  textColor = TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  disabled = false,
  disabledStyle,
  isLoading = false,
  pressedColor,
  pressedDarken = false,
  style,
  ...pressable
}: Props) {
  // Flattening resolves nested style arrays to the one background that wins. The cast relies on
  // callers giving colours as strings.
  const fill = (StyleSheet.flatten(style)?.backgroundColor ?? BACKGROUND_COLOR_CURRENT) as string;
  const isClear = fill === 'transparent';
  // Goes to the icon, the spinner and the button's own text. Children have to bring their own
  // colour.
  const color = disabled ? (disabledStyle?.color ?? '#fff') : textColor;
  // A pressedColor from the caller is used as it is; only without one is it derived from the fill.
  const lit =
    pressedColor ??
    derivePressedColor(isClear ? PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT : fill, pressedDarken);
  // Gives way to the spinner while loading. The spinner stands in front even where the icon would
  // be on the right.
  const icon =
    iconName && !isLoading ? (
      <CustomIcon name={iconName} size={SECONDARY_ICON_SIZE_CURRENT} color={color} />
    ) : null;

  // The order of the styles matters. The caller's style may change the edge that paint has set,
  // the disabled colours cover both, a disabled border colour then replaces just the edge, and the
  // pressed colours come last. Children replace the text unless they are null or undefined.
  return (
    <PressArea
      aria-label={text}
      aria-busy={isLoading}
      disabled={disabled}
      hitSlop={BUTTON_TOUCH_AREA_CURRENT}
      {...pressable}
      style={({ pressed }) => [
        styles.button,
        paint(fill),
        { borderWidth: isClear ? 0 : 1 },
        style,
        disabled && paint(disabledStyle?.backgroundColor ?? GREY_400),
        disabled && disabledStyle?.borderColor ? { borderColor: disabledStyle.borderColor } : null,
        pressed && paint(lit),
      ]}
    >
      {isLoading ? <Spinner loaderSize={{ width: 20, height: 20 }} color={color} /> : null}
      {iconLeft ? icon : null}
      {children ?? (
        <Text numberOfLines={1} style={[T71, styles.text, { color }]}>
          {text}
        </Text>
      )}
      {iconLeft ? null : icon}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: BUTTON_ICON_HORIZONTAL_MARGIN,
    maxWidth: '100%',
    height: 32,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  text: { flexShrink: 1 },
});
