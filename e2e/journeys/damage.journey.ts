/*
 * Damages what the app has stored on the device, one way at a time, and checks that it still
 * starts. Each entry of `damages` becomes a journey: a followed event fills the storage, the entry
 * changes plain items or secrets before the app opens, and `leadsTo` tells whether the event or
 * the login page must appear. The last journey deletes the whole database and expects the event
 * back from the copy.
 */
import { journey } from '../helpers/journey';
import { seal } from '../helpers/storedSlices';

const LOGIN = 'Login via email link';
/** Or what the event asks on a first visit. */
const EVENT = /Longwave \d{4}|Edit Profile/;
const KEY = 'storage-encryption-key';
/**
 * Has the form of a pair: 64 characters, two exclamation marks, 32 characters. `half` leaves 49 of
 * these 98, which ends within the first part.
 */
const ANOTHER_KEY = `${'5a'.repeat(32)}!!${'a5'.repeat(16)}`;

type Items = Record<string, string>;
/**
 * A null stands for an item that is lost, as opposed to one that is there but empty.
 */
type Changes = Record<string, string | null>;
type Damage = {
  what: string;
  /** Plain items, given those that are whole. */
  plain?: (whole: Items) => Changes;
  secrets?: Changes;
  leadsTo: string | RegExp;
};

/** Changes one field of a stored slice. */
const withField = (name: string, field: string, value: unknown) => (whole: Items) => ({
  [name]: JSON.stringify({ ...JSON.parse(whole[name] ?? '{}'), [field]: value }),
});
/**
 * An odd length is rounded down by `slice`: of 7 characters, 3 remain.
 */
const half = (text: string) => text.slice(0, text.length / 2);

const damages: Damage[] = [
  {
    what: 'a slice that was cut',
    plain: (whole) => ({ 'root/agenda': half(whole['root/agenda']) }),
    leadsTo: LOGIN,
  },
  { what: 'an emptied slice', plain: () => ({ 'root/eventData': '' }), leadsTo: LOGIN },
  { what: 'a list in place of a slice', plain: () => ({ 'root/agenda': '[]' }), leadsTo: LOGIN },
  {
    what: 'a text in place of a list',
    plain: withField('root/eventData', 'tabs', 'Home, Agenda'),
    leadsTo: EVENT,
  },
  {
    what: 'nothing in place of a list',
    plain: withField('root/speaker', 'speakers', null),
    leadsTo: EVENT,
  },
  {
    what: 'nothing in place of a record',
    plain: withField('root/eventGroupConfig', 'lightModeColors', null),
    leadsTo: EVENT,
  },
  {
    what: 'a slice that another key sealed',
    // The content is a valid empty record, so the key is the one thing wrong with it.
    plain: () => ({ 'root/userProfile': seal({}, ANOTHER_KEY) }),
    leadsTo: LOGIN,
  },
  { what: 'another storage key', secrets: { [KEY]: ANOTHER_KEY }, leadsTo: LOGIN },
  { what: 'half a storage key', secrets: { [KEY]: half(ANOTHER_KEY) }, leadsTo: LOGIN },
  { what: 'a lost storage key', secrets: { [KEY]: null }, leadsTo: LOGIN },
  { what: 'a version that was cut', plain: () => ({ root: '{"vers' }), leadsTo: LOGIN },
  { what: 'a lost version', plain: () => ({ root: null }), leadsTo: EVENT },
  { what: 'a future version', plain: () => ({ root: '{"version":9}' }), leadsTo: EVENT },
  ...['{"rou', '{}', '{"routes":[null]}', '{"routes":[{"name":"Nowhere"}]}'].map((state) => ({
    what: `the place ${state}`,
    // From the top: cut JSON, a record without routes, a route that is null, and a route with an
    // unknown name.
    plain: () => ({ NAVIGATION_STATE: state }),
    leadsTo: EVENT,
  })),
];

for (const { what, plain, secrets, leadsTo } of damages) {
  const page = leadsTo === EVENT ? 'event' : 'login page';
  journey(`${what} on the device leads to the ${page}`, async ({ app }) => {
    await app.followEvent();
    if (plain) await app.storage.setPlain(plain(await app.storage.plain()));
    if (secrets) await app.storage.setSecrets(secrets);
    await app.open();
    await app.sees(leadsTo);
    // The second start shows that the first one left behind a state that can be started from
    // again.
    await app.open();
    await app.sees(leadsTo);
  });
}

journey('a database that the browser lost comes back from its copy', async ({ app }) => {
  const { event } = await app.followEvent();
  await app.open();
  await app.sees(event.name);
  await app.storage.waitForCopy('stateRestored');
  // A kill between a write and its copy leaves them apart until the next start.
  await app.storage.setPlain({ missed: 'by the copy' });
  await app.open();
  await app.storage.waitForCopy('missed');

  // Leaves the app but stays on its origin. An open connection of the app would hold up the
  // deletion, and another origin would not see this database.
  await app.page.goto(`${app.address}/_test/mailbox`);
  await app.page.evaluate(async () => {
    const deleting = indexedDB.deleteDatabase('attendee-app');
    await new Promise((resolve) => {
      deleting.onsuccess = resolve;
    });
  });
  await app.open();
  await app.sees(event.name);
});
