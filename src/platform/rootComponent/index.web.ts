import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { otherTab } from '@/platform/otherTab';

/** Keeps the app's files for a start without a connection, once this start is over. */
function keepForOffline() {
  const register = () => navigator.serviceWorker?.register('/service-worker.js').catch(() => {});
  window.addEventListener('load', () => setTimeout(register, 2000));
}

/**
 * A page that the browser has kept for its Back wakes with its calls cut off: the app would say that it
 * is offline.
 */
const startAnewAfterBack = () =>
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) window.location.reload();
  });

/**
 * Nobody launches the app in a browser: it mounts itself into the page. The page already shows a
 * loader, so the app takes over once it is ready to draw its first screen. A start that has
 * lost the stored state to another tab never is.
 */
export function startRootComponent(
  name: string,
  getComponent: () => ComponentType,
  ready: Promise<unknown>,
) {
  keepForOffline();
  startAnewAfterBack();
  AppRegistry.registerComponent(name, getComponent);
  Promise.race([ready, otherTab.tookOver]).then(() =>
    AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }),
  );
}

/** The page's loader has gone by itself. */
export const hideLaunchPicture = () => {};
