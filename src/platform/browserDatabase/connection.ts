import { fillFromCopy } from './copy';
import { endLease, hasLeaseEnded, takeLease, waitForOlderTabs } from './lease';
import { bringIn, forgetLeftBehind } from './leftBehind';

type Connection = {
  /** Ends when it can be read; `writing` a moment later, when this tab has its lease. */
  reading: Promise<IDBDatabase>;
  writing: Promise<IDBDatabase>;
  /** The same without a wait, so that reading begins while code loads, and writing as a page closes. */
  now: { reading?: IDBDatabase; writing?: IDBDatabase };
};

let current: Connection | undefined;
let latest: Connection | undefined;

async function open(opening: Window['openingAppDatabase']) {
  const { database, isNew } = await opening;
  if (isNew) await fillFromCopy(database);
  return database;
}

async function openFirst(early?: IDBDatabase) {
  if (early) {
    await bringIn(early);
    return { database: early, isAlone: true };
  }
  const isAlone = await waitForOlderTabs();
  // The page may have been refused a moment ago; then this is another try.
  const opening = window.openingAppDatabase.catch(() => window.openAppDatabase());
  const database = await open(opening);
  if ((await opening).isNew) forgetLeftBehind();
  else await bringIn(database);
  return { database, isAlone };
}

async function openAgain(before: Connection) {
  // One that is still taking its lease would look like a newer tab.
  await before.writing.then(
    (database) => database.close(),
    () => {}, // whoever waited for it has heard
  );
  return { database: await open(window.openAppDatabase()), isAlone: false };
}

function connect(): Connection {
  const early = latest ? undefined : window.appDatabase;
  const opening = latest ? openAgain(latest) : openFirst(early);
  const writing = opening.then(async ({ database }) => {
    database.onversionchange = () => database.close(); // nobody is kept from deleting it
    await takeLease(database);
    window.appDatabase = database;
    connection.now = { reading: database, writing: database };
    return database;
  });
  // While an older tab could write, what is read could be old by the time of the first write.
  const reading = opening.then(({ database, isAlone }) => (isAlone ? database : writing));
  const connection: Connection = { reading, writing, now: { reading: early } };
  Promise.all([reading, writing]).catch(() => forget(connection)); // whoever waits hears of it
  latest = connection;
  return connection;
}

function forget(connection: Connection) {
  if (current === connection) current = undefined;
}

/** A browser may close a connection at any time: to save memory, or when it clears the site. */
const isClosed = (failure: unknown) =>
  failure instanceof DOMException &&
  ['InvalidStateError', 'UnknownError', 'AbortError'].includes(failure.name);

/** Works with the database, once more where it was closed. Never ends in a tab that lost the app. */
export async function withDatabase<Result>(
  purpose: 'reading' | 'writing',
  work: (database: IDBDatabase) => Promise<Result>,
  isRepeat = false,
): Promise<Result> {
  if (hasLeaseEnded()) return endLease();
  current ??= connect();
  const connection = current;
  try {
    const database = connection.now[purpose] ?? (await connection[purpose]);
    return await (hasLeaseEnded() ? endLease() : work(database));
  } catch (failure) {
    if (isRepeat || !isClosed(failure)) throw failure;
    forget(connection);
    return withDatabase(purpose, work, true);
  }
}
