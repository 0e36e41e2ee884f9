/*
 * Checks the two ways in which the app speaks of a bad connection: the validator that guards an
 * action, and the toast that waits for several lost calls. Both end in the same fake toast, whose
 * calls are counted.
 */
import { setConnected } from 'tests/platform/network';
import { storeWith } from 'tests/storeWith';
import { networkValidator } from '@/foundation/connection/connectivity';
import { showPoorConnectivityToast } from '@/foundation/connection/poorConnectivity';
import { setToastRef } from '@/foundation/toast';

const showMessage = jest.fn();
beforeEach(() => {
  showMessage.mockClear();
  setToastRef({ showMessage } as never);
});
// The faked network state outlives a test, so each one hands it back online.
afterEach(() => setConnected(true));

test.each([
  { connected: true, runs: 1, toasts: [] },
  { connected: false, runs: 0, toasts: ['No internet connection'] },
  { connected: null, runs: 0, toasts: ['No internet connection'] },
])('an action while connected is $connected', async ({ connected, runs, toasts }) => {
  setConnected(connected);
  const action = jest.fn();
  expect(await networkValidator(action)).toBe(connected);
  expect(action).toHaveBeenCalledTimes(runs);
  expect(showMessage.mock.calls.map(([message]) => message)).toEqual(toasts);
  // Without an action the validator only answers, so the number of toasts stays as it was.
  expect(await networkValidator()).toBe(connected);
  expect(showMessage).toHaveBeenCalledTimes(toasts.length);
});

test('the fifth lost call brings up the toast, then there is a quarter of an hour of quiet', () => {
  // A fixed clock lets the quiet time be crossed exactly: 14 minutes are still quiet, one more
  // makes 15.
  jest.useFakeTimers({ now: 1_750_000_000_000 });
  storeWith();
  const afterLosing = (calls: number, force?: boolean) => {
    for (let count = 0; count < calls; count += 1) showPoorConnectivityToast(force);
    return showMessage.mock.calls.length;
  };
  expect(afterLosing(4)).toBe(0);
  expect(afterLosing(1)).toBe(1);
  jest.advanceTimersByTime(14 * 60_000);
  expect(afterLosing(6)).toBe(1);
  jest.advanceTimersByTime(60_000);
  // One call is enough here, not another five; the forced one after it does not wait for the new
  // quiet time to end.
  expect(afterLosing(1)).toBe(2);
  expect(afterLosing(1, true)).toBe(3);
  jest.useRealTimers();
});
