import { reloadAppAsync } from 'expo';
import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import { type ComponentType, Fragment, useEffect, useState } from 'react';
import { AppRegistry, Linking, LogBox, Platform } from 'react-native';
import { restartApp } from '@/platform/restart/index.native';

let getApp = (): ComponentType => Fragment;
let isMounted = false;

async function startAnew() {
  if (Platform.OS === 'ios') return restartApp(); // it would name the first launch's link again
  await Linking.getInitialURL(); // answered once Android has the new screen ready, as a reload needs
  await reloadAppAsync();
}

/**
 * The system may take the screen away and make a new one while this code lives on: when "Back" has
 * left an app that a link had opened, or when the size of the phone's texts changes. Whatever the
 * code remembers is then of another launch, so the app starts anew.
 */
function Root() {
  const [isFirst] = useState(!isMounted);
  useEffect(() => {
    if (isFirst) isMounted = true;
    else startAnew();
  }, [isFirst]);
  const App = getApp();
  return isFirst ? <App /> : null;
}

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
  getApp = getComponent;
  AppRegistry.registerComponent(name, () => Root);
}

/** Called once the first screen is made: a frame later the phone has drawn it. */
export const hideLaunchPicture = () => void requestAnimationFrame(hide);
