import type { DecoratedPoll, PollVotes } from '@/engagement/types';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

export {
  getEventPolls,
  getPollResults,
  getPollsAround,
  getPollsOnSession,
  submitPoll,
} from '@/engagement/services/polls';

/** Chooses what the poll's page shows. */
export const setCurrentPoll = (poll: DecoratedPoll): StoreAction => ({
  type: types.SET_CURRENT_POLL,
  payload: poll,
});

export const setCurrentIndex = (index: number): StoreAction => ({
  type: types.SET_CURRENT_POLL_INDEX,
  payload: index,
});

export const setVotes = (votes: PollVotes): StoreAction => ({
  type: types.SET_POLL_VOTES,
  payload: votes,
});
