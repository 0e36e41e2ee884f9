import type { EventTab } from '@/api/records/events';
import type { NamedTab } from '@/foundation/event/types';
import {
  BOTTOM_TABS_TYPES_TO_SCREEN_NAMES,
  LAST_VISIBLE_TAB_INDEX,
  MAX_NUMBER_OF_TABS_IN_BAR,
  routeOfTab,
  TAB_TYPES,
} from '@/foundation/navigation/routeNames';
import { eventStrings } from '@/foundation/texts';

/** The place in the bar that leads to the list of the tabs without one. */
export const MORE: NamedTab = {
  type: TAB_TYPES.MORE,
  name: eventStrings.more,
  uniqueName: eventStrings.more,
};

export const tabTitle = ({ mobileName, name }: EventTab) => mobileName || name || '';

/** The name of a tab's screen. */
export const routeOf = (tab: NamedTab) =>
  tab === MORE ? BOTTOM_TABS_TYPES_TO_SCREEN_NAMES[TAB_TYPES.MORE] : routeOfTab(tab.uniqueName);

/** With more tabs than the bar has places, the last place leads to a list of the others. */
export const shareOut = (tabs: NamedTab[]) =>
  tabs.length > MAX_NUMBER_OF_TABS_IN_BAR
    ? {
        inBar: [...tabs.slice(0, LAST_VISIBLE_TAB_INDEX), MORE],
        listed: tabs.slice(LAST_VISIBLE_TAB_INDEX),
      }
    : { inBar: tabs, listed: [] };
