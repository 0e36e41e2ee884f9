/*
 * Tests when the event splash comes and goes, read from showSplash in the store rather than from
 * the screen. Fake timers carry each test through periods of minutes, and blocks and videos are
 * dispatched to the same store that the component reads.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import type { Event } from '@/api/records/events';
import { EventSplash } from '@/app/overlays/EventSplash';
import { Layer } from '@/components/overlays/Layer';
import { blockEventSplash, unblockEventSplash } from '@/events/actions';

const picture = { splashScreenPhotoSet: { large: 'https://pictures.example/splash.png' } };

/**
 * The two ids of 7 have to agree, or the component would not run its timer at all.
 */
function open(event: Partial<Event>) {
  const store = storeWith({
    eventData: { event: { id: 7, name: 'Summit', ...event } },
    eventSplash: { focusedEventId: 7 },
  });
  render(
    <Provider store={store}>
      <EventSplash />
    </Provider>,
  );
  return { store, isShown: () => store.getState().eventSplash.showSplash };
}

/** Timers that start each other need their promises settled in between. */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { splashScreenInterval: undefined, splashScreenDuration: undefined, lasts: 3000, period: 360000 },
  { splashScreenInterval: 10, splashScreenDuration: 5000, lasts: 5000, period: 30000 },
])('shows at once, for $lasts ms, every $period ms', async ({ lasts, period, ...event }) => {
  const { isShown } = open({ ...picture, ...event });
  const seen: boolean[] = [];
  // Steps to either side of each change. For 3000 and 360000 the looks fall at 1, 2999, 3001,
  // 359999 and 360001 ms.
  for (const time of [1, lasts - 2, 2, period - lasts - 2, 2]) {
    await pass(time);
    seen.push(isShown());
  }
  expect(seen).toEqual([true, true, false, false, true]);
});

test('it makes way for a dialog, and comes once that has gone', async () => {
  const { store, isShown } = open({ ...picture, splashScreenInterval: 10 });
  await pass(1);
  const dialog = render(
    <Provider store={store}>
      <Layer />
    </Provider>,
  );
  expect(isShown()).toBe(false);
  // With an interval of 10 the next showing falls due at 30 seconds, while the dialog is still
  // open; it is kept until the unmount.
  await pass(31000);
  expect(isShown()).toBe(false);
  dialog.unmount();
  expect(isShown()).toBe(true);
});

test('leaving the event hides it, and an event without a picture has none', async () => {
  const { store, isShown } = open(picture);
  await pass(1);
  act(() => void store.dispatch(blockEventSplash()));
  expect(isShown()).toBe(false);
  // Longer than the usual period of 360000 ms, so a timer still running would have shown it.
  await pass(400000);
  expect(isShown()).toBe(false);

  const bare = open({});
  await pass(400000);
  expect(bare.isShown()).toBe(false);
});

test('it never comes over a video, also when the person comes back to the event', async () => {
  const { store, isShown } = open(picture);
  await pass(1);
  const setLoading = (payload: boolean) =>
    act(() => void store.dispatch({ type: 'SET_VIRTUAL_SESSION_LOADING', payload }));
  setLoading(true);
  expect(isShown()).toBe(false);
  act(() => void store.dispatch(blockEventSplash()));
  act(() => void store.dispatch(unblockEventSplash()));
  await pass(400000);
  expect(isShown()).toBe(false);

  setLoading(false);
  // The event has been greeted, so the end of the video starts a whole new period instead of a
  // showing at once.
  await pass(360001);
  expect(isShown()).toBe(true);
});
