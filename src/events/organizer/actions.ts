import { fetchEvents } from '@/api/endpoints/events';
import type { Event } from '@/api/records/events';
import type { EventsListState } from '@/events/types';
import { onError } from '@/foundation/errors/onError';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

// The events of the current group, all of them. What belongs to "My Events" stands in
// `@/events/actions`, partly under the same names.

export const toggleEventsSearch = (): StoreAction => ({
  type: types.TOGGLE_ORGANIZER_EVENTS_SEARCH,
});

export const updateSearchTerm = (term: string): StoreAction => ({
  type: types.UPDATE_SEARCH_TERM_ORGANIZER_EVENTS,
  payload: term,
});

export const changeEventListState = (
  shown: EventsListState['currentEventsDisplayed'],
): StoreAction => ({
  type: types.CHANGE_EVENT_LIST_STATE,
  payload: shown,
});

/** Nothing is on its way: what is held shows, or that there is nothing. */
export const hideLoaderWhenOffline = (): StoreAction => ({ type: types.GET_EVENT_LIST_OFFLINE });

type ListOptions = {
  /** The list counts as unknown until the answer. */
  showLoader?: boolean;
  /** The person pulled it down. */
  isRefreshing?: boolean;
};

const steps = {
  upcoming: {
    start: types.GET_UPCOMING_EVENT_LIST_START,
    online: types.GET_UPCOMING_EVENT_LIST_ONLINE,
    offline: types.GET_UPCOMING_EVENT_LIST_OFFLINE,
  },
  past: {
    start: types.GET_PAST_EVENT_LIST_START,
    online: types.GET_PAST_EVENT_LIST_ONLINE,
    offline: types.GET_PAST_EVENT_LIST_OFFLINE,
  },
} as const;

/** Fetches a list into the store. Gives nothing when that fails; what was held stays. */
const listAction =
  (list: keyof typeof steps) =>
  ({
    showLoader = false,
    isRefreshing = false,
  }: ListOptions = {}): AsyncAction<Promise<Event[] | undefined>> =>
  async (dispatch, getState) => {
    const askedIn = getState().eventData.eventGroupId;
    const { start, online, offline } = steps[list];
    dispatch({ type: start, payload: { showLoader, isRefreshing } });
    try {
      const data = await fetchEvents(list);
      if (askedIn && askedIn !== getState().eventData.eventGroupId) return undefined; // they have left
      dispatch({ type: online, payload: { data } });
      return data;
    } catch (error) {
      dispatch({ type: offline });
      onError({ error });
      return undefined;
    }
  };

export const getUpcomingEvents = listAction('upcoming');
export const getPastEvents = listAction('past');
