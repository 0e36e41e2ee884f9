import type { Poll, PollQuestion } from '@/api/records/polls';
import { isJoinedAnyCommunitySelector } from '@/community/memberSelectors';
import { getPollStatus, type PollStatus, pollStatuses } from '@/engagement/pollStatus';
import { NO_PROGRESS } from '@/engagement/slices/polls';
import type { DecoratedPoll, PollVotes } from '@/engagement/types';
import type { RootState } from '@/foundation/store/types';

const isSameStatus = (one: PollStatus, other: PollStatus) =>
  one.buttonText === other.buttonText && one.joinCommunity === other.joinCommunity;

/**
 * Adds to each poll what the person can do about it at this moment. As long as that stays the same,
 * so does the list: a screen may ask as often as it likes.
 */
function createDecoration(order = (polls: DecoratedPoll[]) => polls) {
  let last: { polls: Poll[]; all: DecoratedPoll[]; ordered: DecoratedPoll[] } | undefined;
  return (polls: Poll[], isCommunityEnabled: boolean, isJoined: boolean) => {
    const all = polls.map((poll, index): DecoratedPoll => {
      const pollStatus = getPollStatus(poll, isCommunityEnabled, isJoined);
      const before = last?.polls === polls ? last.all[index] : undefined;
      const isSame =
        before?.isJoined === isJoined &&
        before.isCommunityEnabled === isCommunityEnabled &&
        isSameStatus(before.pollStatus, pollStatus);
      return isSame ? before : { ...poll, isJoined, isCommunityEnabled, pollStatus };
    });
    const hasChanged =
      last?.polls !== polls || all.some((poll, index) => poll !== last?.all[index]);
    if (!last || hasChanged) last = { polls, all, ordered: order(all) };
    return last.ordered;
  };
}

const decorateEventPolls = createDecoration();
const NONE: Poll[] = [];

/** The open event's polls, in the server's order. */
export const getPollsSelector = (state: RootState) =>
  decorateEventPolls(
    state.polls.polls ?? NONE,
    state.eventData.isCommunityEnabled,
    isJoinedAnyCommunitySelector(state),
  );

const { vote, results, closed } = pollStatuses;

/** First what can be answered, then what can be read. */
const decorateSessionPolls = createDecoration((polls) =>
  [vote, results, closed].flatMap((action) =>
    polls.filter(({ pollStatus }) => pollStatus.action === action),
  ),
);

/** The polls of the session that was opened last. */
export const getSessionPollsSelector = (state: RootState) =>
  decorateSessionPolls(
    state.polls.sessionPolls,
    state.eventData.isCommunityEnabled,
    isJoinedAnyCommunitySelector(state),
  );

const getProgress = ({ polls: { currentPoll, pollsVotes } }: RootState) =>
  (currentPoll && pollsVotes[currentPoll.id]) || NO_PROGRESS;

/** The question at which the person is. */
export const currentIndexSelector = (state: RootState) => getProgress(state).currentIndex;
export const votesSelector = (state: RootState) => getProgress(state).votes;

/** What was answered to the question in that place, unless the organiser has put another one there. */
export const answerTo = ({ id }: PollQuestion, vote: PollVotes[number]) =>
  vote?.questionId === id ? vote : undefined;
