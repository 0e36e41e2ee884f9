import { type Likes, withLikes, withOwnLike } from '@/agenda/slices/likes';
import { latestOfEach, sameWhereEqual } from '@/agenda/slices/sessionLists';
import type { VirtualSessionData, VirtualSessionFailure } from '@/agenda/types';
import type {
  AgendaSettings,
  EventMarker,
  MarkerRequest,
  Rating,
  RegistrationLabels,
  Session,
} from '@/api/records/agenda';
import { playbackTypes } from '@/foundation/constants';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import { keepEqual } from '@/foundation/utilities/keepEqual';

/** Null before the first answer. */
type SessionList = { sessions: Session[] | null };

type AgendaState = {
  agendaSessions: SessionList;
  /** Those that match the chosen filter and search. Both lists hold the same records. */
  agendaFilteredSessions: SessionList;
  agendaSettings: AgendaSettings;
  isFirstLoad: boolean | 'loaded';
  /** The session whose heart is being saved. */
  isAddingToCal: number | false;
  isLoadingLike: boolean;
  currentSessionId: number | null;
  /** The rating is the server's first word on the current session. */
  isSessionFirstLoad: boolean;
  rate: number;
  feedback: string;
  /** By session: what the person has chosen and typed, and the server doesn't have yet. */
  ratingDrafts: Record<string, Rating>;
  /** Of the chosen day. */
  selectedIndex: number | null;
  isRefreshing: boolean;
  isFiltering: boolean;
  /** Of all events of this person. */
  eventMarkers: EventMarker[];
  registrationLabels: Partial<RegistrationLabels>;
  likes: Likes;
  isRegistrationEnabled: boolean;
  virtualSessionData: VirtualSessionData | VirtualSessionFailure;
  isVirtualSessionLoading: boolean;
  isVideoModalOpen: boolean;
};

export const INIT_VIRTUAL_STATE: VirtualSessionData = {
  videoSolutionNotImplemented: false,
  sessionId: null,
  virtualData: null,
  virtualUrl: null,
  playbackType: playbackTypes.INLINE,
};

export const INITIAL_STATE: AgendaState = {
  agendaSessions: { sessions: null },
  agendaFilteredSessions: { sessions: null },
  agendaSettings: { locations: [], filters: [] },
  isFirstLoad: false,
  isAddingToCal: false,
  isLoadingLike: false,
  currentSessionId: null,
  isSessionFirstLoad: false,
  rate: 0,
  feedback: '',
  ratingDrafts: {},
  selectedIndex: null,
  isRefreshing: false,
  isFiltering: false,
  eventMarkers: [],
  registrationLabels: {},
  likes: {},
  isRegistrationEnabled: false,
  virtualSessionData: INIT_VIRTUAL_STATE,
  isVirtualSessionLoading: false,
  isVideoModalOpen: false,
};

export function toggleMarker(
  markers: EventMarker[],
  { removeMarker, ...marker }: MarkerRequest,
): EventMarker[] {
  const fields = ['eventId', 'entity', 'markerType', 'entityId'] as const;
  const others = markers.filter((held) => fields.some((field) => held[field] !== marker[field]));
  return removeMarker ? others : [marker, ...others];
}

/** Puts newer records of sessions into both lists. */
function renewSessions(state: AgendaState, fresh: Session[]): AgendaState {
  const { agendaSessions: plain, agendaFilteredSessions: filtered } = state;
  const renew = (list: SessionList): SessionList => {
    const sessions = latestOfEach(list.sessions, fresh);
    return sessions === list.sessions ? list : { sessions };
  };
  return { ...state, agendaSessions: renew(plain), agendaFilteredSessions: renew(filtered) };
}

type ListName = 'agendaSessions' | 'agendaFilteredSessions';

/** Takes an answer for one list, or for both where nothing was left out of it. */
function takeSessions(state: AgendaState, answer: Session[], names: ListName[]): AgendaState {
  const held = (['agendaSessions', 'agendaFilteredSessions'] as const).map(
    (name) => state[name].sessions,
  );
  const sessions = sameWhereEqual(answer, held);
  const taken = names.map((name) => [
    name,
    state[name].sessions === sessions ? state[name] : { sessions },
  ]);
  return {
    ...renewSessions(state, sessions),
    ...Object.fromEntries(taken),
    isFirstLoad: 'loaded',
    isAddingToCal: false,
    isRefreshing: false,
    isFiltering: false,
  };
}

function setFull(state: AgendaState, sessionId: number, registrationFull: boolean) {
  const session = [state.agendaSessions, state.agendaFilteredSessions]
    .flatMap(({ sessions }) => sessions ?? [])
    .find(({ id }) => id === sessionId);
  return session ? renewSessions(state, [{ ...session, registrationFull }]) : state;
}

export const agendaReducer = eventScoped(INITIAL_STATE, (state, { type, payload }): AgendaState => {
  switch (type) {
    // The lists
    case types.GET_AGENDA_SESSIONS:
      return {
        ...state,
        isFirstLoad: payload.isFirstLoad || state.isFirstLoad,
        isRefreshing: Boolean(payload.isRefresh),
        isFiltering: Boolean(payload.isFilter) || state.isFiltering,
      };
    case types.GET_AGENDA_SESSIONS_ONLINE: {
      const isFirst = state.agendaFilteredSessions.sessions === null;
      const names: ListName[] = ['agendaSessions', 'agendaFilteredSessions'];
      const { sessions } = payload.agendaSessions;
      const taken = takeSessions(state, sessions, isFirst ? names : ['agendaSessions']);
      return { ...taken, isFiltering: state.isFiltering }; // that asks for the other list
    }
    case types.GET_AGENDA_FILTERED_SESSIONS_ONLINE: {
      const names: ListName[] = ['agendaFilteredSessions'];
      if (payload.isWhole) names.push('agendaSessions');
      return takeSessions(state, payload.agendaFilteredSessions.sessions, names);
    }
    case types.GET_AGENDA_SESSIONS_OFFLINE:
      return {
        ...state,
        isFirstLoad: 'loaded',
        isAddingToCal: false,
        isLoadingLike: false,
        isRefreshing: false,
        isFiltering: false,
      };
    case types.GET_AGENDA_SESSION:
      return renewSessions(
        state,
        sameWhereEqual([payload.agendaSession], [state.agendaSessions.sessions]),
      );
    case types.SAVE_SEAT_CAPACITY_FAILED:
      return setFull(state, payload, true);
    case types.SAVE_SEAT_CAPACITY_FREED:
      return setFull(state, payload, false);
    case types.UPDATE_CURRENT_DAY_INDEX:
      return { ...state, selectedIndex: payload };

    // The event's settings
    case types.GET_AGENDA_SETTINGS_ONLINE:
      return {
        ...state,
        agendaSettings: keepEqual(state.agendaSettings, payload.agendaSettings),
      };
    case types.GET_SESSION_REGISTRATION_LABELS_ONLINE:
      return { ...state, registrationLabels: payload };
    case types.GET_REGISTRATION_STATUS_ONLINE:
      return { ...state, isRegistrationEnabled: payload };

    // Hearts and likes
    case types.GET_EVENT_MARKERS_ONLINE:
      return { ...state, eventMarkers: payload, isAddingToCal: false, isLoadingLike: false };
    case types.TOGGLE_EVENT_MARKER_ON_CLIENT:
      return {
        ...state,
        eventMarkers: toggleMarker(state.eventMarkers, payload),
        likes: withOwnLike(state.likes, payload),
      };
    case types.ADD_TO_CAL_START:
      return { ...state, isAddingToCal: payload };
    case types.ADD_TO_CAL_STOP:
      return { ...state, isAddingToCal: false };
    case types.LIKE_SESSION_START:
      return { ...state, isLoadingLike: true };
    case types.LIKE_SESSION_STOP:
      return { ...state, isLoadingLike: false };
    case types.GET_ENTITY_MARKERS_TOTAL_ONLINE:
      return { ...state, likes: withLikes(state.likes, payload) };

    // The session page
    case types.UPDATE_CURRENT_SESSION:
      return payload === state.currentSessionId
        ? state
        : { ...state, currentSessionId: payload, isSessionFirstLoad: false, rate: 0, feedback: '' };
    case types.GET_SESSION_RATING_START:
      return { ...state, isSessionFirstLoad: false };
    case types.GET_SESSION_RATING_ONLINE: {
      const { rate, feedback, isSessionFirstload } = payload;
      return { ...state, rate, feedback, isSessionFirstLoad: isSessionFirstload };
    }
    case types.DRAFT_SESSION_RATING: {
      const { [payload.sessionId]: _, ...others } = state.ratingDrafts;
      const { sessionId, draft } = payload;
      return { ...state, ratingDrafts: draft ? { ...others, [sessionId]: draft } : others };
    }
    case types.SET_VIRTUAL_SESSION_DATA:
      return { ...state, virtualSessionData: payload };
    case types.SET_VIRTUAL_SESSION_LOADING:
      return { ...state, isVirtualSessionLoading: payload };
    case types.OPEN_VIDEO_MODAL:
      return { ...state, isVideoModalOpen: true };
    case types.CLOSE_VIDEO_MODAL:
      return { ...state, isVideoModalOpen: false };
    default:
      return state;
  }
});
