import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT_CURRENT } from '@/foundation/theme/sizes';

/** Points, with what the system keeps free below the bar. */
export const useBottomTabBarHeight = () => TAB_BAR_HEIGHT_CURRENT + useSafeAreaInsets().bottom;
