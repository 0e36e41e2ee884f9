/*
 * Tests small hooks that tell a screen about its surroundings: the connection, the room left by
 * the keyboard, whether a popup may show, and the size and address of pictures. Each test controls
 * the source that the hook listens to or reads, changes it, and looks at what the hook returns.
 * Several depend on order, such as a loss before a return or a late answer after a newer one.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Dimensions, Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { setConnected } from 'tests/platform/network';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';
import { useImageAspectRatio } from '@/foundation/hooks/useImageAspectRatio';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useModalAvailable } from '@/foundation/hooks/useModalAvailable';
import { useScreenHeightWithKeyboard } from '@/foundation/hooks/useScreenHeightWithKeyboard';
import { pictures } from '@/platform/pictures';

// Jest lifts this call above the imports, so the hooks load with the changed constant; the other
// constants stay real.
jest.mock('@/foundation/constants', () => ({
  ...jest.requireActual('@/foundation/constants'),
  IS_IOS: false,
}));

test('useIsConnected tells a loss and a return from a state that lasts', async () => {
  const { result } = renderHook(useIsConnected);
  await act(async () => {});
  // Gives the hook's result right after one change, so each call below builds on the state that
  // the previous one left.
  const after = (connected: boolean | null) => {
    act(() => setConnected(connected));
    return result.current;
  };
  expect(result.current).toEqual({
    isConnected: true,
    connectionLost: false,
    connectionBack: false,
  });
  // Null counts as not connected. Going on from null to false is therefore no second loss, and the
  // flag for it drops again.
  expect(after(null)).toMatchObject({ isConnected: false, connectionLost: true });
  expect(after(false)).toMatchObject({ isConnected: false, connectionLost: false });
  expect(after(true)).toMatchObject({ isConnected: true, connectionBack: true });
  expect(after(true)).toMatchObject({ isConnected: true, connectionBack: false });
});

test('useScreenHeightWithKeyboard leaves out keyboard and header', () => {
  // Keeps the listeners by event name so the test can call them. Removing one deletes its entry,
  // which is how the last check sees that none is left after unmounting.
  const listeners: Record<string, (event?: unknown) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners[event] = listener as () => void;
    return { remove: () => delete listeners[event] } as never;
  });
  const { height } = Dimensions.get('window');
  const screen = renderHook(useScreenHeightWithKeyboard);
  act(() => listeners.keyboardDidShow({ endCoordinates: { height: 300 } }));
  // In a window 800 high this leaves 444 with the keyboard open, and 744 once it is closed: the 56
  // comes off either way.
  expect(screen.result.current).toEqual({
    keyboardHeight: 300,
    keyboardOpened: true,
    screenHeight: height - 300 - 56,
  });
  act(() => listeners.keyboardDidHide());
  expect(screen.result.current).toMatchObject({ keyboardOpened: false, screenHeight: height - 56 });
  screen.unmount();
  expect(listeners).toEqual({});
});

// The popup's own visibility doesn't stand in its way, while any of the other three does.
test.each([
  { visible: 'the popup', popup: { showPopup: true }, isAvailable: true },
  { visible: 'the splash', splash: { showSplash: true }, isAvailable: false },
  { visible: 'the loader', loading: { showOverAppLoader: true }, isAvailable: false },
  { visible: 'the push prompt', popup: { showStayConnected: true }, isAvailable: false },
])('the popup has the screen for itself while $visible shows: $isAvailable', (row) => {
  // Everything is hidden unless the row says otherwise, so each case tests one cause alone.
  const state = {
    popup: { showPopup: false, showStayConnected: false, ...row.popup },
    eventSplash: { showSplash: false, ...row.splash },
    appLoading: { showOverAppLoader: false, ...row.loading },
  };
  const store = configureStore({ reducer: (kept = state) => kept });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useModalAvailable('popup'), { wrapper });
  expect(result.current).toBe(row.isAvailable);
});

test('useImageAspectRatio waits for the size of the picture that is shown', async () => {
  // Holds the resolver for each address, which lets the test answer the requests in the order it
  // likes.
  const answers: Record<string, (size: { width: number; height: number }) => void> = {};
  jest.spyOn(pictures, 'measure').mockImplementation(
    (url) =>
      new Promise((resolve) => {
        answers[url] = resolve;
      }),
  );
  const { result, rerender } = renderHook((url: string) => useImageAspectRatio(url, 100), {
    initialProps: 'first',
  });
  // No size has come yet, so this is the value for a given 100 before measuring.
  expect(result.current).toBe(200);
  rerender('second');
  await act(async () => answers.second({ width: 400, height: 200 }));
  // The first picture answers last. Its size would give 900, but the second one is shown: 100 *
  // 200 / 400 = 50 has to stay.
  await act(async () => answers.first({ width: 100, height: 900 }));
  expect(result.current).toBe(50);
});

const hosted = (options: string) => `https://images.example/upload/${options}/face`;
// A size of 390.4 is rounded up to 391 and replaces both measures, while format and quality become
// fixed. Without a size, or with an address of another form, the address comes back unchanged.
test.each([
  {
    url: hosted('fl_any_format,f_auto,q_auto:best,w_270,h_270'),
    size: 390.4,
    gives: hosted('f_jpg,q_100,w_391,h_391'),
  },
  { url: hosted('w_270,h_270'), size: undefined, gives: hosted('w_270,h_270') },
  { url: 'https://example.com/face.png', size: 100, gives: 'https://example.com/face.png' },
])('at size $size, $url is asked for as $gives', ({ url, size, gives }) => {
  expect(renderHook(() => useHighQualityImageUrl(url, size)).result.current).toBe(gives);
});
