import { AppState } from 'react-native';

/** Calls when the person turns to something else. The system may end the app from then on. */
export const onAppLeft = (listener: () => void) =>
  void AppState.addEventListener('change', (state) => {
    if (state !== 'active') listener();
  });
