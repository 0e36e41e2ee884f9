import { type ReactNode, useLayoutEffect } from 'react';
import type { ScreenNavigation } from '@/foundation/navigation/types';

/** Names the screen in its header. `right` must be the same each time. */
export function useHeader(navigation: ScreenNavigation, title: string, right?: () => ReactNode) {
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerRight: right });
  }, [navigation, title, right]);
}
