import { fetchAgendaSettings, fetchSessions } from '@/api/endpoints/agenda';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

type Refresh = { eventId: number; isFirstLoad?: boolean; isRefresh?: boolean };

/** All sessions of the event, in agenda order. */
export const getAgendaSessions =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    dispatch({ type: types.GET_AGENDA_SESSIONS, payload });
    const ask = async (): Promise<StoreAction> => {
      const sessions = await fetchSessions(eventId);
      return { type: types.GET_AGENDA_SESSIONS_ONLINE, payload: { agendaSessions: { sessions } } };
    };
    return dispatch(forOpenEvent(eventId, ask, types.GET_AGENDA_SESSIONS_OFFLINE));
  };

export const getAgendaSettings =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    dispatch({ type: types.GET_AGENDA_SETTINGS_START, payload });
    const ask = async (): Promise<StoreAction> => {
      const agendaSettings = await fetchAgendaSettings(eventId);
      return { type: types.GET_AGENDA_SETTINGS_ONLINE, payload: { agendaSettings } };
    };
    return dispatch(forOpenEvent(eventId, ask, types.GET_AGENDA_SETTINGS_OFFLINE));
  };
