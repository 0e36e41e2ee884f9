import { forOpenEvent } from '@/agenda/services/forOpenEvent';
import type { AgendaSettings, Session } from '@/agenda/types';
import { isRecord, recordOf } from '@/api/answers';
import { agendaRequest, ajaxRequest } from '@/api/requests';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

const isSession = (session: unknown): session is Session => isRecord(session) && !!session.id;

const recordsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);

type Refresh = { eventId: number; isFirstLoad?: boolean; isRefresh?: boolean };

/** All sessions of the event, in agenda order. */
export const getAgendaSessions =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    dispatch({ type: types.GET_AGENDA_SESSIONS, payload });
    const ask = async (): Promise<StoreAction> => {
      const answer = await agendaRequest(`/api/v2/agenda/events/${eventId}/userSessions`);
      const sessions = recordsIn(recordOf(answer).sessions).filter(isSession);
      return { type: types.GET_AGENDA_SESSIONS_ONLINE, payload: { agendaSessions: { sessions } } };
    };
    return dispatch(forOpenEvent(eventId, ask, types.GET_AGENDA_SESSIONS_OFFLINE));
  };

export const getAgendaSettings =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    dispatch({ type: types.GET_AGENDA_SETTINGS_START, payload });
    const ask = async (): Promise<StoreAction> => {
      const url = `/api/v2/agenda/events/${eventId}/settings`;
      const settings = recordOf(await ajaxRequest({ method: 'get', url }));
      const agendaSettings = {
        ...settings,
        locations: recordsIn(settings.locations),
        filters: recordsIn(settings.filters),
      } as AgendaSettings;
      return { type: types.GET_AGENDA_SETTINGS_ONLINE, payload: { agendaSettings } };
    };
    return dispatch(forOpenEvent(eventId, ask, types.GET_AGENDA_SETTINGS_OFFLINE));
  };
