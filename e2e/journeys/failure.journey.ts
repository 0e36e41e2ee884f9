/*
 * Shows that the app survives stored data it can't draw. Each journey lets the app store a good
 * event, spoils one value in it and starts again with the server's answers held back, so that
 * nothing mends the value too early. Depending on the value, a single screen fails or the whole
 * app, and the way out is another tab, fresh data or a clean start.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { journey } from '../helpers/journey';
import { openSlices } from '../helpers/storedSlices';

const OOPS = 'Oops! Let’s Try Again';
/**
 * React throws when it is given a plain object to draw as text.
 */
const unbearable = { en: 'a record, where the screen expects a text' };

type EventData = { event: object; tabs: { mobileName: unknown }[] };

/**
 * Starts the app on a stored event that no check would have let in. The server's answers, which
 * would mend it, wait until `letAnswersCome` is called.
 */
async function startSpoilt(app: AppInBrowser, spoil: (eventData: EventData) => void) {
  // The app must have stored an event before there is one to spoil. The stored slices are opened
  // with the key pair, but the spoilt one is put back as plain JSON.
  const { event } = await app.followEvent();
  const pair = await app.storage.secret('storage-encryption-key');
  const { eventData } = openSlices(await app.storage.plain(), pair);
  spoil(eventData as EventData);
  await app.storage.setPlain({ 'root/eventData': JSON.stringify(eventData) });
  let letAnswersCome = () => {};
  const allowed = new Promise<void>((resolve) => (letAnswersCome = resolve));
  // In place before the app opens. Once the promise is resolved, the waiting calls go on, and
  // later ones pass at once.
  await app.page.route('**/api/**', (route) => allowed.then(() => route.continue()));
  await app.open();
  return { event, letAnswersCome };
}

const spoilDates = ({ event }: EventData) => {
  // The placeholder takes the place of the dates, so the dates have to be hidden for it to be
  // drawn.
  Object.assign(event, { hideDates: true, datesPlaceholder: unbearable });
};

journey('a screen that fails leaves the others as they are', async ({ app }) => {
  await startSpoilt(app, spoilDates);
  await app.sees(OOPS);
  await app.picture('failed-tab');
  await app.press('Agenda', 'tab');
  await app.seesNo(OOPS);
});

journey('a screen that fell gets up when fresh data has come', async ({ app }) => {
  const { event, letAnswersCome } = await startSpoilt(app, spoilDates);
  await app.sees(OOPS);
  letAnswersCome();
  await app.sees(event.name);
  await app.seesNo(OOPS);
});

journey('an app that fails as a whole offers a clean start', async ({ app }) => {
  // A tab's name belongs to the bar around the screens, so its failure takes down more than one
  // screen.
  await startSpoilt(app, ({ tabs }) => {
    tabs[0].mobileName = unbearable;
  });
  // Read before the clean start, to compare with the key after it.
  const keyBefore = await app.storage.secret('storage-encryption-key');
  await app.sees(OOPS);
  await app.picture('failed-app');

  await app.press('Log in again');
  await app.seesLoginPage();
  // The stored event data is still there after the clean start, but no longer names a current
  // event.
  const plain = await app.storage.waitFor('root/eventData');
  assert.equal(JSON.parse(plain['root/eventData']).currentEventId, null);
  for (const name of ['currentEmailKey', 'verificationTokenKey', 'tarvoloData']) {
    assert.equal(await app.storage.secret(name), '');
  }
  assert.notEqual(await app.storage.secret('storage-encryption-key'), keyBefore);
});
