/*
 * Checks how the boundary reports a failed screen, what its fallback button does and what brings
 * the screen back. `Screen` throws for as long as the shared `isBroken` is set, and showing it
 * again takes a new attempt by the boundary, not just a change of that flag. Reports land in mocks
 * and in the shared `toasts`, both emptied before each test. The store tests run on fake timers,
 * because the boundary's pauses grow from a quarter of a second to many minutes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { logout } from '@/foundation/identity/logout';
import { sendLog } from '@/foundation/logging/clientLog';
import { GET_EVENT_CARDS_ORDER } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HOUR } from '@/foundation/time/timestamps';
import { setToastRef } from '@/foundation/toast';
import { crashReporting } from '@/platform/crashReporting';

// Jest lifts these mocks above the imports, so the boundary and its fallback get them too.
jest.mock('@/foundation/logging/clientLog', () => ({ sendLog: jest.fn() }));
// It has to return a promise: the fallback chains `catch` to the result.
jest.mock('@/foundation/identity/logout', () => ({ logout: jest.fn(async () => {}) }));

const toasts: unknown[] = [];
const failure = new Error('no such session');
let isBroken = true;

function Screen() {
  if (isBroken) throw failure;
  return <Text>Session</Text>;
}

const within = (children: ReactNode) => <Provider store={storeWith()}>{children}</Provider>;

beforeEach(() => {
  isBroken = true;
  toasts.length = 0;
  // Forgets recorded calls but keeps implementations, so `logout` still answers with a promise.
  jest.clearAllMocks();
  // React prints errors that a boundary has caught, and here they are meant to happen.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  setToastRef({ showMessage: (message) => toasts.push(message), show() {}, close() {} });
});

test('a failed screen is recorded, logged and told of once', async () => {
  render(
    within(
      <ErrorBoundaryWithNavigation injectNavigation={false} message="Oh snap">
        <Screen />
      </ErrorBoundaryWithNavigation>,
    ),
  );
  await Promise.resolve();
  expect(crashReporting.recordError).toHaveBeenCalledWith(failure, 'app_render_error');
  expect(sendLog).toHaveBeenCalledWith(
    expect.objectContaining({ msg: 'app_render_error', error: failure }),
  );
  expect(toasts).toEqual(['Oh snap']);
});

// The same choice sets label and action: with nothing to go back to, the button offers a login and
// must call `logout` alone.
test.each([
  { canGoBack: true, says: 'Go back', backs: 1, logouts: 0 },
  { canGoBack: false, says: 'Log in again', backs: 0, logouts: 1 },
])('"$says" does what it says', ({ canGoBack, says, backs, logouts }) => {
  const goBack = jest.fn();
  render(
    within(
      <ErrorBoundaryWithNavigation
        injectNavigation={false}
        navigation={{ canGoBack: () => canGoBack, goBack }}
      >
        <Screen />
      </ErrorBoundaryWithNavigation>,
    ),
  );
  fireEvent.press(screen.getByRole('button', { name: says }));
  expect(goBack).toHaveBeenCalledTimes(backs);
  expect(logout).toHaveBeenCalledTimes(logouts);
});

test('a screen that gets the focus back is tried again', () => {
  // Each call makes a new store, yet the boundary stays mounted across rerenders, since the same
  // component types stand in the same places. Its `hasError` therefore survives.
  const at = (isFocused: boolean) =>
    within(
      <ErrorBoundaryWithNavigation injectNavigation={false} isFocused={isFocused}>
        <Screen />
      </ErrorBoundaryWithNavigation>,
    );
  render(at(true));
  isBroken = false;
  // The screen could be drawn by now, but losing the focus is no reason to try. Only the change
  // from unfocused to focused is.
  screen.rerender(at(false));
  expect(screen.queryByText('Session')).toBeNull();
  screen.rerender(at(true));
  expect(screen.getByText('Session')).toBeTruthy();
});

/**
 * Throws while the list has no first card, and draws once a dispatch has brought one.
 */
const FirstCard = () => (
  <Text>{useStoreSelector(({ cardsOrder }) => cardsOrder.cardsOrder[0].name)}</Text>
);

/**
 * Asks before it throws, so an answer is on its way when the boundary falls. Each new attempt
 * mounts it afresh and asks again.
 */
function Asking({ ask }: { ask: () => void }) {
  useEffect(() => {
    ask();
    throw failure;
  }, [ask]);
  return null;
}

describe('with data from the store', () => {
  const cards = (name: string): StoreAction => ({
    type: GET_EVENT_CARDS_ORDER,
    payload: [{ name, show: true }],
  });
  const show = (store: ReturnType<typeof storeWith>, content: ReactNode) =>
    render(
      <Provider store={store}>
        <ErrorBoundaryWithNavigation injectNavigation={false} message="Oh snap">
          {content}
        </ErrorBoundaryWithNavigation>
      </Provider>,
    );
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a screen that fell gets up when fresh data has come', async () => {
    const store = storeWith();
    show(store, <FirstCard />);
    // Time alone doesn't raise the screen. It also outlasts the first pause of 250 ms, so the
    // dispatch below works at once.
    await pass(HOUR);
    expect(screen.getByRole('button', { name: 'Log in again' })).toBeTruthy();
    await act(async () => store.dispatch(cards('About')));
    expect(screen.getByText('About')).toBeTruthy();
  });

  // The same answer changes the store once: one try, one retry, then rest. With ever new answers
  // the pauses double from 250 ms, so the twelfth try comes after 250 × (2^11 − 1) ms, about 512
  // s. The next pause alone lasts another 512 s and ends beyond the 600 s that are watched.
  test.each([
    { answers: 'the same', name: () => 'About', tries: 2 },
    { answers: 'ever new', name: (count: number) => `Card ${count}`, tries: 12 },
  ])('one that asks, falls and gets $answers answers comes to rest', async ({ name, tries }) => {
    const store = storeWith();
    let asked = 0;
    const ask = () => setTimeout(() => store.dispatch(cards(name(asked++))), 100);
    show(store, <Asking ask={ask} />);
    // Goes in steps of a second because React's work is flushed as each `act` ends. In one long
    // step, a retry could not mount and set its next timer in between.
    for (let second = 0; second < 600; second++) await pass(1000);
    expect(asked).toBe(tries);
    // Later falls carry the same error text, so they are not told again.
    expect(toasts).toEqual(['Oh snap']);
  });
});
