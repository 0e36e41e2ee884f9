/*
 * Holds what was typed for each session until the server has it, and the own questions that still
 * wait for a moderator. A send sets isSending and puts its id into the draft; success removes the
 * draft, failure keeps it and marks it. Typing replaces the draft as a whole, which drops the id
 * and the mark.
 */
import {
  KEEP_QUESTION_DRAFT,
  QUESTION_ANSWERED_BY_MODERATOR,
  SUBMIT_QUESTION_OFFLINE,
  SUBMIT_QUESTION_ONLINE,
  SUBMIT_QUESTION_START,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

export type QuestionDraft = {
  text: string;
  anonymous: boolean;
  /** The id under which these very words were sent. It may have arrived, though no answer came. */
  sentAs?: string;
  /**
   * Set when a send fails and cleared when the next one starts.
   */
  hasFailed?: boolean;
};

type QuestionDraftsState = {
  /** By session: what somebody typed there and hasn't got through yet. */
  drafts: Record<number, QuestionDraft>;
  /** A question is on its way. */
  isSending: boolean;
  /** Own questions that the moderator hasn't answered. */
  waiting: { id: string; sessionId: number }[];
};

const initialState: QuestionDraftsState = { drafts: {}, isSending: false, waiting: [] };

/**
 * Copies the drafts and leaves the state's own object as it was. A session without a draft is no
 * problem.
 */
const without = ({ drafts }: QuestionDraftsState, sessionId: number) => {
  const { [sessionId]: _, ...others } = drafts;
  return others;
};

/**
 * Without a draft the same drafts come back. If somebody empties the text during a send that then
 * fails, no half draft with only hasFailed appears.
 */
function change(
  state: QuestionDraftsState,
  sessionId: number,
  changes: Partial<QuestionDraft>,
): QuestionDraftsState['drafts'] {
  const draft = state.drafts[sessionId];
  return draft ? { ...state.drafts, [sessionId]: { ...draft, ...changes } } : state.drafts;
}

export function questionDraftsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): QuestionDraftsState {
  switch (type) {
    case KEEP_QUESTION_DRAFT: {
      const { sessionId, draft } = payload;
      const others = without(state, sessionId);
      return { ...state, drafts: draft ? { ...others, [sessionId]: draft } : others };
    }
    case SUBMIT_QUESTION_START: {
      const { sessionId, id } = payload;
      // A draft 'Why?' that failed under id a becomes 'Why?' with sentAs a and hasFailed false.
      const drafts = change(state, sessionId, { sentAs: id, hasFailed: false });
      return { ...state, isSending: true, drafts };
    }
    case SUBMIT_QUESTION_ONLINE: {
      const { sessionId, question } = payload;
      const waiting = state.waiting.filter(({ id }) => id !== question.id); // it may come again
      // The filter made a new array, so pushing doesn't touch the old state. With a and b waiting,
      // a coming again as waiting gives b, a; coming as posted it leaves b.
      if (question.status === 'waiting') waiting.push({ id: question.id, sessionId });
      return { drafts: without(state, sessionId), isSending: false, waiting };
    }
    case SUBMIT_QUESTION_OFFLINE: {
      // sentAs stays, as the request may have arrived after all.
      const drafts = change(state, payload.sessionId, { hasFailed: true });
      return { ...state, isSending: false, drafts };
    }
    case QUESTION_ANSWERED_BY_MODERATOR:
      // Goes for any answer, posted or not. An id that isn't in the list changes nothing in it.
      return { ...state, waiting: state.waiting.filter(({ id }) => id !== payload.id) };
    default:
      return state;
  }
}
