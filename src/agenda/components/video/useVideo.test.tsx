/*
 * Runs useVideo against a real store with the requests replaced, so that each test decides when
 * the video's answer comes and whether there is a connection. The tests look at the hook's result
 * while it is mounted and at the store after it has gone, since leaving has to clean up there.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { toasts } from 'tests/onScreen';
import { setConnected } from 'tests/platform/network';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { useVideo } from '@/agenda/components/video/useVideo';
import { getCurrentSession } from '@/agenda/sessionSelectors';
import { ajaxRequest } from '@/api/requests';
import { errors } from '@/foundation/texts';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hook is rendered without a navigator, and a page out of focus would never start its video.
  useIsFocused: () => true,
}));

/**
 * Holds the resolver of the latest video request. Until there is one it does nothing, so a test
 * has to wait for `ajaxRequest` to be called before it answers.
 */
let answer = (_: object) => {};
beforeEach(() => {
  setConnected(true);
  // The token is given at once, while any other request stays open until the test calls `answer`.
  jest
    .mocked(ajaxRequest)
    .mockImplementation((({ url }: { url: string }) =>
      url.endsWith('emailAuthToken')
        ? Promise.resolve({ data: 'token' })
        : new Promise((resolve) => (answer = resolve))) as never);
});

/** A session's page while its broadcast is on. */
function open() {
  const store = storeWith({
    eventData: { currentEventId: 12, event: { id: 12, name: 'Longwave' } },
    agenda: { agendaSessions: { sessions: [aSession({ id: 3 })] }, currentSessionId: 3 },
  });
  const session = getCurrentSession(store.getState());
  if (!session) throw new Error('The store lost it');
  const page = renderHook(
    () => useVideo(session, { startsByItself: true, liveSessionIsOver: false }),
    {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  // `state` is the function itself, so each call reads the store as it is then, also after the
  // page is unmounted.
  return { page, state: store.getState };
}

test('without a connection a broadcast is tried once, and starts when there is one', async () => {
  // Has to come before the page opens, as the hook tries to start on its first effect.
  setConnected(false);
  const { page } = open();
  // Leaves real time in which a repeated try would add a second toast.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(toasts).toEqual([errors.noConnection]);
  expect(ajaxRequest).not.toHaveBeenCalled();

  // The return of the connection makes the start due again, without a press or a new mount.
  act(() => setConnected(true));
  await waitFor(() => expect(ajaxRequest).toHaveBeenCalled());
  await act(async () => answer({ data: { type: 'WEBCASTING' } }));
  await waitFor(() => expect(page.result.current.video).toMatchObject({ sessionId: 3 }));
});

test('a kind of video that nobody knew is asked for anew at the next visit', async () => {
  const { page, state } = open();
  await waitFor(() => expect(ajaxRequest).toHaveBeenCalled());
  await act(async () => answer({ data: { type: 'HOLOGRAM' } }));
  await waitFor(() => expect(page.result.current.video).toMatchObject({ sessionId: 3 }));
  // Unmounting runs the hook's cleanup, which dispatches `leaveVideo`; the store then no longer
  // ties the data to session 3.
  page.unmount();
  expect(state().agenda.virtualSessionData).toMatchObject({ sessionId: null });
});

test('a video that comes after its page was left does not lie over the next one', async () => {
  const { page, state } = open();
  await waitFor(() => expect(ajaxRequest).toHaveBeenCalled());
  // The page goes while the request is still open, so the answer below finds nobody waiting. It
  // must neither open the modal nor leave the loading mark or the splash block behind.
  page.unmount();
  await act(async () => answer({ data: { type: 'SIMULIVE' } }));
  expect(state().agenda).toMatchObject({ isVideoModalOpen: false, isVirtualSessionLoading: false });
  expect(state().eventSplash.isSplashBlocked).toBe(false);
});
