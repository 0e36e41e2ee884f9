import { isDiskFull, tellStorageFailure } from '@/platform/storageFailures';
import { withDatabase } from './connection';
import { copyChanges } from './copy';
import { finishFirst } from './handOver';
import { checkLease, endLease, getLease, hasLeaseEnded } from './lease';
import { leaveBehind } from './leftBehind';
import { isLeaseOver, readItem, readTables, writeChanges } from './transactions';
import type { Change, ItemTable } from './types';

/**
 * The latest change of each item that the database has not taken yet. On a full disk they stay, and
 * the app reads them from here. Each later write takes them all along, so that no new login ever
 * stands beside an old state.
 */
const unwritten = new Map<string, Change>();
let isFull = false;
let isClosing = false;

const nameOf = ({ table, key = '' }: Change) => `${table}/${key}`;
const unwrittenIn = (table: ItemTable) =>
  [...unwritten.values()].filter((change) => change.table === table);

function note(change: Change) {
  if (change.key !== undefined) unwritten.set(nameOf(change), change);
  else for (const cleared of unwrittenIn(change.table)) unwritten.delete(nameOf(cleared));
}

function settle(changes: Change[]) {
  for (const change of changes) {
    if (unwritten.get(nameOf(change)) === change) unwritten.delete(nameOf(change));
  }
}

function leaveUnwritten() {
  if (isClosing && !hasLeaseEnded()) leaveBehind([...unwritten.values()], getLease());
}

window.addEventListener('pagehide', () => {
  isClosing = true;
  leaveUnwritten();
});

/** A sign-out must reach the disk. A full one takes removals, if nothing is added beside them. */
async function removeOnFullDisk(changes: Change[]) {
  const removals = changes.filter(({ value }) => value === undefined);
  if (removals.length === 0) return;
  await withDatabase('writing', async (database) => {
    await checkLease(database);
    await writeChanges(database, removals);
  });
  copyChanges(removals);
}

async function send(changes: Change[]) {
  for (const change of changes) note(change);
  leaveUnwritten();
  const wasFull = isFull;
  const all = wasFull ? [...new Set([...changes, ...unwritten.values()])] : changes;
  try {
    await withDatabase('writing', (database) => writeChanges(database, all, getLease()));
  } catch (failure) {
    if (isLeaseOver(failure)) return endLease();
    if (!isDiskFull(failure)) {
      settle(changes);
      throw failure;
    }
    isFull = true;
    tellStorageFailure(failure);
    return removeOnFullDisk(changes);
  }
  settle(all);
  if (wasFull) isFull = unwritten.size > 0;
  copyChanges(all);
}

/** All of them or none. A full disk is no failure to the caller. */
export const write = (changes: Change[]) => finishFirst(send(changes));

// There may be room again, and no further change to find it.
document.addEventListener('visibilitychange', () => {
  if (isFull) write([]).catch(tellStorageFailure);
});

export function read<Value>(table: ItemTable, key: string) {
  const reading = withDatabase('reading', async (database) => {
    const change = unwritten.get(nameOf({ table, key }));
    return (change ? change.value : await readItem(database, table, key)) as Value | undefined;
  });
  return finishFirst(reading);
}

/** Every item whose key begins so. */
export async function readAll<Value>(table: ItemTable, prefix: string) {
  const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`);
  const [stored] = await withDatabase('reading', (database) =>
    readTables(database, [table], range),
  );
  const items = new Map(stored.map(({ key, value }) => [String(key), value]));
  for (const { key = '', value } of unwrittenIn(table)) {
    if (value === undefined) items.delete(key);
    else if (key.startsWith(prefix)) items.set(key, value);
  }
  return Object.fromEntries(items) as Record<string, Value>;
}
