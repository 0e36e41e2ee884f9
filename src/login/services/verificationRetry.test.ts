/*
 * Runs the retry on fake timers and checks how often it asks, and that a stop keeps a late answer
 * from leading anywhere.
 */
import { navigation } from 'tests/onScreen';
import { askForGrant } from '@/api/credentials';
import { goToMyEvents } from '@/events/actions';
import { retryVerification, stopVerificationRetry } from '@/login/services/verificationRetry';

jest.mock('@/api/credentials', () => ({
  askForGrant: jest.fn(),
  signInAs: jest.fn(),
}));

/** Milliseconds. The third answer, at 810, is the first good one. */
const ANSWERING = 50;
/**
 * Questions go out at 0, 350 and 760, as the pauses of 300 and 360 start when a refusal arrives.
 * The answers come at 50, 400 and 810.
 */
const CONFIRMED = 700;

// A stop at 500 clears the timer for the third question. At 780 that question is already out, so
// its good answer must be dropped by the changed round.
test.each([
  { when: 'never', stoppedAt: undefined, attempts: 3, isIn: true },
  { when: 'between two questions', stoppedAt: 500, attempts: 2, isIn: false },
  { when: 'with the answer on its way', stoppedAt: 780, attempts: 3, isIn: false },
])('asks until the mail is confirmed; stopped $when', async ({ stoppedAt, attempts, isIn }) => {
  jest.useFakeTimers();
  const start = Date.now();
  const answer = (resolve: (tokens: never) => void, reject: (failure: unknown) => void) =>
    Date.now() - start > CONFIRMED ? resolve({ access_token: 'a' } as never) : reject(401);
  const ask = jest
    .mocked(askForGrant)
    .mockReset()
    .mockImplementation(
      () => new Promise((...outcome) => setTimeout(() => answer(...outcome), ANSWERING)),
    );
  const dispatch = jest.fn();

  retryVerification(navigation, 'anna@example.com')(dispatch, jest.fn());
  if (stoppedAt) setTimeout(stopVerificationRetry, stoppedAt);
  // The async variant lets promises settle between timers; the next timer is set only after a
  // refusal has been handled.
  await jest.advanceTimersByTimeAsync(2000);

  expect(ask).toHaveBeenCalledTimes(attempts);
  expect(dispatch.mock.lastCall).toEqual(isIn ? [goToMyEvents(navigation)] : undefined);
  jest.useRealTimers();
});
