import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { decorateSession } from '@/agenda/decoration';
import { getNarrowing } from '@/agenda/filterSelectors';
import { getOwnPartReader } from '@/agenda/ownPart';
import type { AgendaEvent, DecoratedSession, OwnPart } from '@/agenda/types';
import type { Session } from '@/api/records/agenda';
import { playbackTypes } from '@/foundation/constants';
import { getEvent } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { arrayToObj } from '@/foundation/utilities/collections';

const NONE: Session[] = [];
/** All sessions of the event. */
export const getRawSessions = (state: RootState) => state.agenda.agendaSessions.sessions ?? NONE;
/** Those that match a filter and search, or else those of the moment; null until their answer is here. */
export function getAnswer(state: RootState, narrowing = getNarrowing(state)) {
  const { agendaSessions, agendaFilteredSessions: filtered } = state.agenda;
  if (!narrowing) return agendaSessions.sessions;
  return filtered.narrowing === narrowing ? filtered.sessions : null;
}
/** The same record for as long as it says the same: each refresh brings the event anew. */
export const getAgendaEvent = createSelector(
  [getEvent],
  ({ timezone, attendanceType, startTimestamp, endTimestamp }): AgendaEvent => ({
    timezone,
    attendanceType,
    startTimestamp,
    endTimestamp,
  }),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
export const getSettings = (state: RootState) => state.agenda.agendaSettings;
export const getSpeakers = (state: RootState) => state.speaker.speakers;

export const getSpeakersAsDictionarySelector = createSelector([getSpeakers], (speakers) =>
  arrayToObj(speakers, 'id'),
);

const getLocationsById = createSelector([getSettings], ({ locations }) =>
  arrayToObj(locations, 'id'),
);

/** The names of a session's tags, group by group. */
export const getAllSessionFilterTags = createSelector(
  [getSettings, (_: RootState, session: Session) => session.filters],
  (settings, filters) =>
    filters.flatMap(({ id, tags }) => {
      const group = settings.filters.find((one) => one.id === id);
      return tags.flatMap((tagId) => group?.tags.find((tag) => tag.id === tagId) ?? []);
    }),
);

const isSame = (one: OwnPart, other: OwnPart) =>
  (Object.keys(one) as (keyof OwnPart)[]).every((field) => one[field] === other[field]);

/** Keeps what it worked out: a heart costs one new record, and no times are written anew for it. */
const getDecorator = createSelector(
  [
    getAgendaEvent,
    getSettings,
    getLocationsById,
    getSpeakersAsDictionarySelector,
    getDeviceTimeZone,
  ],
  (event, settings, locations, speakers, deviceZone) => {
    const around = { event, settings, locations, speakers, deviceZone };
    const known = new WeakMap<Session, DecoratedSession>();
    return (session: Session, ownPart: OwnPart) => {
      const held = known.get(session);
      if (held && isSame(ownPart, held)) return held;
      const decorated = held ? { ...held, ...ownPart } : decorateSession(session, ownPart, around);
      known.set(session, decorated);
      return decorated;
    };
  },
);

/** Gives a session what the app knows about it: the same record until something of it changes. */
const getDecorate = createSelector(
  [getDecorator, getOwnPartReader],
  (decorate, ownPartOf) => (session: Session) => decorate(session, ownPartOf(session)),
);

export const decorateSessionsSelector = createSelector(
  [getDecorate, (_: RootState, { sessions }: { sessions: Session[] }) => sessions],
  (decorate, sessions) => sessions.map(decorate),
);

const getListedById = createSelector(
  [getRawSessions, (state: RootState) => state.agenda.agendaFilteredSessions.sessions ?? NONE],
  (all, filtered) => new Map([...all, ...filtered].map((session) => [session.id, session])),
);

/** One session of the agenda's list. */
export function getListedSession(state: RootState, sessionId: number) {
  const session = getListedById(state).get(sessionId);
  return session && getDecorate(state)(session);
}

/** The session that the session page shows, or the one with the given id. */
export function getCurrentSession(
  state: RootState,
  { sessionId = state.agenda.currentSessionId }: { sessionId?: number | null } = {},
) {
  const session = getRawSessions(state).find(({ id }) => id === sessionId);
  return session && getDecorate(state)(session);
}

/** How the current session's video plays, or that it could not be had; nothing before it is asked for. */
export function getVirtualSessionData({ agenda }: RootState) {
  const { virtualSessionData, currentSessionId } = agenda;
  return currentSessionId !== null && virtualSessionData.sessionId === currentSessionId
    ? virtualSessionData
    : undefined;
}

/** A session's video plays in the app, or is about to. */
export function isVideoPlaying({ agenda }: RootState) {
  const { virtualSessionData: video, isVirtualSessionLoading, isVideoModalOpen } = agenda;
  if (isVirtualSessionLoading) return true;
  if ('error' in video || !video.virtualUrl) return false;
  return video.playbackType !== playbackTypes.MODAL || isVideoModalOpen;
}
