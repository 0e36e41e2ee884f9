import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useScreenHeightWithKeyboard } from '@/foundation/hooks/useScreenHeightWithKeyboard';

/** Milliseconds in which the keyboard begins to rise. */
const DELAY = 100;
/** Of the height above the keyboard. */
const TARGET = 0.4;
/** Points by which the field may be off. */
const TOLERANCE = 200;

/**
 * Brings a long text field into view when it gets the focus. `currentScrollY` is a ref, so that
 * scrolling draws nothing anew.
 */
export function useHandleMultilineInputFocus(scrollView?: Pick<ScrollView, 'scrollTo'> | null) {
  const { SCREEN_HEIGHT } = useOrientationChange();
  const { keyboardHeight } = useScreenHeightWithKeyboard();
  const currentScrollY = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    currentScrollY.current = nativeEvent.contentOffset.y;
  };

  const handleMultilineInputFocus = (field: { type?: string }) => {
    if (!scrollView || field.type !== 'textarea') return;
    const y = TARGET * (SCREEN_HEIGHT - keyboardHeight);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (Math.abs(currentScrollY.current - y) > TOLERANCE) {
        scrollView.scrollTo({ y, animated: true });
      }
    }, DELAY);
  };

  return { handleMultilineInputFocus, handleScroll, currentScrollY };
}
