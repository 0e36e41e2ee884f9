import { Animated, Platform, type ScrollView } from 'react-native';
import { isLessMotionWished } from '@/platform/lessMotion';

/** For animations of opacity and transform: phones run them beside the app's own work. */
export const SMOOTH = { useNativeDriver: Platform.OS !== 'web' };

type Place = { x?: number; y?: number; animated?: boolean };

/** Glides to a place in a scroll view, unless that would be too much motion. */
export const glideTo = (view: Pick<ScrollView, 'scrollTo'> | null, place: Place) =>
  view?.scrollTo({ ...place, animated: place.animated !== false && !isLessMotionWished() });

/**
 * For whoever asks their device for less motion, what would move is at once where it leads, and
 * what would move on and on stands still. Done here for all, those of the libraries too.
 */
export function heedLessMotion() {
  const { timing, spring, loop } = Animated;
  const atOnce: Pick<typeof Animated, 'timing' | 'spring' | 'loop'> = {
    timing: (value, config) =>
      timing(value, isLessMotionWished() ? { ...config, duration: 0 } : config),
    spring: (value, config) =>
      isLessMotionWished()
        ? timing(value, { ...config, duration: 0 } as Animated.TimingAnimationConfig)
        : spring(value, config),
    loop: (animation, config) =>
      loop(animation, isLessMotionWished() ? { ...config, iterations: 0 } : config),
  };
  Object.assign(Animated, atOnce);
}
