import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { HEADER_BUTTONS_CONTAINER_HEIGHT } from '@/foundation/theme/sizes';

/** Folds the screen's header away, and back. Gives the style of what stands below it. */
export function useFoldingHeader(isFolded: boolean) {
  const navigation = useScreenNavigation();
  const { top } = useSafeAreaInsets();
  const [isHidden, setIsHidden] = useState(false);
  /** How much of the header's room is left: from 0 to 1. */
  const room = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    const show = (isShown: boolean) => {
      navigation.setOptions({ headerShown: isShown });
      setIsHidden(!isShown);
    };
    if (isFolded) show(false);
    const slide = Animated.timing(room, {
      toValue: isFolded ? 0 : 1,
      duration: 200,
      useNativeDriver: false,
    });
    slide.start(({ finished }) => finished && !isFolded && show(true));
    return () => slide.stop();
  }, [navigation, room, isFolded]);

  const marginTop = Animated.add(top, Animated.multiply(room, HEADER_BUTTONS_CONTAINER_HEIGHT));
  return { marginTop: isHidden ? marginTop : 0 };
}
