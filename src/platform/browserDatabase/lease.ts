import { isDiskFull, tellStorageFailure } from '@/platform/storageFailures';
import { isLeaseOver, readTables, transact } from './transactions';

// Each start takes the next lease, and only the last lease can write. The tabs' lock and messages
// make the change a polite one; it is safe without them.

/** Milliseconds that an older tab gets to write what it has left. It may be frozen, or hang. */
const PATIENCE = 1500;
/** A tab that slept through as many starts has long been told. */
const LEASES_KEPT = 100;

const tab = window.appTab;
let lease: number | undefined;
let isOver = false;
let announce = () => {};

/** Ends when this tab has lost the app, which is for good. */
export const leaseEnded = new Promise<void>((resolve) => {
  announce = resolve;
});

export const getLease = () => lease;
export const hasLeaseEnded = () => isOver;

/** Whoever awaits this stops there: nothing is to go on from this tab's memory. */
export function endLease() {
  isOver = true;
  tab?.release();
  announce();
  return new Promise<never>(() => {});
}

if (!tab) endLease();

/** True when the older tabs have let go; false when one of them may still be writing. */
export async function waitForOlderTabs() {
  if (!tab) return endLease();
  const late = new Promise<'late'>((resolve) => setTimeout(resolve, PATIENCE, 'late'));
  const isAlone = await Promise.race([tab.locking, late]);
  if (isOver) return endLease();
  if (isAlone === 'late') await tab.lock({ steal: true });
  return isAlone === true;
}

async function readLastLease(database: IDBDatabase) {
  const [leases] = await readTables(database, ['turns']);
  return Number(leases.at(-1)?.key ?? 0);
}

export async function checkLease(database: IDBDatabase) {
  const last = await readLastLease(database);
  if (lease !== undefined && last > lease) await endLease();
}

/** A tab that has had a lease, and opens the database again, never takes one from a newer tab. */
export async function takeLease(database: IDBDatabase) {
  const last = await readLastLease(database);
  if (isOver || (lease !== undefined && last > lease)) return endLease();
  try {
    await transact(database, ['turns'], 'readwrite', (transaction) => {
      const leases = transaction.objectStore('turns');
      leases.add(true, last + 1);
      leases.delete(IDBKeyRange.upperBound(last - LEASES_KEPT));
    });
    lease = last + 1;
  } catch (failure) {
    if (isLeaseOver(failure)) return endLease();
    if (!isDiskFull(failure)) throw failure;
    tellStorageFailure(failure);
    lease = last; // the next tab that can write at all ends this one, too
  }
}
