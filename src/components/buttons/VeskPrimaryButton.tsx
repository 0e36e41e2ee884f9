/*
 * Draws the large button with a label, an icon or both, and switches it between idle, pressed,
 * disabled and loading looks. Loading has two forms: a spinner laid over the hidden content, or a
 * LoadingWheel that replaces the whole button. The wheel needs the width the button had before, so
 * each layout of the normal form records it in a ref that outlives the switch. Both forms share
 * the same base box and the same greyed style.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { LoadingWheel } from '@/components/buttons/LoadingWheel';
import { PressArea, type PressAreaProps } from '@/components/buttons/PressArea';
import { offColor } from '@/components/buttons/pressedBackground';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  GREY_400,
  PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT,
  TARVOMAIN_TITLE_COLOR_CURRENT,
  WHITE,
} from '@/foundation/theme/colors';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import {
  BUTTON_BORDER_RADIUS,
  BUTTON_ICON_HORIZONTAL_MARGIN,
  BUTTON_TOUCH_AREA_CURRENT,
  PRIMARY_BOTTOM_HEIGHT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * The style and the children of PressArea are left out because both are built here, the style from
 * the pressed state.
 */
type Props = Omit<PressAreaProps, 'style' | 'children'> & {
  text?: string | number;
  iconName?: GlyphName;
  iconRight?: boolean;
  isLoading?: boolean;
  /** While loading, the button closes into a circle around its spinner. */
  wheelSpinner?: boolean;
  /** A light spinner. It has the colour of the text otherwise. */
  white?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  /**
   * Colours the icon and the label, and the spinner too unless white is set.
   */
  buttonTextColor?: string;
  pressedDarken?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * A colour in here has no effect, since buttonTextColor is applied after it.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** The main thing to do on a screen. */
export function VeskPrimaryButton({
  text,
  iconName,
  iconRight = false,
  disabled = false,
  isLoading = false,
  wheelSpinner = false,
  white = false,
  backgroundColor = GREY_400,
  borderColor = GREY_400,
  buttonTextColor = TARVOMAIN_TITLE_COLOR_CURRENT,
  pressedDarken = false,
  style,
  textStyle,
  ...pressable
}: Props) {
  const { colorMode } = useTheme();
  // A ref, since a new width needs no render of its own. It stays 0 until the first layout, so a
  // button that mounts as a wheel starts from 0.
  const width = useRef(0);
  // A number becomes a string before it is tested below, so 0 is shown as "0", while an empty
  // string or no text draws no label.
  const label = text?.toString();
  const spinnerColor = white ? WHITE : buttonTextColor;
  // There is no colour to derive a pressed one from when the background is transparent, so the
  // default pressed background stands in.
  const isClear = backgroundColor === 'transparent';
  const pressedColor = derivePressedColor(
    isClear ? PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT : backgroundColor,
    pressedDarken,
  );
  const box = [styles.button, { backgroundColor, borderColor }, style];
  const off = offColor(colorMode);
  // Comes last in both style lists and so beats the caller's style and the pressed colours. A
  // clear button only gets a grey edge, any other is filled as well, and the opacity of 1 undoes a
  // fainter one from the caller. It depends on disabled alone: a button that is merely loading
  // can't be pressed but keeps its colours.
  const greyed =
    disabled &&
    (isClear ? { borderColor: GREY_400 } : { borderColor: off, backgroundColor: off, opacity: 1 });

  // Has to stay below the hooks, which must run in the same order on every render.
  if (isLoading && wheelSpinner) {
    return (
      <LoadingWheel label={label} from={width.current} color={spinnerColor} style={[box, greyed]} />
    );
  }
  return (
    <PressArea
      aria-label={label}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      hitSlop={BUTTON_TOUCH_AREA_CURRENT}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      {...pressable}
      style={({ pressed }) => [
        box,
        pressed && { backgroundColor: pressedColor, borderColor: pressedColor },
        greyed,
      ]}
    >
      <View style={[styles.content, iconRight && styles.reversed, isLoading && styles.hidden]}>
        {iconName ? (
          <CustomIcon name={iconName} size={SECONDARY_ICON_SIZE_CURRENT} color={buttonTextColor} />
        ) : null}
        {label ? (
          <Text numberOfLines={1} style={[T60, styles.text, textStyle, { color: buttonTextColor }]}>
            {label}
          </Text>
        ) : null}
      </View>
      {isLoading ? <Spinner color={spinnerColor} containerStyle={styles.spinner} /> : null}
    </PressArea>
  );
}

/**
 * Text and content may shrink and the button is never wider than its parent, so a long label is
 * cut to one line. The spinner is positioned absolutely and takes no room beside the content.
 */
const styles = StyleSheet.create({
  button: {
    ...BUTTON_BORDER_RADIUS,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    height: PRIMARY_BOTTOM_HEIGHT,
    paddingHorizontal: 16,
    borderWidth: 1,
    overflow: 'visible', // the touch area reaches beyond
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: BUTTON_ICON_HORIZONTAL_MARGIN,
  },
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1, textAlign: 'center' },
  /** Keeps the button's size under the spinner. */
  hidden: { opacity: 0 },
  spinner: { position: 'absolute' },
});
