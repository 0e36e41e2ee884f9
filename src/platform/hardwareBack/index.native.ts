/*
 * Ties Android's back button to React Native's BackHandler and asks before leaving in a native
 * alert.
 */
import { Alert, BackHandler } from 'react-native';
import type { HardwareBack } from './types';

const leaveApp = () => BackHandler.exitApp();

export const hardwareBack: HardwareBack = {
  listen(listener) {
    // React Native calls the newest subscription first and stops at true, so older listeners get
    // presses again once this one is removed.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      listener();
      return true; // nobody else acts on this press
    });
    return () => subscription.remove();
  },
  byDefault: () => () => {},
  leaveApp,
  askToLeave: ({ title, text, cancel, ok }) =>
    Alert.alert(title, text, [
      { text: cancel, style: 'cancel' },
      { text: ok, onPress: leaveApp },
    ]),
};
