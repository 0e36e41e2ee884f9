/*
 * Holds the agenda as two lists of sessions, the whole one and the narrowed one, in one flat state
 * with markers, rating and video. A server answer first receives the picture ratios already
 * measured, then each of its records gives way to an equal one that is held. The result replaces
 * the list that was asked for, while the other list only has its own records renewed by id. Every
 * action passes through all four reactions in turn, so one action can change several parts.
 */
import { NO_MARKERS, reactToMarkers } from '@/agenda/slices/markers';
import { NO_RATING, reactToRating } from '@/agenda/slices/rating';
import { latestOfEach, sameWhereEqual } from '@/agenda/slices/sessionLists';
import { NO_VIDEO, reactToVideo } from '@/agenda/slices/video';
import type { AgendaSettings, RegistrationLabels, Session } from '@/api/records/agenda';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { StoreAction } from '@/foundation/store/types';
import { keepEqual } from '@/foundation/utilities/keepEqual';

export { INIT_VIRTUAL_STATE } from '@/agenda/slices/video';

/** Null before the first answer. */
type SessionList = { sessions: Session[] | null };

/**
 * The parts are merged flat, so their field names must differ; otherwise a later spread in the
 * initial state would overwrite an earlier one.
 */
type AgendaState = typeof NO_MARKERS &
  typeof NO_RATING &
  typeof NO_VIDEO & {
    agendaSessions: SessionList;
    /** Those that match a filter and a search. Both lists hold the same records. */
    agendaFilteredSessions: SessionList & {
      /** What they are the answer to, as `getNarrowing` says it. */
      narrowing?: string;
    };
    agendaSettings: AgendaSettings;
    /**
     * Becomes 'loaded' after an answer and also after an offline result; a later request keeps
     * that value unless it asks for a first load itself.
     */
    isFirstLoad: boolean | 'loaded';
    /** Of the chosen day. */
    selectedIndex: number | null;
    isRefreshing: boolean;
    isFiltering: boolean;
    registrationLabels: Partial<RegistrationLabels>;
    isRegistrationEnabled: boolean;
  };

export const INITIAL_STATE: AgendaState = {
  ...NO_MARKERS,
  ...NO_RATING,
  ...NO_VIDEO,
  agendaSessions: { sessions: null },
  agendaFilteredSessions: { sessions: null },
  agendaSettings: { locations: [], filters: [] },
  isFirstLoad: false,
  selectedIndex: null,
  isRefreshing: false,
  isFiltering: false,
  registrationLabels: {},
  isRegistrationEnabled: false,
};

/** Puts newer records of sessions into both lists. */
function renewSessions(state: AgendaState, fresh: Session[]): AgendaState {
  // Membership and order of both lists stay as they are: a fresh session that a list lacks is not
  // added to it.
  const { agendaSessions: plain, agendaFilteredSessions: filtered } = state;
  const renew = (list: SessionList) => ({
    ...list,
    sessions: latestOfEach(list.sessions, fresh),
  });
  return { ...state, agendaSessions: renew(plain), agendaFilteredSessions: renew(filtered) };
}

/**
 * A session in both lists appears twice here. That does no harm to the callers, which look up by
 * id or by picture.
 */
const heldSessions = ({ agendaSessions, agendaFilteredSessions }: AgendaState) =>
  [agendaSessions, agendaFilteredSessions].flatMap(({ sessions }) => sessions ?? []);

/** Gives sessions the proportions of their pictures, where these are known. */
const withRatios = (sessions: Session[], ratios: Record<string, number | undefined>) =>
  sessions.map((session) => {
    // The key is the picture's address, so a session whose picture changes finds no ratio under
    // the new one.
    const pictureRatio = ratios[session.thumbnailUrl ?? ''];
    return pictureRatio ? { ...session, pictureRatio } : session;
  });

/**
 * The ratios must go in before the comparison. An answer without them would differ from every
 * measured record, and unchanged sessions would be replaced and lose their ratio.
 */
function sameAsHeld(state: AgendaState, answer: Session[]) {
  const ratios = Object.fromEntries(
    heldSessions(state).map(({ thumbnailUrl = '', pictureRatio }) => [thumbnailUrl, pictureRatio]),
  );
  return sameWhereEqual(withRatios(answer, ratios), [
    state.agendaSessions.sessions,
    state.agendaFilteredSessions.sessions,
  ]);
}

/**
 * Copies the session with the new flag and puts the copy into both lists; an id that neither list
 * has leaves the state untouched.
 */
function setFull(state: AgendaState, sessionId: number, registrationFull: boolean) {
  const session = heldSessions(state).find(({ id }) => id === sessionId);
  return session ? renewSessions(state, [{ ...session, registrationFull }]) : state;
}

function reactToLists(state: AgendaState, { type, payload }: StoreAction): AgendaState {
  switch (type) {
    case types.GET_AGENDA_SESSIONS:
      return {
        ...state,
        isFirstLoad: payload.isFirstLoad || state.isFirstLoad,
        isRefreshing: Boolean(payload.isRefresh),
        isFiltering: Boolean(payload.isFilter) || state.isFiltering,
      };
    case types.GET_AGENDA_SESSIONS_ONLINE: {
      // isFiltering is not touched in this case, since a filtered request may still be under way;
      // its own answer or an offline result ends it.
      const sessions = sameAsHeld(state, payload.agendaSessions.sessions);
      // While there is no narrowed list yet, the whole answer serves as both. Later it only renews
      // records: a narrowed list of 2 and 3 stays 2 and 3 when 1, 2 and 3 arrive.
      const isFirst = state.agendaFilteredSessions.sessions === null;
      return {
        ...renewSessions(state, sessions),
        agendaSessions: { sessions },
        ...(isFirst && { agendaFilteredSessions: { sessions, narrowing: '' } }),
        isFirstLoad: 'loaded',
        isRefreshing: false,
      };
    }
    case types.GET_AGENDA_FILTERED_SESSIONS_ONLINE: {
      // An empty narrowing means that nothing was left out, so the answer replaces the whole list
      // too. Otherwise the whole list keeps its members and only takes over newer records.
      const { narrowing } = payload.agendaFilteredSessions;
      const sessions = sameAsHeld(state, payload.agendaFilteredSessions.sessions);
      return {
        ...renewSessions(state, sessions),
        ...(!narrowing && { agendaSessions: { sessions } }),
        agendaFilteredSessions: { sessions, narrowing },
        isFirstLoad: 'loaded',
        isRefreshing: false,
        isFiltering: false,
      };
    }
    case types.GET_AGENDA_SESSIONS_OFFLINE:
      return { ...state, isFirstLoad: 'loaded', isRefreshing: false, isFiltering: false };
    case types.GET_AGENDA_SESSION:
      return renewSessions(state, sameAsHeld(state, [payload.agendaSession]));
    case types.SESSION_PICTURES_MEASURED:
      // The payload maps picture addresses to ratios. Where both lists hold a session, the last
      // copy by id wins, so they go on sharing one record.
      return renewSessions(state, withRatios(heldSessions(state), payload));
    case types.SAVE_SEAT_CAPACITY_FAILED:
      return setFull(state, payload, true);
    case types.SAVE_SEAT_CAPACITY_FREED:
      return setFull(state, payload, false);
    case types.UPDATE_CURRENT_DAY_INDEX:
      return { ...state, selectedIndex: payload };
    case types.GET_AGENDA_SETTINGS_ONLINE:
      return {
        ...state,
        agendaSettings: keepEqual(state.agendaSettings, payload.agendaSettings),
      };
    case types.GET_SESSION_REGISTRATION_LABELS_ONLINE:
      return { ...state, registrationLabels: payload };
    case types.GET_REGISTRATION_STATUS_ONLINE:
      return { ...state, isRegistrationEnabled: payload };
    default:
      return state;
  }
}

/**
 * Each reaction receives the state that the one before it returned, and hands it on unchanged for
 * actions it doesn't know.
 */
const parts: (typeof reactToLists)[] = [reactToLists, reactToMarkers, reactToRating, reactToVideo];

export const agendaReducer = eventScoped(INITIAL_STATE, (state, action) =>
  parts.reduce((latest, react) => react(latest, action), state),
);
