import assert from 'node:assert/strict';
import { journey } from '../helpers/journey';

const SEALED = ['userProfile', 'profile', 'failedLoginAttempts'];

journey('a first start makes its key and leads to the login page', async ({ app }) => {
  await app.open();
  await app.seesLoginPage();

  assert.match(await app.storage.secret('storage-encryption-key'), /^[0-9a-f]{64}!![0-9a-f]{32}$/);
  const stored = await app.storage.waitFor('root/userProfile');
  assert.equal(stored.stateRestored, '1');
  for (const slice of SEALED) {
    assert.deepEqual(Object.keys(JSON.parse(stored[`root/${slice}`])), ['encrypted']);
  }
});

journey('a restart shows the last screen while nobody answers', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Agenda', 'tab');
  await app.sees('All Sessions');

  const isFileOfApp = /^\/(_expo\/.*|assets\/.*)?$/;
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
