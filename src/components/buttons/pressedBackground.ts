import {
  GREY_400,
  GREY_600,
  PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import type { ColorMode } from '@/foundation/theme/types';

/** Behind what has no colour of its own while it is pressed. The dark tint would not show on dark. */
export const pressedBackground = (colorMode: ColorMode) =>
  colorMode === 'dark' ? 'rgba(255, 255, 255, 0.12)' : PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT;

/** Of what can't be pressed now. The light grey would glare on dark. */
export const offColor = (colorMode: ColorMode) => (colorMode === 'dark' ? GREY_600 : GREY_400);
