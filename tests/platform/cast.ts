/*
 * Holds one connection and two separate sets of callbacks in module variables. setConnection wakes
 * the components that read through useConnection, tellSession reaches the onSession listeners
 * only, and what the app asks for piles up in shownByCast.
 */
import { useSyncExternalStore } from 'react';
import type { Cast, CastConnection, CastSessionEvent } from '@/platform/cast/types';

const watchers = new Set<() => void>();
const sessionListeners = new Set<(event: CastSessionEvent, error?: string) => void>();
let connection: CastConnection = {};

/** What the app asked the platform to show. */
export const shownByCast: ('controller' | 'chooser')[] = [];

export function setConnection(changed: CastConnection) {
  // Has to be a new object: useSyncExternalStore compares snapshots by identity, and would skip
  // the render if the old one were changed in place.
  connection = { ...connection, ...changed };
  for (const watcher of watchers) watcher();
}

export function tellSession(event: CastSessionEvent, error?: string) {
  for (const listener of sessionListeners) listener(event, error);
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

export const cast: Cast = {
  useConnection: () => useSyncExternalStore(watch, () => connection),
  Button: () => null,
  chooseDevice: () => void shownByCast.push('chooser'),
  showExpandedController: () => void shownByCast.push('controller'),
  onSession(listener) {
    sessionListeners.add(listener);
    return () => sessionListeners.delete(listener);
  },
};
