import type { Poll, PollVote } from '@/api/records/polls';
import type { PollStatus } from '@/engagement/pollStatus';

export type { Poll };

/** A poll with what the person can do about it now. */
export type DecoratedPoll = Poll & {
  isJoined: boolean;
  isCommunityEnabled: boolean;
  pollStatus: PollStatus;
};

/** By the question's place. One that isn't answered has nothing, or null after a restart. */
export type PollVotes = (PollVote | null | undefined)[];

/** What a person does with the rating of a session. */
export type RatingChange =
  { ratingIndex: number; ratingText: string } | { cancel: true } | { save: true };
