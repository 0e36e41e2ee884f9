import {
  combineReducers,
  configureStore,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { contexts, setFlags, silenceFlags } from 'tests/platform/featureFlags';
import {
  featureFlagKeys,
  getFeatureFlag,
  getFeatureFlagFromStore,
  useFeatureFlag,
} from '@/foundation/flags/featureFlags';
import { LaunchDarklyProviderWithContext } from '@/foundation/flags/LaunchDarklyProviderWithContext';
import type { FlagValues } from '@/foundation/flags/registry';
import { featuresFlagsReducer } from '@/foundation/flags/slice';
import type { RootState } from '@/foundation/store/types';

const { hasMatchmakingEnabled, mobileUpcomingSessionCardAutoScroll, partnersTags } =
  featureFlagKeys;

/**
 * Without stored flags the real reducer fills in its initial state, which holds each flag's
 * default.
 */
const aStore = (featuresFlags?: FlagValues) =>
  configureStore({
    preloadedState: { featuresFlags },
    reducer: combineReducers({
      featuresFlags: featuresFlagsReducer as Reducer<FlagValues>,
      // There is no account id here, so the context carries '0' for it.
      eventGroupConfig: () => ({ eventGroupId: 7 }),
      eventData: (state = { event: { id: 0 } }, { type, id }: UnknownAction) =>
        type === 'event entered' ? { event: { id } } : state,
    }),
  });

/** What the screen reads. */
const seen: Record<string, unknown> = {};

function Screen() {
  seen.matchmaking = useFeatureFlag(hasMatchmakingEnabled);
  seen.scrolls = useFeatureFlag(mobileUpcomingSessionCardAutoScroll);
  // The registry has this flag off; passing true shows which of the two defaults wins.
  seen.tags = useFeatureFlag(partnersTags, true);
  return null;
}

async function start(stored?: FlagValues) {
  const store = aStore(stored);
  const app = (
    <Provider store={store}>
      <LaunchDarklyProviderWithContext>
        <Screen />
      </LaunchDarklyProviderWithContext>
    </Provider>
  );
  const { unmount } = render(app);
  // A copy is needed, since later renders write into the same object.
  const before = { ...seen };
  // Lets the promises of starting and identifying settle, so that the answer reaches both screen
  // and store.
  await act(async () => {});
  const fromStore = (key: typeof hasMatchmakingEnabled | typeof partnersTags) =>
    getFeatureFlagFromStore(store.getState() as unknown as RootState, key);
  return { store, before, fromStore, unmount };
}

beforeEach(() => {
  contexts.length = 0;
  setFlags({ [hasMatchmakingEnabled]: true, [mobileUpcomingSessionCardAutoScroll]: false });
});

test('flags have their defaults until the service answers, and then its values', async () => {
  const { before, fromStore, unmount } = await start();
  // Stored values that equal their default are not held. Otherwise the stored false for the tags
  // would win over the true that the screen passes.
  expect(before).toEqual({ matchmaking: false, scrolls: true, tags: true });
  // The tags were not set for the service, so their registry default comes back as a value, and
  // false wins over the screen's true.
  expect(seen).toEqual({ matchmaking: true, scrolls: false, tags: false });
  expect(fromStore(hasMatchmakingEnabled)).toBe(true);
  // Off is a value too.
  expect(getFeatureFlag(mobileUpcomingSessionCardAutoScroll)).toBe(false);

  await act(async () => setFlags({ [hasMatchmakingEnabled]: false }));
  expect(seen.matchmaking).toBe(false);
  expect(fromStore(hasMatchmakingEnabled)).toBe(false);
  // Unmounting closes the client, which is kept at module level: left there, it would stop the
  // next test from starting its own.
  unmount();
});

test('the flags of the last run hold until the service answers', async () => {
  silenceFlags();
  const { before, fromStore, unmount } = await start({ [hasMatchmakingEnabled]: true });
  // With the service silent, the stored true holds both in the first render and after the promises
  // have settled.
  expect([before.matchmaking, seen.matchmaking]).toEqual([true, true]);
  expect(fromStore(hasMatchmakingEnabled)).toBe(true);

  await act(async () => setFlags({})); // the service knows that flag no more
  // An evaluation covers every key, so the default replaces the stored true here and in the store.
  expect(seen.matchmaking).toBe(false);
  expect(fromStore(hasMatchmakingEnabled)).toBe(false);
  unmount();
});

test('the service is asked anew for another event, and only then', async () => {
  const { store, unmount } = await start();
  await act(async () => void store.dispatch({ type: 'event entered', id: 77 }));
  // This makes a new event object with the same id. The context depends on the id alone, so no
  // third request follows.
  await act(async () => void store.dispatch({ type: 'event entered', id: 77 }));
  const anybody = { kind: 'user', key: 'TARVOLO', namespace: 'prod', groupId: '7', accountId: '0' };
  expect(contexts).toEqual([
    { ...anybody, eventId: '0' },
    { ...anybody, eventId: '77' },
  ]);
  unmount();
});
