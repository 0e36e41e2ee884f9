/*
 * Renders the hook on fake timers against a server that refuses twice and then answers, and counts
 * requests, reports and what reaches the store. A lost connection and a 503 are asked again; a 404
 * settles the matter with the first request.
 */
import { act, renderHook } from '@testing-library/react-native';
import { navigation } from 'tests/onScreen';
import { storeWith } from 'tests/storeWith';
import { getForceUpdateInfo } from '@/api/endpoints/appVersion';
import { useForcedUpdate } from '@/app/startup/useForcedUpdate';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/api/endpoints/appVersion');
jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

/**
 * With `appVersion: 0` the app would be too old only if its own version were below 0, so no dialog
 * shows.
 */
const YES = { appVersion: 0, appLevelLoginTicketIdEnabled: true };

test.each([
  { meets: { message: 'Network Error' }, times: 3, hasTicketLogin: true },
  { meets: { response: { status: 503 } }, times: 3, hasTicketLogin: true },
  { meets: { response: { status: 404 } }, times: 1, hasTicketLogin: false },
])('a start that meets $meets asks $times times', async ({ meets, times, hasTicketLogin }) => {
  jest.useFakeTimers();
  const store = storeWith();
  // Drops queued refusals too: the 404 row uses up only one of its two.
  const ask = jest.mocked(getForceUpdateInfo).mockReset();
  ask
    .mockRejectedValueOnce(meets)
    .mockRejectedValueOnce(meets)
    .mockResolvedValue(YES as never);
  jest.mocked(onError).mockClear();
  const { result, unmount } = renderHook(() => useForcedUpdate(navigation));
  for (let turn = 0; turn < 5; turn++) {
    // Five times 6 seconds make 30, three times the hook's pause.
    await act(() => jest.advanceTimersByTimeAsync(6000));
  }
  expect(ask).toHaveBeenCalledTimes(times);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(store.getState().eventGroups.appLevelLoginTicketId).toBe(hasTicketLogin);
  expect(result.current.showForceUpdate).toBe(false);
  unmount();
  jest.useRealTimers();
});
