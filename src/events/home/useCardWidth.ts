import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { cardContentWidthCurrent } from '@/foundation/theme/sizes';

/** Cards as wide as a tablet or a browser window would be hard to read. */
export const WIDEST_CARD = 568;

/** Points. The cards of the home stand in one column. */
export const useCardWidth = () =>
  Math.min(cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH), WIDEST_CARD);
