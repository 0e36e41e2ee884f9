import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';

/** Milliseconds without a further call. */
const QUIET = 300;

/** One function for the life of the screen, which calls back once its own calls have paused. */
export function useDebounce(callback: () => void) {
  const latest = useLatest(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), QUIET);
  }, [latest]);
}
