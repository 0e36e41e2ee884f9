/*
 * Checks how queries are asked again, against a local platform and with stores from `storeWith`.
 * The first test drives `useMissingAnswers` by dropping and restoring the connection, and reads
 * from the times of the answers what was fetched anew. The other two dispatch `askQueriesAgain`
 * themselves while the platform refuses with 503, and look at the toast, the list and the number
 * of calls.
 */
import { setupListeners } from '@reduxjs/toolkit/query/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { setConnected } from 'tests/platform/network';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { askQueriesAgain } from '@/app/store/queryServices';
import { useMissingAnswers } from '@/app/useMissingAnswers';
import { setQueryArgs } from '@/community/actions';
import { usePeopleSearch } from '@/community/components/matchmaking/usePeopleSearch';
import { listenHandler } from '@/foundation/connection/listenHandler';
import { MINUTE } from '@/foundation/time/timestamps';
import { setToastRef } from '@/foundation/toast';
import { partnersApi } from '@/partners/services/partnersApi';

const platform = localPlatform();
signedIn(platform);
// Without this the clock that the first test pins would stand still for the later ones too.
afterEach(() => {
  jest.restoreAllMocks();
  setConnected(true);
});

const within =
  (store: ReturnType<typeof storeWith>) =>
  ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a new line brings what is shown up to date, and leaves what no screen shows', async () => {
  const store = storeWith();
  const stopListening = setupListeners(store.dispatch, listenHandler);
  const { getSponsors, getExhibitors } = partnersApi.endpoints;
  // Event 77 has a subscriber for its sponsors only. With `subscribe: false` its exhibitors and
  // the sponsors of 78 are cached though nobody looks at them.
  const [shown, held] = [{ eventId: 77 }, { eventId: 78 }];
  const sponsors = store.dispatch(getSponsors.initiate(shown));
  await Promise.all([
    sponsors,
    store.dispatch(getExhibitors.initiate(shown, { subscribe: false })),
    store.dispatch(getSponsors.initiate(held, { subscribe: false })),
  ]);
  const timesOf = () => [
    getSponsors.select(shown)(store.getState()).fulfilledTimeStamp,
    getExhibitors.select(shown)(store.getState()).fulfilledTimeStamp,
    getSponsors.select(held)(store.getState()).fulfilledTimeStamp,
  ];
  const before = timesOf();
  expect(before).toEqual([expect.any(Number), expect.any(Number), expect.any(Number)]);
  const { unmount } = renderHook(useMissingAnswers, { wrapper: within(store) });

  async function reconnectAfter(minutes: number) {
    // The clock stands at the first answer's time plus the minutes, so an answer fetched now bears
    // exactly `Date.now()`.
    jest.spyOn(Date, 'now').mockReturnValue(Number(before[0]) + minutes * MINUTE);
    // The loss has to come first, since the hook acts only on a change from lost to connected.
    await act(async () => setConnected(false));
    await act(async () => setConnected(true));
    await Promise.all(store.dispatch(partnersApi.util.getRunningQueriesThunk()));
  }
  await reconnectAfter(0.5);
  // After 30 seconds even the subscribed answer is left alone; after two minutes it alone is
  // fetched again.
  expect(timesOf()).toEqual(before);
  await reconnectAfter(2);
  expect(timesOf()).toEqual([Date.now(), before[1], before[2]]);

  unmount();
  stopListening();
  sponsors.unsubscribe();
});

test('a search that is refused again and again is told once, and lists nobody of the last', async () => {
  const showMessage = jest.fn();
  setToastRef({ showMessage } as never);
  const store = storeWith({ eventData: { event: { id: 121, name: 'Ferment' } } });
  const { result, unmount } = renderHook(usePeopleSearch, { wrapper: within(store) });
  // People must be listed first, or the empty list below would prove nothing.
  await waitFor(() => expect(result.current.people.length).toBeGreaterThan(1));

  await platform.lever('POST /_test/rules', { path: '/profiles/search', status: 503 });
  act(() => void store.dispatch(setQueryArgs({ query: 'ann' })));
  await waitFor(() => expect(result.current).toMatchObject({ isError: true, people: [] }));
  const { error } = result.current;
  store.dispatch(askQueriesAgain());
  // `toBe` compares identity, so another error object shows that the second refusal has arrived
  // before the toasts are counted.
  await waitFor(() => expect(result.current.error).not.toBe(error));
  expect(result.current.people).toEqual([]);
  expect(showMessage).toHaveBeenCalledTimes(1);
  unmount();
});

test('what a screen shows is asked for less and less often while it is refused', async () => {
  const store = storeWith();
  await platform.lever('POST /_test/rules', { path: '/partners', status: 503 });
  const sponsors = store.dispatch(partnersApi.endpoints.getSponsors.initiate({ eventId: 121 }));
  await sponsors;
  const ask = jest.spyOn(partnersApi.util, 'prefetch').mockReturnValue(async () => {});

  function countCalls(turns: number) {
    ask.mockClear();
    for (let turn = 0; turn < turns; turn++) store.dispatch(askQueriesAgain());
    return ask.mock.calls.length;
  }
  // Of twelve turns five are skipped. A new line ends the skipping: each of the next five turns
  // asks, and `mockClear` has already dropped the new line's own call from the count.
  expect(countCalls(12)).toBe(7);
  store.dispatch(askQueriesAgain({ isNewLine: true }));
  expect(countCalls(5)).toBe(5);
  sponsors.unsubscribe();
});
