import type { EventGroupsState } from '@/events/types';
import {
  APP_LEVEL_LOGIN_TICKET_ID_STATUS,
  TOGGLE_EVENTS_SEARCH,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

const initialState: EventGroupsState = {
  isLoading: false,
  eventGroups: [],
  tokens: {},
  loginTicketId: true,
  appLevelLoginTicketId: false,
  searchActive: false,
  searchTerm: '',
};

export function eventGroupsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): EventGroupsState {
  switch (type) {
    case APP_LEVEL_LOGIN_TICKET_ID_STATUS:
      return { ...state, appLevelLoginTicketId: payload };
    case TOGGLE_EVENTS_SEARCH:
      return { ...state, searchActive: !state.searchActive, searchTerm: '' };
    default:
      return state;
  }
}
