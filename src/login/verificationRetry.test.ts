/*
 * Plays the repeated asking on fake timers, once to its end and once cut short. The grant is
 * refused twice and then given.
 */
import { storeWith } from 'tests/storeWith';
import { getVerificationTokensByEmail } from '@/api/credentials';
import { retryVerification, stopVerificationRetry } from '@/login/verificationRetry';

jest.mock('@/api/credentials', () => ({
  ...jest.requireActual('@/api/credentials'),
  getVerificationTokensByEmail: jest.fn(),
}));

test.each([
  { stoppedAfter: undefined, attempts: 3, hasEntered: true },
  { stoppedAfter: 400, attempts: 2, hasEntered: false },
])('asks until the mail is confirmed or it is stopped', async (row) => {
  jest.useFakeTimers();
  // Both rows share the mock, so calls and queued answers of the first are cleared.
  const ask = jest.mocked(getVerificationTokensByEmail).mockReset();
  ask
    .mockRejectedValueOnce(401)
    .mockRejectedValueOnce(401)
    .mockResolvedValue({ access_token: 'a' });
  const navigation = { navigate: jest.fn(), canGoBack: () => false, goBack: () => {} };

  storeWith().dispatch(retryVerification(navigation, 'anna@example.com'));
  if (row.stoppedAfter) setTimeout(stopVerificationRetry, row.stoppedAfter);
  // Asks fall at 0, 300 and 660 ms, within the 670 played here. A stop at 400 leaves two.
  await jest.advanceTimersByTimeAsync(300 + 360 + 10);

  expect(ask).toHaveBeenCalledTimes(row.attempts);
  expect(navigation.navigate).toHaveBeenCalledTimes(row.hasEntered ? 1 : 0);
  jest.useRealTimers();
});
