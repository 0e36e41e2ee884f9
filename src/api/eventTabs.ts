import { fetchEventTabs } from '@/api/endpoints/events';
import type { Event, EventTab } from '@/api/records/events';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import {
  GET_EVENT_TABS_OFFLINE,
  GET_EVENT_TABS_ONLINE,
  GET_EVENT_TABS_START,
} from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

/**
 * Fetches an event's tabs into the store. Resolves with false when there are none to be had, or
 * when another event was opened meanwhile.
 */
export const loadEventTabs =
  (event: Event): AsyncAction<Promise<EventTab[] | false>> =>
  async (dispatch, getState) => {
    const isStillOpen = () => eventIdSelector(getState()) === event.id;
    dispatch({ type: GET_EVENT_TABS_START, payload: { event } });
    try {
      const data = await fetchEventTabs(event.id);
      if (!data || !isStillOpen()) return false;
      const payload = { data, event: getEvent(getState()) }; // it may have been refreshed
      dispatch({ type: GET_EVENT_TABS_ONLINE, payload });
      return getState().eventData.tabs;
    } catch (error) {
      if (isStillOpen()) {
        const errorType = ERROR_TYPES.eventDataLoadError;
        onError({ error, errorType, actionType: GET_EVENT_TABS_OFFLINE });
      }
      return false;
    }
  };

/** Fetches the open event's tabs anew, when the device is online. */
export const getEventTabsData =
  (): AsyncAction<Promise<EventTab[] | false>> => async (dispatch, getState) => {
    const event = getEvent(getState());
    if (!event.id || !(await networkValidator())) return false;
    return dispatch(loadEventTabs(event));
  };
