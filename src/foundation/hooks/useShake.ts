import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';

/** Points to the right, one after the other. */
const PLACES = [-12, 10, -8, 5, -2, 0];

/** A style that shakes its view, as a head says no, each time `isOn` turns true. */
export function useShake(isOn: boolean, duration: number) {
  const translateX = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!isOn) return;
    const shake = Animated.sequence(
      PLACES.map((toValue) =>
        Animated.timing(translateX, {
          toValue,
          duration: duration / PLACES.length,
          useNativeDriver: false,
        }),
      ),
    );
    shake.start();
    return () => {
      shake.stop();
      translateX.setValue(0);
    };
  }, [isOn, duration, translateX]);
  return { transform: [{ translateX }] };
}
