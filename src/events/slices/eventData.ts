/*
 * Holds the open event with its tabs, group, venue and picture ratios. Each action first gets a
 * plain new state, which is then compared with the old one so that equal parts keep their
 * identity. Starting to load tabs and receiving them are two steps: the event and its id change
 * only with the second.
 */
import type { Event, EventTab } from '@/api/records/events';
import type { EventDataState } from '@/events/types';
import { nameApart } from '@/foundation/event/selectors';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { StoreAction } from '@/foundation/store/types';
import { keepEqual } from '@/foundation/utilities/keepEqual';

const initialState: EventDataState = {
  tabs: [],
  event: { id: 0, name: '' },
  currentEventId: null,
  eventGroupId: '',
  isCommunityEnabled: false,
  communityPageData: { name: '', index: null },
  agendaPageData: { name: '', index: null },
  currentMoreTabRoute: '',
  pictureRatios: {},
  isLoadError: false,
  isEventPublished: true,
  venueConfigs: null,
  rivoTimelineLink: null,
};

/** The server's own home tab only gives its label to the one that always comes first. */
function withHomeFirst(tabs: EventTab[]): EventTab[] {
  const isHome = ({ type }: EventTab) => type === TAB_TYPES.HOME;
  // With several home tabs the last one gives the label, and a missing or empty one becomes
  // 'Home'. The server's [agenda, home 'Start'] turns into [home 'Start', agenda].
  const mobileName = tabs.filter(isHome).pop()?.mobileName || 'Home';
  return [{ type: TAB_TYPES.HOME, mobileName }, ...tabs.filter((tab) => !isHome(tab))];
}

/** Under the name that its screen has, also when another tab is called the same. */
function placeOf(type: string, tabs: EventTab[]) {
  // If a type comes twice, the last tab counts. The index belongs to the list with home first, so
  // that same list has to go to nameApart.
  const index = tabs.map((tab) => tab.type).lastIndexOf(type);
  // Without such a tab the empty object replaces the earlier place, and none is left over from
  // another event.
  return index < 0 ? {} : { name: nameApart(tabs)[index].uniqueName, index };
}

function showTabs(state: EventDataState, payload: { data: EventTab[]; event: Event }) {
  const tabs = withHomeFirst(payload.data);
  return {
    ...state,
    tabs,
    event: payload.event,
    currentEventId: payload.event.id,
    isCommunityEnabled: tabs.some(({ type }) => type === TAB_TYPES.COMMUNITY),
    communityPageData: placeOf(TAB_TYPES.COMMUNITY, tabs),
    agendaPageData: placeOf(TAB_TYPES.AGENDA, tabs),
    currentMoreTabRoute: '',
  };
}

function answer(state: EventDataState, { type, payload }: StoreAction): EventDataState {
  switch (type) {
    case types.SET_HELD_EVENT_GROUP:
      return { ...state, eventGroupId: payload };
    case types.GET_EVENT_TABS_START: {
      // A refresh of the open event keeps its tabs on screen; those of another event must not show
      // under the new one.
      const isOtherEvent = payload.event.id !== state.currentEventId;
      return {
        ...state,
        ...(isOtherEvent && { tabs: [], isCommunityEnabled: false }),
        isLoadError: false,
      };
    }
    case types.GET_EVENT_TABS_ONLINE:
      return showTabs(state, payload);
    case types.GET_EVENT_TABS_OFFLINE:
      return { ...state, isLoadError: true };
    case types.UPDATE_EVENT_ON_REFRESH:
      return { ...state, event: payload.event };
    // Until an event has come its id is 0, and the action then changes nothing.
    case types.TOGGLE_EVENT_PUBLISH:
      // Late answers about an event that was left already say nothing new.
      return state.event.id ? { ...state, isEventPublished: payload.isEventPublished } : state;
    case types.GET_VENUE_SETTINGS:
      return { ...state, venueConfigs: payload };
    case types.UPDATE_MORE_TAB_ROUTE:
      return { ...state, currentMoreTabRoute: payload };
    case types.EVENT_PICTURE_MEASURED: {
      // Ratios are kept by address, so a picture measured again with the same result returns the
      // state untouched and copies no map.
      if (state.pictureRatios[payload.url] === payload.ratio) return state; // as at each start
      const pictureRatios = { ...state.pictureRatios, [payload.url]: payload.ratio };
      return { ...state, pictureRatios };
    }
    case types.GET_RIVO_TIMELINE:
      return { ...state, rivoTimelineLink: payload };
    default:
      return state;
  }
}

/** What comes again unchanged stays the very record: nothing is fetched, drawn or written for it. */
export const eventDataReducer = eventScoped(initialState, (state, action) =>
  keepEqual(state, answer(state, action)),
);
