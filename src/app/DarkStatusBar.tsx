import { useEffect } from 'react';
import { AppState, StatusBar } from 'react-native';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';

/** The status bar until a screen sets its own, and again after a return to the app. */
export function DarkStatusBar() {
  useEffect(() => {
    let last: string = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (/inactive|background/.test(last) && state === 'active') {
        StatusBar.setBarStyle('dark-content');
      }
      last = state;
    });
    return () => subscription.remove();
  }, []);

  return (
    <StatusBar
      backgroundColor={BACKGROUND_COLOR_CURRENT}
      barStyle="dark-content"
      translucent={false}
    />
  );
}
