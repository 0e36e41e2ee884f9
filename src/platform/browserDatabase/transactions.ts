import type { Change, Table } from './types';

/** One transaction: what `work` asks for happens whole or not at all. */
export function transact(
  database: IDBDatabase,
  tables: Table[],
  mode: IDBTransactionMode,
  work: (transaction: IDBTransaction) => void,
) {
  return new Promise<void>((resolve, reject) => {
    const transaction = database.transaction(tables, mode);
    work(transaction);
    // A page that closes now would take along what isn't committed. Never a read: Chromium would
    // end it before its large values are there.
    if (mode === 'readwrite') transaction.commit();
    transaction.oncomplete = () => resolve();
    transaction.onabort = () =>
      reject(transaction.error ?? new DOMException('The transaction was ended', 'AbortError'));
  });
}

export const readItem = (database: IDBDatabase, table: Table, key: string) =>
  new Promise<unknown>((resolve, reject) => {
    transact(database, [table], 'readonly', (transaction) => {
      const request = transaction.objectStore(table).get(key);
      // What was read is there before the transaction has closed.
      request.onsuccess = () => resolve(request.result);
    }).catch(reject);
  });

/** For each table its keys with their values, as they stood at one moment. */
export async function readTables(database: IDBDatabase, tables: Table[], range?: IDBKeyRange) {
  let requests: [IDBRequest<IDBValidKey[]>, IDBRequest<unknown[]>][] = [];
  await transact(database, tables, 'readonly', (transaction) => {
    const stores = tables.map((table) => transaction.objectStore(table));
    requests = stores.map((items) => [items.getAllKeys(range), items.getAll(range)]);
  });
  return requests.map(([{ result: keys }, { result: values }]) =>
    keys.map((key, at) => ({ key, value: values[at] })),
  );
}

/**
 * With a `lease`, the database itself refuses the changes once another tab has taken the next one:
 * adding a key fails where it exists. Reading the lease first would keep the transaction open.
 */
export function writeChanges(database: IDBDatabase, changes: Change[], lease?: number) {
  const tables = changes.map(({ table }) => table);
  return transact(database, ['turns', ...tables], 'readwrite', (transaction) => {
    if (lease !== undefined) {
      transaction.objectStore('turns').add(true, lease + 1);
      transaction.objectStore('turns').delete(lease + 1);
    }
    for (const { table, key, value } of changes) {
      const items = transaction.objectStore(table);
      if (key === undefined) items.clear();
      else if (value === undefined) items.delete(key);
      else items.put(value, key);
    }
  });
}

export const isLeaseOver = (failure: unknown) =>
  failure instanceof DOMException && failure.name === 'ConstraintError';
