import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PoorConnectivityToast } from '@/components/overlays/PoorConnectivityToast';
import { TarvoToast } from '@/components/overlays/TarvoToast';
import { IS_IOS } from '@/foundation/constants';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  TAB_BAR_HEIGHT_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import {
  addToastPlace,
  setToastRef,
  type ToastHost,
  type ToastKind,
  type ToastMessage,
  UNTIL_CLOSED,
} from '@/foundation/toast';

/** `duration` in milliseconds; 0 once it has been closed. */
type Shown = { id: number; view: ReactElement; duration: number };

const FADING = 200;
const USUAL_DURATION = 2000;

const views: Record<ToastKind, ReactElement> = { poorConnectivity: <PoorConnectivityToast /> };

function contentOf(message: ToastMessage) {
  if (typeof message === 'string') return { message };
  return { component: 'kind' in message ? views[message.kind] : message };
}

const fade = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, { toValue, duration: FADING, useNativeDriver: Platform.OS !== 'web' });

function PassingToast({ view, duration, onGone }: Omit<Shown, 'id'> & { onGone: () => void }) {
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (duration > 0) fade(opacity, 1).start();
    if (duration === UNTIL_CLOSED) return;
    const leaving = setTimeout(() => {
      fade(opacity, 0).start(({ finished }) => finished && onGone());
    }, duration);
    return () => {
      clearTimeout(leaving);
      opacity.stopAnimation();
    };
  }, [opacity, duration, onGone]);

  return <Animated.View style={{ opacity }}>{view}</Animated.View>;
}

/**
 * One toast at a time, above the tab bar. The next one takes its place for good. A dialog would hide
 * the app's toasts, and has its own.
 */
export function GlobalToast({ isInDialog = false }) {
  const { SCREEN_WIDTH } = useOrientationChange();
  const insets = useSafeAreaInsets();
  const [shown, setShown] = useState<Shown>();
  const remove = useCallback(() => setShown(undefined), []);

  useEffect(() => {
    let count = 0;
    const host: ToastHost = {
      show(view, duration = USUAL_DURATION) {
        count += 1;
        setShown({ id: count, view, duration });
      },
      showMessage(message, { duration, ...look }) {
        const content = contentOf(message);
        host.show(<TarvoToast {...content} {...look} />, duration);
        if (!IS_IOS || isInDialog || !content.message) return;
        // The other systems read out what appears in a live region.
        AccessibilityInfo.announceForAccessibility(content.message);
      },
      close: () => setShown((last) => last && { ...last, duration: 0 }),
    };
    if (isInDialog) return addToastPlace(host);
    setToastRef(host);
    return () => setToastRef(null);
  }, [isInDialog]);

  return (
    <View
      aria-live="polite"
      style={[styles.place, { bottom: ABOVE_TAB_BAR + insets.bottom, maxWidth: SCREEN_WIDTH }]}
    >
      {shown ? (
        <PassingToast key={shown.id} view={shown.view} duration={shown.duration} onGone={remove} />
      ) : null}
    </View>
  );
}

const ABOVE_TAB_BAR =
  Platform.OS === 'android'
    ? 3 * TAB_BAR_HEIGHT_CURRENT
    : 1.5 * TAB_BAR_HEIGHT_CURRENT + VERTICAL_MARGIN_CURRENT;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    zIndex: 200,
    alignSelf: 'center',
    alignItems: 'center',
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    pointerEvents: 'box-none',
  },
});
