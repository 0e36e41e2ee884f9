import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Platform, StatusBar } from 'react-native';

const IS_ANDROID = Platform.OS === 'android';

/** Lets a picture at the top of the screen reach under the status bar while the screen is open. */
export function useTranslucentStatusBar() {
  useFocusEffect(
    useCallback(() => {
      if (IS_ANDROID) {
        StatusBar.setTranslucent(true);
        StatusBar.setBackgroundColor('transparent');
      }
      StatusBar.setBarStyle('light-content');
      return () => {
        if (IS_ANDROID) StatusBar.setTranslucent(false);
      };
    }, []),
  );
}
