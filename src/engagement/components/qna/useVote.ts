import { useEffect, useReducer, useRef } from 'react';
import { votingActionsTypes as actions, type VoteState, votingReducer } from '@/engagement/voting';
import { useLatest } from '@/foundation/hooks/useLatest';
import { QnaManagerNativeModule } from '@/qnaModule/actions';
import type { QnaQuestionRecord } from '@/qnaModule/types';

/** Milliseconds in which further presses are one with the first. */
const BURST = 300;

const countOf = ({ voteCount }: QnaQuestionRecord) => Number.parseInt(voteCount ?? '', 10) || 0;

/** Takes a vote back, or gives one. */
export const toggleVote = (voted: boolean, id: string) =>
  new Promise<unknown>((resolve, reject) => {
    if (voted) QnaManagerNativeModule.downVoteQuestion(id, reject, resolve);
    else QnaManagerNativeModule.upVoteQuestion(id, reject, resolve);
  });

/** A question's votes on its card. A press counts at once, and is taken back when it is refused. */
export function useVote(question: QnaQuestionRecord): VoteState & { toggle: () => void } {
  const [state, dispatch] = useReducer(votingReducer, {
    voteCount: countOf(question),
    voted: question.isVotedByMe ?? false,
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(question);

  /** Whether the server has one. */
  const held = useRef(false);

  useEffect(() => {
    held.current = question.isVotedByMe ?? false;
    dispatch({ type: actions.UPDATE_VOTE, voted: question.isVotedByMe ?? false });
    dispatch({ type: actions.UPDATE_VOTE_COUNT, voteCount: countOf(question) });
  }, [question]);

  async function vote() {
    const [now, back] = state.voted
      ? ([actions.DOWNVOTE, actions.UPVOTE] as const)
      : ([actions.UPVOTE, actions.DOWNVOTE] as const);
    const counted = latest.current;
    const press = timer.current;
    dispatch({ type: now });
    try {
      await toggleVote(state.voted, question.id);
      held.current = !state.voted;
    } catch {
      // The module has reported why. A record that came meanwhile doesn't hold the vote, and another
      // press has taken it back.
      const isLast = latest.current === counted && timer.current === press;
      if (isLast && held.current === state.voted) dispatch({ type: back });
    }
  }

  /** A vote goes out also when its card has gone meanwhile. */
  function toggle() {
    clearTimeout(timer.current);
    timer.current = setTimeout(vote, BURST);
  }
  return { ...state, toggle };
}
