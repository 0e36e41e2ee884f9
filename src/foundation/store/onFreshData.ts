import type { RootState } from '@/foundation/store/types';
import { safeStringify } from '@/foundation/utilities/json';

type Watched = { getState(): RootState; subscribe(listener: () => void): () => void };
type Slices = Record<string, Record<string, unknown>>;

const isSame = (one: unknown, other: unknown) =>
  one === other || safeStringify(one) === safeStringify(other);

/** The same answer once more is no news, and neither is a flag that tells what is going on. */
const hasNews = (before: Slices, now: Slices) =>
  Object.entries(now).some(([name, slice]) =>
    Object.entries(slice).some(
      ([field, value]) => typeof value !== 'boolean' && !isSame(value, before[name][field]),
    ),
  );

/**
 * Calls back once, when the store holds other data than now, but not within `pause` milliseconds.
 * Gives a way to call that off.
 */
export function onFreshData(store: Watched, pause: number, callback: () => void) {
  let seen = store.getState();
  let unsubscribe = () => {};

  function look() {
    const before = seen;
    seen = store.getState();
    if (!hasNews(before, seen)) return;
    unsubscribe();
    callback();
  }
  const timer = setTimeout(() => {
    unsubscribe = store.subscribe(look);
    look();
  }, pause);

  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
}
