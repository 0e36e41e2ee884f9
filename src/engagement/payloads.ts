import type { Poll, PollQuestionResult } from '@/api/records/polls';
import type { DecoratedPoll, PollVotes } from '@/engagement/types';

export type EngagementPayloads = {
  GET_POLLS_START: { isRefresh: boolean };
  GET_POLLS_ONLINE: Poll[];
  GET_POLLS_OFFLINE: undefined;
  /** The session whose polls are asked for. */
  GET_POLLS_ON_SESSION_START: number;
  GET_POLLS_ON_SESSION_ONLINE: { sessionId: number; polls: Poll[] };

  SUBMIT_POLL_START: undefined;
  /** The poll in which the vote counts. */
  SUBMIT_POLL_ONLINE: Poll['id'];
  SUBMIT_POLL_OFFLINE: undefined;
  GET_POLL_RESULTS_START: undefined;
  GET_POLL_RESULTS_ONLINE: PollQuestionResult[];
  GET_POLL_RESULTS_OFFLINE: undefined;

  SET_CURRENT_POLL: DecoratedPoll;
  SET_CURRENT_POLL_INDEX: number;
  SET_POLL_VOTES: PollVotes;
};
