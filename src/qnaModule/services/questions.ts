import { isCancel } from 'axios';
import {
  fetchOwnQuestions,
  fetchQuestionRules,
  fetchQuestions,
  type QuestionPlace,
  voteForQuestion,
} from '@/api/endpoints/questions';
import { createPersonalQueues } from '@/api/endWithPerson';
import type { Question } from '@/api/records/questions';
import { GET_QUESTIONS_ONLINE, UPDATE_QUESTIONS } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { toQuestionRecord } from '@/qnaModule/selectors';
import type { QnaSession } from '@/qnaModule/slices/questions';

/** The session that the module was started for. */
export function currentSession(): QnaSession {
  const session = getStore()?.getState().questions.session;
  if (!session) throw new Error('The questions were not started for a session');
  return session;
}

const hold = (sessionId: number, questions: Question[]) =>
  getStore()?.dispatch({ type: UPDATE_QUESTIONS, payload: { sessionId, questions } });

export const fetchSession = async (place: QuestionPlace): Promise<QnaSession> => ({
  ...place,
  ...(await fetchQuestionRules(place)),
});

export async function fetchLatest(count: number) {
  const session = currentSession();
  const questions = await fetchQuestions(session, count);
  hold(session.sessionId, questions);
  return questions.map(toQuestionRecord);
}

/** Everything that the person can see: what is posted, and their own that are not. */
export async function refreshQuestions() {
  const session = currentSession();
  const [own, posted] = await Promise.all([fetchOwnQuestions(session), fetchQuestions(session)]);
  const questions = [...own.filter(({ status }) => status !== 'posted'), ...posted];
  const payload = { sessionId: session.sessionId, questions };
  getStore()?.dispatch({ type: GET_QUESTIONS_ONLINE, payload });
}

const queueOf = createPersonalQueues();
/** By question. The answer to an earlier press would show that one again. */
const lastPress = new Map<string, object>();

/** What is pressed next waits for the answer: a vote that arrives late would undo it. */
export async function vote(id: string, isFor: boolean) {
  const session = currentSession();
  const press = {};
  lastPress.set(id, press);
  let question: Question | undefined;
  try {
    question = await queueOf(id)(() => voteForQuestion(session, id, isFor));
  } catch (failure) {
    if (isCancel(failure)) throw failure;
    const held = await fetchQuestions(session).catch(() => []);
    question = held.find((one) => one.id === id && one.isVotedByMe === isFor);
    if (!question) throw failure; // else only its answer was lost
  }
  if (lastPress.get(id) === press) hold(session.sessionId, [question]);
}
