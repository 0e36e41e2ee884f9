/*
 * Fades between two layers with animations on the native driver. A new id sets both opacities back
 * and starts again, while a change of `before` or the children alone is shown without a new fade.
 */
import { useLayoutEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { COMING, type CrossFadeProps, GOING, SMALLER } from './types';

export function CrossFade({ id, before, children }: CrossFadeProps) {
  const going = useRef(new Animated.Value(0)).current;
  const coming = useRef(new Animated.Value(0)).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each id
  useLayoutEffect(() => {
    const fade = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: true });
    // This happens in a layout effect, before the new children are painted: `coming` still stands
    // at 1 from the last change, and they would flash up in full.
    going.setValue(1);
    coming.setValue(0);
    // With something to go, the children wait 300 ms and are complete at 600, while the old layer
    // is gone at 800. With nothing before them they are complete at 300.
    const change = Animated.parallel([
      fade(going, 0, GOING),
      Animated.sequence([Animated.delay(before ? COMING : 0), fade(coming, 1, COMING)]),
    ]);
    change.start();
    // A newer id or an unmount ends the change that is still running.
    return () => change.stop();
  }, [going, coming, id]);

  const scale = coming.interpolate({ inputRange: [0, 1], outputRange: [SMALLER, 1] });
  return (
    <>
      {before ? (
        <Animated.View aria-hidden style={[styles.layer, styles.before, { opacity: going }]}>
          {before}
        </Animated.View>
      ) : null}
      <Animated.View style={[styles.layer, { opacity: coming, transform: [{ scale }] }]}>
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  before: { pointerEvents: 'none' },
});
