/*
 * Keeps the polls of the event and of one session, the results of the open poll, and how far the
 * person got in each poll they opened. An action first goes through `react`, which may build a new
 * object even if nothing differs; `pollsReducer` then compares field by field and hands back the
 * old state if there is no news. `withProgress` and `withVotes` both act on `currentPoll`, so a
 * poll must be open for them to change anything.
 */
import type { Poll, PollQuestionResult } from '@/api/records/polls';
import type { DecoratedPoll, PollVotes } from '@/engagement/types';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { keepEqual } from '@/foundation/utilities/keepEqual';

type PollVoteProgress = { currentIndex: number; votes: PollVotes };

type PollsState = {
  isRefresh: boolean;
  /**
   * A fetch that starts while `results` is filled leaves this false, so a repeated fetch doesn't
   * count as loading.
   */
  isLoadingResults: boolean;
  /** Null before the first answer. */
  polls: Poll[] | null;
  /** Of the session that was opened last. */
  sessionPolls: Poll[];
  /**
   * The session whose answers are accepted; 0 before one is asked for and after the event's data
   * is cleared.
   */
  sessionPollsOf: number;
  /** Of the current poll. After a restart, the last ones show until new ones come. */
  results: PollQuestionResult[];
  isSubmitting: boolean;
  /** As it was when somebody opened it, but for a vote that counts since. */
  currentPoll: DecoratedPoll | null;
  /** By poll: how far the person has answered it. */
  pollsVotes: Record<string, PollVoteProgress>;
};

const initialState: PollsState = {
  isRefresh: false,
  isLoadingResults: false,
  polls: null,
  sessionPolls: [],
  sessionPollsOf: 0,
  results: [],
  isSubmitting: false,
  currentPoll: null,
  pollsVotes: {},
};

export const NO_PROGRESS: PollVoteProgress = { currentIndex: 0, votes: [] };

/**
 * Merges a change into the open poll's entry. With poll 1 open and no entry yet, the change `{
 * currentIndex: 1 }` gives `{ currentIndex: 1, votes: [] }`; votes that were there stay.
 */
function withProgress(state: PollsState, change: Partial<PollVoteProgress>): PollsState {
  const { currentPoll, pollsVotes } = state;
  if (!currentPoll) return state;
  const progress = { ...(pollsVotes[currentPoll.id] ?? NO_PROGRESS), ...change };
  return { ...state, pollsVotes: { ...pollsVotes, [currentPoll.id]: progress } };
}

/** Whoever has voted is not asked again: not after a restart either, nor when the answer was lost. */
function withVotes(state: PollsState, votedIn: Poll['id'][]): PollsState {
  const { currentPoll } = state;
  // Returning the same object here leaves `currentPoll` without news.
  if (!currentPoll || currentPoll.voted || !votedIn.includes(currentPoll.id)) return state;
  return { ...state, currentPoll: { ...currentPoll, voted: true } };
}

const votedOf = (polls: Poll[]) => polls.filter(({ voted }) => voted).map(({ id }) => id);

// They are asked for every few seconds: without news, nothing is drawn or written.
function react(state: PollsState, { type, payload }: StoreAction): PollsState {
  switch (type) {
    case types.GET_POLLS_START:
      return { ...state, ...payload };
    case types.GET_POLLS_ONLINE:
      // The spread touches `currentPoll` alone; the fields after it are still worked out from the
      // old state.
      return {
        ...withVotes(state, votedOf(payload)),
        polls: keepEqual(state.polls, payload),
        isRefresh: false,
      };
    case types.GET_POLLS_OFFLINE:
      return { ...state, isRefresh: false };
    case types.GET_POLLS_ON_SESSION_START:
      // Asking again for the same session keeps its list in place; another session starts with an
      // empty one.
      return payload === state.sessionPollsOf
        ? state
        : { ...state, sessionPolls: [], sessionPollsOf: payload };
    case types.GET_POLLS_ON_SESSION_ONLINE:
      // An answer for a session that has been left in the meantime is dropped.
      return payload.sessionId === state.sessionPollsOf
        ? {
            ...withVotes(state, votedOf(payload.polls)),
            sessionPolls: keepEqual(state.sessionPolls, payload.polls),
          }
        : state;
    case types.GET_POLL_RESULTS_START:
      return { ...state, isLoadingResults: state.results.length === 0 };
    case types.GET_POLL_RESULTS_ONLINE:
      return { ...state, isLoadingResults: false, results: keepEqual(state.results, payload) };
    case types.GET_POLL_RESULTS_OFFLINE:
      return { ...state, isLoadingResults: false };
    case types.SUBMIT_POLL_START:
      return { ...state, isSubmitting: true };
    case types.SUBMIT_POLL_ONLINE: {
      // The payload is the poll's id. The same poll can be in both lists, so both are marked, and
      // the open poll too.
      const mark = (poll: Poll) => (poll.id === payload ? { ...poll, voted: true } : poll);
      const [polls, sessionPolls] = [state.polls?.map(mark) ?? null, state.sessionPolls.map(mark)];
      return { ...withVotes(state, [payload]), polls, sessionPolls, isSubmitting: false };
    }
    case types.SUBMIT_POLL_OFFLINE:
      return { ...state, isSubmitting: false };
    case types.SET_CURRENT_POLL:
      // The results belong to the poll before, so they go. The empty change gives a poll opened
      // for the first time its entry and keeps an existing one as it was.
      return withProgress(
        { ...state, currentPoll: payload, isLoadingResults: false, results: [] },
        {},
      );
    case types.SET_CURRENT_POLL_INDEX:
      return withProgress(state, { currentIndex: payload });
    case types.SET_POLL_VOTES:
      return withProgress(state, { votes: payload });
    case types.CLEAR_EVENT_DATA_ON_CHANGE:
      // `pollsVotes` stays, so a half answered poll can be resumed after a change of event.
      return { ...state, polls: null, sessionPolls: [], sessionPollsOf: 0, results: [] };
    default:
      return state;
  }
}

/**
 * Compares by identity, which is why lists that arrive pass through `keepEqual` first.
 */
const hasNews = (before: PollsState, after: PollsState) =>
  (Object.keys(after) as (keyof PollsState)[]).some((field) => before[field] !== after[field]);

export function pollsReducer(state = initialState, action: StoreAction): PollsState {
  const next = react(state, action);
  return hasNews(state, next) ? next : state;
}
