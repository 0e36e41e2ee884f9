/*
 * Draws a button inside an animated outer box. The box's width is the only thing that is animated:
 * `isLoading` sends it to a narrow or a full target, and the button within fills whatever room
 * there is. While it is busy or disabled, a flat colour replaces the gradient and presses are
 * ignored.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  PRESSED_OPACITY,
  TARVOMAIN_COLOR_DEPRECATED,
  TARVOSECONDARY_COLOR_DEPRECATED,
  WHITE,
} from '@/foundation/theme/colors';
import { isColorHexString } from '@/foundation/theme/colorTools';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T60 } from '@/foundation/theme/textStyles';
import { gradient } from '@/platform/gradient';

/**
 * React Native doesn't let a touch area reach beyond the parent's bounds. The outer box therefore
 * pads the button by `ROOM`, which has to be at least as large as these insets.
 */
export const BUTTON_TOUCH_AREA_DEPRECATED = { top: 10, bottom: 10, left: 10, right: 10 };

const HEIGHT = 50;
/** Between the button and its outer box. */
const ROOM = 10;

type Props = {
  text?: string;
  /**
   * An empty string means no icon, just as leaving it out does.
   */
  iconName?: GlyphName | '';
  onPress?: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
  white?: boolean;
  /** Counts when the button is first drawn. */
  width?: number;
  mainColor?: string;
  secondaryColor?: string;
  buttonTextColor?: string;
  disabledTextColor?: string;
  disabledBackgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The first design generation's button. It closes into a circle while it is busy. */
export function TarvoButtonDeprecated({
  text = '',
  iconName = '',
  onPress,
  isLoading = false,
  isDisabled = false,
  white,
  width = 160,
  mainColor = TARVOMAIN_COLOR_DEPRECATED,
  secondaryColor = TARVOSECONDARY_COLOR_DEPRECATED,
  buttonTextColor = WHITE,
  disabledTextColor = '',
  disabledBackgroundColor = mainColor,
  borderColor = '',
  borderWidth = 0,
  style,
  testID,
}: Props) {
  // Kept as state without a setter, so a later `width` has no effect. The default of 160 gives an
  // outer box of 180.
  const [full] = useState(width + 2 * ROOM);
  // One value for the life of the button, starting at full width. A button that is already loading
  // when it appears is therefore seen to close.
  const boxWidth = useRef(new Animated.Value(full)).current;
  // The native driver can't animate a width, so this runs in JavaScript.
  useEffect(() => {
    // Closed, the box is 50 + 20 = 70 wide. Less its padding, that leaves a button of 50 by 50,
    // which the radius of 25 makes a circle.
    const toValue = isLoading ? HEIGHT + 2 * ROOM : full;
    Animated.timing(boxWidth, { toValue, duration: 200, useNativeDriver: false }).start();
  }, [isLoading, boxWidth, full]);

  // An empty `disabledTextColor` falls through to the normal text colour.
  const color = (isDisabled && disabledTextColor) || buttonTextColor;
  // A colour that isn't hex is swapped for the default before it gets to the gradient. The flat
  // colour takes no such detour, and unless the caller sets it, it is `mainColor` as given.
  const fill =
    isLoading || isDisabled
      ? { backgroundColor: disabledBackgroundColor }
      : gradient(
          isColorHexString(secondaryColor) ? secondaryColor : TARVOSECONDARY_COLOR_DEPRECATED,
          isColorHexString(mainColor) ? mainColor : TARVOMAIN_COLOR_DEPRECATED,
        );

  // The caller's `style` comes after the animated width, so a width in it would override the
  // closing movement.
  return (
    <Animated.View style={[styles.box, { width: boxWidth }, style]}>
      <PressArea
        testID={testID}
        aria-label={text}
        aria-busy={isLoading}
        disabled={isDisabled || isLoading}
        hitSlop={BUTTON_TOUCH_AREA_DEPRECATED}
        onPress={onPress}
        style={({ pressed }) => [
          styles.button,
          fill,
          { borderWidth, borderRadius: isLoading ? HEIGHT / 2 : 5 },
          borderColor ? { borderColor } : null,
          pressed && { opacity: PRESSED_OPACITY },
        ]}
      >
        {isLoading ? (
          <Spinner loaderSize={{ width: 30, height: 30 }} white={white} />
        ) : (
          <>
            {iconName ? (
              <CustomIcon name={iconName} size={SECONDARY_ICON_SIZE_CURRENT} color={color} />
            ) : null}
            {text ? (
              <Text numberOfLines={1} style={[T60, styles.text, { color }]}>
                {text}
              </Text>
            ) : null}
          </>
        )}
      </PressArea>
    </Animated.View>
  );
}

/**
 * The height counts the padding in: 70 outside leaves 50 for the button, which `flex: 1` fills.
 */
const styles = StyleSheet.create({
  box: { height: HEIGHT + 2 * ROOM, maxWidth: '100%', padding: ROOM },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 8,
  },
  text: { flexShrink: 1 },
});
