/** A count of likes or votes, and whether the person's own is among them. */
export type VoteState = { voteCount: number; voted: boolean };

export const votingActionsTypes = {
  UPVOTE: 'UPVOTE',
  DOWNVOTE: 'DOWNVOTE',
  UPDATE_VOTE: 'UPDATE_VOTE',
  UPDATE_VOTE_COUNT: 'UPDATE_VOTE_COUNT',
} as const;

export type VotingAction =
  | { type: 'UPVOTE' | 'DOWNVOTE' }
  | { type: 'UPDATE_VOTE'; voted: boolean }
  | { type: 'UPDATE_VOTE_COUNT'; voteCount: number };

/** For `useReducer`: a tap counts at once, and the opposite action takes it back on a refusal. */
export function votingReducer(state: VoteState, action: VotingAction): VoteState {
  switch (action.type) {
    case votingActionsTypes.UPVOTE:
      return { voteCount: state.voteCount + 1, voted: true };
    case votingActionsTypes.DOWNVOTE:
      return { voteCount: state.voteCount - 1, voted: false };
    case votingActionsTypes.UPDATE_VOTE:
      return { ...state, voted: action.voted };
    case votingActionsTypes.UPDATE_VOTE_COUNT:
      return { ...state, voteCount: action.voteCount };
    default:
      return state;
  }
}
