import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { MAX_NUMBER_OF_TABS_IN_BAR } from '@/foundation/navigation/routeNames';

/** Points. The tabs share the screen's width; more than fit in the bar are as wide as those. */
export function useTabWidth(numberOfTabs: number) {
  const { SCREEN_WIDTH } = useOrientationChange();
  return SCREEN_WIDTH / Math.min(numberOfTabs, MAX_NUMBER_OF_TABS_IN_BAR);
}
