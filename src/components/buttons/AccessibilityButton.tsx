/*
 * Draws a pill-shaped button in colours that its caller has already chosen, so it holds no rule of
 * its own about how a disabled or toggled button looks. Both size sheets are built once, when the
 * module loads, and `isSmall` picks one of them, which keeps height, glyph, spinner and words in
 * step. Props that aren't about looks go on to `Press` as they are.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Spinner } from '@/components/loaders/Spinner';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { edgedIn, filledWith, inColor } from '@/foundation/theme/colorStyles';
import {
  BUTTON_ICON_HORIZONTAL_MARGIN,
  BUTTON_SMALL_HEIGHT,
  ICON_SMALL_SIZE_CURRENT,
  PRIMARY_BOTTOM_HEIGHT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T60_INTER, T70 } from '@/foundation/theme/textStyles';
import { Press, Words } from '@/platform/listElements';
import type { PressProps } from '@/platform/listElements/types';

export type AccessibilityButtonProps = Pick<
  PressProps,
  'onPress' | 'disabled' | 'aria-label' | 'aria-pressed'
> & {
  text?: string;
  icon?: GlyphName;
  /**
   * Replaces both the size and the colour of the glyph, which then no longer follows `isSmall` or
   * the colour of the words.
   */
  iconProps?: { size: number; color: string };
  textStyle?: StyleProp<TextStyle>;
  isSmall?: boolean;
  /** Shows a spinner alone. The button can still be pressed. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Props = AccessibilityButtonProps & {
  color: string;
  /**
   * Left out or empty, it adds no background style at all. `edge` works the same way.
   */
  fill?: string;
  /** Behind it while it is pressed. */
  pressedColor: string;
  edge?: string;
};

/** What the filled, the outlined and the toggled button have in common. */
export function AccessibilityButton({
  color,
  fill,
  pressedColor,
  edge,
  text,
  icon,
  iconProps,
  textStyle,
  isSmall = false,
  isLoading = false,
  style,
  ...press
}: Props) {
  // The words double as the spoken label, so the button keeps its name while only the spinner
  // shows. The glyph is hidden from screen readers, so a button without words needs an
  // `aria-label`; that one wins, being spread later.
  const sizes = isSmall ? small : large;
  return (
    <Press
      isSmall
      aria-label={text}
      aria-busy={isLoading}
      pressedColor={pressedColor}
      {...press}
      look={[sizes.button, fill && filledWith(fill), edge && edgedIn(edge), style]}
    >
      {isLoading ? (
        <Spinner loaderSize={sizes.spinner} color={color} />
      ) : (
        <>
          {icon ? (
            <Words
              aria-hidden
              look={[
                GLYPH_FONT,
                ...(iconProps
                  ? [glyphSize(iconProps.size), inColor(iconProps.color)]
                  : [sizes.glyph, inColor(color)]),
              ]}
            >
              {characterOf(icon)}
            </Words>
          ) : null}
          {text ? (
            <Words numberOfLines={1} look={[sizes.text, inColor(color), textStyle]}>
              {text}
            </Words>
          ) : null}
        </>
      )}
    </Press>
  );
}

const button: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: BUTTON_ICON_HORIZONTAL_MARGIN,
  maxWidth: '100%',
  paddingHorizontal: 16,
};

const glyphSize = (size: number) => ({ fontSize: size, lineHeight: size });

/**
 * Half the height as radius rounds the ends into half circles: a height of 40 gives 20. The words
 * may shrink, so a long text is cut to its one line and leaves the icon its place.
 */
const inSize = (height: number, iconSize: number, text: TextStyle) =>
  StyleSheet.create({
    button: { ...button, height, borderRadius: height / 2 },
    glyph: glyphSize(iconSize),
    spinner: { width: iconSize, height: iconSize },
    text: { ...text, flexShrink: 1 },
  });

const large = inSize(PRIMARY_BOTTOM_HEIGHT, SECONDARY_ICON_SIZE_CURRENT, T60_INTER);
const small = inSize(BUTTON_SMALL_HEIGHT, ICON_SMALL_SIZE_CURRENT, T70);
