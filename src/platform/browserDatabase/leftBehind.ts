import { tellStorageFailure } from '@/platform/storageFailures';
import { isLeaseOver, writeChanges } from './transactions';
import type { Change } from './types';

// The browser drops the writes of a closing page that still wait for their database. `localStorage`
// takes them at once, and the next start brings them in.

const ITEM = 'left-behind';
/** Characters. What a person types is less; more is the server's, and would slow the next start. */
const MOST = 100_000;

/** Not as it is: no room in `localStorage` is no full disk. */
const tell = (cause: unknown) =>
  tellStorageFailure(new Error('The last writes of a page were not kept', { cause }));

/** Replaces what was left before. A login can't be left, and the rest must not land without it. */
export function leaveBehind(changes: Change[], lease?: number) {
  try {
    localStorage.removeItem(ITEM);
    // Every closing page removes something: that alone is not worth a slower start.
    if (lease === undefined || changes.every(({ value }) => value === undefined)) return;
    if (changes.some(({ table }) => table === 'secure')) return;
    const size = changes.reduce((sum, { value = '' }) => sum + String(value).length, 0);
    if (size > MOST) return;
    localStorage.setItem(ITEM, JSON.stringify({ lease, changes }));
  } catch (failure) {
    tell(failure);
  }
}

export const forgetLeftBehind = () => leaveBehind([]);

function findLeftBehind() {
  try {
    return localStorage.getItem(ITEM);
  } catch {
    return null; // such a browser has let nothing be left
  }
}

/**
 * In the lease of the page that left them, so never over the writes of a later one. What is read
 * meanwhile waits behind them in the database.
 */
export async function bringIn(database: IDBDatabase) {
  const left = findLeftBehind();
  if (!left) return;
  try {
    const { changes, lease } = JSON.parse(left);
    await writeChanges(database, changes, lease);
  } catch (failure) {
    if (!isLeaseOver(failure)) tell(failure);
  }
  forgetLeftBehind();
}
