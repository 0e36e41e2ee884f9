import type { VirtualSessionData } from '@/agenda/types';
import type { AgendaSettings, EventMarker, MarkerRequest, Session } from '@/api/records/agenda';
import { playbackTypes } from '@/foundation/constants';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type AgendaState = {
  /** Null before the first answer. */
  agendaSessions: { sessions: Session[] | null };
  /** Those that match the chosen filter and search. */
  agendaFilteredSessions: { sessions: Session[] | null };
  agendaSettings: AgendaSettings;
  isFirstLoad: boolean | 'loaded';
  /** The session whose heart is being saved. */
  isAddingToCal: number | false;
  isLoadingLike: boolean;
  currentSessionId: number | null;
  isSessionFirstLoad: boolean;
  rate: number;
  feedback: string;
  selectedIndex: number | null;
  isRefreshing: boolean;
  isFiltering: boolean;
  /** Of all events of this person. */
  eventMarkers: EventMarker[];
  registrationLabels: Record<string, unknown>;
  likes: number;
  isRegistrationEnabled: boolean;
  virtualSessionData: VirtualSessionData;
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
  selectedIndex: null,
  isRefreshing: false,
  isFiltering: false,
  eventMarkers: [],
  registrationLabels: {},
  likes: 0,
  isRegistrationEnabled: false,
  virtualSessionData: INIT_VIRTUAL_STATE,
  isVirtualSessionLoading: false,
  isVideoModalOpen: false,
};

function toggleMarker(markers: EventMarker[], { removeMarker, ...marker }: MarkerRequest) {
  if (!removeMarker) return [marker, ...markers];
  const fields = ['eventId', 'entity', 'markerType', 'entityId'] as const;
  return markers.filter((held) => fields.some((field) => held[field] !== marker[field]));
}

const notBusy = { isAddingToCal: false, isRefreshing: false, isFiltering: false } as const;

export const agendaReducer = eventScoped(INITIAL_STATE, (state, { type, payload }): AgendaState => {
  switch (type) {
    case types.GET_AGENDA_SESSIONS:
      return {
        ...state,
        isFirstLoad: payload.isFirstLoad || state.isFirstLoad,
        isRefreshing: Boolean(payload.isRefresh),
      };
    case types.GET_AGENDA_SESSIONS_ONLINE:
      return {
        ...state,
        ...notBusy,
        isFirstLoad: 'loaded',
        agendaSessions: payload.agendaSessions,
      };
    case types.GET_AGENDA_SESSIONS_OFFLINE:
      return { ...state, ...notBusy, isFirstLoad: 'loaded', isLoadingLike: false };
    case types.GET_AGENDA_SETTINGS_ONLINE:
      return { ...state, agendaSettings: payload.agendaSettings };
    case types.UPDATE_CURRENT_SESSION:
      return { ...state, currentSessionId: payload };
    case types.GET_EVENT_MARKERS_ONLINE:
      return { ...state, eventMarkers: payload, isAddingToCal: false, isLoadingLike: false };
    case types.TOGGLE_EVENT_MARKER_ON_CLIENT:
      return { ...state, eventMarkers: toggleMarker(state.eventMarkers, payload) };
    case types.ADD_TO_CAL_START:
      return { ...state, isAddingToCal: payload };
    case types.ADD_TO_CAL_STOP:
      return { ...state, isAddingToCal: false };
    default:
      return state;
  }
});
