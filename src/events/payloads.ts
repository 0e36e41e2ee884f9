/*
 * Pairs the action types of the events with the shape of their payloads, from the ways into an
 * event to its splash. `undefined` marks an action that carries none, such as the `offline` step
 * of a list, which tells that a fetch failed but not why. These are types only, so nothing is
 * checked at run time.
 */
import type { EventGroup } from '@/api/records/eventGroups';
import type { Event, EventTab, VenueConfig } from '@/api/records/events';
import type { CardsOrder, EventsListState } from '@/events/types';
import type { RootNavigation } from '@/foundation/navigation/types';

/**
 * Both flags are required, as `listAction` fills in false for what its caller leaves out.
 */
type ListRequest = { showLoader: boolean; isRefreshing: boolean };

export type EventsPayloads = {
  // The ways into an event. These start flows.
  AUTHORIZE_TO_MY_EVENTS: {
    navigation: RootNavigation;
    params: { callerContext?: 'handleSilentSignIn' };
  };
  AUTHORIZE_TO_EVENT: { eventGroupId: number | string; event: Event; navigation: RootNavigation };
  GIVE_UP_ENTRY: { navigation: RootNavigation };

  // "My Events"
  GET_EVENT_GROUPS_ONLINE: { eventGroups: EventGroup[] };
  SHOW_VERIFY_SPINNER: undefined;
  HIDE_VERIFY_SPINNER: undefined;
  APP_LEVEL_LOGIN_TICKET_ID_STATUS: boolean;
  TOGGLE_EVENTS_SEARCH: undefined;
  UPDATE_SEARCH_TERM_EVENTS: string;

  // The organiser's lists
  GET_UPCOMING_EVENT_LIST_START: ListRequest;
  /**
   * The answer as it was fetched. The search term is applied later, in the selectors.
   */
  GET_UPCOMING_EVENT_LIST_ONLINE: { data: Event[] };
  GET_UPCOMING_EVENT_LIST_OFFLINE: undefined;
  GET_PAST_EVENT_LIST_START: ListRequest;
  GET_PAST_EVENT_LIST_ONLINE: { data: Event[] };
  GET_PAST_EVENT_LIST_OFFLINE: undefined;
  GET_EVENT_LIST_OFFLINE: undefined;
  /**
   * The selectors apply the search term to the list that is displayed, so a change here moves the
   * search as well.
   */
  CHANGE_EVENT_LIST_STATE: EventsListState['currentEventsDisplayed'];
  TOGGLE_ORGANIZER_EVENTS_SEARCH: undefined;
  UPDATE_SEARCH_TERM_ORGANIZER_EVENTS: string;

  // The open event
  CLEAR_EVENT_DATA_ON_CHANGE: undefined;
  SET_HELD_EVENT_GROUP: string;
  GET_EVENT_TABS_START: { event: Event };
  GET_EVENT_TABS_ONLINE: { data: EventTab[]; event: Event };
  GET_EVENT_TABS_OFFLINE: undefined;
  UPDATE_MORE_TAB_ROUTE: string;
  /** Height by width. */
  EVENT_PICTURE_MEASURED: { url: string; ratio: number };
  UPDATE_EVENT_ON_REFRESH: { event: Event };
  TOGGLE_EVENT_PUBLISH: { isEventPublished: boolean };
  GET_VENUE_SETTINGS: VenueConfig;
  /** The timeline's address. */
  GET_RIVO_TIMELINE: string;
  GET_EVENT_CARDS_ORDER: CardsOrder;

  // Its splash
  /** The picture's address. */
  SHOW_EVENT_SPLASH: string;
  HIDE_EVENT_SPLASH: undefined;
  BLOCK_SPLASH: undefined;
  UNBLOCK_SPLASH: undefined;
  /**
   * The root of an open event sets its id on focus, and null when the focus goes.
   */
  SET_FOCUSED_EVENT: number | null;
};
