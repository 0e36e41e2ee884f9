import type { Question } from '@/api/records/questions';
import type { QuestionDraft } from '@/qnaModule/slices/questionDrafts';
import type { QnaSession } from '@/qnaModule/slices/questions';

/** Questions belong to the session that is named, which may no longer be the one in front. */
type OfSession<Body> = Body & { sessionId: number };

export type QnaPayloads = {
  QNA_STARTED: QnaSession;
  /** All that the person can see. */
  GET_QUESTIONS_ONLINE: OfSession<{ questions: Question[] }>;
  /** Some of them. */
  UPDATE_QUESTIONS: OfSession<{ questions: Question[] }>;

  /** Nothing to keep: the draft is gone. */
  KEEP_QUESTION_DRAFT: OfSession<{ draft?: QuestionDraft }>;
  SUBMIT_QUESTION_START: OfSession<{ id: string }>;
  SUBMIT_QUESTION_ONLINE: OfSession<{ question: Question }>;
  SUBMIT_QUESTION_OFFLINE: OfSession<object>;
  QUESTION_ANSWERED_BY_MODERATOR: { id: string };
};
