import { useEffect } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';

/** Tells once that a query has failed: it is asked again every few seconds, and may fail each time. */
export function useOnFailure(error: unknown, tell: () => void) {
  const hasFailed = Boolean(error);
  const latest = useLatest(tell);
  useEffect(() => {
    if (hasFailed) latest.current();
  }, [hasFailed, latest]);
}
