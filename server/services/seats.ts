import { Answer } from '../http/answer';
import type { RegistrationRule, Session } from '../world/records';
import type { SessionRecord, TicketRecord, World } from '../world/types';

const overlap = (one: Session, other: Session) =>
  Boolean(one.startTime && one.endTime && other.startTime && other.endTime) &&
  (one.startTime as string) < (other.endTime as string) &&
  (other.startTime as string) < (one.endTime as string);

export function registrationRule(world: World, ticket: TicketRecord): RegistrationRule {
  const { seats, maxSeats, refusedSessions } = ticket;
  const sessionOf = (id: number) => world.sessions[id].session;
  const sessions = world.events[ticket.ticket.eventId].sessionIds.filter(
    (id) => sessionOf(id).registration && !refusedSessions.includes(id),
  );
  return {
    ticketRule: { limited: maxSeats !== null, max: maxSeats },
    sessions,
    overlappingSessions: sessions.filter(
      (id) => !seats.includes(id) && seats.some((seat) => overlap(sessionOf(id), sessionOf(seat))),
    ),
  };
}

function countSeats(record: SessionRecord, change: number) {
  if (record.seatsLeft === null) return;
  record.seatsLeft += change;
  record.session.registrationFull = record.seatsLeft <= 0;
}

/** Gives the ticket's seats after the change. */
export function saveSeat(world: World, ticket: TicketRecord, record: SessionRecord): number[] {
  const { id } = record.session;
  if (ticket.seats.includes(id)) return ticket.seats;
  if (record.session.registrationFull) throw new Answer(400, 'capacity reached');
  const { sessions, overlappingSessions } = registrationRule(world, ticket);
  const isTaken = ticket.maxSeats !== null && ticket.seats.length >= ticket.maxSeats;
  if (isTaken || !sessions.includes(id) || overlappingSessions.includes(id)) {
    throw new Answer(409, { message: 'This ticket cannot take a seat in this session.' });
  }
  ticket.seats.push(id);
  countSeats(record, -1);
  return ticket.seats;
}

export function freeSeat(ticket: TicketRecord, record: SessionRecord): number[] {
  if (ticket.seats.includes(record.session.id)) countSeats(record, 1);
  ticket.seats = ticket.seats.filter((id) => id !== record.session.id);
  return ticket.seats;
}
