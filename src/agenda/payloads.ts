/*
 * Ties the name of each agenda message to the type of the payload it carries, for sessions,
 * ratings, marks, tickets and speakers. Nothing here runs: it is a map of types, so that a sender
 * and a reducer of the same name can be checked against one shape. An entry of undefined means
 * that the name alone says it all.
 */
import type { Liked } from '@/agenda/slices/likes';
import type { AgendaFilter, VirtualSessionData, VirtualSessionFailure } from '@/agenda/types';
import type {
  AgendaSettings,
  EventMarker,
  MarkerRequest,
  Rating,
  RegistrationLabels,
  Session,
  Speaker,
} from '@/api/records/agenda';
import type { RegistrableSessionsRule, Ticket } from '@/api/records/tickets';

/**
 * Both flags are optional, so an empty object is a valid payload and a reader has to treat a
 * missing flag as false.
 */
type Refresh = { isFirstLoad?: boolean; isRefresh?: boolean };
type OfTicket = { ticketId: Ticket['id'] };
/**
 * A seat is a pair: the same session can be held through one ticket and not through another.
 */
type Seat = OfTicket & { sessionId: Session['id'] };

export type AgendaPayloads = {
  GET_AGENDA_SESSIONS: Refresh & { isFilter?: boolean };
  GET_AGENDA_SESSIONS_ONLINE: { agendaSessions: { sessions: Session[] } };
  /** Without a `narrowing` these are all sessions of the event. */
  GET_AGENDA_FILTERED_SESSIONS_ONLINE: {
    /**
     * The narrowing is a required string, so its absence is told by an empty text and not by a
     * missing field.
     */
    agendaFilteredSessions: { sessions: Session[]; narrowing: string };
  };
  GET_AGENDA_SESSIONS_OFFLINE: undefined;
  GET_AGENDA_SETTINGS_START: Refresh;
  GET_AGENDA_SETTINGS_ONLINE: { agendaSettings: AgendaSettings };
  GET_AGENDA_SETTINGS_OFFLINE: undefined;
  /**
   * Carries only the parts that change, for example just a time of [570, 1439]; parts that are
   * absent are not the same as empty ones.
   */
  UPDATE_FILTER_STATUS: Partial<AgendaFilter>;
  TOGGLE_AGENDA_SEARCH: undefined;
  UPDATE_AGENDA_SEARCH_TERM: string;
  UPDATE_CURRENT_DAY_INDEX: number;
  GET_SESSION_REGISTRATION_LABELS_ONLINE: Partial<RegistrationLabels>;
  GET_SESSION_REGISTRATION_LABELS_OFFLINE: undefined;
  GET_REGISTRATION_STATUS_ONLINE: boolean;
  GET_REGISTRATION_STATUS_OFFLINE: undefined;

  // One session
  UPDATE_CURRENT_SESSION: Session['id'];
  GET_AGENDA_SESSION: { agendaSession: Session };
  /** Height by width, by the pictures' addresses. */
  SESSION_PICTURES_MEASURED: Record<string, number>;
  GET_SESSION_RATING_START: undefined;
  /**
   * The rating's own fields lie flat beside the session's id, not in a nested object.
   */
  GET_SESSION_RATING_ONLINE: Rating & { sessionId: Session['id']; isSessionFirstload: boolean };
  GET_SESSION_RATING_OFFLINE: undefined;
  /** No draft takes the last one away. */
  DRAFT_SESSION_RATING: { sessionId: Session['id']; draft?: Rating };
  /**
   * Success and failure share one name, so a reader has to tell the two shapes apart first.
   */
  SET_VIRTUAL_SESSION_DATA: VirtualSessionData | VirtualSessionFailure;
  SET_VIRTUAL_SESSION_LOADING: boolean;
  OPEN_VIDEO_MODAL: undefined;
  CLOSE_VIDEO_MODAL: undefined;

  // Hearts and likes
  GET_EVENT_MARKERS_ONLINE: EventMarker[];
  TOGGLE_EVENT_MARKER_ON_CLIENT: MarkerRequest;
  ADD_TO_CAL_START: Session['id'];
  /**
   * Unlike the start, this carries no id, so it can't tell which session it ends.
   */
  ADD_TO_CAL_STOP: undefined;
  LIKE_SESSION_START: undefined;
  LIKE_SESSION_STOP: undefined;
  GET_ENTITY_MARKERS_TOTAL_ONLINE: Liked & { count: number };

  // Tickets and their seats
  GET_EVENT_TICKETS_START: undefined;
  GET_EVENT_TICKETS_ONLINE: { tickets: Ticket[] };
  GET_EVENT_TICKETS_OFFLINE: undefined;
  GET_EVENT_TICKETS_STOP: undefined;
  SET_SELECTED_TICKET: Ticket['id'];
  /**
   * Takes an object with the ticket's id, while the selection above takes the bare id.
   */
  RESET_SELECTED_TICKET: OfTicket;
  GET_EVENT_REGISTRATION_SETTINGS_ONLINE: {
    ticketsSessions: (OfTicket & { data: Session['id'][] })[];
  };
  /**
   * The seat may be missing, so check the payload before reading its ids.
   */
  GET_EVENT_REGISTRATION_SETTINGS_OFFLINE: Seat | undefined;
  CLEAR_REGISTRATION_ERROR: Seat;
  SESSION_REGISTER_START: Session['id'];
  SESSION_REGISTER_STOP: undefined;
  /**
   * A bare list with one entry per ticket, without the wrapping object that the registration
   * settings have.
   */
  GET_REGISTRABLE_SESSIONS_ONLINE: (OfTicket & { data: RegistrableSessionsRule })[];
  GET_REGISTRABLE_SESSIONS_FAILED: undefined;
  SAVE_SEAT_CAPACITY_FAILED: Session['id'];
  SAVE_SEAT_CAPACITY_FREED: Session['id'];

  // Speakers
  GET_SPEAKERS_START: { isFirstLoad?: boolean; isRefreshing?: boolean };
  GET_SPEAKERS_ONLINE: { speakers: Speaker[] };
  GET_SPEAKERS_OFFLINE: undefined;
  /**
   * Plain ids here, not the speaker records that GET_SPEAKERS_ONLINE carries under the same field
   * name.
   */
  GET_SPEAKERS_DEFAULT_ORDER: { speakers: number[] };
  GET_SPEAKERS_DEFAULT_ORDER_FAILED: undefined;
  UPDATE_SEARCH_TERM_SPEAKERS: string;
  TOGGLE_SPEAKERS_SEARCH: undefined;
};
