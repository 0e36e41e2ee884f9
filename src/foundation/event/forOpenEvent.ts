import { networkValidator } from '@/foundation/connection/connectivity';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import type { QuestionKind, QuestionName } from '@/foundation/event/answersSlice';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, SignalType, StoreAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { isDue } from '@/foundation/utilities/isDue';

type Question = {
  /** What is asked. A newer question of this name takes the older one's place. */
  name: QuestionName;
  eventId: number;
  /** What else the answer belongs to: the text that is searched for, the page of a list. */
  about?: unknown;
  /** Gives what the answer does to the store. */
  ask: () => Promise<StoreAction | AsyncAction<unknown>>;
  failed?: SignalType;
  /** What the person hears of a refusal; nothing if left out. */
  errorType?: string;
  /** When nothing comes it is asked again for as long as this holds, or the event is open. */
  repeatWhile?: (state: RootState) => boolean;
};

type Asked = Question & {
  number: number;
  /** On this line. */
  repeats: number;
  /** How many calls are: one that hung with the last line may still answer. */
  underWay: number;
  hasFailed: boolean;
};

/** The last question of each name. The slice `answers` tells which of them are still open. */
const asked = new Map<string, Asked>();
let lastNumber = 0;

/** Screens hear of it together with the next action: nothing is drawn for it alone. */
const quietly = (action: StoreAction) => ({ ...action, meta: { RTK_autoBatch: true } });

const aboutOf = ({ about = '' }: Question) => JSON.stringify(about);

/** Nobody has left the event, signed out, asked for something else or got a newer answer since. */
function isAwaited(state: RootState, question: Asked) {
  const { name, number, eventId } = question;
  const { first, came } = state.answers.to[name] ?? { first: Number.POSITIVE_INFINITY, came: 0 };
  return number >= first && number > came && eventIdSelector(state) === eventId;
}

const attempt =
  (question: Asked): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { name, number, ask, failed, errorType } = question;
    question.underWay += 1;
    try {
      if (!(await networkValidator())) throw new Error(errors.networkError);
      const answer = await ask();
      if (!isAwaited(getState(), question)) return;
      dispatch(quietly({ type: types.ANSWER_CAME, payload: { name, number } }));
      dispatch(answer as StoreAction);
    } catch (error) {
      const isOpen = isAwaited(getState(), question);
      const isRefused = !mayComeLater(error);
      const missed = { name, number, isRefused };
      if (isOpen) dispatch(quietly({ type: types.ANSWER_MISSED, payload: missed }));
      if (isRefused) question.repeatWhile = () => false;
      else if (question.hasFailed) return; // the first time has told it
      question.hasFailed = true;
      if (isOpen) onError({ error, errorType, actionType: failed });
      else if (!isUnpublishedEvent(error)) onError({ error }); // that would close the open one
    } finally {
      question.underWay -= 1;
    }
  };

const begin =
  (question: Question, isAnew = false): AsyncAction<Promise<void>> =>
  (dispatch) => {
    const number = ++lastNumber;
    const { name } = question;
    const about = aboutOf(question);
    const latest = { ...question, number, repeats: 0, underWay: 0, hasFailed: false };
    asked.set(name, latest);
    dispatch(quietly({ type: types.ANSWER_AWAITED, payload: { name, about, number, isAnew } }));
    return dispatch(attempt(latest));
  };

/**
 * Asks the server about the open event and dispatches what it says, or the action of a failure.
 * An answer that the store no longer waits for is dropped. One that doesn't come is asked for again
 * by `askAgain`.
 */
export const forOpenEvent = (question: Question) => begin(question);

/** Whether the store still waits for an answer that may come. */
const isWanted = (state: RootState, question: Asked) =>
  isAwaited(state, question) && question.repeatWhile?.(state) !== false;

/**
 * Whoever saves something calls it once the server has it: an answer that is still on its way may be
 * older than the save and would undo it on the screen. So it no longer counts, and is asked for anew.
 */
export const outdate =
  (...kinds: QuestionKind[]): AsyncAction =>
  (dispatch, getState) => {
    for (const question of asked.values()) {
      const isOfKind = kinds.some((kind) => kind === question.name.split(' ')[0]);
      if (isOfKind && isWanted(getState(), question)) dispatch(begin(question, true));
    }
  };

/** Asks once more for what is missing; on a new line also for what was on its way when the last broke. */
export const askAgain =
  ({ isNewLine = false } = {}): AsyncAction =>
  (dispatch, getState) => {
    const state = getState();
    for (const question of asked.values()) {
      const { underWay, repeats } = question;
      if (!isWanted(state, question)) continue;
      if (underWay > 0 && !isNewLine) continue;
      question.repeats = isNewLine ? 1 : repeats + 1;
      if (isDue(question.repeats)) dispatch(attempt(question));
    }
  };
