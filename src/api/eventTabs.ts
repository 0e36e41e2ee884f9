import { fetchEventTabs } from '@/api/endpoints/events';
import type { Event, EventTab } from '@/api/records/events';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { getEvent } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

/**
 * Fetches the open event's tabs into the store. Resolves with false when there are none to be had,
 * or when another event was opened meanwhile.
 */
export const loadEventTabs =
  (event: Event, errorType?: string): AsyncAction<Promise<EventTab[] | false>> =>
  async (dispatch) => {
    let tabs: EventTab[] | false = false;
    dispatch({ type: types.GET_EVENT_TABS_START, payload: { event } });
    const ask = async (): Promise<AsyncAction> => {
      const data = await fetchEventTabs(event.id);
      return (then, getState) => {
        if (!data) return;
        const payload = { data, event: getEvent(getState()) }; // it may have been refreshed
        then({ type: types.GET_EVENT_TABS_ONLINE, payload });
        tabs = getState().eventData.tabs;
      };
    };
    const failed = types.GET_EVENT_TABS_OFFLINE;
    await dispatch(forOpenEvent({ name: 'eventTabs', eventId: event.id, ask, failed, errorType }));
    return tabs;
  };

/** Fetches the open event's tabs anew, when the device is online. */
export const getEventTabsData =
  (): AsyncAction<Promise<EventTab[] | false>> => async (dispatch, getState) => {
    const event = getEvent(getState());
    if (!event.id || !(await networkValidator())) return false;
    return dispatch(loadEventTabs(event, ERROR_TYPES.eventDataLoadError));
  };
