/*
 * Keeps what somebody types for a session as a draft and sends it under an id that outlives a
 * failure. Sending marks the draft in the store, posts it, then records the outcome in the store
 * before telling it to whoever watches. A failed draft keeps its id, so the same words sent again
 * are the same question.
 */
import { postQuestion } from '@/api/endpoints/questions';
import type { Question } from '@/api/records/questions';
import { onError } from '@/foundation/errors/onError';
import {
  KEEP_QUESTION_DRAFT,
  SUBMIT_QUESTION_OFFLINE,
  SUBMIT_QUESTION_ONLINE,
  SUBMIT_QUESTION_START,
} from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';
import { randomId } from '@/foundation/utilities/randomId';
import { tell, tellFailure } from '@/qnaModule/services/watch';
import type { QnaSession } from '@/qnaModule/slices/questions';

/** Other words are another question. */
export const keepQuestionDraft = (
  sessionId: number,
  { text, anonymous }: { text: string; anonymous: boolean },
): StoreAction => ({
  type: KEEP_QUESTION_DRAFT,
  payload: { sessionId, draft: text || anonymous ? { text, anonymous } : undefined },
});

/** Sends what was typed for a session. It is let go when the server has it. */
export const submitQuestion =
  (session: QnaSession): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { sessionId } = session;
    const { drafts, isSending } = getState().questionDrafts;
    const draft = drafts[sessionId];
    // There is one isSending for all sessions, so a second press, here or in another session, does
    // nothing. Nothing is awaited between this check and the dispatch that sets it, so two quick
    // presses can't both pass.
    if (!draft || isSending) return;
    const id = draft.sentAs ?? randomId();
    // Has to come before the request: if the answer is lost, the id is already in the draft for
    // the next try.
    dispatch({ type: SUBMIT_QUESTION_START, payload: { sessionId, id } });

    let question: Question;
    try {
      // The draft may say anonymous where the session doesn't allow it. Then false is sent.
      const anonymous = draft.anonymous && session.allowAnonymous;
      question = await postQuestion(session, { id, text: draft.text.trim(), anonymous });
    } catch (error) {
      onError({ error });
      // Also clears isSending, without which no later question could be sent.
      dispatch({ type: SUBMIT_QUESTION_OFFLINE, payload: { sessionId } });
      tellFailure(sessionId, error);
      return;
    }
    dispatch({ type: SUBMIT_QUESTION_ONLINE, payload: { sessionId, question } });
    tell(sessionId, question.status === 'waiting' ? 'sent' : 'posted');
  };
