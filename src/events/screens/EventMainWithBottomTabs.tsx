import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { getEventTabsData } from '@/api/eventTabs';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { blockEventSplash, setFocusedEvent, unblockEventSplash } from '@/events/actions';
import { openMyEvents } from '@/events/services/openMyEvents';
import { eventIdSelector, tabsSelector } from '@/foundation/event/selectors';
import type { NamedTab } from '@/foundation/event/types';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { BOTTOM_TABS_TYPES_TO_SCREEN_NAMES, TAB_TYPES } from '@/foundation/navigation/routeNames';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

const onSiteName = BOTTOM_TABS_TYPES_TO_SCREEN_NAMES[TAB_TYPES.ONSITE_ENGAGE];
const onSiteTab: NamedTab = {
  id: TAB_TYPES.ONSITE_ENGAGE,
  type: TAB_TYPES.ONSITE_ENGAGE,
  name: onSiteName,
  uniqueName: onSiteName,
};

/** The event's tabs, with the one for engagement on site as the third where that is on. */
function useShownTabs() {
  const tabs = useStoreSelector(tabsSelector);
  const hasOnSiteTab = useFeatureFlag(featureFlagKeys.hasRivoIntegration);
  return useMemo(
    () =>
      hasOnSiteTab && tabs.length > 0 ? [...tabs.slice(0, 2), onSiteTab, ...tabs.slice(2)] : tabs,
    [tabs, hasOnSiteTab],
  );
}

/**
 * True for one drawing when another event has taken the place of the open one. Its navigators are
 * gone for that long, which makes them forget where the person was: a key alone does not.
 */
function useIsChanging(eventId: number) {
  const [drawn, setDrawn] = useState(eventId);
  useEffect(() => setDrawn(eventId), [eventId]);
  return drawn !== eventId;
}

/** The root of an open event. `children` draws its tabs, once there are any. */
export function EventMainWithBottomTabs({
  children,
}: {
  children: (tabs: NamedTab[]) => ReactNode;
}) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const eventId = useStoreSelector(eventIdSelector);
  const isChanging = useIsChanging(eventId);
  const tabs = useShownTabs();
  const hasFailed = useStoreSelector(({ eventData }) => eventData.isLoadError) && tabs.length === 0;

  useFocusEffect(
    useCallback(() => {
      if (!eventId) return undefined;
      dispatch(setFocusedEvent(eventId));
      dispatch(unblockEventSplash());
      return () => {
        dispatch(setFocusedEvent(null));
        dispatch(blockEventSplash());
      };
    }, [dispatch, eventId]),
  );

  useEffect(() => {
    if (hasFailed) openMyEvents(navigation);
  }, [navigation, hasFailed]);

  useOnActiveAppCallback(() => dispatch(getEventTabsData()));

  return (
    <>
      <ThemeStatusBar />
      {tabs.length > 0 && !isChanging ? children(tabs) : null}
    </>
  );
}
