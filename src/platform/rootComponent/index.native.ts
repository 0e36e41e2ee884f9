import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { ComponentType } from 'react';
import { AppRegistry, LogBox } from 'react-native';

/**
 * The native projects launch the app's one root component by this name, as soon as they can. Their
 * launch picture stays until `hideLaunchPicture`.
 */
export function startRootComponent(
  name: string,
  getComponent: () => ComponentType,
  _ready?: Promise<unknown>,
) {
  // Warnings of packages that we can't mend, shown in development only.
  LogBox.ignoreLogs([/new NativeEventEmitter/, /Require cycle/]);
  preventAutoHideAsync();
  AppRegistry.registerComponent(name, getComponent);
}

/** Called once the first screen is made: a frame later the phone has drawn it. */
export const hideLaunchPicture = () => void requestAnimationFrame(hide);
