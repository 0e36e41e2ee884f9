import { isDiskFull, tellStorageFailure } from '@/platform/storageFailures';
import { isTurnOver, readTables, transact } from './transactions';

// Each start takes the next turn, and only the last turn can write. The tabs' lock and messages
// make the change a polite one; it is safe without them.

/** Milliseconds that an older tab gets to write what it has left. It may be frozen, or hang. */
const PATIENCE = 1500;
/** A tab that slept through as many starts has long been told. */
const TURNS_KEPT = 100;

const tab = window.appTab;
let turn: number | undefined;
let isOver = false;
let announce = () => {};

/** Ends when this tab has lost the app, which is for good. */
export const turnEnded = new Promise<void>((resolve) => {
  announce = resolve;
});

export const getTurn = () => turn;
export const hasTurnEnded = () => isOver;

/** Whoever awaits this stops there: nothing is to go on from this tab's memory. */
export function endTurn() {
  isOver = true;
  tab?.release();
  announce();
  return new Promise<never>(() => {});
}

if (!tab) endTurn();

/** True when the older tabs have let go; false when one of them may still be writing. */
export async function waitForOlderTabs() {
  if (!tab) return endTurn();
  const late = new Promise<'late'>((resolve) => setTimeout(resolve, PATIENCE, 'late'));
  const isAlone = await Promise.race([tab.locking, late]);
  if (isOver) return endTurn();
  if (isAlone === 'late') await tab.lock({ steal: true });
  return isAlone === true;
}

async function readLastTurn(database: IDBDatabase) {
  const [turns] = await readTables(database, ['turns']);
  return Number(turns.at(-1)?.key ?? 0);
}

export async function checkTurn(database: IDBDatabase) {
  const last = await readLastTurn(database);
  if (turn !== undefined && last > turn) await endTurn();
}

/** A tab that has had a turn, and opens the database again, never takes one from a newer tab. */
export async function takeTurn(database: IDBDatabase) {
  const last = await readLastTurn(database);
  if (isOver || (turn !== undefined && last > turn)) return endTurn();
  try {
    await transact(database, ['turns'], 'readwrite', (transaction) => {
      const turns = transaction.objectStore('turns');
      turns.add(true, last + 1);
      turns.delete(IDBKeyRange.upperBound(last - TURNS_KEPT));
    });
    turn = last + 1;
  } catch (failure) {
    if (isTurnOver(failure)) return endTurn();
    if (!isDiskFull(failure)) throw failure;
    tellStorageFailure(failure);
    turn = last; // the next tab that can write at all ends this one, too
  }
}
