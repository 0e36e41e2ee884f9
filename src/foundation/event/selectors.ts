import { createSelector } from '@reduxjs/toolkit';
import type { EventTab } from '@/api/records/events';
import type { NamedTab } from '@/foundation/event/types';
import {
  featureFlagKeys,
  getFeatureFlagFromStore,
  useFeatureFlag,
} from '@/foundation/flags/featureFlags';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import type { RootState } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

export const getCurrentEventId = (state: RootState) => state.eventData.currentEventId;

/** Null while no event is open. */
export const useEventId = () => useStoreSelector(getCurrentEventId);
export const useHasCachedEvent = () => Boolean(useEventId());

export const getEvent = (state: RootState) => state.eventData.event;

/** 0 while no event is open. */
export const eventIdSelector = createSelector([getEvent], ({ id }) => id);

export const eventTimestampsSelector = createSelector(
  [getEvent],
  ({ startTimestamp = 0, endTimestamp = 0 }) => ({ startTimestamp, endTimestamp }),
);

export const getTabs = (state: RootState) => state.eventData.tabs;

export function nameApart(tabs: EventTab[]): NamedTab[] {
  const given = new Set<string>();
  return tabs.map((tab) => {
    let uniqueName = tab.mobileName ?? tab.name ?? '';
    while (given.has(uniqueName)) uniqueName += `-${tab.id}`;
    given.add(uniqueName);
    return { ...tab, uniqueName };
  });
}

/** The event's tabs, each with a name that no other one has: screens are named after it. */
export const tabsSelector = createSelector([getTabs], nameApart);

export const useHasOldCommunity = () =>
  useStoreSelector((state) => getTabs(state).some(({ type }) => type === TAB_TYPES.COMMUNITY));

const getVenueConfigs = (state: RootState) => state.eventData.venueConfigs;

/** Either feature brings the venue with it, whatever the event's own settings say. */
const hasVenueFlag = (state: RootState) =>
  Boolean(
    getFeatureFlagFromStore(state, featureFlagKeys.hasMeetingsEnabled) ||
      getFeatureFlagFromStore(state, featureFlagKeys.hasMatchmakingEnabled),
  );

/** Whether the event has people, a community of its own and meetings. */
export const getIsVenueEnabled = (state: RootState) =>
  hasVenueFlag(state) || Boolean(getVenueConfigs(state)?.available);
export const useIsVenueEnabled = () => useStoreSelector(getIsVenueEnabled);

export const getIsVenueCommunityEnabled = (state: RootState) =>
  hasVenueFlag(state) ||
  (getIsVenueEnabled(state) && Boolean(getVenueConfigs(state)?.features?.community));
export const useIsVenueCommunityEnabled = () => useStoreSelector(getIsVenueCommunityEnabled);

export const getIsVenueFetched = (state: RootState) => getVenueConfigs(state) !== null;
export const useIsVenueFetched = () => useStoreSelector(getIsVenueFetched);

/** Until then nobody can say how people meet there, nor which profile of theirs it shows. */
export const getIsKindKnown = (state: RootState) => hasVenueFlag(state) || getIsVenueFetched(state);

export function useScheduledMeetingsEnabled() {
  const hasMeetings = useFeatureFlag(featureFlagKeys.hasMeetingsEnabled);
  return useIsVenueEnabled() && Boolean(hasMeetings);
}
