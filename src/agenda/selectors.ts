import { createSelector } from '@reduxjs/toolkit';
import { findCurrentDay } from '@/agenda/currentDay';
import { getSessionWithAbsoluteTimes } from '@/agenda/sessionTimes';
import type { AbsoluteTimes, DecoratedSession, OwnedTicket } from '@/agenda/types';
import type { Session } from '@/api/records/agenda';
import { MARKERS_TYPES, UPCOMING_SESSION_COUNT } from '@/foundation/constants';
import { getEvent } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { parseSessionEventTime } from '@/foundation/time/sessionTimes';
import { MINUTE } from '@/foundation/time/timestamps';
import { getEventTimeZoneAbbreviation, utcStart } from '@/foundation/time/zoneTimes';
import { arrayToObj } from '@/foundation/utilities/collections';

export { extractWebcastStatus, sessionLifecycleStatuses } from '@/agenda/sessionTimes';

export const getEventId = (state: RootState) => state.eventData.currentEventId;

// Tickets

export const getTicketsSelector = (state: RootState) => state.tickets.tickets;
export const getSelectedTicketsIdsSelector = (state: RootState) => state.tickets.selectedTicketsIds;

/** The tickets whose holder filled in the registration form, with the holder's name. */
export const getEnrichedWithNameAndSelectedTicketsSelector = createSelector(
  [getTicketsSelector, getSelectedTicketsIdsSelector],
  (tickets, selectedIds): OwnedTicket[] =>
    tickets.flatMap((ticket) => {
      if (!ticket.formSubmission) return [];
      const { entities } = ticket.formSubmission;
      const answerTo = (type: string) =>
        entities.find(({ systemFieldType }) => systemFieldType === type)?.submissionValues[0] ?? '';
      return {
        ...ticket,
        ownerFirstName: answerTo('first-name'),
        ownerLastName: answerTo('last-name'),
        selected: selectedIds.includes(ticket.id),
      };
    }),
);

/** What was answered at the registration, ticket by ticket. */
export const getRegistrationsFormsSubmissions = createSelector([getTicketsSelector], (tickets) => ({
  ticketsIds: tickets.map(({ id }) => id),
  submissions: tickets.map(({ formFields }) => formFields),
}));

const WHOLE_DAY = [0, 1439];

/** Whether the agenda shows only what matches a filter. */
export const getHasActiveFilters = ({ agendaFilter: { currentFilter } }: RootState) => {
  const { time, ...chosen } = currentFilter;
  const isWholeDay = time.every((minute, index) => minute === WHOLE_DAY[index]);
  return !isWholeDay || Object.values(chosen).some((list) => list.length > 0);
};

// Sessions

const NONE: Session[] = [];
export const getRawSessions = (state: RootState) => state.agenda.agendaSessions.sessions ?? NONE;
const getAgendaSettings = (state: RootState) => state.agenda.agendaSettings;

const getLocations = createSelector([getAgendaSettings], ({ locations }) =>
  arrayToObj(locations, 'id'),
);

/** Ids of the sessions of the open event that have the person's heart. */
const getFavourites = createSelector(
  [(state: RootState) => state.agenda.eventMarkers, getEventId],
  (markers, eventId) =>
    new Set(
      markers
        .filter(
          (marker) =>
            marker.eventId === eventId &&
            marker.entity === 'sessions' &&
            marker.markerType === MARKERS_TYPES.addToCal,
        )
        .map(({ entityId }) => entityId),
    ),
);

/** Gives a session what the app knows about it. */
const getDecorator = createSelector(
  [getEvent, getLocations, getFavourites],
  (
    { timezone, startTimestamp = Date.now(), startDate = startTimestamp },
    locations,
    favourites,
  ) => {
    const eventTimeZoneAbbreviation = getEventTimeZoneAbbreviation(startDate, timezone);
    return (session: Session): DecoratedSession => {
      const place = locations[String(session.locationId)];
      const part = place?.sublocations.find(({ id }) => id === session.sublocationId);
      return {
        ...getSessionWithAbsoluteTimes(timezone, session),
        location: { location: place?.name ?? '', sublocation: part?.name ?? '' },
        isAddedToSchedule: favourites.has(session.id),
        sessionTimeObject: {
          eventTime: parseSessionEventTime(session),
          eventTimeZoneAbbreviation,
        },
      };
    };
  },
);

export const decorateSessionsSelector = createSelector(
  [getDecorator, (_: RootState, { sessions }: { sessions: Session[] }) => sessions],
  (decorate, sessions) => sessions.map(decorate),
);

/** The session that the session page shows. */
export const getCurrentSession = createSelector(
  [getRawSessions, (state: RootState) => state.agenda.currentSessionId, getDecorator],
  (sessions, sessionId, decorate) => {
    const session = sessions.find(({ id }) => id === sessionId);
    return session && decorate(session);
  },
);

// What comes next

const getToday = (state: RootState) => utcStart(Date.now(), getEvent(state).timezone);
const getMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

const getDay = createSelector(
  [getRawSessions, getAgendaSettings, getEvent, getToday],
  findCurrentDay,
);

export const isTodayBeforeAgendaSelector = createSelector([getDay], ({ isAhead }) => isAhead);

export const getTodayGeneralSessions = createSelector([getDay, getEvent], (day, { timezone }) =>
  day.sessions.map((session) => getSessionWithAbsoluteTimes(timezone, session)),
);

/** Those that the person has a seat or a heart for, as of the last answer. */
export const getTodayRegisteredSessions = createSelector([getTodayGeneralSessions], (sessions) =>
  sessions.filter(({ isRegistered, isAddedToSchedule }) => isRegistered || isAddedToSchedule),
);

const firstToEnd = (sessions: (Session & AbsoluteTimes)[], minute: number) =>
  sessions
    .filter(({ absoluteEndTime }) => (absoluteEndTime ?? 0) > minute)
    .slice(0, UPCOMING_SESSION_COUNT);

export const getTodayGeneralUpcomingSessions = createSelector(
  [getTodayGeneralSessions, getMinute],
  firstToEnd,
);
export const getTodayRegisteredUpcomingSessions = createSelector(
  [getTodayRegisteredSessions, getMinute],
  firstToEnd,
);
