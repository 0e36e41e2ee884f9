import type { AppOnPhone } from './appOnPhone';
import { Phone } from './phone';

const { world } = localPlatform.platform;
const { event } = world.events[77];
const TICKET = '1002003004';

let phone: Phone;
beforeEach(() => {
  phone = new Phone();
});
afterEach(async () => {
  await phone.discard();
  expect(phone.faults).toEqual([]);
  expect(world.log.filter((record) => 'error' in record)).toEqual([]);
});

async function enterEvent(app: AppOnPhone) {
  await app.type(/Enter the email/, 'anna@example.com');
  await app.press('Login with ticket number');
  await app.type('Enter your ticket number', TICKET);
  await app.press('Next');
  await app.choose(event.name);
  await app.press('Save'); // the profile, on a first visit
}

/** A feature adds its main screen here: the way to it, and something that only it shows. */
async function visitMainScreens(app: AppOnPhone) {
  await app.sees(`#${TICKET}`);
  await app.seesHeading('Venue Location');

  await app.press('Agenda', 'tab');
  await app.seesHeading('Agenda');
}

test('from the first start into an event, and back there after a restart', async () => {
  let app = await phone.start();
  await enterEvent(app);
  await visitMainScreens(app);
  await app.press('Home', 'tab');
  await app.sees(`#${TICKET}`);
  await phone.leaveApp();

  // Without a connection, only the phone can know this.
  phone.isOnline = false;
  app = await phone.start();
  await app.sees(event.name);
  await app.sees(`#${TICKET}`);

  // With one, the login that it kept still opens the event.
  event.name = 'Renamed meanwhile';
  phone.isOnline = true;
  app = await phone.start();
  await app.sees(event.name);
});

test('the store takes whatever comes during a transaction, in its order', async () => {
  await phone.beginRun();
  const {
    keyValueStore: store,
  }: typeof import('@/platform/keyValueStore') = require('@/platform/keyValueStore');
  const many = Object.fromEntries([...'abcdefghij'].map((key) => [key, 'old']));

  const [, , , changed, all] = await Promise.all([
    store.setItems({ ...many, gone: 'soon' }),
    store.setItem('j', 'new'),
    store.removeItem('gone'),
    store.getItem('j'),
    store.getItems(''),
    store.setItems(many),
    store.clear(),
  ]);

  expect(changed).toBe('new');
  expect(all).toEqual({ ...many, j: 'new' });
  expect(await store.getItems('')).toEqual({});
});
