import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';

/**
 * One function for the life of the screen, which calls back once its own calls have paused for so
 * many milliseconds.
 */
export function useDebounce(callback: () => void, pause = 300) {
  const latest = useLatest(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), pause);
  }, [latest, pause]);
}
