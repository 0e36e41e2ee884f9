import { act, renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';
import { playAppStates } from 'tests/appState';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { plainStore } from '@/foundation/storage/plainStore';

const MINUTES = 60000;

beforeEach(() => {
  jest.useFakeTimers();
  return plainStore.clear();
});

const fourMinutes = { backgroundTimeDuration: 4 * MINUTES };

test.each<{ after: string; away: number; calls: number }>([
  { after: '3 minutes', away: 3 * MINUTES, calls: 0 },
  { after: '5 minutes', away: 5 * MINUTES, calls: 1 },
])('with 4 minutes asked for, a return after $after calls $calls times', async (row) => {
  const enter = playAppStates();
  const callback = jest.fn();
  renderHook(() => useOnActiveAppCallback(callback, fourMinutes));

  await act(async () => enter('inactive', 'background'));
  jest.advanceTimersByTime(row.away);
  await act(async () => enter('active'));
  expect(callback).toHaveBeenCalledTimes(row.calls);
});

test('no call when the app never noted a departure', async () => {
  const enter = playAppStates('background');
  const callback = jest.fn();
  renderHook(() => useOnActiveAppCallback(callback, fourMinutes));
  await act(async () => enter('active'));
  expect(callback).not.toHaveBeenCalled();
});

test.each<{ states: AppStateStatus[]; calls: number; from?: RegExp }>([
  { states: ['background', 'active', 'active'], calls: 1 },
  { states: ['inactive', 'active'], calls: 1 },
  { states: ['inactive', 'active'], from: /background/, calls: 0 },
])('$states calls $calls times', async ({ states, from, calls }) => {
  const enter = playAppStates();
  const callback = jest.fn();
  renderHook(() => useOnActiveAppCallback(callback, { appStateRegex: from }));
  await act(async () => enter(...states));
  expect(callback).toHaveBeenCalledTimes(calls);
});

test('calls what the latest render gave, and nothing once the screen is gone', async () => {
  const enter = playAppStates();
  const [first, second] = [jest.fn(), jest.fn()];
  const screen = renderHook(
    (callback: () => void) => useOnActiveAppCallback(callback, { invokeOnMount: true }),
    { initialProps: first },
  );
  expect(first).toHaveBeenCalledTimes(1);

  screen.rerender(second);
  await act(async () => enter('background', 'active'));
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  screen.unmount();
  await act(async () => enter('background', 'active'));
  expect(second).toHaveBeenCalledTimes(1);
});
