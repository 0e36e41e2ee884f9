import { Answer, need, notFound } from '../http/answer';
import type { Call } from '../http/call';
import type { Question } from '../world/records';
import type { SessionQuestion, SessionRecord, World } from '../world/types';
import { authorAt } from './eventProfiles';

export type NewQuestion = { id: string; text: string; anonymous?: boolean };

/** Characters. */
const LONGEST = 5000;

export const votesFor = ({ votes, votedBy }: SessionQuestion) => votes + votedBy.length;

/** A question as somebody gets it. Who asked without their name is told to nobody. */
export function questionFor({ world, event, me }: Call, question: SessionQuestion): Question {
  const { id, text, created, status, anonymous, personId, votedBy } = question;
  const author = authorAt(event, world.people[personId]);
  return {
    ...{ id, text, created, status, anonymous },
    voteCount: votesFor(question),
    isVotedByMe: votedBy.includes(me),
    ...(!anonymous && { author }),
  };
}

export function questionById(world: World, id: string): SessionQuestion | undefined {
  for (const { questions } of Object.values(world.sessions)) {
    const found = questions.find((question) => question.id === id);
    if (found) return found;
  }
  return undefined;
}

/** The one who asks makes the id: sent again after a lost answer, it is the same question. */
export function ask(
  world: World,
  { questions, questionRules: { moderated, allowAnonymous } }: SessionRecord,
  me: number,
  asked: NewQuestion,
): SessionQuestion {
  need(asked, 'id', 'text');
  const id = String(asked.id);
  const text = String(asked.text).trim();
  const known = questionById(world, id);
  if (known && known.personId === me && questions.includes(known)) return known;
  if (known) throw new Answer(409, { message: 'This id is taken.' });
  if (!text || text.length > LONGEST) {
    throw new Answer(422, { message: `A question has 1 to ${LONGEST} characters.` });
  }
  if (asked.anonymous && !allowAnonymous) {
    throw new Answer(422, { message: 'Questions need a name here.' });
  }
  const question: SessionQuestion = {
    ...{ id, text, personId: me, created: Date.now() },
    status: moderated ? 'waiting' : 'posted',
    anonymous: Boolean(asked.anonymous),
    votes: 0,
    votedBy: [],
  };
  questions.push(question);
  return question;
}

/** One vote for each person, and for questions that everybody can see. */
export function vote({ questions }: SessionRecord, me: number, id: string, isFor: boolean) {
  const question = questions.find((one) => one.id === id && one.status === 'posted');
  if (!question) throw notFound(`question ${id}`);
  question.votedBy = question.votedBy.filter((person) => person !== me);
  if (isFor) question.votedBy.push(me);
  return question;
}
