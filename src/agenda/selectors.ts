import { createSelector } from '@reduxjs/toolkit';
import type { DecoratedSession } from '@/agenda/types';
import { MARKERS_TYPES } from '@/foundation/constants';
import type { RootState } from '@/foundation/store/types';

export const getEventId = (state: RootState) => state.eventData.currentEventId;

export const getTicketsSelector = (state: RootState) => state.tickets.tickets;

/** The session that the session page shows. */
export const getCurrentSession = createSelector(
  [
    (state: RootState) => state.agenda.agendaSessions.sessions,
    (state: RootState) => state.agenda.currentSessionId,
    (state: RootState) => state.agenda.eventMarkers,
    getEventId,
  ],
  (sessions, sessionId, markers, eventId): DecoratedSession | undefined => {
    const session = sessions?.find(({ id }) => id === sessionId);
    const isFavorite = markers.some(
      (marker) =>
        marker.eventId === eventId &&
        marker.entity === 'sessions' &&
        marker.entityId === sessionId &&
        marker.markerType === MARKERS_TYPES.addToCal,
    );
    return session && { ...session, isAddedToSchedule: isFavorite };
  },
);
