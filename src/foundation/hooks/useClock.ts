import { useSyncExternalStore } from 'react';
import { SECOND } from '@/foundation/time/timestamps';

const listeners = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** One clock for all: a list has many rows, and for most of them nothing changes. */
function onTick(listener: () => void) {
  listeners.add(listener);
  clock ??= setInterval(() => {
    for (const each of listeners) each();
  }, SECOND);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(clock);
    clock = undefined;
  };
}

/** What `read` makes of the time. Draws again only when that changes. */
export const useClock = <Value>(read: () => Value) => useSyncExternalStore(onTick, read);
