/*
 * Runs `getEventTabsData` against a local platform, with a new store for each call, and checks
 * both what it resolves with and what it leaves in `eventData`. Without tabs the result is false
 * either way; `isLoadError` tells a failed call from a case where there was nothing to fetch.
 */
import { localPlatform } from 'tests/localPlatform';
import { setConnected } from 'tests/platform/network';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getEventTabsData } from '@/api/eventTabs';

const platform = localPlatform();
signedIn(platform);
const EVENT = 77;

async function refresh(eventId: number) {
  const store = storeWith({ eventData: { event: { id: eventId, name: 'Longwave' } } });
  const tabs = await store.dispatch(getEventTabsData());
  return { ...store.getState().eventData, tabs };
}

test('the tabs of the open event are fetched anew', async () => {
  const { tabs, currentEventId } = await refresh(EVENT);
  expect(tabs).toContainEqual(expect.objectContaining({ type: 'agenda' }));
  expect(currentEventId).toBe(EVENT);
});

// `event: 0` stays 0, because the default fills in only for undefined, and the thunk then returns
// before it asks the server.
test.each([
  { why: 'no event is open', event: 0, failed: false },
  { why: 'the device is offline', isOffline: true, failed: false },
  { why: 'the server has yet to make them', answer: { status: 202 }, failed: false },
  { why: 'the call fails', answer: { status: 404 }, failed: true },
  { why: 'the answer is no list', answer: { body: '<html>' }, failed: true },
])('there are no tabs when $why', async ({ event = EVENT, isOffline, answer, failed }) => {
  setConnected(!isOffline);
  if (answer) await platform.lever('POST /_test/rules', { path: '/api/', times: 1, ...answer });
  const { tabs, isLoadError } = await refresh(event);
  // The rows share the connection state, so it is restored before the expectation, which may
  // throw.
  setConnected(true);
  expect([tabs, isLoadError]).toEqual([false, failed]);
});
