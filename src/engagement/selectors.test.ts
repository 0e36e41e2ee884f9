import { storeWith } from 'tests/storeWith';
import { getPollsSelector } from '@/engagement/selectors';
import { featureFlagKeys } from '@/foundation/flags/featureFlags';

const { hasMatchmakingEnabled, hasMeetingsEnabled } = featureFlagKeys;

const poll = {
  id: 1,
  name: '',
  privatePoll: true,
  startMethod: '',
  showResults: false,
  voted: false,
  questions: [],
};

test.each([
  { kind: 'the classic', flags: {}, community: { isJoined: true } },
  { kind: 'the directory', flags: { [hasMeetingsEnabled]: true }, people: { isJoined: true } },
  { kind: 'a matchmaking', flags: { [hasMatchmakingEnabled]: true } },
])('who is in $kind community is not asked to join it for a poll', ({ flags, ...joined }) => {
  const store = storeWith({
    eventData: { event: { id: 77, name: 'Longwave' }, isCommunityEnabled: true },
    featuresFlags: flags,
    polls: { polls: [poll] },
    ...joined,
  });
  expect(getPollsSelector(store.getState())[0].pollStatus).toMatchObject({
    joinCommunity: false,
    buttonDisabled: false,
  });
});
