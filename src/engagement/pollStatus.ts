import { polls } from '@/foundation/texts';

export const pollStatuses = { closed: 'closed', vote: 'vote', results: 'results' } as const;

/** What decides about a poll's button. */
export type PollState = {
  /** Open to members of the networking community only. */
  privatePoll?: boolean;
  /** "manual" where an organiser starts the poll by hand. */
  startMethod?: string;
  /** Milliseconds. */
  startTimestamp?: number | null;
  endTimestamp?: number | null;
  showResults?: boolean;
  voted?: boolean;
};

export type PollStatus = {
  buttonDisabled: boolean;
  buttonText: string;
  action: keyof typeof pollStatuses;
  /** The person has to join the networking community first. */
  joinCommunity?: boolean;
};

const { closed, vote, results } = pollStatuses;

export function getPollStatus(
  poll: PollState = {},
  isCommunityEnabled = false,
  isJoined = false,
): PollStatus {
  const completed = { buttonDisabled: true, buttonText: polls.completed, action: closed };
  if (Object.keys(poll).length === 0) return { ...completed, joinCommunity: false };

  const { privatePoll, startMethod, startTimestamp, endTimestamp, showResults, voted } = poll;
  const isPrivate = Boolean(privatePoll);
  const joinCommunity = isPrivate && isCommunityEnabled && !isJoined;
  const viewResults = {
    buttonDisabled: false,
    buttonText: polls.viewResults,
    action: results,
    joinCommunity,
  };
  const now = Date.now();

  const waitsForOrganiser = startMethod === 'manual' && !startTimestamp;
  if (waitsForOrganiser || (startTimestamp && now < startTimestamp)) {
    return { buttonDisabled: true, buttonText: polls.noActiveYet, action: closed, joinCommunity };
  }
  if (endTimestamp && now > endTimestamp) {
    if (showResults) return viewResults;
    return { buttonDisabled: true, buttonText: polls.pollEnded, action: closed };
  }
  if (!voted && (!endTimestamp || now < endTimestamp)) {
    return {
      buttonDisabled: isPrivate && !isJoined,
      buttonText: polls.takePoll,
      action: vote,
      joinCommunity,
    };
  }
  return voted && showResults ? viewResults : { ...completed, joinCommunity };
}
