import { beforeHandOver } from '@/platform/browserDatabase/handOver';

/** Calls when the person turns to something else, the page is left, or another tab takes over. */
export function onAppLeft(listener: () => void) {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') listener();
  });
  window.addEventListener('pagehide', listener);
  beforeHandOver(listener);
}
