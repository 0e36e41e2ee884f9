import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_IOS } from '@/foundation/constants';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { HEADER_BUTTONS_CONTAINER_HEIGHT } from '@/foundation/theme/sizes';

/** What is left between header and keyboard. Points. */
export function useScreenHeightWithKeyboard() {
  const { SCREEN_HEIGHT } = useOrientationChange();
  const header = HEADER_BUTTONS_CONTAINER_HEIGHT + useSafeAreaInsets().top;
  const [keyboardHeight, setKeyboardHeight] = useState(0);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setKeyboardHeight(endCoordinates.height),
    );
    const hidden = Keyboard.addListener(IS_IOS ? 'keyboardWillHide' : 'keyboardDidHide', () =>
      setKeyboardHeight(0),
    );
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return {
    keyboardHeight,
    screenHeight: SCREEN_HEIGHT - keyboardHeight - header,
    keyboardOpened: keyboardHeight !== 0,
  };
}
