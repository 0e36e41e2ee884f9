/*
 * Lets the guests of a session put questions to the stage and vote on them. The handlers all go
 * through `openSession` first, which either throws or gives the session record, and then shape
 * what they return for the caller with `questionFor`. Sorting works on filtered copies, so the
 * stored order stays.
 */
import { Answer, notFound } from '../http/answer';
import type { Call } from '../http/call';
import { group, type Routes } from '../http/routes';
import { ask, type NewQuestion, questionFor, vote, votesFor } from '../services/questions';
import type { SessionQuestion, SessionRecord } from '../world/types';

const hasSeat = ({ world, me }: Call, { session }: SessionRecord) =>
  Object.values(world.tickets).some(
    ({ ticket, seats }) => ticket.personId === me && seats.includes(session.id),
  );

/** The session, for who may take part in it. */
function openSession(call: Call): SessionRecord {
  const { event, eventId, session: record, token, me } = call;
  const isGuest = token.groupId === event.groupId && event.attendees.includes(me);
  // The token must belong to the event's group and the person must attend. A session with
  // registration also wants a seat on the person's own ticket. This comes first, so an outsider
  // gets the 403 even where questions are switched off.
  if (!isGuest || (record.session.registration && !hasSeat(call, record))) {
    throw new Answer(403, { error: 'not in this session' });
  }
  // A session reached through another event's path counts as not found.
  if (record.eventId !== eventId || !record.session.qna.enable) {
    throw notFound(`place for questions in session ${record.session.id}`);
  }
  return record;
}

const byTime = (one: SessionQuestion, other: SessionQuestion) => other.created - one.created;
/**
 * Equal votes give 0, which is falsy, so the newer question goes first. Votes of 3, 5 and 3 at
 * times 10, 20 and 30 come out as 20, 30, 10.
 */
const byVotes = (one: SessionQuestion, other: SessionQuestion) =>
  votesFor(other) - votesFor(one) || byTime(one, other);

const voteAs = (isFor: boolean) =>
  group((call) => questionFor(call, vote(openSession(call), call.me, call.params.question, isFor)));

/**
 * The keys below keep a single space between method and path, since the path list splits them
 * there.
 */
const QUESTIONS = '/api/v2/qna/events/:event/sessions/:session';

/** What people ask the stage. */
export const questions: Routes = {
  [`GET ${QUESTIONS}`]: group((call) => openSession(call).questionRules),

  [`GET ${QUESTIONS}/questions/mine`]: group((call) =>
    openSession(call)
      .questions.filter(({ personId }) => personId === call.me)
      .sort(byTime)
      .map((question) => questionFor(call, question)),
  ),

  [`GET ${QUESTIONS}/questions`]: group((call) =>
    openSession(call)
      .questions.filter(({ status }) => status === 'posted')
      .sort(call.query.get('sort') === 'votes' ? byVotes : byTime)
      .slice(0, Number(call.query.get('count') ?? Number.POSITIVE_INFINITY))
      .map((question) => questionFor(call, question)),
  ),

  [`POST ${QUESTIONS}/questions`]: group<NewQuestion>((call) =>
    questionFor(call, ask(call.world, openSession(call), call.me, call.body)),
  ),

  [`PUT ${QUESTIONS}/questions/:question/vote`]: voteAs(true),
  [`DELETE ${QUESTIONS}/questions/:question/vote`]: voteAs(false),
};
