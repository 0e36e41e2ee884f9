/*
 * Works out what a session is to this person: liked, in the schedule, registered, registrable, or
 * blocked for a reason. Marks are first cut down to the open event and turned into sets of ids,
 * while the selected tickets supply sets of seats. getOwnPartReader joins both into a function
 * that is called once per session, so a long list costs set lookups instead of repeated scans of
 * the markers.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  checkTicketsSessionsRegistrationsMaxLimitReached,
  getSelectedTicketsSeats,
  type TicketSeats,
} from '@/agenda/ticketSelectors';
import type { DisableType, OwnPart } from '@/agenda/types';
import type { Session } from '@/api/records/agenda';
import {
  MARKERS_TYPES,
  MAX_LIMIT_REACHED,
  OVERLAPPING,
  REGISTRATION_FULL,
} from '@/foundation/constants';
import type { RootState } from '@/foundation/store/types';

const getMarkers = (state: RootState) => state.agenda.eventMarkers;
const getEventId = (state: RootState) => state.eventData.currentEventId;
export const getRegistrationsStatus = (state: RootState) => state.agenda.isRegistrationEnabled;

type Entity = 'sessions' | 'speakers';
type MarkerType = (typeof MARKERS_TYPES)[keyof typeof MARKERS_TYPES];

/** What the person marked in the open event: ids by entity and kind of mark. */
const getMarked = createSelector([getMarkers, getEventId], (markers, eventId) => {
  // Markers of several events may lie in the store together, so those of other events are dropped
  // before any ids are collected.
  const ofEvent = markers.filter((marker) => marker.eventId === eventId);
  return (entity: Entity, markerType: MarkerType) =>
    new Set(
      ofEvent
        .filter((marker) => marker.entity === entity && marker.markerType === markerType)
        .map(({ entityId }) => entityId),
    );
});

export const getLikedSpeakers = createSelector([getMarked], (marked) =>
  marked('speakers', MARKERS_TYPES.like),
);

/**
 * Both sets are built once here, not inside the reader, which would otherwise filter the markers
 * anew for every session.
 */
const getSessionMarks = createSelector([getMarked], (marked) => ({
  liked: marked('sessions', MARKERS_TYPES.like),
  favourites: marked('sessions', MARKERS_TYPES.addToCal),
}));

type Seats = { isEnabled: boolean; tickets: TicketSeats[]; isMaxReached: boolean };

const getSeats = createSelector(
  [
    getRegistrationsStatus,
    getSelectedTicketsSeats,
    checkTicketsSessionsRegistrationsMaxLimitReached,
  ],
  (isEnabled, tickets, isMaxReached): Seats => ({ isEnabled, tickets, isMaxReached }),
);

/** Why the session's seat can't be saved. */
export function extractDisableType(
  { id, registrationFull }: Session,
  { isEnabled, tickets, isMaxReached }: Seats,
): DisableType {
  // The order of these checks decides which reason is given when several hold.
  if (!isEnabled) return false;
  // A seat that is already held comes before the limits, so a full session still gives no reason
  // to its own registrant.
  if (tickets.some(({ seats }) => seats.has(id))) return '';
  if (isMaxReached) return MAX_LIMIT_REACHED;
  if (registrationFull) return REGISTRATION_FULL;
  // One ticket without an overlap is enough: with two tickets of which one overlaps, the result is
  // ''. With no tickets, every() holds and OVERLAPPING comes out; hasTickets tells that case
  // apart.
  return tickets.every(({ overlapping }) => overlapping.has(id)) ? OVERLAPPING : '';
}

/** Tells what a session is to the person. */
export const getOwnPartReader = createSelector(
  [getSessionMarks, getSeats],
  ({ liked, favourites }, seats) =>
    (session: Session): OwnPart => ({
      isLikedByUser: liked.has(session.id),
      isAddedToSchedule: favourites.has(session.id),
      isRegistered: seats.tickets.some((ticket) => ticket.seats.has(session.id)),
      isRegistrable:
        seats.isEnabled && seats.tickets.some(({ registrable }) => registrable.has(session.id)),
      disableType: extractDisableType(session, seats),
      hasTickets: seats.tickets.length > 0,
    }),
);
