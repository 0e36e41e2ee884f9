import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { getAgendaDays, indexOfDay, isTodayBeforeAgenda } from '@/agenda/agendaDays';
import { getOwnPartReader } from '@/agenda/ownPart';
import { getAgendaEvent, getAnswer, getRawSessions, getSettings } from '@/agenda/sessionSelectors';
import { getSessionWithAbsoluteTimes } from '@/agenda/sessionTimes';
import { getSelectedTicketsSeats } from '@/agenda/ticketSelectors';
import type { AbsoluteTimes, AgendaDay, ListedSession } from '@/agenda/types';
import type { Session } from '@/api/records/agenda';
import { UPCOMING_SESSION_COUNT } from '@/foundation/constants';
import { getEvent } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { MINUTE } from '@/foundation/time/timestamps';
import { utcStart } from '@/foundation/time/zoneTimes';

/** The lists that a person can choose from. */
export const listTypes = { all: 0, favourites: 1, registered: 2 } as const;
export type ListType = (typeof listTypes)[keyof typeof listTypes];

/** The stamp of the day that the event's calendar shows now. */
export const getToday = (state: RootState) => utcStart(Date.now(), getEvent(state).timezone);

// The agenda's list

/** Without an answer to the filter or search, the menu has the days of all sessions. */
export const getFilteredAgendaDaysSelector = createSelector(
  [
    getAgendaEvent,
    getSettings,
    (state: RootState, narrowing?: string) => getAnswer(state, narrowing) ?? getRawSessions(state),
  ],
  getAgendaDays,
);

export const getIndexOfToday = createSelector(
  [getFilteredAgendaDaysSelector, getToday],
  indexOfDay,
);

const NOTHING: Session[] = [];

type Choice = {
  sessionsListIndex: ListType;
  selectedIndex: number;
  /** Of `getNarrowing`; that of the moment if left out. */
  narrowing?: string;
};

const getSessionsOfDay = createSelector(
  [
    (state: RootState, { narrowing }: Choice) => getFilteredAgendaDaysSelector(state, narrowing),
    (_: RootState, { selectedIndex }: Choice) => selectedIndex,
  ],
  (days: AgendaDay[], index) => days[index]?.sessions.flatMap(({ data }) => data) ?? NOTHING,
);

const getOwnSessionsOfDay = createSelector(
  [
    getSessionsOfDay,
    getOwnPartReader,
    (_: RootState, { sessionsListIndex }: Choice) => sessionsListIndex,
  ],
  (sessions, ownPartOf, type) =>
    sessions.filter((session) => {
      const { isAddedToSchedule, isRegistered } = ownPartOf(session);
      return type === listTypes.favourites ? isAddedToSchedule : isRegistered;
    }),
);

const getListed = createSelector(
  [(sessions: Session[]) => sessions, (_: Session[], timezone?: string) => timezone],
  (sessions, timezone): ListedSession[] =>
    sessions.map((session, indexInFlatList) => {
      const { id, absoluteStartTime, absoluteEndTime } = getSessionWithAbsoluteTimes(
        timezone,
        session,
      );
      return { id, indexInFlatList, absoluteStartTime, absoluteEndTime };
    }),
);

function getSessionsOfList(state: RootState, choice: Choice) {
  if (!getAnswer(state, choice.narrowing)) return NOTHING;
  const isWhole = choice.sessionsListIndex === listTypes.all;
  return isWhole ? getSessionsOfDay(state, choice) : getOwnSessionsOfDay(state, choice);
}

/** The sessions of one day and list, in the order in which they are listed. */
export const filterSessionsByTypeAndDaySelector = (state: RootState, choice: Choice) =>
  getListed(getSessionsOfList(state, choice), getEvent(state).timezone);

// What comes next, for the event's home

const getAgendaDaysSelectorWithRawSessions = createSelector(
  [getAgendaEvent, getSettings, getRawSessions],
  getAgendaDays,
);

export const isTodayBeforeAgendaSelector = createSelector(
  [getAgendaDaysSelectorWithRawSessions, getToday],
  isTodayBeforeAgenda,
);

/** Today's sessions or, before the agenda begins, those of its first day. */
const getNextSessions = createSelector(
  [getAgendaDaysSelectorWithRawSessions, getToday],
  (days, today) => {
    const day = isTodayBeforeAgenda(days, today) ? days[0] : days[indexOfDay(days, today)];
    return day?.sessions[0]?.data ?? NOTHING;
  },
);

export const getTodayGeneralSessions = createSelector(
  [getNextSessions, getAgendaEvent],
  (sessions, { timezone }) =>
    sessions.map((session) => getSessionWithAbsoluteTimes(timezone, session)),
);

/** Those that the person has a seat or a heart for. */
export const getTodayRegisteredSessions = createSelector(
  [getTodayGeneralSessions, getOwnPartReader],
  (sessions, ownPartOf) =>
    sessions.filter((session) => {
      const { isRegistered, isAddedToSchedule } = ownPartOf(session);
      return isRegistered || isAddedToSchedule;
    }),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

/** The next few that have not ended. */
export const getUpcoming = (sessions: (Session & AbsoluteTimes)[]) =>
  sessions
    .filter(
      ({ absoluteEndTime }) => (absoluteEndTime ?? 0) > Math.floor(Date.now() / MINUTE) * MINUTE,
    )
    .slice(0, UPCOMING_SESSION_COUNT);

/** The sessions from today on in which a selected ticket has a seat, with their place's name. */
export const getRegisteredSessions = createSelector(
  [getRawSessions, getSelectedTicketsSeats, getSettings, getToday],
  (sessions, tickets, { locations }, today) =>
    sessions
      .filter(
        ({ id, startDate = 0 }) => startDate >= today && tickets.some(({ seats }) => seats.has(id)),
      )
      .map((session) => ({
        ...session,
        isRegistered: true,
        location: locations.find(({ id }) => id === session.locationId)?.name ?? '',
      })),
);
