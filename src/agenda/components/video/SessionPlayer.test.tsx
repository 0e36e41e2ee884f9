/*
 * Drives SessionPlayer through a cast connection that the test sets by hand: connecting,
 * connected, replaced by a new client, ended. What the fake client was asked to load, what the
 * cast module was asked to show and what was tracked are the results that count.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setConnection, shownByCast, tellSession } from 'tests/platform/cast';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { SessionPlayer } from '@/agenda/components/video/SessionPlayer';
import { getCurrentSession } from '@/agenda/sessionSelectors';
import type { VirtualSession } from '@/api/records/agenda';
import { trackEvent } from '@/foundation/tracking/tracking';
import { CastState } from '@/platform/cast/types';

jest.mock('@/foundation/tracking/tracking', () => ({ trackEvent: jest.fn() }));

const TALK = 'https://cdn.example/talk.mp4';
const startDate = Date.parse('2024-05-02T09:30:00.250Z');

/**
 * The session is taken back out through the selector, so that the player gets it in the form that
 * the selector gives, not as the bare record.
 */
async function play(virtualData: VirtualSession) {
  const store = storeWith({
    eventData: { event: { id: 12, name: 'Longwave' } },
    agenda: {
      agendaSessions: { sessions: [aSession({ id: 3, title: 'Tides', startDate })] },
      currentSessionId: 3,
    },
  });
  const session = getCurrentSession(store.getState());
  if (!session) throw new Error('The store lost it');
  render(
    <Provider store={store}>
      <SessionPlayer
        session={session}
        virtualUrl="https://player.example"
        virtualData={virtualData}
      />
    </Provider>,
  );
}

test('a recording goes on in the device that is connected, unless it plays there already', async () => {
  const loadMedia = jest.fn(async () => {});
  const device = { friendlyName: 'Hall 2' };
  // `getMediaStatus` reads this variable at each call, so a later assignment changes what the
  // device says it holds.
  let held: { mediaInfo: { customData: object } } | null = null;
  const client = { getMediaStatus: async () => held as never, loadMedia };

  await play({ type: 'RECORDING', recordingUrl: TALK });
  await act(async () => setConnection({ state: CastState.CONNECTING }));
  screen.getByText('Now connecting to');
  await act(async () => setConnection({ state: CastState.CONNECTED, client, device }));
  screen.getByText('Now playing on');
  screen.getByText('Hall 2');
  expect(shownByCast).toEqual(['controller']);
  expect(loadMedia.mock.calls).toEqual([
    [{ mediaInfo: expect.objectContaining({ contentUrl: TALK, contentType: 'video/mp4' }) }],
  ]);

  // The device now names the same address in its custom data. The copied client is a new object,
  // which makes the loading effect run again, yet the count of loads has to stay at 1.
  held = { mediaInfo: { customData: { contentUrl: TALK } } };
  await act(async () => setConnection({ client: { ...client } }));
  expect(loadMedia).toHaveBeenCalledTimes(1);

  // No media status was ever set, so the tracked event carries the error alone.
  tellSession('ended', 'Hall 2 was switched off');
  expect(trackEvent).toHaveBeenLastCalledWith('Google_Cast_Ended', 'GoogleCast', undefined, {
    error: 'Hall 2 was switched off',
  });
});
