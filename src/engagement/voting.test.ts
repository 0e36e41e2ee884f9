/*
 * Runs the voting reducer on plain states, from the tap that counts at once to the values the
 * server sends.
 */
import { type VotingAction, votingReducer } from '@/engagement/voting';

test('a vote that the server refuses is taken back', () => {
  const before = { voteCount: 4, voted: false };
  const voted = votingReducer(before, { type: 'UPVOTE' });
  expect(voted).toEqual({ voteCount: 5, voted: true });
  expect(votingReducer(voted, { type: 'DOWNVOTE' })).toEqual(before);
});

// Each row starts from 4 and not voted, so the field that its action doesn't carry must come out
// unchanged.
test.each<[VotingAction, object]>([
  [
    { type: 'UPDATE_VOTE', voted: true },
    { voteCount: 4, voted: true },
  ],
  [
    { type: 'UPDATE_VOTE_COUNT', voteCount: 9 },
    { voteCount: 9, voted: false },
  ],
])('the server’s word: %j', (action, state) => {
  expect(votingReducer({ voteCount: 4, voted: false }, action)).toEqual(state);
});
