import { isCancel } from 'axios';
import { getSelectedTicketsIdsSelector } from '@/agenda/ticketSelectors';
import {
  changeSeat,
  fetchRegistrationRule,
  fetchSeats,
  fetchTickets,
} from '@/api/endpoints/tickets';
import type { Ticket } from '@/api/records/tickets';
import { isFullSession } from '@/api/refusals';
import { showPoorConnectivityToast } from '@/foundation/connection/poorConnectivity';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, SignalType, StoreAction } from '@/foundation/store/types';
import { agenda } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

type TicketId = Ticket['id'];
type OfTickets = { eventId: number; ticketId?: TicketId; isJustSelected?: boolean };

/** Deselects a ticket, whose seats then don't show. The last one stays selected. */
export const resetSelectedTicket = (ticketId: TicketId): StoreAction => ({
  type: types.RESET_SELECTED_TICKET,
  payload: { ticketId },
});

/** Where the store holds the answers, by ticket. */
const answersIn = {
  seats: 'ticketsSessionsRegistrations',
  seatRules: 'ticketsRegistrableSessionsRules',
} as const;

/**
 * Asks something about one ticket, or about all that are selected: then all answers count or none.
 * A ticket that was just selected, and of which nothing could be learned, is deselected again.
 */
const askAboutTickets =
  <Data>(
    what: keyof typeof answersIn,
    { eventId, ticketId, isJustSelected }: OfTickets,
    fetch: (eventId: number, ticketId: TicketId) => Promise<Data>,
    tell: (answers: { ticketId: TicketId; data: Data }[]) => StoreAction,
    failed: SignalType,
  ): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    const ids = ticketId === undefined ? getSelectedTicketsIdsSelector(getState()) : [ticketId];
    const ask = async () => {
      try {
        const answers = ids.map(async (id) => ({ ticketId: id, data: await fetch(eventId, id) }));
        return tell(await Promise.all(answers));
      } catch (failure) {
        const known = getState().tickets[answersIn[what]]; // perhaps by another call since
        if (ticketId !== undefined && isJustSelected && !(ticketId in known)) {
          dispatch(resetSelectedTicket(ticketId));
        }
        throw failure;
      }
    };
    const repeatWhile = (state: RootState) =>
      ids.every((id) => getSelectedTicketsIdsSelector(state).includes(id));
    const name = `${what} ${ids.join()}` as const;
    return dispatch(forOpenEvent({ name, eventId, ask, failed, repeatWhile }));
  };

/** In which sessions the tickets have seats. */
export const getSessionsRegistrationsByTicket = (tickets: OfTickets) =>
  askAboutTickets(
    'seats',
    tickets,
    fetchSeats,
    (ticketsSessions) => ({
      type: types.GET_EVENT_REGISTRATION_SETTINGS_ONLINE,
      payload: { ticketsSessions },
    }),
    types.GET_EVENT_REGISTRATION_SETTINGS_OFFLINE,
  );

/** In which sessions the tickets may take seats. */
export const getRegistrableSessions = (tickets: OfTickets) =>
  askAboutTickets(
    'seatRules',
    tickets,
    fetchRegistrationRule,
    (payload) => ({ type: types.GET_REGISTRABLE_SESSIONS_ONLINE, payload }),
    types.GET_REGISTRABLE_SESSIONS_FAILED,
  );

const askAboutSeats =
  (tickets: OfTickets): AsyncAction<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([
      dispatch(getSessionsRegistrationsByTicket(tickets)),
      dispatch(getRegistrableSessions(tickets)),
    ]);

/** The tickets that the person holds for an event; then, without a wait, their seats. */
export const getEventTickets =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.GET_EVENT_TICKETS_START });
    const ask = async (): Promise<AsyncAction> => {
      const tickets = await fetchTickets(eventId);
      return (then) => {
        then({ type: types.GET_EVENT_TICKETS_ONLINE, payload: { tickets } });
        if (tickets.length > 0) then(askAboutSeats({ eventId }));
      };
    };
    const failed = types.GET_EVENT_TICKETS_OFFLINE;
    await dispatch(forOpenEvent({ name: 'tickets', eventId, ask, failed }));
    dispatch({ type: types.GET_EVENT_TICKETS_STOP });
  };

/** Saves seats for this ticket, too. Ends when it is known what it has and may have. */
export const selectTicket =
  (ticketId: TicketId): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) => {
    dispatch({ type: types.SET_SELECTED_TICKET, payload: ticketId });
    const eventId = eventIdSelector(getState());
    return dispatch(askAboutSeats({ eventId, ticketId, isJustSelected: true }));
  };

type SeatRequest = {
  eventId: number;
  ticketId: TicketId;
  sessionId: number;
  /** The ticket has the seat already: it is given back. */
  isSessionAdded: boolean;
};

function reportSeatFailure(error: unknown, seat: { ticketId: TicketId; sessionId: number }) {
  if (isFullSession(error)) {
    showToast(agenda.registrationFullMsg);
    return { type: types.SAVE_SEAT_CAPACITY_FAILED, payload: seat.sessionId } as const;
  }
  if (isConnectionFailure(error)) {
    showPoorConnectivityToast(true);
    return undefined;
  }
  onError({ error, errorType: ERROR_TYPES.generalErrorOnAction });
  return { type: types.GET_EVENT_REGISTRATION_SETTINGS_OFFLINE, payload: seat } as const;
}

/** Saves a seat for a ticket, or gives it back. Ends when it is known what the ticket has and may have. */
export const setOrDeleteSessionRegistration =
  ({ isSessionAdded, ...seat }: SeatRequest): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { eventId, ticketId, sessionId } = seat;
    dispatch({ type: types.SESSION_REGISTER_START, payload: sessionId });
    try {
      const data = await changeSeat(isSessionAdded ? 'delete' : 'put', seat);
      dispatch({ type: types.CLEAR_REGISTRATION_ERROR, payload: { ticketId, sessionId } });
      if (isSessionAdded) dispatch({ type: types.SAVE_SEAT_CAPACITY_FREED, payload: sessionId });
      const payload = { ticketsSessions: [{ ticketId, data }] };
      dispatch({ type: types.GET_EVENT_REGISTRATION_SETTINGS_ONLINE, payload });
    } catch (failure) {
      if (isCancel(failure)) return; // the ticket is not the next person's
      const action = reportSeatFailure(failure, { ticketId, sessionId });
      if (action) dispatch(action);
    }
    // The answer was lost, or is older than that to another seat: what the ticket has is asked, too.
    dispatch(outdate('seats', 'seatRules'));
    await dispatch(askAboutSeats({ eventId, ticketId }));
    dispatch({ type: types.SESSION_REGISTER_STOP });
  };
