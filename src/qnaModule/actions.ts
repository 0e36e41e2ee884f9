import { onError } from '@/foundation/errors/onError';
import { rootNavigation } from '@/foundation/navigation/rootNavigation';
import { QNA_STARTED } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { events } from '@/qnaModule/events';
import type { QnaSession } from '@/qnaModule/slices/questions';
import type { QnaManager } from '@/qnaModule/types';

/** What the module tells the app. */
export const qnaManagerEvents = { addListener: events.addListener };

// A browser fetches what does the work when it is first needed.
const questions = () => import('@/qnaModule/services/questions');
const watch = () => import('@/qnaModule/services/watch');

const report = (error: unknown) => onError({ error });

/** Answers a call by one of its callbacks, once. */
async function answer<Answer>(
  work: () => Promise<Answer>,
  onFailure: (problem: unknown) => void,
  onSuccess: (answer: Answer) => void,
) {
  let result: Answer;
  try {
    result = await work();
  } catch (problem) {
    report(problem);
    onFailure(problem);
    return;
  }
  onSuccess(result);
}

/**
 * The questions of a session, behind the calls of a native module. This one asks through the app's
 * own server access and draws in its theme, so that it needs neither tokens nor colours.
 */
export const QnaManagerNativeModule: QnaManager = {
  getQnaSessionDetails: (_tokens, eventId, sessionId, ...callbacks) =>
    answer(async () => (await questions()).fetchSession({ eventId, sessionId }), ...callbacks),
  initQnaManager: (_tokens, details) =>
    getStore()?.dispatch({ type: QNA_STARTED, payload: details as QnaSession }),
  getQuestionsByCreatedTime: (count, ...callbacks) =>
    answer(async () => (await questions()).fetchLatest(count), ...callbacks),
  showQnaScreen: () => rootNavigation.navigate('QnaQuestions'),
  showQnaQuestion: (questionId) => rootNavigation.navigate('QnaQuestion', { questionId }),
  showSubmitQuestionScreen: () => rootNavigation.navigate('AskQuestion'),
  upVoteQuestion: (id, ...callbacks) =>
    answer(async () => (await questions()).vote(id, true), ...callbacks),
  downVoteQuestion: (id, ...callbacks) =>
    answer(async () => (await questions()).vote(id, false), ...callbacks),
  startPollingPostedQuestions: () => watch().then(({ startWatching }) => startWatching(), report),
  stopPolling: () => watch().then(({ stopWatching }) => stopWatching(), report),
};
