/*
 * Answers the calls about sessions, tickets, seats, markers, ratings and videos. The handlers get
 * the event, session, ticket and person already looked up, and change those records in place, so
 * later calls see the change. Sessions are shared by everybody; ownView adds the caller's
 * registration and schedule on the way out, from the seats on tickets and the markers of the
 * person. The same markers also feed the count of likes.
 */
import { Answer, need } from '../http/answer';
import type { Call } from '../http/call';
import { group, type Routes } from '../http/routes';
import { type AgendaFilter, passes } from '../services/agenda';
import { freeSeat, registrationRule, saveSeat } from '../services/seats';
import type { Marker, Rating, Session, VideoRecord } from '../world/records';

/**
 * Fields are compared as texts, because an id may be a number in one marker and a text from the
 * path in another: 12 and '12' are the same. Other fields of a marker don't count.
 */
const isSame = (one: Marker) => (other: Marker) =>
  (['eventId', 'markerType', 'entity', 'entityId'] as const).every(
    (field) => String(one[field]) === String(other[field]),
  );

const ticketsOf = ({ world, eventId, me }: Call) =>
  Object.values(world.tickets).filter(
    ({ ticket }) => ticket.eventId === eventId && ticket.personId === me,
  );

/** Adds what is the caller's own to sessions. */
function ownView(call: Call): (session: Session) => Session {
  // A person can have more than one ticket for the event. A seat on one of them is enough to be
  // registered.
  const seats = new Set(ticketsOf(call).flatMap((ticket) => ticket.seats));
  // Ids become numbers here, since a Set would not find session 12 under '12'.
  const favourites = new Set(
    call.person.markers
      .filter(({ markerType, entity }) => markerType === 'addToCal' && entity === 'sessions')
      .map(({ entityId }) => Number(entityId)),
  );
  // A copy, so that one caller's flags never end up in the session that everybody shares.
  return (session) => ({
    ...session,
    isRegistered: seats.has(session.id),
    isAddedToSchedule: favourites.has(session.id),
  });
}

function videoOf({ world, session }: Call, kind: 'video' | 'recording'): VideoRecord {
  const video = session[kind];
  // A refusal wins even where there is a video, and its text is what the caller gets.
  if (session.videoRefusal || !video) {
    throw new Answer(400, session.videoRefusal ?? 'This session has no video.');
  }
  const page = `${world.address}/mobile_app/video_play/session/${session.session.id}`;
  // The page is only a default: it stands before the spread, so a recordingUrl in the record
  // replaces it. The token and attendeeUrl below work the same way.
  if (kind === 'recording') return { recordingUrl: page, ...video };
  if (video.type === 'NEWROW') return { token: `room-${session.session.id}`, ...video };
  const isElsewhere = ['EXTERNAL', 'VIDEO_PROVIDER'].includes(video.type);
  return isElsewhere ? { attendeeUrl: page, ...video } : video;
}

export const agenda: Routes = {
  'POST /api/v2/agenda/events/:event/userSessions': group<AgendaFilter>((call) => ({
    sessions: call.event.sessionIds
      .map((id) => call.world.sessions[id].session)
      .filter((session) => passes(session, call.body))
      .map(ownView(call)),
  })),

  'GET /api/v2/agenda/events/:event/settings': group(({ event }) => event.agenda),

  'GET /api/v1/events/:event/sessionRegistrationSettings': group(
    ({ event }) => event.registrationLabels,
  ),

  'GET /api/v2/agenda/events/:event/registrationAllowed': group(
    ({ event }) => event.registrationAllowed,
  ),

  'GET /api/v2/userProfile/tickets': group((call) => ticketsOf(call).map(({ ticket }) => ticket)),

  'GET /api/v2/agenda/events/:event/sessions/registered': group(({ ticket }) => ticket.seats),

  'GET /api/v2/agenda/events/:event/sessionRegistrationSettingsByTicketId': group(
    ({ world, ticket }) => registrationRule(world, ticket),
  ),

  'GET /api/v2/agenda/events/:event/sessions/:session': group((call) =>
    ownView(call)(call.session.session),
  ),

  'PUT /api/v2/agenda/events/:event/sessions/:session/register/:ticket': group(
    ({ world, ticket, session }) => saveSeat(world, ticket, session),
  ),

  'DELETE /api/v2/agenda/events/:event/sessions/:session/register/:ticket': group(
    ({ ticket, session }) => freeSeat(ticket, session),
  ),

  'GET /api/v2/userProfile/markers': group(({ person }) => person.markers),

  'POST /api/v2/userProfile/markers': group<Marker>(({ person, body }) => {
    // These are the fields that isSame compares, so together they are what identifies a marker.
    need(body, 'eventId', 'markerType', 'entity', 'entityId');
    // removeMarker belongs to the request and is left out of what is stored.
    const { removeMarker: _, ...marker } = body;
    // Sending a marker again leaves the first one as it is, so nobody likes a thing twice.
    if (!person.markers.some(isSame(marker))) person.markers.push(marker);
    return {};
  }),

  'DELETE /api/v2/userProfile/markers': group<Marker>(({ person, body }) => {
    const isRemoved = isSame(body);
    // Removing a marker that isn't there changes nothing and gets the same answer.
    person.markers = person.markers.filter((marker) => !isRemoved(marker));
    return {};
  }),

  'GET /api/v2/userProfile/markers/event/:event/:entity/like/:id': group(
    ({ world, event, eventId = 0, params }) => {
      // Every entity but speakers is counted as a session.
      const entity = params.entity === 'speakers' ? 'speakers' : 'sessions';
      const like = { eventId, markerType: 'like', entity, entityId: params.id } as const;
      const people = Object.values(world.people).filter((one) => one.markers.some(isSame(like)));
      // Adds the likes of people in the world to a number kept with the event: 3 people and a
      // stored 12 make 15. Each person counts once, and an id without a stored number starts from
      // 0.
      return { count: people.length + (event.likes[entity][Number(params.id)] ?? 0) };
    },
  ),

  'GET /api/v2/agenda/events/:event/sessions/:session/rate': group(
    ({ person, session }) => person.ratings[session.session.id] ?? { rate: 0, feedback: '' },
  ),

  'PUT /api/v2/agenda/events/:event/sessions/:session/rate': group<Rating>(
    ({ person, session, body: { rate, feedback = '' } }) => {
      // A new rating replaces the old one whole: without feedback in the request, earlier feedback
      // becomes empty.
      person.ratings[session.session.id] = { rate, feedback };
      return { rate, feedback };
    },
  ),

  'GET /api/v2/agenda/events/:event/sessions/:session/virtualSession': group((call) =>
    videoOf(call, 'video'),
  ),

  'GET /api/v2/agenda/events/:event/sessions/:session/virtualSession/recording': group((call) =>
    videoOf(call, 'recording'),
  ),

  /** The token for web pages is the answer's whole body. */
  'POST /api/v2/userProfile/emailAuthToken': group(
    ({ platform, token }) =>
      platform.tokens.issue('group', token.email, token.groupId).access_token,
  ),

  'GET /api/v2/agenda/events/:event/speakers': group(({ event }) => event.speakers),

  'GET /api/v2/agenda/events/:event/speakersInDefaultOrder': group(
    ({ event }) => event.speakerOrder,
  ),
};
