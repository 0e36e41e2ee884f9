import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_IPHONE_X } from '@/foundation/constants';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { SPEAKER_IMAGE_NO_NOTCH_RATIO } from '@/foundation/theme/sizes';

const personImageHeight = (length: number) =>
  IS_IPHONE_X() ? length : length * SPEAKER_IMAGE_NO_NOTCH_RATIO;

/** Of a person's large picture, in points, however the device is held. */
export function usePictureSize() {
  const { SCREEN_HEIGHT, SCREEN_WIDTH } = useOrientationChange();
  const { top } = useSafeAreaInsets();
  const isLandscape = SCREEN_WIDTH > SCREEN_HEIGHT;
  const width = isLandscape ? 0.8 * SCREEN_HEIGHT : SCREEN_WIDTH;
  return {
    width,
    height: personImageHeight(width),
    /** What is left free above the page's text. */
    headerHeight: personImageHeight(isLandscape ? width : width + top),
  };
}
