import { useSyncExternalStore } from 'react';
import { Dimensions, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WIDEST_APP } from '@/foundation/theme/sizes';

/** A phone app has the whole screen; in a browser it has the window, not the monitor. */
const SCREEN = Platform.OS === 'web' ? 'window' : 'screen';

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

/**
 * Height and width at hand, in points, also after the device was turned. The system's bars above and
 * below count in, since they lie over the app; notches and buttons at the sides don't. With "screen",
 * another app beside it counts in, too.
 */
export function useOrientationChange(source?: 'screen') {
  const measured = source ? SCREEN : 'window';
  const { height, width } = useSyncExternalStore(subscribe, () => Dimensions.get(measured));
  const { left, right } = useSafeAreaInsets();
  return {
    SCREEN_HEIGHT: height,
    SCREEN_WIDTH: Math.min(width - left - right, WIDEST_APP ?? width),
  };
}
