import { act, renderHook } from '@testing-library/react-native';
import { playAppStates } from 'tests/appState';
import { onError } from '@/foundation/errors/onError';
import { useDebounce } from '@/foundation/hooks/useDebounce';
import { useInterval } from '@/foundation/hooks/useInterval';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { useTimeout } from '@/foundation/hooks/useTimeout';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  jest.mocked(onError).mockClear();
});
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const takes = (duration: number) => () =>
  new Promise((resolve) => {
    setTimeout(resolve, duration);
  });

describe('useRecursiveTimeout', () => {
  test.each([
    { what: 'a slow callback', work: takes(2000), delay: 1000, starts: [1000, 4000, 7000] },
    {
      what: 'an immediate one',
      work: takes(2000),
      delay: 1000,
      immediate: true,
      starts: [0, 3000, 6000],
    },
    {
      what: 'one that fails',
      work: () => Promise.reject(new Error('no answer')),
      delay: 3000,
      reports: 2,
      starts: [3000, 6000],
    },
    { what: 'no delay', work: takes(0), delay: null, immediate: true, starts: [] },
  ])('$what starts at $starts', async ({ work, delay, immediate, starts, reports = 0 }) => {
    const started: number[] = [];
    const screen = renderHook(() =>
      useRecursiveTimeout(
        () => {
          started.push(Date.now());
          return work();
        },
        delay,
        immediate,
      ),
    );
    await pass(7500);
    expect(started).toEqual(starts);
    expect(onError).toHaveBeenCalledTimes(reports);

    screen.unmount(); // in the middle of a call, in the first two rows
    await pass(9000);
    expect(started).toEqual(starts);
  });
});

test.each([
  { after: 'a glance elsewhere', away: 2000, starts: [0, 10_000, 20_000] },
  { after: 'a missed turn', away: 25_000, starts: [0, 29_000, 39_000] },
])('after $after, a poller that nobody saw asks at $starts', async ({ away, starts }) => {
  const enter = playAppStates();
  const asked: number[] = [];
  renderHook(() => useRecursiveTimeout(() => asked.push(Date.now()), 10_000, true));
  await pass(4000);
  enter('inactive', 'background');
  await pass(away);
  enter('inactive', 'active');
  await pass(43_000 - Date.now());
  expect(asked.slice(0, 3)).toEqual(starts);
});

describe('useTimeout', () => {
  test('cancelling one leaves the pending call of another', async () => {
    const [one, other] = [jest.fn(), jest.fn()];
    const { result } = renderHook(() => useTimeout(one, 350));
    renderHook(() => useTimeout(other, 350));
    result.current();
    await pass(350);
    expect([one, other].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  test.each([
    { firstValuesOnly: false, calls: [0, 1] },
    { firstValuesOnly: true, calls: [1, 0] },
  ])('a new callback, with firstValuesOnly $firstValuesOnly', async (row) => {
    const callbacks = [jest.fn(), jest.fn()];
    const screen = renderHook(
      (index: number) => useTimeout(callbacks[index], 100, row.firstValuesOnly),
      { initialProps: 0 },
    );
    await pass(50);
    screen.rerender(1);
    await pass(500);
    expect(callbacks.map(({ mock }) => mock.calls.length)).toEqual(row.calls);
  });
});

test('useInterval starts anew with a new delay and ends with the screen', async () => {
  const ticks: number[] = [];
  const screen = renderHook(
    (delay: number | null) => useInterval(() => ticks.push(Date.now()), delay, true),
    { initialProps: 1000 as number | null },
  );
  await pass(2500);
  screen.rerender(2000);
  await pass(2000);
  expect(ticks).toEqual([0, 1000, 2000, 2500, 4500]);
  screen.unmount();
  await pass(9000);
  expect(ticks).toHaveLength(5);
});

test('useDebounce calls the latest callback once its calls have paused for 300 ms', async () => {
  const [early, late] = [jest.fn(), jest.fn()];
  const screen = renderHook((callback: () => void) => useDebounce(callback), {
    initialProps: early,
  });
  const search = screen.result.current;
  search();
  await pass(299);
  search();
  screen.rerender(late);
  expect(screen.result.current).toBe(search);
  await pass(299);
  expect(late).not.toHaveBeenCalled();
  await pass(1);
  expect(late).toHaveBeenCalledTimes(1);
  expect(early).not.toHaveBeenCalled();

  search();
  screen.unmount();
  await pass(300);
  expect(late).toHaveBeenCalledTimes(1);
});
