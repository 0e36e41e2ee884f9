/*
 * Lists polls, takes votes and works out results. A record keeps its voters apart from its
 * results, so the counters and texts do not say who gave them. `count` writes the tallies that
 * `resultsOf` later turns into shares.
 */
import { Answer, need } from '../http/answer';
import type { Call } from '../http/call';
import { group, type Routes } from '../http/routes';
import type { Poll, PollResult } from '../world/records';
import type { PollRecord } from '../world/types';

type Vote = { questionId: number; answerId?: number; text?: string };

/**
 * A `sessionId` of null picks the polls that belong to the event itself.
 */
const pollsOf = ({ world, eventId, me }: Call, sessionId: number | null): Poll[] =>
  Object.values(world.polls)
    .filter((record) => record.eventId === eventId && record.sessionId === sessionId)
    .map(({ poll, voters }) => ({ ...poll, voted: voters.includes(me) }));

/**
 * A start time, where set, decides alone whether the poll has begun. Without one only a `manual`
 * poll stays shut. No end time means no end.
 */
const isOpen = ({ startMethod, startTimestamp, endTimestamp }: PollRecord['poll']) =>
  (startTimestamp ? startTimestamp <= Date.now() : startMethod !== 'manual') &&
  (!endTimestamp || endTimestamp > Date.now());

function resultsOf({ poll, resultType, results }: PollRecord): PollResult[] {
  return poll.questions.map(({ id, choices }) => {
    const { counts = {}, texts = [] } = results[id] ?? {};
    const all = Object.values(counts).reduce((sum, count) => sum + count, 0);
    const shares = choices.map((choice) => {
      // `all || 1` gives 0 instead of NaN before the first vote. Counts of 1, 1 and 1 give 33
      // each, so shares need not add up to 100.
      const share = ((counts[choice.id] ?? 0) / (all || 1)) * 100;
      return [choice.id, Math.round(share)];
    });
    return {
      id,
      resultType,
      resultsPercentage: Object.fromEntries(shares),
      results: Object.fromEntries(choices.map((choice) => [choice.id, counts[choice.id] ?? 0])),
      textResults: texts,
    };
  });
}

function count({ results }: PollRecord, { questionId, answerId, text }: Vote) {
  results[questionId] ??= { counts: {}, texts: [] };
  const { counts, texts } = results[questionId];
  // Compared with undefined so that an answer id of 0 counts too.
  if (answerId !== undefined) counts[answerId] = (counts[answerId] ?? 0) + 1;
  if (text) texts.push(text);
}

export const polls: Routes = {
  'GET /api/v2/polls/event/:event/polls': group((call) => pollsOf(call, null)),

  'GET /api/v2/polls/event/:event/polls/:session': group((call) =>
    pollsOf(call, Number(call.params.session)),
  ),

  'POST /api/v2/polls/:poll/vote': group<{ votes: Vote[] }>(({ event, poll, me, body }) => {
    need(body, 'votes');
    const isMember = event.community.members.includes(me) || event.profiles[me]?.isHidden === false;
    if (poll.poll.privatePoll && !isMember) throw new Answer(409, 'not in community');
    if (!isOpen(poll.poll)) throw new Answer(409, { message: 'This poll is closed.' });
    // A second vote gets the same reply but changes nothing. One request can carry votes on
    // several questions, since the person is noted once per poll.
    if (!poll.voters.includes(me)) {
      poll.voters.push(me);
      for (const vote of body.votes) count(poll, vote);
    }
    return {};
  }),

  'GET /api/v2/polls/:poll/results': group(({ poll }) => ({ questions: resultsOf(poll) })),
};
