import type { ComponentType } from 'react';
import { AppRegistry, LogBox } from 'react-native';

/** The native projects launch the app's one root component by this name, as soon as they can. */
export function startRootComponent(
  name: string,
  getComponent: () => ComponentType,
  _ready?: Promise<unknown>,
) {
  // Warnings of packages that we can't mend, shown in development only.
  LogBox.ignoreLogs([/new NativeEventEmitter/, /Require cycle/]);
  AppRegistry.registerComponent(name, getComponent);
}
