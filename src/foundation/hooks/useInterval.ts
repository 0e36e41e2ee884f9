import { useEffect, useRef } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';

type Timer = ReturnType<typeof setInterval>;

/** Calls every `delay` ms, and at once too when asked. Returns the handle of the running timer. */
export function useInterval(callback: () => void, delay: number | null, runAtStart = false) {
  const latest = useLatest(callback);
  const timer = useRef<Timer>(undefined);

  useEffect(() => {
    if (runAtStart) latest.current();
    if (delay === null) return;
    timer.current = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer.current);
  }, [delay, runAtStart, latest]);

  return timer.current;
}
