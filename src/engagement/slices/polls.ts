import type { Poll } from '@/engagement/types';
import { CLEAR_EVENT_DATA_ON_CHANGE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type PollsState = {
  isFirstLoad: boolean;
  isRefresh: boolean;
  isLoadingResults: boolean;
  polls: Poll[];
  /** Of the session that was opened last. */
  sessionPolls: Poll[];
  results: unknown[];
  isSubmitting: boolean;
  currentPoll: Poll | null;
  /** By poll: how far the person has answered it. */
  pollsVotes: Record<string, { currentIndex: number; votes: unknown[] }>;
};

const initialState: PollsState = {
  isFirstLoad: false,
  isRefresh: false,
  isLoadingResults: false,
  polls: [],
  sessionPolls: [],
  results: [],
  isSubmitting: false,
  currentPoll: null,
  pollsVotes: {},
};

export const pollsReducer = (state = initialState, { type }: StoreAction): PollsState =>
  type === CLEAR_EVENT_DATA_ON_CHANGE
    ? { ...state, polls: [], sessionPolls: [], results: [] }
    : state;
