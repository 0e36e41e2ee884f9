import { useLayoutEffect, useRef } from 'react';

/** Holds the value of the latest render, for timers and listeners that outlive the one they began in. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
