import { BackHandler } from 'react-native';

/** Takes over Android's back button until it is told to stop. */
export function onHardwareBack(listener: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true; // nobody else acts on this press
  });
  return () => subscription.remove();
}
