/** Calls when the person turns to something else, and when the page is reloaded or closed. */
export function onAppLeft(listener: () => void) {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') listener();
  });
  window.addEventListener('pagehide', listener);
}
