import assert from 'node:assert/strict';
import { journey } from '../helpers/journey';

const OOPS = 'Oops! Let’s Try Again';
const unbearable = { en: 'a record, where the screen expects a text' };

journey('a screen that fails leaves the others as they are', async ({ app }) => {
  await app.followEvent();
  const { 'root/eventData': stored } = await app.storage.plain();
  const eventData = JSON.parse(stored);
  eventData.event.name = unbearable;
  await app.storage.setPlain({ 'root/eventData': JSON.stringify(eventData) });
  await app.open();
  await app.sees(OOPS);
  await app.picture('failed-tab');
  await app.press('Agenda', 'tab');
  await app.seesNo(OOPS);
});

journey('an app that fails as a whole offers a clean start', async ({ app }) => {
  await app.followEvent();
  const keyBefore = await app.storage.secret('storage-encryption-key');
  const { 'root/eventData': stored } = await app.storage.plain();
  const eventData = JSON.parse(stored);
  eventData.tabs[0].mobileName = unbearable;
  await app.storage.setPlain({ 'root/eventData': JSON.stringify(eventData) });
  await app.open();
  await app.sees(OOPS);
  await app.picture('failed-app');

  await app.press('Log in again');
  await app.seesLoginPage();
  const plain = await app.storage.waitFor('root/eventData');
  assert.equal(JSON.parse(plain['root/eventData']).currentEventId, null);
  for (const name of ['currentEmailKey', 'verificationTokenKey', 'tarvoloData']) {
    assert.equal(await app.storage.secret(name), '');
  }
  assert.notEqual(await app.storage.secret('storage-encryption-key'), keyBefore);
});
