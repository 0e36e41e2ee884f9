/*
 * Wraps a tab's page in an error boundary and a handler for the hardware back button, and tells
 * the store which tab is open each time the screen gains focus. The same isListed flag steers both
 * the store update and the way back, so the two agree on where the tab was opened from.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import {
  blockEventSplash,
  setCurrentTab,
  setSelectedTabIndexInMoreTabs,
  unblockEventSplash,
} from '@/events/actions';
import { backToMore } from '@/events/tabs/backToMore';
import { MORE, tabTitle } from '@/events/tabs/shareOut';
import type { NamedTab } from '@/foundation/event/types';
import { goBackOrLeave } from '@/foundation/navigation/goBack';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { errors } from '@/foundation/texts';

/** Says only what is new: every action asks each piece on screen whether it is concerned. */
const noteOpenTab =
  (tab: NamedTab, isListed: boolean): AsyncAction =>
  (dispatch, getState) => {
    // One snapshot serves both checks below; neither of the values they test is read again after
    // the first dispatch.
    const { eventSplash, eventTabs } = getState();
    const isCommunity = tab.type === TAB_TYPES.COMMUNITY;
    dispatch(setCurrentTab({ tabName: tabTitle(tab), tabType: tab.type }));
    // The splash is to be blocked exactly while the community tab is open. Going from home to
    // agenda finds false on both sides and dispatches nothing.
    if (eventSplash.isSplashBlocked !== isCommunity) {
      dispatch(isCommunity ? blockEventSplash() : unblockEventSplash());
    }
    // A selection in the More list is dropped only on reaching another tab of the bar; a listed
    // tab and More itself leave it alone. MORE is compared by identity, so a copy of it would not
    // count.
    if (eventTabs.tabIndex !== null && !isListed && tab !== MORE) {
      dispatch(setSelectedTabIndexInMoreTabs(null));
    }
  };

type Props = {
  tab: NamedTab;
  /** It was opened from the More list. */
  isListed: boolean;
  children: ReactNode;
};

/** What all tabs have in common, around the page of one. */
export function TabScreen({ tab, isListed, children }: Props) {
  const dispatch = useStoreDispatch();
  useFocusEffect(
    useCallback(() => {
      // Runs on focus, and again if tab or isListed changes while focused, so a tab object rebuilt
      // on each render would repeat the dispatches.
      dispatch(noteOpenTab(tab, isListed));
    }, [dispatch, tab, isListed]),
  );

  return (
    <ErrorBoundaryWithNavigation injectIsFocused message={errors.generalError}>
      <ScreenWithCustomHardwareBack
        onBackPress={(navigation, _, dispatchBack) =>
          isListed ? backToMore(navigation, dispatchBack) : goBackOrLeave(navigation)
        }
      >
        {children}
      </ScreenWithCustomHardwareBack>
    </ErrorBoundaryWithNavigation>
  );
}
