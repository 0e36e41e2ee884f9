/*
 * Puts planned tickets and favourites into a finished world. Both find their sessions by title and
 * turn them into ids, so the events and their sessions have to be there first. Tickets are stored
 * under their number, while favourites are added to the markers of one person.
 */
import { favourites, tickets } from '../content/tickets';
import type { World } from '../types';
import { sessionByTitle } from './polls';
import { fullName } from './session';

/** Tickets with the seats they hold. */
export function addTickets(world: World, mainEventId: number, people: Map<string, number>) {
  for (const plan of tickets) {
    // A plan that names no event belongs to the main one.
    const event = world.events[plan.eventId ?? mainEventId];
    // `notFor` is the beginning of a title: every session of the event that starts with it is
    // refused. Without it the list stays empty.
    const { notFor } = plan;
    const [firstName, lastName] = plan.holder;
    world.tickets[plan.number] = {
      ticket: {
        id: plan.number,
        ticketName: plan.name,
        eventId: event.event.id,
        personId: people.get(plan.buyer) as number,
        charge: plan.price,
        currencySymbol: '€',
        formFields: [{ attributeKey: 'registration_diet', values: [plan.diet] }],
        formSubmission: {
          entities: [
            { systemFieldType: 'first-name', submissionValues: [firstName] },
            { systemFieldType: 'last-name', submissionValues: [lastName] },
          ],
        },
      },
      seats: plan.seats.map((title) => sessionByTitle(world, event, title)),
      maxSeats: plan.maxSeats ?? null,
      refusedSessions: event.sessionIds.filter(
        (id) => notFor && world.sessions[id].session.title.startsWith(notFor),
      ),
    };
  }
}

export function addFavourites(world: World, eventId: number, personId: number) {
  const event = world.events[eventId];
  const { markers } = world.people[personId];
  for (const title of favourites.sessions) {
    const entityId = sessionByTitle(world, event, title);
    markers.push({ eventId, markerType: 'addToCal', entity: 'sessions', entityId });
  }
  // The id is split off for the marker, and the rest is enough to build the name. Favourite
  // speakers have to be listed with their prefix.
  for (const { id, ...speaker } of event.speakers) {
    if (!favourites.speakers.includes(fullName(speaker))) continue;
    markers.push({ eventId, markerType: 'like', entity: 'speakers', entityId: id });
  }
}
