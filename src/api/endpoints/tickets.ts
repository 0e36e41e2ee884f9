import { goodOnesOrNone, id, read } from '@/api/answers';
import { RegistrableSessionsRule, Ticket } from '@/api/records/tickets';
import { ajaxRequest } from '@/api/requests';

const Tickets = goodOnesOrNone(Ticket);
const SessionIds = goodOnesOrNone(id);

const agendaOf = (eventId: number) => `/api/v2/agenda/events/${eventId}`;

/** The tickets that the person holds for an event. */
export async function fetchTickets(eventId: number) {
  const url = `/api/v2/userProfile/tickets?eventId=${eventId}`;
  return read(Tickets, await ajaxRequest({ method: 'get', url }));
}

/** The ids of the sessions in which a ticket has a seat. */
export async function fetchSeats(eventId: number, ticketId: Ticket['id']) {
  const url = `${agendaOf(eventId)}/sessions/registered?ticketId=${encodeURIComponent(ticketId)}`;
  return read(SessionIds, await ajaxRequest({ method: 'get', url }));
}

export async function fetchRegistrationRule(eventId: number, ticketId: Ticket['id']) {
  const ticket = `ticketId=${encodeURIComponent(ticketId)}&platform=app`;
  const url = `${agendaOf(eventId)}/sessionRegistrationSettingsByTicketId?${ticket}`;
  return read(RegistrableSessionsRule, await ajaxRequest({ method: 'get', url }));
}

type Seat = { eventId: number; sessionId: number; ticketId: Ticket['id'] };

/** Takes or gives back a seat. Gives the ids of the sessions in which the ticket has one then. */
export async function changeSeat(method: 'put' | 'delete', seat: Seat) {
  const { eventId, sessionId, ticketId } = seat;
  const ticket = encodeURIComponent(ticketId);
  const url = `${agendaOf(eventId)}/sessions/${sessionId}/register/${ticket}`;
  return read(SessionIds, await ajaxRequest({ method, url }));
}
