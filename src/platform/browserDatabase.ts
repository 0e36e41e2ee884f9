const TABLES = ['plain', 'secure'] as const;
type Table = (typeof TABLES)[number];
type Opened = { database: IDBDatabase; isNew: boolean };
type Work<Result> = (items: IDBObjectStore) => IDBRequest<Result> | undefined;

declare global {
  /** The page opens the database before the app's code is there: see `public/index.html`. */
  interface Window {
    openAppDatabase(factory?: IDBFactory): Promise<Opened>;
    openingAppDatabase: Promise<Opened>;
    /** There as soon as it can be used. */
    appDatabase?: IDBDatabase;
  }
  /** Chromium keeps each bucket in files of its own. */
  interface StorageBucket {
    indexedDB: IDBFactory;
  }
  interface Navigator {
    storageBuckets?: { open(name: string): Promise<StorageBucket> };
  }
}

/** One transaction: what `work` asks for happens whole or not at all. */
function transact<Result>(
  database: IDBDatabase,
  table: Table,
  mode: IDBTransactionMode,
  work: Work<Result>,
) {
  return new Promise<Result>((resolve, reject) => {
    const transaction = database.transaction(table, mode);
    const request = work(transaction.objectStore(table));
    // A page that closes now would take along what isn't committed, and what waits behind it.
    if (mode === 'readwrite') transaction.commit();
    // What was read is there before the transaction has closed.
    if (request && mode === 'readonly') request.onsuccess = () => resolve(request.result);
    transaction.oncomplete = () => resolve(request?.result as Result);
    transaction.onabort = () => reject(transaction.error);
  });
}

/** Makes one database like the other: whole, or not at all. */
async function refill(database: IDBDatabase, from: IDBDatabase) {
  const contents = await Promise.all(
    TABLES.map((table) =>
      Promise.all([
        transact(from, table, 'readonly', (items) => items.getAllKeys()),
        transact(from, table, 'readonly', (items) => items.getAll()),
      ]),
    ),
  );
  await new Promise<void>((resolve, reject) => {
    const transaction = database.transaction(TABLES, 'readwrite');
    for (const [index, [keys, values]] of contents.entries()) {
      const items = transaction.objectStore(TABLES[index]);
      items.clear();
      for (const [at, key] of keys.entries()) items.put(values[at], key);
    }
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
}

/** The page may have been refused a moment ago; then this is another try. */
const openMain = () => window.openingAppDatabase.catch(() => window.openAppDatabase());

/** Held for as long as the app runs: without its bucket the copy's database goes silent. */
let bucket: StorageBucket | undefined;

/**
 * One time in some hundreds, a Chromium that is killed while it writes loses the databases of a
 * site. So there is a copy in files of its own. It gets the same writes, and fills a lost database.
 */
async function openCopy() {
  bucket = await navigator.storageBuckets?.open('copy');
  if (!bucket) return undefined;
  const [main, copy] = await Promise.all([openMain(), window.openAppDatabase(bucket.indexedDB)]);
  if (main.isNew && !copy.isNew) await refill(main.database, copy.database);
  // The last run may have ended between a write and its copy. What is written from now on would
  // then stand beside older items.
  else await refill(copy.database, main.database);
  return copy.database;
}

/** Milliseconds in which a start has the device for its first screen. */
const FIRST_SCREEN = 1500;

let copying: Promise<IDBDatabase | undefined> | undefined;
function getCopy(delay = 0) {
  copying ??= new Promise((resolve) => setTimeout(resolve, delay))
    .then(openCopy)
    .catch(() => undefined); // a browser may have no place for a copy
  return copying;
}

async function open() {
  const { database, isNew } = await openMain();
  if (isNew) await getCopy();
  window.appDatabase = database;
  return database;
}

let lastCopied: Promise<unknown> = Promise.resolve();

/** Ends when the copy has all that was written so far. */
export const copied = () => lastCopied;

async function writeCopy<Result>(table: Table, work: Work<Result>) {
  const copy = await getCopy(FIRST_SCREEN);
  if (copy) await transact(copy, table, 'readwrite', work);
}

export async function inTable<Result>(
  table: Table,
  mode: IDBTransactionMode,
  work: Work<Result>,
): Promise<Result> {
  // Without a wait where it is open, so that reading begins while code still loads.
  const working = transact(window.appDatabase ?? (await open()), table, mode, work);
  // Writes don't wait for the copy, and without one the app works as well.
  if (mode === 'readwrite') lastCopied = writeCopy(table, work).catch(() => {});
  return working;
}
