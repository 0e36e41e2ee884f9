import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Nobody launches the app in a browser: it mounts itself into the page. */
export function startRootComponent(name: string, getComponent: () => ComponentType) {
  AppRegistry.registerComponent(name, getComponent);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
