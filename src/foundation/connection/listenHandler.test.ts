/*
 * Checks which query-layer actions listenHandler dispatches as the app state and the connection
 * change. Each action creator returns just its own type and dispatch is a push onto `told`, so the
 * order of the calls can be compared as plain strings.
 */
import type { AppStateStatus } from 'react-native';
import { playAppStates } from 'tests/appState';
import { setConnected } from 'tests/platform/network';
import { listenHandler } from '@/foundation/connection/listenHandler';

const names = ['onFocus', 'onFocusLost', 'onOnline', 'onOffline'] as const;
const actions = Object.fromEntries(names.map((type) => [type, () => ({ type })])) as Record<
  (typeof names)[number],
  () => { type: string }
>;

function listen() {
  const enter = playAppStates();
  const told: string[] = [];
  const stop = listenHandler(
    ((action: { type: string }) => told.push(action.type)) as never,
    actions,
  );
  return { enter, told, stop };
}

// A change that is no return to 'active' tells onFocusLost, so inactive and then background tell
// it twice.
test.each<{ states: AppStateStatus[]; tells: string[] }>([
  { states: ['background', 'active'], tells: ['onFocusLost', 'onFocus'] },
  {
    states: ['inactive', 'background', 'active'],
    tells: ['onFocusLost', 'onFocusLost', 'onFocus'],
  },
])('$states tells the query layer $tells', ({ states, tells }) => {
  const { enter, told } = listen();
  enter(...states);
  expect(told).toEqual(tells);
});

test('tells of the connection, at the start and at each change, until it is stopped', async () => {
  const { enter, told, stop } = listen();
  // Lets the report at the start arrive as the first onOnline; null then counts as offline.
  await Promise.resolve();
  setConnected(null);
  setConnected(true);
  expect(told).toEqual(['onOnline', 'onOffline', 'onOnline']);

  stop();
  setConnected(false);
  enter('background', 'active');
  expect(told).toHaveLength(3);
});
