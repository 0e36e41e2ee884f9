/*
 * Checks how the open event's tabs get their names and when its venue and community count as
 * enabled. The tab cases hand the selector a bare object cast to the state, as it reads nothing
 * but the tabs. The venue cases go through a store, because two feature flags decide there as well
 * as the event's own settings.
 */
import { storeWith } from 'tests/storeWith';
import type { EventTab, VenueConfig } from '@/api/records/events';
import {
  getIsVenueCommunityEnabled,
  getIsVenueEnabled,
  tabsSelector,
} from '@/foundation/event/selectors';
import { featureFlagKeys } from '@/foundation/flags/featureFlags';
import type { RootState } from '@/foundation/store/types';

const withTabs = (tabs: EventTab[]) => ({ eventData: { tabs } }) as RootState;
const named = (...names: string[]) =>
  names.map((mobileName, index) => ({ id: index + 1, type: 'custom', mobileName }));

// A taken name gets the tab's id added until it is free. In the third row the second tab becomes
// A-2, so the third, itself called A-2, ends as A-2-3.
test.each([
  { tabs: named('A', 'A', 'B', 'A'), unique: ['A', 'A-2', 'B', 'A-4'] },
  { tabs: named('', ''), unique: ['', '-2'] },
  { tabs: named('A', 'A', 'A-2'), unique: ['A', 'A-2', 'A-2-3'] },
  { tabs: [{ id: 1, type: 'agenda', name: 'Agenda' }], unique: ['Agenda'] },
])('no two tabs share a name: $unique', ({ tabs, unique }) => {
  const state = withTabs(tabs);
  expect(tabsSelector(state).map(({ uniqueName }) => uniqueName)).toEqual(unique);
  // The selector remembers its result by the tabs array: another state around the same array must
  // give the very same object.
  expect(tabsSelector(withTabs(tabs))).toBe(tabsSelector(state));
});

const config = (available: boolean, community: boolean): VenueConfig => ({
  enabled: true,
  available,
  features: { community },
});
const { hasMeetingsEnabled, hasMatchmakingEnabled } = featureFlagKeys;

// The community setting counts for nothing while the venue is unavailable, yet either flag turns
// both on, even against settings that say no.
test.each([
  { venueConfigs: null, flag: undefined, venue: false, community: false },
  { venueConfigs: config(false, true), flag: undefined, venue: false, community: false },
  { venueConfigs: config(true, false), flag: undefined, venue: true, community: false },
  { venueConfigs: config(true, true), flag: undefined, venue: true, community: true },
  { venueConfigs: null, flag: hasMeetingsEnabled, venue: true, community: true },
  { venueConfigs: config(false, false), flag: hasMatchmakingEnabled, venue: true, community: true },
])('venue $venue, its community $community with $venueConfigs and the flag $flag', (row) => {
  const state = storeWith({
    eventData: { venueConfigs: row.venueConfigs },
    featuresFlags: row.flag && { [row.flag]: true },
  }).getState();
  expect(getIsVenueEnabled(state)).toBe(row.venue);
  expect(getIsVenueCommunityEnabled(state)).toBe(row.community);
});
