type Table = 'plain' | 'secure';

declare global {
  /** The page opens the database before the app's code is there: see `public/index.html`. */
  interface Window {
    openAppDatabase(): Promise<IDBDatabase>;
    appDatabase?: IDBDatabase;
  }
}

/** One transaction: what `work` asks for happens whole or not at all. */
export async function inTable<Result>(
  table: Table,
  mode: IDBTransactionMode,
  work: (items: IDBObjectStore) => IDBRequest<Result> | undefined,
): Promise<Result> {
  // Without a wait where it is open, so that reading begins while code still loads.
  const opened = window.appDatabase ?? (await window.openAppDatabase());
  return new Promise((resolve, reject) => {
    const transaction = opened.transaction(table, mode);
    const request = work(transaction.objectStore(table));
    // A page that closes now would take along what isn't committed, and what waits behind it.
    if (mode === 'readwrite') transaction.commit();
    // What was read is there before the transaction has closed.
    if (request && mode === 'readonly') request.onsuccess = () => resolve(request.result);
    transaction.oncomplete = () => resolve(request?.result as Result);
    transaction.onabort = () => reject(transaction.error);
  });
}
