import { useSyncExternalStore } from 'react';
import { extractWebcastStatus } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';

/** Milliseconds. */
const TICK = 1000;

const listeners = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** One clock for all: a list has many sessions, and most of them don't change their state. */
function onTick(listener: () => void) {
  listeners.add(listener);
  clock ??= setInterval(() => {
    for (const each of listeners) each();
  }, TICK);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(clock);
    clock = undefined;
  };
}

/** Where a session stands now. Draws again only when that changes. */
export const useSessionStatus = (session: DecoratedSession) =>
  useSyncExternalStore(onTick, () => extractWebcastStatus(session));
