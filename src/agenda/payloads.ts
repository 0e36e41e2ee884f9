import type { AgendaFilter } from '@/agenda/types';
import type { AgendaSettings, EventMarker, MarkerRequest, Session } from '@/api/records/agenda';
import type { Ticket } from '@/api/records/tickets';

type Refresh = { isFirstLoad?: boolean; isRefresh?: boolean };

export type AgendaPayloads = {
  GET_AGENDA_SESSIONS: Refresh;
  GET_AGENDA_SESSIONS_ONLINE: { agendaSessions: { sessions: Session[] } };
  GET_AGENDA_SESSIONS_OFFLINE: undefined;
  GET_AGENDA_SETTINGS_START: Refresh;
  GET_AGENDA_SETTINGS_ONLINE: { agendaSettings: AgendaSettings };
  GET_AGENDA_SETTINGS_OFFLINE: undefined;
  UPDATE_FILTER_STATUS: Partial<AgendaFilter>;
  TOGGLE_AGENDA_SEARCH: undefined;
  UPDATE_CURRENT_SESSION: Session['id'];

  // Hearts and likes
  GET_EVENT_MARKERS_ONLINE: EventMarker[];
  TOGGLE_EVENT_MARKER_ON_CLIENT: MarkerRequest;
  ADD_TO_CAL_START: Session['id'];
  ADD_TO_CAL_STOP: undefined;

  // Tickets
  GET_EVENT_TICKETS_START: undefined;
  GET_EVENT_TICKETS_ONLINE: { tickets: Ticket[] };
  GET_EVENT_TICKETS_OFFLINE: undefined;
  GET_EVENT_TICKETS_STOP: undefined;

  // Speakers
  GET_SPEAKERS_DEFAULT_ORDER: { speakers: number[] };
  GET_SPEAKERS_DEFAULT_ORDER_FAILED: undefined;
  TOGGLE_SPEAKERS_SEARCH: undefined;
};
