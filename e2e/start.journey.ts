/*
 * Checks two starts of the app: a first one, which must create a key and store certain slices
 * encrypted, and one after an event was followed, which must show it with the platform silent.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const SEALED = ['userProfile', 'profile', 'failedLoginAttempts'];

journey('a first start makes its key and leads to the login page', async ({ app }) => {
  await app.open();
  await app.sees('Enter the email you used to register');

  assert.match(await app.storage.secret('storage-encryption-key'), /^[0-9a-f]{64}!![0-9a-f]{32}$/);
  const stored = await app.storage.waitFor('root/userProfile');
  assert.equal(stored.stateRestored, '1');
  for (const slice of SEALED) {
    assert.deepEqual(Object.keys(JSON.parse(stored[`root/${slice}`])), ['encrypted']);
  }
});

journey('a restart shows the open event while no request is answered', async (world) => {
  const { app, platform } = world;
  await app.followEvent();
  // Requests below /api/ are left hanging before the app opens, so what it shows can't come from
  // their answers.
  await platform.ask('POST', 'rules', { path: '/api/', hang: true });
  await app.open();
  await app.sees('Agenda');
  await app.picture('event');
});
