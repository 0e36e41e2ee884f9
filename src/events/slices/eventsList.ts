/*
 * Keeps the upcoming and the past events of an organiser as two lists, each with its own flags for
 * loading, refreshing and failure, next to the search and the choice of list. A fetch runs from a
 * start action to an online or offline one, and neither list touches the other's flags unless the
 * failure is a common one.
 */
import type { EventsListState } from '@/events/types';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

const initialState: EventsListState = {
  upcomingEvents: [],
  pastEvents: [],
  requestDoneUpcoming: false,
  requestDonePast: false,
  isRefreshingUpcoming: false,
  isRefreshingPast: false,
  hasFailedUpcoming: false,
  hasFailedPast: false,
  searchActive: false,
  searchTerm: '',
  currentEventsDisplayed: 'upcoming',
};

export function eventsListReducer(
  state = initialState,
  { type, payload }: StoreAction,
): EventsListState {
  // Success and failure end a fetch alike, so neither leaves a loader or a refresh running.
  const endUpcoming = { requestDoneUpcoming: true, isRefreshingUpcoming: false };
  const endPast = { requestDonePast: true, isRefreshingPast: false };
  switch (type) {
    case types.GET_UPCOMING_EVENT_LIST_START:
      return {
        ...state,
        requestDoneUpcoming: !payload.showLoader,
        isRefreshingUpcoming: payload.isRefreshing,
      };
    case types.GET_PAST_EVENT_LIST_START:
      return {
        ...state,
        requestDonePast: !payload.showLoader,
        isRefreshingPast: payload.isRefreshing,
      };
    case types.GET_UPCOMING_EVENT_LIST_ONLINE:
      return { ...state, upcomingEvents: payload.data, hasFailedUpcoming: false, ...endUpcoming };
    case types.GET_PAST_EVENT_LIST_ONLINE:
      return { ...state, pastEvents: payload.data, hasFailedPast: false, ...endPast };
    // The events fetched before stay; only the next success clears the failure.
    case types.GET_UPCOMING_EVENT_LIST_OFFLINE:
      return { ...state, hasFailedUpcoming: true, ...endUpcoming };
    case types.GET_PAST_EVENT_LIST_OFFLINE:
      return { ...state, hasFailedPast: true, ...endPast };
    case types.GET_EVENT_LIST_OFFLINE:
      return {
        ...state,
        requestDoneUpcoming: true,
        requestDonePast: true,
        hasFailedUpcoming: true,
        hasFailedPast: true,
      };
    case types.TOGGLE_ORGANIZER_EVENTS_SEARCH:
      return { ...state, searchActive: !state.searchActive, searchTerm: '' };
    case types.UPDATE_SEARCH_TERM_ORGANIZER_EVENTS:
      return { ...state, searchTerm: payload };
    case types.CHANGE_EVENT_LIST_STATE:
      return { ...state, currentEventsDisplayed: payload };
    default:
      return state;
  }
}
