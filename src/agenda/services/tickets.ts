import { fetchTickets } from '@/api/endpoints/tickets';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

/** The tickets that the person holds for an event. */
export const getEventTickets =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.GET_EVENT_TICKETS_START });
    const ask = async (): Promise<StoreAction> => {
      const tickets = await fetchTickets(eventId);
      return { type: types.GET_EVENT_TICKETS_ONLINE, payload: { tickets } };
    };
    await dispatch(forOpenEvent(eventId, ask, types.GET_EVENT_TICKETS_OFFLINE));
    dispatch({ type: types.GET_EVENT_TICKETS_STOP });
  };
