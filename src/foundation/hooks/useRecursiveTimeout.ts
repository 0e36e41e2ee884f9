import { useCallback, useEffect, useRef } from 'react';
import { onError } from '@/foundation/errors/onError';
import { useLatest } from '@/foundation/hooks/useLatest';
import { whenShown } from '@/platform/whenShown';

type Timer = ReturnType<typeof setTimeout>;

/**
 * Calls again and again, `delay` ms after the end of the call before, so that calls never overlap.
 * No delay, no calls. With `immediate` the first one comes at once. While nobody can see the app, the
 * next call waits. It comes all the same after one that failed.
 * Returns a function that cancels the pending call.
 */
export function useRecursiveTimeout(
  callback: () => unknown,
  delay: number | null = 1000,
  immediate = false,
) {
  const latest = useLatest(callback);
  const timer = useRef<Timer>(undefined);

  useEffect(() => {
    if (delay === null) return;
    let isStopped = false;

    const schedule = () => {
      timer.current = setTimeout(call, delay);
    };
    async function call() {
      const shown = whenShown();
      if (shown) await shown;
      if (isStopped) return;
      try {
        await latest.current();
      } catch (error) {
        onError({ error });
      }
      if (!isStopped) schedule();
    }

    if (immediate) call();
    else schedule();
    return () => {
      isStopped = true;
      clearTimeout(timer.current);
    };
  }, [delay, immediate, latest]);

  return useCallback(() => clearTimeout(timer.current), []);
}
