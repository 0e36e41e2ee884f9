import type { Dispatch } from '@reduxjs/toolkit';
import { setSelectedTabIndexInMoreTabs } from '@/events/actions';
import { MORE, routeOf } from '@/events/tabs/shareOut';
import type { RootNavigation } from '@/foundation/navigation/types';

/** The way out of a tab that was opened from the More list. */
export function backToMore(navigation: Pick<RootNavigation, 'navigate'>, dispatch: Dispatch) {
  dispatch(setSelectedTabIndexInMoreTabs(null));
  navigation.navigate(routeOf(MORE));
}
