import { forOpenEvent } from '@/agenda/services/forOpenEvent';
import type { Ticket } from '@/agenda/types';
import { isRecord, listOf } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

/** The tickets that the person holds for an event. */
export const getEventTickets =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.GET_EVENT_TICKETS_START });
    const ask = async (): Promise<StoreAction> => {
      const url = `/api/v2/userProfile/tickets?eventId=${eventId}`;
      const answer = await ajaxRequest({ method: 'get', url });
      const tickets = answer.data ? (listOf(answer).filter(isRecord) as Ticket[]) : [];
      return { type: types.GET_EVENT_TICKETS_ONLINE, payload: { tickets } };
    };
    await dispatch(forOpenEvent(eventId, ask, types.GET_EVENT_TICKETS_OFFLINE));
    dispatch({ type: types.GET_EVENT_TICKETS_STOP });
  };
