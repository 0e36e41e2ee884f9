/*
 * Answers from the browser's online flag, read anew for each question and at each online or
 * offline event.
 */
import type { Network, NetworkState } from './types';

const read = (): NetworkState => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  type: navigator.onLine ? 'other' : 'none',
  details: {},
});

export const network: Network = {
  configure: () => {}, // the browser judges by itself
  getState: async () => read(),
  watch(onChange) {
    const report = () => onChange(read());
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    // The timer lets `watch` return first, so the caller already holds the way to stop when the
    // first report comes. Stopping earlier clears it.
    const first = setTimeout(report);
    return () => {
      clearTimeout(first);
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
