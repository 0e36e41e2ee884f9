/*
 * Plays a connection that starts online and changes only through setConnected, which tells the
 * watchers before it returns.
 */
import type { Network, NetworkState } from '@/platform/network/types';

const listeners = new Set<(state: NetworkState) => void>();
let isConnected: boolean | null = true;
const state = (): NetworkState => ({
  isConnected,
  isInternetReachable: isConnected,
  type: 'wifi',
  details: {},
});

export const network: Network = {
  configure: () => {},
  getState: async () => state(),
  watch: (onChange) => {
    listeners.add(onChange);
    // The first report waits for a microtask, so watch has returned by then; a watcher that left
    // in between hears nothing.
    Promise.resolve().then(() => listeners.has(onChange) && onChange(state()));
    return () => listeners.delete(onChange);
  },
};

/** Turns the connection on or off, or makes it undetermined, and tells whoever watches. */
export function setConnected(connected: boolean | null) {
  isConnected = connected;
  for (const listener of listeners) listener(state());
}
