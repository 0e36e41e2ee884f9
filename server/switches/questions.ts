/*
 * Asks questions in a session as other people and decides on them as the moderator. A question
 * goes straight into the list of its session, and approving or rejecting it later changes only its
 * status.
 */
import { randomUUID } from 'node:crypto';
import { find, need, notFound } from '../http/answer';
import { open, type Routes } from '../http/routes';
import { personNamed } from '../services/people';
import { questionById, votesFor } from '../services/questions';
import type { SessionQuestion } from '../world/types';

type Asked = { sessionId: number; from: number | string; text: string; anonymous?: boolean };

/**
 * The asker is left out of the answers, also when the question is not anonymous. The count comes
 * from `votesFor`, as the record keeps `votes` and `votedBy` apart.
 */
const shown = (question: SessionQuestion) => ({
  id: question.id,
  text: question.text,
  status: question.status,
  voteCount: votesFor(question),
});

/**
 * The present status is not looked at, so a rejected question can still be approved, and repeating
 * a step changes nothing.
 */
const answerAs = (status: 'posted' | 'rejected') =>
  open(({ world, params: { question: id } }) => {
    const question = questionById(world, id);
    if (!question) throw notFound(`question ${id}`);
    question.status = status;
    return shown(question);
  });

/** What others ask, and the moderator. */
export const questions: Routes = {
  'POST /_test/questions': open<Asked>(({ world, body }) => {
    need(body, 'sessionId', 'from', 'text');
    // Counts as posted from the start; a test that wants it rejected has to do that in a second
    // call.
    const question: SessionQuestion = {
      id: randomUUID(),
      personId: personNamed(world, body.from).account.id,
      text: body.text,
      created: Date.now(),
      status: 'posted',
      anonymous: body.anonymous ?? false,
      votes: 0,
      votedBy: [],
    };
    find(world.sessions, body.sessionId, 'session').questions.push(question);
    return shown(question);
  }),

  'GET /_test/questions': open(({ world, query }) =>
    find(world.sessions, query.get('sessionId'), 'session').questions.map(shown),
  ),

  'POST /_test/questions/:question/approve': answerAs('posted'),
  'POST /_test/questions/:question/reject': answerAs('rejected'),
};
