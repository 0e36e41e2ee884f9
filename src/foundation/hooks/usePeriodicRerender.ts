import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { SESSION_RERENDER_INTERVAL } from '@/foundation/constants';
import { useInterval } from '@/foundation/hooks/useInterval';

/**
 * Draws the screen anew every `interval` ms while it has the focus. Returns the time of the last
 * tick in ms, 0 before the first.
 */
export function usePeriodicRerender(interval: number | null = SESSION_RERENDER_INTERVAL) {
  const isFocused = useIsFocused();
  const [lastTick, setLastTick] = useState(0);
  useInterval(() => setLastTick(Date.now()), isFocused ? interval : null);
  return lastTick;
}
