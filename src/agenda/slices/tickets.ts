/*
 * Keeps a person's tickets, which of them are selected for saving seats, and by ticket the seats,
 * the rules and the failed requests. A new list of tickets trims the selection, seats and rules to
 * the tickets that still exist, and deselecting one trims seats and rules to the selection.
 * Answers about seats and rules are laid over what is held, ticket by ticket.
 */
import type { RegistrableSessionsRule, Ticket } from '@/api/records/tickets';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type TicketsState = {
  loading: boolean;
  tickets: Ticket[];
  /** The tickets for which seats are saved. */
  selectedTicketsIds: Ticket['id'][];
  /** By ticket: the sessions in which it has a seat. */
  ticketsSessionsRegistrations: Record<string, number[]>;
  /** By ticket: what it may register for. */
  ticketsRegistrableSessionsRules: Record<string, RegistrableSessionsRule>;
  registeringToSessionWithId: number | false;
  /** By ticket: the sessions whose last seat request failed. */
  registrationErrors: Record<string, Record<string, number>>;
};

export const INITIAL_STATE: TicketsState = {
  loading: false,
  tickets: [],
  selectedTicketsIds: [],
  ticketsSessionsRegistrations: {},
  ticketsRegistrableSessionsRules: {},
  registeringToSessionWithId: false,
  registrationErrors: {},
};

/**
 * Object keys are strings, so the ids are turned into strings before they are compared; numeric
 * ids would match nothing.
 */
const only = <Value>(byTicket: Record<string, Value>, ids: Ticket['id'][]) =>
  Object.fromEntries(Object.entries(byTicket).filter(([id]) => ids.map(String).includes(id)));

/** A ticket is selected until the person deselects it; somebody with tickets has one selected. */
function withTickets(state: TicketsState, tickets: Ticket[]): TicketsState {
  const ids = tickets.map(({ id }) => id);
  // Selected ids that no longer exist drop out. With 1 and 2 selected, an answer of 2 and 3 leaves
  // 2; an answer of 3 and 4 leaves none, so both become selected.
  const kept = state.selectedTicketsIds.filter((id) => ids.includes(id));
  return {
    ...state,
    tickets,
    selectedTicketsIds: kept.length > 0 ? kept : ids,
    ticketsSessionsRegistrations: only(state.ticketsSessionsRegistrations, ids),
    ticketsRegistrableSessionsRules: only(state.ticketsRegistrableSessionsRules, ids),
  };
}

/** The last selected ticket stays. */
function deselect(state: TicketsState, ticketId: Ticket['id']): TicketsState {
  // Seats are saved for the selected tickets, so the selection must not become empty here.
  if (state.selectedTicketsIds.length === 1) return state;
  const selectedTicketsIds = state.selectedTicketsIds.filter((id) => id !== ticketId);
  // The ticket's seats and rules go along with it. Selecting it again brings back the id alone, so
  // both have to be answered anew.
  return {
    ...state,
    selectedTicketsIds,
    ticketsSessionsRegistrations: only(state.ticketsSessionsRegistrations, selectedTicketsIds),
    ticketsRegistrableSessionsRules: only(
      state.ticketsRegistrableSessionsRules,
      selectedTicketsIds,
    ),
  };
}

type OfTicket<Value> = { ticketId: Ticket['id']; data: Value };

/**
 * News replaces a ticket's value as a whole and spares the other tickets: seats {1: [5], 2: [6]}
 * with [7] for ticket 2 become {1: [5], 2: [7]}.
 */
const laidOver = <Value>(byTicket: Record<string, Value>, news: OfTicket<Value>[]) => ({
  ...byTicket,
  ...Object.fromEntries(news.map(({ ticketId, data }) => [ticketId, data])),
});

export const ticketsReducer = eventScoped(
  INITIAL_STATE,
  (state, { type, payload }): TicketsState => {
    switch (type) {
      case types.GET_EVENT_TICKETS_START:
        return { ...state, loading: true };
      case types.GET_EVENT_TICKETS_STOP:
        return { ...state, loading: false };
      case types.GET_EVENT_TICKETS_ONLINE:
        return withTickets(state, payload.tickets);

      case types.SET_SELECTED_TICKET:
        return { ...state, selectedTicketsIds: [...state.selectedTicketsIds, payload] };
      case types.RESET_SELECTED_TICKET:
        return deselect(state, payload.ticketId);

      case types.GET_EVENT_REGISTRATION_SETTINGS_ONLINE: {
        const held = state.ticketsSessionsRegistrations;
        return { ...state, ticketsSessionsRegistrations: laidOver(held, payload.ticketsSessions) };
      }
      case types.GET_REGISTRABLE_SESSIONS_ONLINE: {
        const held = state.ticketsRegistrableSessionsRules;
        return { ...state, ticketsRegistrableSessionsRules: laidOver(held, payload) };
      }

      case types.SESSION_REGISTER_START:
        return { ...state, registeringToSessionWithId: payload };
      case types.SESSION_REGISTER_STOP:
        return { ...state, registeringToSessionWithId: false };
      case types.GET_EVENT_REGISTRATION_SETTINGS_OFFLINE: {
        // Without a payload there is no ticket or session to mark as failed.
        if (!payload) return state;
        const { ticketId, sessionId } = payload;
        // The session id is both key and value, so a second failure of the same session adds
        // nothing. For a ticket's first failure the spread of undefined gives an empty record.
        const failed = { ...state.registrationErrors[ticketId], [sessionId]: sessionId };
        return {
          ...state,
          registrationErrors: { ...state.registrationErrors, [ticketId]: failed },
        };
      }
      case types.CLEAR_REGISTRATION_ERROR: {
        // Copies the ticket's errors without this session. The empty fallback is needed because a
        // ticket without any failure has no record to take apart.
        const { [payload.sessionId]: _, ...others } =
          state.registrationErrors[payload.ticketId] ?? {};
        const registrationErrors = { ...state.registrationErrors, [payload.ticketId]: others };
        return { ...state, registrationErrors };
      }
      default:
        return state;
    }
  },
);
