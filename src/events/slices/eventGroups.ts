/*
 * Keeps the person's event groups, the search within them and the state of the login by ticket.
 * Each action replaces only its own fields, so groups fetched anew leave a running search alone.
 */
import type { EventGroupsState } from '@/events/types';
import {
  APP_LEVEL_LOGIN_TICKET_ID_STATUS,
  GET_EVENT_GROUPS_ONLINE,
  HIDE_VERIFY_SPINNER,
  SHOW_VERIFY_SPINNER,
  TOGGLE_EVENTS_SEARCH,
  UPDATE_SEARCH_TERM_EVENTS,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/**
 * showVerifySpinner has no value here and reads as undefined until a spinner action first sets it.
 */
const initialState: EventGroupsState = {
  eventGroups: [],
  appLevelLoginTicketId: false,
  searchActive: false,
  searchTerm: '',
};

export function eventGroupsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): EventGroupsState {
  switch (type) {
    case GET_EVENT_GROUPS_ONLINE:
      return { ...state, eventGroups: payload.eventGroups };
    case SHOW_VERIFY_SPINNER:
      return { ...state, showVerifySpinner: true };
    case HIDE_VERIFY_SPINNER:
      return { ...state, showVerifySpinner: false };
    case APP_LEVEL_LOGIN_TICKET_ID_STATUS:
      return { ...state, appLevelLoginTicketId: payload };
    case TOGGLE_EVENTS_SEARCH:
      // Opening and closing both clear the term, so a search begins empty.
      return { ...state, searchActive: !state.searchActive, searchTerm: '' };
    case UPDATE_SEARCH_TERM_EVENTS:
      return { ...state, searchTerm: payload };
    default:
      return state;
  }
}
