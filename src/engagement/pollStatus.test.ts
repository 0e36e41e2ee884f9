import { getPollStatus } from '@/engagement/pollStatus';

const NOW = Date.parse('2024-03-05T15:00Z');
const [EARLIER, LATER] = [NOW - 1, NOW + 1];

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});

afterEach(() => {
  jest.useRealTimers();
});

test.each([
  { poll: {}, button: 'Completed', action: 'closed' },
  { poll: { startMethod: 'manual', voted: true }, button: 'Not Active', action: 'closed' },
  { poll: { startTimestamp: LATER }, button: 'Not Active', action: 'closed' },
  { poll: { endTimestamp: EARLIER }, button: 'Poll Ended', action: 'closed' },
  { poll: { endTimestamp: EARLIER, showResults: true }, button: 'View Results', action: 'results' },
  { poll: { startMethod: 'manual', startTimestamp: EARLIER }, button: 'Take Poll', action: 'vote' },
  { poll: { endTimestamp: LATER, showResults: true }, button: 'Take Poll', action: 'vote' },
  { poll: { voted: true, showResults: true }, button: 'View Results', action: 'results' },
  { poll: { voted: true }, button: 'Completed', action: 'closed' },
  { poll: { endTimestamp: NOW, showResults: true }, button: 'Completed', action: 'closed' },
])('$poll shows "$button"', ({ poll, button, action }) => {
  expect(getPollStatus(poll)).toMatchObject({
    buttonText: button,
    action,
    buttonDisabled: action === 'closed',
  });
});

describe('a poll for members of the community', () => {
  const poll = { privatePoll: true };

  test.each([
    { isCommunityEnabled: true, isJoined: false, disabled: true, asksToJoin: true },
    { isCommunityEnabled: true, isJoined: true, disabled: false, asksToJoin: false },
    // nobody can join what is switched off
    { isCommunityEnabled: false, isJoined: false, disabled: true, asksToJoin: false },
  ])('community $isCommunityEnabled, joined $isJoined', (given) => {
    const status = getPollStatus(poll, given.isCommunityEnabled, given.isJoined);
    expect(status).toMatchObject({
      buttonText: 'Take Poll',
      buttonDisabled: given.disabled,
      joinCommunity: given.asksToJoin,
    });
  });

  test('once it ended, nobody is asked to join', () => {
    expect(getPollStatus({ ...poll, endTimestamp: EARLIER }, true).joinCommunity).toBeUndefined();
  });
});
