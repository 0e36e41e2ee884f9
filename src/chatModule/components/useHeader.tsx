import { type ReactNode, useLayoutEffect } from 'react';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import type { ScreenNavigation } from '@/foundation/navigation/types';

/** Names the screen in its header. `right` must be the same each time. */
export function useHeader(navigation: ScreenNavigation, title: string, right?: () => ReactNode) {
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderTitleVesk headerText={title} />,
      ...(right && { headerRight: right }),
    });
  }, [navigation, title, right]);
}
