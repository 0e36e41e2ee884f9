/*
 * Checks what a start of the app does: what it stores, how it copes with a lost script or a silent
 * network, how much script it loads, and what it records for reading. Each journey opens the app
 * itself, and those about a returning person call followEvent before that. Storage and network are
 * looked at from outside the page, through the app helper and request routes.
 */
import assert from 'node:assert/strict';
import { gzipSync } from 'node:zlib';
import { journey } from '../helpers/journey';

const SEALED = ['userProfile', 'profile', 'failedLoginAttempts'];

journey('a first start makes its key and leads to the login page', async ({ app }) => {
  await app.open();
  await app.seesLoginPage();

  assert.match(await app.storage.secret('storage-encryption-key'), /^[0-9a-f]{64}!![0-9a-f]{32}$/);
  const stored = await app.storage.waitFor('root/userProfile');
  assert.equal(stored.stateRestored, '1');
  for (const slice of SEALED) {
    // The sealed slice may have no other key beside "encrypted", so a field left in plain text
    // fails here.
    assert.deepEqual(Object.keys(JSON.parse(stored[`root/${slice}`])), ['encrypted']);
  }
});

journey('a start that lost one of its scripts begins anew', async ({ app }) => {
  // With times set to 1, just the first matching request is cut off and a repeated one gets
  // through.
  await app.page.route(/metro-runtime/, (route) => route.abort(), { times: 1 });
  await app.open();
  await app.seesLoginPage();
});

journey('a start waits for little script', async ({ app }) => {
  const read = async (file: string) => (await fetch(app.address + file)).text();
  const scripts = [...(await read('/')).matchAll(/<script src="([^"]+)"/g)];
  const packed = await Promise.all(scripts.map(async ([, file]) => gzipSync(await read(file))));
  // Adds up the compressed sizes of the scripts that the start page names, so code loaded later
  // doesn't count.
  const size = packed.reduce((sum, { length }) => sum + length, 0);
  assert.ok(size < 520_000, `${size} bytes: what got in that only later screens need?`);
});

journey('a restart shows the last screen while nobody answers', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Agenda', 'tab');
  await app.sees('All Sessions');

  const isFileOfApp = /^\/(_expo\/.*|assets\/.*)?$/;
  // A handler that neither answers nor aborts leaves its request pending. "/" and paths below
  // "/_expo/" and "/assets/" don't match, so the app's own files still load.
  await app.page.route(
    ({ pathname }) => !isFileOfApp.test(pathname),
    () => {}, // neither the platform nor any service beside it
  );
  await app.open();
  await app.sees('All Sessions');
  await app.picture('event');
});

journey('what a phone would report can be read in the browser', async ({ app }) => {
  const { tickets } = await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.press('My Events');
  await app.page.getByRole('heading', { name: 'My Events' }).first().waitFor();

  const reported = await app.page.evaluate(() => JSON.stringify(window.lastRecords));
  assert.match(reported, /"name":"Event_Home_Page"/);
  assert.match(reported, /"name":"My_Events","parameters":{[^}]*"BUTTON_TYPE":"Side Menu"/);
  // Whoever reads a ticket's number could sign in with it.
  assert.equal(tickets.length, 2);
  for (const { id } of tickets) assert.ok(!reported.includes(String(id)));
});
