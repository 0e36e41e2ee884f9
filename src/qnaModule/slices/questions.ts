import type { Question } from '@/api/records/questions';
import {
  GET_QUESTIONS_ONLINE,
  QNA_STARTED,
  SUBMIT_QUESTION_ONLINE,
  UPDATE_QUESTIONS,
} from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

/** A session that takes questions. */
export type QnaSession = {
  eventId: number;
  sessionId: number;
  moderated: boolean;
  allowAnonymous: boolean;
};

/** `standing`: its votes when the list came. The list keeps its order while somebody votes. */
export type ListedQuestion = Question & { standing?: number };

type QuestionsState = {
  /** The one that the module was last started for. */
  session: QnaSession | null;
  /** The latest first. */
  questions: ListedQuestion[];
};

const initialState: QuestionsState = { session: null, questions: [] };

/** What is known already stays in its place, what is new comes first. */
function merge(known: ListedQuestion[], fresh: Question[]): ListedQuestion[] {
  const byId = new Map(fresh.map((question) => [question.id, question]));
  const ids = new Set(known.map(({ id }) => id));
  return [
    ...fresh.filter(({ id }) => !ids.has(id)),
    ...known.map((question) => {
      const changed = byId.get(question.id);
      return changed ? { ...question, ...changed } : question;
    }),
  ];
}

export const questionsReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case QNA_STARTED: {
      const isSame = state.session?.sessionId === payload.sessionId;
      return { session: payload, questions: isSame ? state.questions : [] };
    }
    case GET_QUESTIONS_ONLINE: {
      if (state.session?.sessionId !== payload.sessionId) return state;
      const questions = payload.questions.map((one) => ({ ...one, standing: one.voteCount }));
      return { ...state, questions };
    }
    case UPDATE_QUESTIONS:
      if (state.session?.sessionId !== payload.sessionId) return state;
      return { ...state, questions: merge(state.questions, payload.questions) };
    case SUBMIT_QUESTION_ONLINE:
      if (state.session?.sessionId !== payload.sessionId) return state;
      return { ...state, questions: merge(state.questions, [payload.question]) };
    default:
      return state;
  }
});
