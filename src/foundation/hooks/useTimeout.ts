import { useCallback, useEffect, useRef, useState } from 'react';

type Timer = ReturnType<typeof setTimeout>;

/**
 * Calls once, `delay` ms after the latest change of callback or delay; never without a delay. With
 * `firstValuesOnly` later values count for nothing. Returns a function that cancels the call.
 */
export function useTimeout(
  callback: () => void,
  delay: number | null = 0,
  firstValuesOnly = false,
) {
  const [first] = useState({ callback, delay });
  const { callback: call, delay: wait } = firstValuesOnly ? first : { callback, delay };
  const timer = useRef<Timer>(undefined);

  useEffect(() => {
    if (wait === null) return;
    timer.current = setTimeout(call, wait);
    return () => clearTimeout(timer.current);
  }, [call, wait]);

  return useCallback(() => clearTimeout(timer.current), []);
}
