import { isDiskFull, tellStorageFailure } from '@/platform/storageFailures';
import { getLease, hasLeaseEnded } from './lease';
import { isLeaseOver, readTables, transact, writeChanges } from './transactions';
import type { Change, Table } from './types';

// One time in some hundreds, a Chromium that is killed while it writes loses the databases of a
// site. So there is a copy in files of its own. It gets the same writes, and fills a lost database.

const TABLES: Table[] = ['plain', 'secure', 'turns'];
/** Milliseconds in which a start has the device for its first screen. */
const FIRST_SCREEN = 1500;

/** Held for as long as the app runs: without its bucket the copy's database goes silent. */
let held: { bucket: StorageBucket; copy: IDBDatabase } | undefined;
/** The last run may have ended between a write and its copy, so each run begins behind. */
let state: 'behind' | 'catchingUp' | 'inStep' = 'behind';
let lastStep: Promise<void> = Promise.resolve();

/** Ends when the copy has all that was written so far, or can't have it. */
export const copied = () => lastStep;

/** Nothing in a browser that has no place for a copy. */
async function openCopy() {
  held?.copy.close();
  const bucket = await navigator.storageBuckets?.open('copy');
  if (!bucket) return undefined;
  held = { bucket, copy: (await window.openAppDatabase(bucket.indexedDB)).database };
  return held.copy;
}

/** Makes a database hold this and nothing else: whole, or not at all. */
const fill = (database: IDBDatabase, contents: Awaited<ReturnType<typeof readTables>>) =>
  transact(database, TABLES, 'readwrite', (transaction) => {
    for (const [index, table] of TABLES.entries()) {
      const items = transaction.objectStore(table);
      items.clear();
      for (const { key, value } of contents[index]) items.put(value, key);
    }
  });

/** One step after the other. The app works without a copy; the next write tries again. */
function inQueue(step: () => Promise<void>) {
  lastStep = lastStep.then(step).catch((failure) => {
    state = 'behind';
    if (!isLeaseOver(failure)) tellStorageFailure(failure);
  });
  return lastStep;
}

export const fillFromCopy = (database: IDBDatabase) =>
  inQueue(async () => {
    state = 'behind';
    const copy = await openCopy();
    if (!copy) return;
    const contents = await readTables(copy, TABLES);
    if (contents.some((items) => items.length > 0)) await fill(database, contents);
    state = 'inStep';
  });

async function catchUp() {
  await new Promise((resolve) => setTimeout(resolve, FIRST_SCREEN));
  const copy = await openCopy();
  if (!copy || !window.appDatabase) return;
  const contents = await readTables(window.appDatabase, TABLES);
  state = 'inStep'; // what is written from now on waits behind this step
  if (!hasLeaseEnded()) await fill(copy, contents);
}

async function follow(changes: Change[]) {
  // After a step that failed, these would stand beside older items.
  if (held && state === 'inStep') await writeChanges(held.copy, changes, getLease());
}

/** A copy without room to follow would keep logins that were wiped, and the room that they need. */
async function emptyIfFull(failure: unknown) {
  if (held && isDiskFull(failure)) await fill(held.copy, [[], [], []]);
  throw failure;
}

/** For changes that the database has taken. Nobody waits for it. */
export function copyChanges(changes: Change[]) {
  if (!navigator.storageBuckets) return;
  if (state === 'behind') {
    state = 'catchingUp';
    inQueue(() => catchUp().catch(emptyIfFull));
  } else if (state === 'inStep') {
    inQueue(() => follow(changes).catch(emptyIfFull));
  }
}
