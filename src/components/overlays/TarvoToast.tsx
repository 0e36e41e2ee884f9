/*
 * Draws a toast as a row of icon, text and optional close button, and can fly it in and out by
 * itself. With `isAnimated`, one value runs from 0 to 1 and back, and both the opacity and the
 * distance from an edge follow it. The caller learns of the end through `onAnimationFinished` and
 * takes the toast away itself. Without `isAnimated` nothing moves, and that callback isn't called.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { TARVOMAIN_COLOR_CURRENT, WHITE } from '@/foundation/theme/colors';
import { drawnShadow } from '@/foundation/theme/shadow';
import {
  BASIC_SHADOW_STYLES_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { closeToast } from '@/foundation/toast';

type Props = {
  message?: string;
  /** In place of the message. */
  component?: ReactNode;
  iconName?: GlyphName;
  iconSize?: number;
  /** In place of the icon. */
  leftComponent?: ReactNode;
  /**
   * Colours the default icon and the message. The close button stays white, and `component` and
   * `leftComponent` bring their own colours.
   */
  buttonTextColor?: string;
  showClose?: boolean;
  /** Comes and goes by itself, for toasts that a screen places. */
  isAnimated?: boolean;
  /** Milliseconds that it takes to come, stay and go. */
  delay?: number;
  /**
   * The edge from which the distance is measured. It serves directly as the name of the style
   * property that moves.
   */
  flyAwayDirection?: 'bottom' | 'top' | 'left' | 'right';
  flyAwayDistance?: number;
  onAnimationFinished?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Milliseconds, like `GOING`. Both are taken out of `delay`, so the default of 2000 leaves 1700
 * for standing still.
 */
const COMING = 100;
const GOING = 200;

/** A short message, white on dark in either colour mode. */
export function TarvoToast({
  message,
  component,
  iconName = 'error-warning-line-vesk',
  iconSize = ICON_SIZE_CURRENT,
  leftComponent,
  buttonTextColor = WHITE,
  showClose = false,
  isAnimated = false,
  delay = 2000,
  flyAwayDirection = 'bottom',
  flyAwayDistance = VERTICAL_MARGIN_CURRENT,
  onAnimationFinished,
  style,
}: Props) {
  // Kept in a ref, so that every render binds the style to the same value and a render midway
  // doesn't set it back.
  const progress = useRef(new Animated.Value(0)).current;

  // A changed `delay` or `onAnimationFinished` stops the flight and starts it over, so callers
  // need to pass the same function from render to render.
  useEffect(() => {
    if (!isAnimated) return;
    // The native driver can't animate layout properties such as `bottom` or `left`, so this runs
    // in JavaScript.
    const move = (toValue: number, duration: number) =>
      Animated.timing(progress, { toValue, duration, useNativeDriver: false });
    const flight = Animated.sequence([
      move(1, COMING),
      Animated.delay(delay - COMING - GOING),
      move(0, GOING),
    ]);
    // `stop` ends the flight with `finished` false, so a toast that is unmounted early doesn't
    // call back.
    flight.start(({ finished }) => finished && onAnimationFinished?.());
    return () => flight.stop();
  }, [isAnimated, delay, onAnimationFinished, progress]);

  // With 'bottom' and a distance of 16, `bottom` goes from 0 to 16 as the toast fades in, and back
  // to 0 as it fades out. Last in the style list, it wins over `style`.
  const flying = isAnimated && {
    opacity: progress,
    [flyAwayDirection]: Animated.multiply(progress, flyAwayDistance),
  };
  return (
    <Animated.View style={[styles.toast, style, flying]}>
      {leftComponent ?? <CustomIcon name={iconName} size={iconSize} color={buttonTextColor} />}
      <View style={styles.body}>
        {component ?? (
          <Text numberOfLines={2} style={[T71, { color: buttonTextColor }]}>
            {message}
          </Text>
        )}
      </View>
      {showClose ? (
        <TertiaryButtonVesk
          name="close-line-vesk"
          buttonTextColor={WHITE}
          activeBackgroundColor="rgba(255, 255, 255, 0.2)"
          marginRight={0}
          onPress={closeToast}
        />
      ) : null}
    </Animated.View>
  );
}

/**
 * `flexShrink` lets a long text wrap within the row; without it the text would push the close
 * button out.
 */
const styles = StyleSheet.create({
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    padding: 12,
    maxWidth: '100%',
    borderRadius: 4,
    backgroundColor: TARVOMAIN_COLOR_CURRENT,
    ...drawnShadow(BASIC_SHADOW_STYLES_CURRENT),
  },
  body: { flexShrink: 1 },
});
