/*
 * Loads the agenda's sessions, settings and registration details into the store. Each loader wraps
 * its request in an `ask` function that turns the answer into a store action, and hands it to
 * `forOpenEvent` under a name of its own. Those that take a `Refresh` first dispatch a start
 * action with its flags; the others return what `forOpenEvent` gives, for the caller to dispatch.
 */
import { getCurrentFilter, getNarrowing, toQuery } from '@/agenda/filterSelectors';
import {
  fetchAgendaSettings,
  fetchRegistrationLabels,
  fetchRegistrationStatus,
  fetchSession,
  fetchSessions,
} from '@/api/endpoints/agenda';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';

type Refresh = { eventId: number; isFirstLoad?: boolean; isRefresh?: boolean };

/** All sessions of the event, in agenda order. */
export const getAgendaSessions =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    // The payload holds just the flags, since `eventId` was taken out of it above.
    dispatch({ type: types.GET_AGENDA_SESSIONS, payload });
    const ask = async (): Promise<StoreAction> => {
      const sessions = await fetchSessions(eventId);
      return { type: types.GET_AGENDA_SESSIONS_ONLINE, payload: { agendaSessions: { sessions } } };
    };
    const failed = types.GET_AGENDA_SESSIONS_OFFLINE;
    return dispatch(forOpenEvent({ name: 'sessions', eventId, ask, failed }));
  };

/**
 * The sessions that match the filter and search of the moment. An empty text is asked for by a
 * search, not by a filter.
 */
export const getFilteredSessions =
  ({ eventId, q, ...payload }: Refresh & { q?: string }): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    dispatch({ type: types.GET_AGENDA_SESSIONS, payload: { ...payload, isFilter: true } });
    // Read once, after the start action has gone through the store and before the request. The
    // query and `narrowing` thus come from the same state, even if somebody changes the filter
    // while the answer is on its way.
    const state = getState();
    const narrowing = getNarrowing(state);
    const { veskDesign: shouldMatchAllFilters } = state.eventGroupConfig;
    // `shouldMatchAllFilters` stands last, so it wins over a key of that name from `toQuery`.
    const query = { ...toQuery(getCurrentFilter(state), q), shouldMatchAllFilters };
    const ask = async (): Promise<StoreAction> => {
      const sessions = await fetchSessions(eventId, query);
      // The sessions travel with the narrowing they were asked for, which lets a reader of the
      // store compare it with the present one.
      return {
        type: types.GET_AGENDA_FILTERED_SESSIONS_ONLINE,
        payload: { agendaFilteredSessions: { sessions, narrowing } },
      };
    };
    const failed = types.GET_AGENDA_SESSIONS_OFFLINE;
    // `about` tells questions with different filters apart under one name. `as const` keeps that
    // name a literal type, which would widen to `string` in a variable.
    const question = { name: 'filteredSessions', about: narrowing, eventId, ask, failed } as const;
    return dispatch(forOpenEvent(question));
  };

/** Brings one session up to date. */
export const getSession = ({ eventId, sessionId }: { eventId: number; sessionId: number }) => {
  const ask = async (): Promise<StoreAction> => {
    const agendaSession = await fetchSession(eventId, sessionId);
    return { type: types.GET_AGENDA_SESSION, payload: { agendaSession } };
  };
  // For session 5 this holds as long as 5 is the current session, and no longer once another one
  // is opened.
  const repeatWhile = ({ agenda }: RootState) => agenda.currentSessionId === sessionId;
  // No `failed` action is given here, unlike in the other loaders.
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
  // If the fetch rejects, no action is built and the rejection leaves `ask`, so `_ONLINE` never
  // comes with an empty payload in place of an answer.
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
