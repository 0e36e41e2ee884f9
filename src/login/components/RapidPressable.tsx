/*
 * Counts presses that follow each other quickly and calls back once enough have come in a row. The
 * count lives in a ref, so a press draws nothing anew.
 */
import { type ReactNode, useRef } from 'react';
import { Pressable } from 'react-native';

type Props = {
  onRapidPress: () => void;
  /** Milliseconds between two presses at most. */
  pressThreshold?: number;
  requiredPresses?: number;
  children: ReactNode;
};

/** A hidden switch, for those who know. */
export function RapidPressable({
  onRapidPress,
  pressThreshold = 500,
  requiredPresses = 5,
  children,
}: Props) {
  // Minus infinity makes the first press start at 1, whatever the clock says.
  const presses = useRef({ count: 0, last: Number.NEGATIVE_INFINITY });

  function press() {
    const now = Date.now();
    const { count, last } = presses.current;
    const next = now - last > pressThreshold ? 1 : count + 1;
    const isComplete = next >= requiredPresses;
    // Reset before the callback, so the next round needs the full number again.
    presses.current = { count: isComplete ? 0 : next, last: now };
    if (isComplete) onRapidPress();
  }

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={press}>
      {children}
    </Pressable>
  );
}
