/** The browser's one database of the app, with a table for each kind of item. */
type Table = 'plain' | 'secure';

let database: Promise<IDBDatabase> | undefined;

function open() {
  database ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('attendee-app', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore('plain');
      request.result.createObjectStore('secure');
    };
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  database.catch(() => {
    database = undefined; // the next question tries again
  });
  return database;
}

/** One transaction: what `work` asks for happens whole or not at all. */
export async function inTable<Result>(
  table: Table,
  mode: IDBTransactionMode,
  work: (items: IDBObjectStore) => IDBRequest<Result> | undefined,
): Promise<Result> {
  const opened = await open();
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
