/*
 * Fetches an event's agenda: sessions, settings, registration labels, ratings, speakers and
 * videos. Each function builds its path from the ids, sends the call through ajaxRequest and
 * passes the answer through read with a schema, so callers get parsed records and not raw answers.
 * Saving a rating is the one call here that changes something. No state is kept between calls.
 */
import {
  emptyAs,
  goodOnesOrNone,
  id,
  listOrNone,
  read,
  recognisedOrNone,
  withStatus,
} from '@/api/answers';
import {
  AgendaSettings,
  Rating,
  RegistrationLabels,
  Session,
  Speaker,
  VirtualSession,
} from '@/api/records/agenda';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

/** What is left out doesn't narrow the list. */
export type SessionListQuery = {
  /** Ids of tags, and of what else was chosen. */
  filters?: number[];
  locations?: number[];
  sublocations?: number[];
  speakers?: number[];
  /** Minutes of the day. */
  startTime?: number;
  endTime?: number;
  q?: string;
  shouldMatchAllFilters?: boolean;
};

/**
 * The schemas that wrap others are built once when the module loads and shared by the calls.
 */
const Sessions = recognisedOrNone(v.object({ sessions: listOrNone(Session) }));
const Speakers = goodOnesOrNone(Speaker);
const Ids = goodOnesOrNone(id);

const pathOf = (eventId: number) => `/api/v2/agenda/events/${eventId}`;
const get = (url: string) => ajaxRequest({ method: 'get', url });

/** Sessions of the event, in agenda order. */
export async function fetchSessions(eventId: number, query: SessionListQuery = {}) {
  // The query travels as the body of a POST, though the call only reads. Without a query the body
  // is an empty object, which narrows nothing.
  const url = `${pathOf(eventId)}/userSessions`;
  return read(Sessions, await ajaxRequest({ method: 'post', url, data: query })).sessions;
}

export const fetchSession = async (eventId: number, sessionId: number) =>
  read(Session, await get(`${pathOf(eventId)}/sessions/${sessionId}`));

export const fetchAgendaSettings = async (eventId: number) =>
  read(AgendaSettings, await get(`${pathOf(eventId)}/settings`));

const Labels = emptyAs({}, RegistrationLabels);
/**
 * This path lies under v1 and outside the agenda, so pathOf can't build it.
 */
export const fetchRegistrationLabels = async (eventId: number) =>
  read(Labels, await get(`/api/v1/events/${eventId}/sessionRegistrationSettings`));

const Switch = emptyAs(false, v.boolean());
/** Whether seats can be saved in the app. */
export const fetchRegistrationStatus = async (eventId: number) =>
  read(Switch, await get(`${pathOf(eventId)}/registrationAllowed?platform=app`));

/**
 * Reading and saving use this same path and differ only in the method: event 5 and session 9 give
 * /api/v2/agenda/events/5/sessions/9/rate.
 */
const ratingOf = (eventId: number, sessionId: number) =>
  `${pathOf(eventId)}/sessions/${sessionId}/rate`;

/**
 * withStatus gets the answer, with 200 as the expected status, before read parses it as a Rating.
 */
export const fetchRating = async (eventId: number, sessionId: number) =>
  read(Rating, withStatus(200, await get(ratingOf(eventId, sessionId))));

/** Gives it as it was saved. */
export async function saveRating(eventId: number, sessionId: number, data: Rating) {
  const url = ratingOf(eventId, sessionId);
  return read(Rating, withStatus(200, await ajaxRequest({ method: 'put', url, data })));
}

export const fetchSpeakers = async (eventId: number) =>
  read(Speakers, await get(`${pathOf(eventId)}/speakers`));

/** The ids of the event's speakers, as the organiser wants them listed. */
export const fetchSpeakersOrder = async (eventId: number) =>
  read(Ids, await get(`${pathOf(eventId)}/speakersInDefaultOrder?platform=app`));

const Video = emptyAs({}, VirtualSession);
/**
 * The recording lies one step below the live video, so fetchRecording appends to this path and a
 * change here moves both.
 */
const videoOf = (eventId: number, sessionId: number) =>
  `${pathOf(eventId)}/sessions/${sessionId}/virtualSession`;

export const fetchVirtualSession = async (eventId: number, sessionId: number) =>
  read(Video, await get(videoOf(eventId, sessionId)));

export const fetchRecording = async (eventId: number, sessionId: number) =>
  read(Video, await get(`${videoOf(eventId, sessionId)}/recording`));
