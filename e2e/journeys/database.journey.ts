/*
 * Takes the app's IndexedDB database away, fills it up, slows it down or makes it fail, and checks
 * that typed text, the login and the event survive. The journeys work from both sides: they use
 * the app as a person would, and reach into the page or its storage to cause the trouble and to
 * see what was written. `_test/mailbox` serves as a page of the same origin on which the storage
 * can be handled without the app running. Where the app writes in its own time, `eventually` or a
 * wait on the storage comes before the check.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const FULL = 'Your device is out of space';

const field = (app: AppInBrowser) => app.page.getByPlaceholder('Enter the email you used');

const storageFailures = (app: AppInBrowser) =>
  app.page.evaluate(() =>
    (window.lastRecords?.crashes ?? []).filter((crash) =>
      /persistence|storage/.test(JSON.stringify(crash)),
    ),
  );

/** Before the site's first write: the browser remembers for a while that there was room. */
async function fillDisk({ page, address: origin }: AppInBrowser) {
  const devtools = await page.context().newCDPSession(page);
  // With a quota of one byte nothing fits any more. The returned function sends the same command
  // without a size, which lifts the limit.
  await devtools.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1 });
  return () => devtools.send('Storage.overrideQuotaForOrigin', { origin });
}

journey('a database that the browser closed is opened again', async ({ app }) => {
  await app.open();
  await app.seesLoginPage();
  await app.page.evaluate(() => window.appDatabase?.close());
  // Removes the stored slice, so that the wait below can be met by nothing but a new write through
  // a reopened database.
  await app.storage.setPlain({ 'root/appLevelLogin': null });
  await field(app).fill('anna@exa');
  await app.storage.waitFor('root/appLevelLogin');
  await app.page.reload();
  await eventually(async () => assert.equal(await field(app).inputValue(), 'anna@exa'));
});

journey('a database that is lost under the running app comes back', async ({ app }) => {
  const { event } = await app.followEvent();
  await app.open();
  await app.sees(event.name);
  // The copy has to be complete before the database goes, as it is the source from which the state
  // returns.
  await app.storage.waitForCopy('stateRestored');
  await app.page.evaluate(
    () =>
      new Promise((resolve) => {
        indexedDB.deleteDatabase('attendee-app').onsuccess = resolve;
      }),
  );
  await app.press('Agenda', 'tab');
  // Looking into it before the app has would make an empty one.
  await eventually(async () =>
    assert.ok(await app.page.evaluate(async () => (await indexedDB.databases()).length)),
  );
  await app.storage.waitFor('stateRestored');
  assert.equal(await app.storage.secret('currentEmailKey'), 'anna@example.com');
});

journey('on a full disk the app says so once, goes on, and stores it later', async ({ app }) => {
  const uncaught: Error[] = [];
  // Listens before the first page loads, so that a rejected write nobody handled during the start
  // is caught as well.
  app.page.on('pageerror', (error) => uncaught.push(error));
  await app.page.goto(`${app.address}/_test/mailbox`);
  const makeRoom = await fillDisk(app);
  await app.open();
  await app.sees(FULL);
  await app.picture('full-disk');

  await app.signIn('anna@example.com');
  await app.sees('My Events');
  assert.equal(await app.storage.secret('currentEmailKey'), '');
  // Many writes fail on a full disk, but they have to add up to one report.
  assert.equal((await storageFailures(app)).length, 1);
  assert.deepEqual(uncaught, []);

  await makeRoom();
  await app.comeBack();
  await app.storage.waitFor('root/eventGroups');
  await app.open();
  await app.sees('My Events');
});

journey('a copy that fails is reported', async ({ app, context }) => {
  // An init script runs before the page's own scripts, so the app never gets to see the real
  // `open`.
  await context.addInitScript(
    "navigator.storageBuckets.open = () => Promise.reject(new Error('No buckets today'))",
  );
  await app.open();
  await app.seesLoginPage();
  await eventually(async () =>
    assert.match(JSON.stringify(await storageFailures(app)), /No buckets today/),
  );
});

/** Runs in another page of the site: the app's writes wait, as on a slow disk, until it is closed. */
function keepBusy() {
  return new Promise((resolve) => {
    const opening = indexedDB.open('attendee-app');
    opening.onsuccess = () => {
      // Transactions that write to the same store run one after the other, so holding `turns`
      // makes the app's writes that need it queue up.
      const leases = opening.result.transaction('turns', 'readwrite').objectStore('turns');
      const goOn = () => {
        // A transaction ends when no request is pending. `goOn` therefore places the next count
        // from within the success of the last one, and then resolves, which has an effect the
        // first time only. By then the transaction is surely running.
        leases.count().onsuccess = () => resolve(goOn());
      };
      goOn();
    };
  });
}

journey('a reload loses nothing that a busy database had yet to write', async ({ app }) => {
  await app.open();
  // The database must exist before `keepBusy` opens it by name, or that call would create an empty
  // one without the store.
  await app.storage.waitFor('root/appLevelLogin');
  const other = await app.newTab();
  await other.open('_test/mailbox');
  await other.page.evaluate(keepBusy);
  await field(app).fill('anna@exa');
  await app.page.reload();
  // Closing the page ends its transaction and with it the wait.
  await other.page.close();
  // Read once, without `eventually`: the text has to be there as soon as the field is.
  assert.equal(await field(app).inputValue(), 'anna@exa');

  await field(app).fill('ben@exa');
  await app.page.reload();
  assert.equal(await field(app).inputValue(), 'ben@exa');
});

journey(
  'a page that has written everything leaves the next start nothing to do',
  async ({ app }) => {
    // A visit may still have something to write when it ends, so the whole visit is repeated until
    // one leaves nothing behind.
    await eventually(async () => {
      await app.open();
      await app.seesLoginPage();
      await app.page.waitForLoadState('networkidle');
      await app.open('_test/mailbox');
      assert.equal(await app.page.evaluate(() => localStorage.getItem('left-behind')), null);
    });
  },
);

journey('what a page left behind never lands on the writes of a later one', async ({ app }) => {
  await app.open();
  await app.storage.waitFor('root/appLevelLogin');
  await app.page.reload();
  await field(app).fill('new@exa');
  await app.open('_test/mailbox');
  await app.open();
  await app.seesLoginPage();
  // The record is planted after the app's page is gone, so no running app can replace or use it
  // before the next start.
  await app.open('_test/mailbox');
  // Carries an older text for the same key under lease 1, although the app has started three times
  // by now. The newer text must win.
  const changes = [{ table: 'plain', key: 'root/appLevelLogin', value: '{"appLevelEmail":"old"}' }];
  await app.page.evaluate(
    (left) => localStorage.setItem('left-behind', left),
    JSON.stringify({ lease: 1, changes }),
  );
  await app.open();
  assert.equal(await field(app).inputValue(), 'new@exa');
});

/** Runs in the page. */
function failFirstReads(times: number) {
  const { getAll } = IDBObjectStore.prototype;
  // Belongs to one page load, as the init script runs again on each. With 3, the first three reads
  // of `plain` throw and the fourth goes through.
  let left = times;
  IDBObjectStore.prototype.getAll = function (...query) {
    // The name is tested first, so reads of other stores neither fail nor use up the count.
    if (this.name === 'plain' && left-- > 0) throw new DOMException('Busy', 'UnknownError');
    return getAll.apply(this, query);
  };
}

journey('a start whose first reads fail still opens the event', async ({ app }) => {
  const { event } = await app.followEvent();
  await app.open();
  await app.sees(event.name);
  await app.page.addInitScript(failFirstReads, 3);
  await app.open();
  await app.sees(event.name);
  await app.press('Agenda', 'tab');
  await eventually(async () =>
    assert.match((await app.storage.plain()).NAVIGATION_STATE, /Agenda/),
  );
  // The failed reads must not have cost the login.
  assert.equal(await app.storage.secret('currentEmailKey'), 'anna@example.com');
});
