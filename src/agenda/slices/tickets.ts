import type { Ticket } from '@/api/records/tickets';
import {
  GET_EVENT_TICKETS_ONLINE,
  GET_EVENT_TICKETS_START,
  GET_EVENT_TICKETS_STOP,
} from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type TicketsState = {
  loading: boolean;
  tickets: Ticket[];
  /** The tickets for which seats are saved. */
  selectedTicketsIds: Ticket['id'][];
  /** By ticket: the sessions in which it has a seat. */
  ticketsSessionsRegistrations: Record<string, number[]>;
  /** By ticket: what it may register for. */
  ticketsRegistrableSessionsRules: Record<string, unknown>;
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

/** A ticket is selected until the person deselects it; somebody with tickets has one selected. */
function withTickets(state: TicketsState, tickets: Ticket[]): TicketsState {
  const ids = tickets.map(({ id }) => id);
  const kept = state.selectedTicketsIds.filter((id) => ids.includes(id));
  const ofHeld = <Value>(byTicket: Record<string, Value>) =>
    Object.fromEntries(Object.entries(byTicket).filter(([id]) => ids.map(String).includes(id)));
  return {
    ...state,
    tickets,
    selectedTicketsIds: kept.length > 0 ? kept : ids,
    ticketsSessionsRegistrations: ofHeld(state.ticketsSessionsRegistrations),
    ticketsRegistrableSessionsRules: ofHeld(state.ticketsRegistrableSessionsRules),
  };
}

export const ticketsReducer = eventScoped(INITIAL_STATE, (state, { type, payload }) => {
  switch (type) {
    case GET_EVENT_TICKETS_START:
      return { ...state, loading: true };
    case GET_EVENT_TICKETS_STOP:
      return { ...state, loading: false };
    case GET_EVENT_TICKETS_ONLINE:
      return withTickets(state, payload.tickets);
    default:
      return state;
  }
});
