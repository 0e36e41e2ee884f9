import { goodOnesOrNone, read } from '@/api/answers';
import { Ticket } from '@/api/records/tickets';
import { ajaxRequest } from '@/api/requests';

const Tickets = goodOnesOrNone(Ticket);

/** The tickets that the person holds for an event. */
export async function fetchTickets(eventId: number) {
  const url = `/api/v2/userProfile/tickets?eventId=${eventId}`;
  return read(Tickets, await ajaxRequest({ method: 'get', url }));
}
