/*
 * Draws one round button that shows a glyph or, while loading, a spinner in its place. The
 * toggled, disabled and loading flags are first turned into a line colour and a fill, and the
 * outline, glyph, spinner and pressed colour all follow from those two. Whether it is on is not
 * remembered here: the caller passes isToggled and has to change it when onPress runs.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { offColor } from '@/components/buttons/pressedBackground';
import { Spinner } from '@/components/loaders/Spinner';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { glyphButtonName } from '@/foundation/texts/spoken';
import { edgedIn, filledWith, inColor } from '@/foundation/theme/colorStyles';
import { TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { derivePressedColor, mixWithWhite } from '@/foundation/theme/colorTools';
import { BUTTON_SMALL_HEIGHT, SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Press, Words } from '@/platform/listElements';

type Props = {
  isToggled?: boolean;
  icon: GlyphName;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
};

/** One glyph that is on or off. */
export function ToggleIconButton({
  isToggled = false,
  icon,
  disabled = false,
  isLoading = false,
  style,
  ...press
}: Props) {
  const { colors, colorMode } = useTheme();
  const { mainColor, mainTitleColor, backgroundCardsColor } = colors;
  // Colours the glyph and the spinner in both states, but the outline only while the button is
  // off; a toggled one has its tinted fill instead.
  const lineColor = isToggled ? TARVOMAIN_COLOR_CURRENT : mainTitleColor;
  const fills = isToggled ? mixWithWhite(mainColor, 0.8) : backgroundCardsColor;
  // Loading wins over disabled in the looks: a button that is both keeps its usual colours around
  // the spinner, though Press still gets disabled.
  const isOff = disabled && !isLoading;
  const fill = isOff ? offColor(colorMode) : fills;
  // The remaining props are spread after the defaults, so an aria-label from the caller replaces
  // the one made from the glyph's name.
  return (
    <Press
      isSmall
      aria-label={glyphButtonName(icon)}
      aria-pressed={isToggled}
      aria-busy={isLoading}
      disabled={disabled}
      pressedColor={derivePressedColor(fill, isToggled)}
      {...press}
      look={[styles.button, !isToggled && edgedIn(lineColor), filledWith(fill), style]}
    >
      {isLoading ? (
        <Spinner loaderSize={styles.spinner} color={lineColor} />
      ) : (
        <Words
          aria-hidden
          look={[GLYPH_FONT, styles.glyph, inColor(isOff ? backgroundCardsColor : lineColor)]}
        >
          {characterOf(icon)}
        </Words>
      )}
    </Press>
  );
}

/**
 * Shared by the glyph and the spinner, so that swapping them does not shift anything.
 */
const SIZE = SECONDARY_ICON_SIZE_CURRENT;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SMALL_HEIGHT,
    height: BUTTON_SMALL_HEIGHT,
    borderRadius: BUTTON_SMALL_HEIGHT / 2,
  },
  glyph: { fontSize: SIZE, lineHeight: SIZE },
  spinner: { width: SIZE, height: SIZE },
});
