import { fetchOwnQuestions } from '@/api/endpoints/questions';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { onError } from '@/foundation/errors/onError';
import { QUESTION_ANSWERED_BY_MODERATOR } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { qna } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { whenShown } from '@/platform/whenShown';
import { events } from '@/qnaModule/events';

/** Milliseconds between two looks. */
const PAUSE = 5000;

/** Pages that want to know. One session can be open above another. */
let watchers = 0;
let stop = () => {};

/** By session: what became of a question while its page was not there to say so. */
const untold = new Map<number, string>();

const emit = (toastType: string) => events.emit('SUBMIT_QUESTION_STATE_UPDATE', { toastType });

const isPageThere = (sessionId: number) =>
  watchers > 0 && getStore()?.getState().questions.session?.sessionId === sessionId;

/** Tells what becomes of the person's question in a session: at once, or when its page is there. */
export function tell(sessionId: number, toastType: string) {
  if (isPageThere(sessionId)) emit(toastType);
  else untold.set(sessionId, toastType);
}

/**
 * That page leads back to the question, and a restart may just be bringing it. A failure can't wait
 * for it longer, and not at all without a connection: then it has no place for questions.
 */
export function tellFailure(sessionId: number, error: unknown) {
  tell(sessionId, 'failed');
  const tellAnywhere = () => {
    if (untold.get(sessionId) === 'failed' && untold.delete(sessionId)) showToast(qna.notSent);
  };
  setTimeout(tellAnywhere, isConnectionFailure(error) ? 0 : PAUSE);
}

function tellRest(sessionId: number) {
  const toastType = untold.get(sessionId);
  untold.delete(sessionId);
  if (toastType) emit(toastType);
}

/** Asks only while a question waits for its moderator. */
async function look() {
  const store = getStore();
  if (!store) return;
  const { questions, questionDrafts } = store.getState();
  const { session } = questions;
  if (session) tellRest(session.sessionId);
  const waiting = questionDrafts.waiting.filter(
    ({ sessionId }) => sessionId === session?.sessionId,
  );
  if (!session || waiting.length === 0) return;

  const own = await fetchOwnQuestions(session);
  for (const { id } of waiting) {
    const status = own.find((question) => question.id === id)?.status;
    if (status === 'waiting') continue;
    store.dispatch({ type: QUESTION_ANSWERED_BY_MODERATOR, payload: { id } });
    if (status === 'posted') tell(session.sessionId, 'posted');
  }
}

export function startWatching() {
  watchers += 1;
  if (watchers > 1) return;
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;

  async function lookAgain() {
    await whenShown();
    if (isOver) return;
    try {
      await look();
    } catch (error) {
      if (!isConnectionFailure(error)) onError({ error }); // the next look may find one again
    }
    if (!isOver) timer = setTimeout(lookAgain, PAUSE);
  }
  stop = () => {
    isOver = true;
    clearTimeout(timer);
  };
  lookAgain();
}

export function stopWatching() {
  watchers -= 1;
  if (watchers === 0) stop();
}
