/*
 * Draws an icon button, or a small text button when `textButton` is given, on top of `PressArea`.
 * Sizes, touch area and resting colours are settled on each render, while the press state arrives
 * through the render function and decides on the background. Pressed and active look alike behind
 * the content, but only active changes the glyph's colour. Loading blocks presses and puts a
 * spinner where the glyph was.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { ActiveIconBackground } from '@/components/buttons/ActiveIconBackground';
import { Badge } from '@/components/buttons/Badge';
import { PressArea, type PressAreaProps } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { TextLabel } from '@/components/buttons/TextLabel';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { glyphButtonName } from '@/foundation/texts/spoken';
import { TERTIARY_TEXT_COLOR_CURRENT } from '@/foundation/theme/colors';
import {
  BUTTON_HEIGHT,
  ICON_HORIZONTAL_MARGIN,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { mainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Omit<PressAreaProps, 'style' | 'children'> & {
  name?: GlyphName;
  size?: number;
  isLoading?: boolean;
  /** Drawn as if pressed, with the glyph in the main colour. */
  active?: boolean;
  /** A disc that shows all the time. */
  backgroundColor?: string;
  activeBackgroundColor?: string;
  /**
   * Belongs to the disc, so it shows only while the disc does.
   */
  borderColor?: string;
  /** How far the disc reaches beyond the content. */
  pressedBackgroundOffset?: number;
  pressedBackgroundYOffset?: number;
  marginLeft?: number;
  marginRight?: number;
  style?: StyleProp<ViewStyle>;
  buttonTextColor?: string;
  mainTextColor?: string;
  mainColor?: string;
  /** Puts a dot on the filter glyph. */
  hasFilters?: boolean;
  /**
   * Outranks `active` in the choice of the glyph's colour, but counts only when the app isn't a
   * white label.
   */
  isAppLevelLogin?: boolean;
  /** Makes it a small text button. */
  textButton?: string;
  boldButton?: boolean;
  /**
   * Stands beside the glyph and takes precedence over `textComponent`. A text button draws
   * neither.
   */
  children?: ReactNode;
  textComponent?: ReactNode;
};

/**
 * Widens the touch area of small glyphs to `BUTTON_HEIGHT` and never goes below half the vertical
 * margin. If those were 44 and 16, a size of 24 would get max(8, 10) = 10 on each side, and a size
 * of 40 max(8, 2) = 8.
 */
const touchArea = (size: number) => {
  const reach = Math.max(VERTICAL_MARGIN_CURRENT / 2, (BUTTON_HEIGHT - size) / 2);
  return { top: reach, bottom: reach, left: reach, right: reach };
};

/** The icon button of headers, bars, rows, popups and toasts. */
export function TertiaryButtonVesk({
  name,
  size = ICON_SIZE_CURRENT,
  disabled,
  isLoading,
  active = false,
  backgroundColor,
  activeBackgroundColor,
  borderColor,
  pressedBackgroundOffset,
  pressedBackgroundYOffset,
  hitSlop,
  marginLeft = ICON_HORIZONTAL_MARGIN,
  marginRight = ICON_HORIZONTAL_MARGIN,
  style,
  buttonTextColor,
  mainTextColor,
  mainColor,
  hasFilters,
  isAppLevelLogin,
  textButton,
  boldButton = false,
  children,
  textComponent,
  ...pressable
}: Props) {
  const { colors, colorMode } = useTheme();
  // Used for the words of a text button, the spinner and the glyph at rest. Colours passed in for
  // `children` are the caller's own affair.
  const contentColor = buttonTextColor ?? mainTextColor ?? colors.mainTextColor;
  const label = children ?? textComponent;

  // The order matters: the login case comes first, then the glyph at rest, and only an active one
  // gets to the main colour.
  function glyphColor() {
    if (isAppLevelLogin && !WhiteLabelConfig.isWL) return TERTIARY_TEXT_COLOR_CURRENT;
    if (!active) return contentColor;
    return mainColor ?? mainColorOn('backgroundSkinColor', colors);
  }

  // The glyph's name is spoken only when nothing stands beside it; otherwise the label is left to
  // that content. An `aria-label` from the caller wins, being spread later. The margins come after
  // `style`, so they can be changed only through their own props.
  return (
    <PressArea
      aria-label={textButton ?? (name && !label ? glyphButtonName(name) : undefined)}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      hitSlop={hitSlop ?? touchArea(size)}
      {...pressable}
      style={[styles.button, style, { marginLeft, marginRight }]}
    >
      {({ pressed }) => {
        const isLit = pressed || active;
        // While lit, this replaces a permanent `backgroundColor` instead of lying over it.
        const lit = activeBackgroundColor ?? pressedBackground(colorMode);
        // Returns early, so a text button has no glyph, dot or disc, and `isLoading` only disables
        // it without showing a spinner here.
        if (textButton) {
          return (
            <TextLabel
              text={textButton}
              isBold={boldButton}
              color={contentColor}
              backgroundColor={isLit ? lit : undefined}
            />
          );
        }
        // The disc comes first so that everything after it is painted on top. The spinner replaces
        // the glyph alone, and the label stays. Only `disabled` fades the glyph.
        return (
          <View style={styles.row}>
            {isLit || backgroundColor ? (
              <ActiveIconBackground
                height={size}
                backgroundColor={isLit ? lit : backgroundColor}
                borderColor={borderColor}
                pressedBackgroundOffset={pressedBackgroundOffset}
                pressedBackgroundYOffset={pressedBackgroundYOffset}
              />
            ) : null}
            {hasFilters && name === 'filter-3-line-vesk' ? <Badge style={styles.badge} /> : null}
            {isLoading ? <Spinner color={contentColor} /> : null}
            {name && !isLoading ? (
              <CustomIcon
                name={name}
                size={size}
                color={glyphColor()}
                style={disabled && styles.disabled}
              />
            ) : null}
            {label}
          </View>
        );
      }}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  /** Opaque, since only its glyph fades when it is off. */
  button: { alignItems: 'center', justifyContent: 'center', opacity: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { position: 'absolute', top: -4, right: -4 },
  disabled: { opacity: 0.4 },
});
