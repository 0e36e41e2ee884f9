import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { OFF_WHITE_500 } from '@/foundation/theme/colors';
import { SMOOTH } from '@/foundation/theme/motion';

// Milliseconds in which the line draws itself, rests, goes and stays away.
const [COMING, RESTING, GOING, AWAY] = [2160, 1640, 1640, 1520];

/** The line is made of half circles. Their radii, as shares of the screen's width. */
const ARCS = [0.11, 0.17, 0.24];

const hill = (radius: number): ViewStyle => ({
  ...styles.arc,
  width: 2 * radius,
  height: radius,
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
  borderBottomWidth: 0,
});
const valley = (radius: number): ViewStyle => ({
  ...hill(radius),
  transform: [{ translateY: radius }, { scaleY: -1 }],
});

const move = (place: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(place, { toValue, duration, easing: Easing.inOut(Easing.quad), ...SMOOTH });

/** A line behind the login page that comes and goes, but not while that lies under an open event. */
export function TarvoLineAnimation() {
  const { SCREEN_WIDTH, SCREEN_HEIGHT } = useOrientationChange();
  const isMoving = useIsFocused();
  // A window of the line's width passes over it: from -1, before it, to 1, behind it.
  const place = useRef(new Animated.Value(-1)).current;

  useEffect(() => {
    if (!isMoving) return;
    const line = Animated.loop(
      Animated.sequence([
        move(place, 0, COMING),
        Animated.delay(RESTING),
        move(place, 1, GOING),
        Animated.delay(AWAY),
      ]),
    );
    line.start();
    return () => line.stop();
  }, [isMoving, place]);

  if (SCREEN_WIDTH > SCREEN_HEIGHT) return null; // its arcs would not fit
  const shift = (by: number) => [{ translateX: Animated.multiply(place, by) }];
  return (
    <View aria-hidden style={styles.frame}>
      <Animated.View style={[styles.window, { transform: shift(SCREEN_WIDTH) }]}>
        <Animated.View style={[styles.line, { transform: shift(-SCREEN_WIDTH) }]}>
          {ARCS.map((share, at) => (
            <View
              key={share}
              style={at % 2 ? valley(share * SCREEN_WIDTH) : hill(share * SCREEN_WIDTH)}
            />
          ))}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Cuts off the window beside the page: a page with something there can be scrolled to it. */
  frame: {
    position: 'absolute',
    width: '100%',
    height: '50%',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  window: { flex: 1, overflow: 'hidden' },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingBottom: '40%',
  },
  arc: { borderWidth: 1, borderColor: OFF_WHITE_500 },
});
