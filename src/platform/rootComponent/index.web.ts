import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Keeps the app's files for a start without a connection, once this start is over. */
function keepForOffline() {
  const register = () => navigator.serviceWorker?.register('/service-worker.js').catch(() => {});
  window.addEventListener('load', () => setTimeout(register, 2000));
}

/** Nobody launches the app in a browser: it mounts itself into the page. */
export function startRootComponent(name: string, getComponent: () => ComponentType) {
  AppRegistry.registerComponent(name, getComponent);
  keepForOffline();
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
