import {
  fetchAgendaSettings,
  fetchRegistrationLabels,
  fetchRegistrationStatus,
  fetchSession,
  fetchSessions,
  type SessionListQuery,
} from '@/api/endpoints/agenda';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';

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
    const failed = types.GET_AGENDA_SESSIONS_OFFLINE;
    return dispatch(forOpenEvent({ name: 'sessions', eventId, ask, failed }));
  };

const narrows = ({ shouldMatchAllFilters: _, q, ...chosen }: SessionListQuery) =>
  Boolean(q) || Object.values(chosen).some((value) => value !== undefined);

/** The sessions that the agenda lists: those that match a query. */
export const getFilteredSessions =
  ({
    eventId,
    query,
    ...payload
  }: Refresh & { query: SessionListQuery }): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    dispatch({ type: types.GET_AGENDA_SESSIONS, payload: { ...payload, isFilter: true } });
    const { veskDesign: shouldMatchAllFilters } = getState().eventGroupConfig;
    const ask = async (): Promise<StoreAction> => {
      const sessions = await fetchSessions(eventId, { ...query, shouldMatchAllFilters });
      return {
        type: types.GET_AGENDA_FILTERED_SESSIONS_ONLINE,
        payload: { agendaFilteredSessions: { sessions }, isWhole: !narrows(query) },
      };
    };
    const failed = types.GET_AGENDA_SESSIONS_OFFLINE;
    return dispatch(forOpenEvent({ name: 'filteredSessions', about: query, eventId, ask, failed }));
  };

/** Brings one session up to date. */
export const getSession = ({ eventId, sessionId }: { eventId: number; sessionId: number }) => {
  const ask = async (): Promise<StoreAction> => {
    const agendaSession = await fetchSession(eventId, sessionId);
    return { type: types.GET_AGENDA_SESSION, payload: { agendaSession } };
  };
  const repeatWhile = ({ agenda }: RootState) => agenda.currentSessionId === sessionId;
  return forOpenEvent({ name: 'session', about: sessionId, eventId, ask, repeatWhile });
};

export const getAgendaSettings =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    dispatch({ type: types.GET_AGENDA_SETTINGS_START, payload });
    const ask = async (): Promise<StoreAction> => {
      const agendaSettings = await fetchAgendaSettings(eventId);
      return { type: types.GET_AGENDA_SETTINGS_ONLINE, payload: { agendaSettings } };
    };
    const failed = types.GET_AGENDA_SETTINGS_OFFLINE;
    return dispatch(forOpenEvent({ name: 'agendaSettings', eventId, ask, failed }));
  };

export const getSessionRegistrationLabels = (eventId: number) => {
  const ask = async (): Promise<StoreAction> => ({
    type: types.GET_SESSION_REGISTRATION_LABELS_ONLINE,
    payload: await fetchRegistrationLabels(eventId),
  });
  const failed = types.GET_SESSION_REGISTRATION_LABELS_OFFLINE;
  return forOpenEvent({ name: 'registrationLabels', eventId, ask, failed });
};

/** Whether the event lets people save seats in the app. */
export const getSessionsRegistrationsFeatureStatus = (eventId: number) => {
  const ask = async (): Promise<StoreAction> => ({
    type: types.GET_REGISTRATION_STATUS_ONLINE,
    payload: await fetchRegistrationStatus(eventId),
  });
  const failed = types.GET_REGISTRATION_STATUS_OFFLINE;
  return forOpenEvent({ name: 'registrationStatus', eventId, ask, failed });
};
