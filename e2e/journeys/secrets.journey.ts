/*
 * Checks that tokens and device secrets appear neither in the console, nor in the records for
 * outside services, the platform's log or plain storage, and that one sign-in does not serve the
 * next person. The first two journeys share a collector, which must listen before the app is
 * opened, take the records before a page load drops them, and search at the very end. The others
 * wipe the app or change the address, then look at whether a mail has to be confirmed again and
 * whether old data come back.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';
import { openSlices } from '../helpers/storedSlices';

const EMAIL = 'anna@example.com';

/** Every text inside a record, however deep. */
const textsIn = (value: unknown): string[] =>
  typeof value === 'object' && value ? Object.values(value).flatMap(textsIn) : [String(value)];

/** Collects all that the app tells or leaves in the clear, to search it for secrets. */
function listenTo(app: AppInBrowser, platform: Control) {
  // Grows during the whole journey, so a secret told early is still found by the search at the
  // end.
  let told = '';
  app.page.on('console', (message) => {
    told += message.text();
  });
  return {
    /** What a phone would have sent to the outside services since the page was opened. */
    async noteRecords() {
      // Each page load starts with a new window, so this has to be called before every reload or
      // change of page whose records matter.
      told += await app.page.evaluate(() => JSON.stringify(window.lastRecords));
    },
    async checkFor(...known: string[]) {
      const { log, devices } = platform.running.platform.world;
      // What lies in plain storage is searched. The secret items read below serve the other side:
      // they say what to search for.
      const stored = JSON.stringify(await app.storage.plain());
      told += stored + JSON.stringify(log);
      // Both items hold JSON. One that is empty is read as {} and adds no text to the search.
      const items = ['verificationTokenKey', 'tarvoloData'].map((name) => app.storage.secret(name));
      const tokens = (await Promise.all(items)).flatMap((item) =>
        textsIn(JSON.parse(item || '{}')),
      );
      const ofDevices = devices.flatMap(({ name, secret }) => [name, secret]);
      const secrets = [...known, ...ofDevices, ...tokens];
      // Short texts such as "true" would turn up by chance, so a text counts from nine characters
      // on.
      const found = secrets.filter((secret) => secret.length > 8 && told.includes(secret));
      // An address stands beside the tokens, but the services may know it.
      assert.deepEqual(
        found.filter((secret) => secret !== EMAIL),
        [],
      );
      // The address is let through above because the services may know it, but plain storage may
      // not hold it, neither with @ nor encoded as %40.
      assert.doesNotMatch(stored, /anna(@|%40)example/);
    },
  };
}

journey('signing in tells nobody with what', async ({ app, platform }) => {
  const { noteRecords, checkFor } = listenTo(app, platform);
  // Failures are what gets logged: each step meets one first.
  for (const step of ['isRegistered', 'registerDevice']) {
    const path = `/api/v2/userProfile/${step}`;
    // Each step fails once with 404 and works from the next call on.
    await platform.ask('POST', 'rules', { path, status: 404, times: 1 });
  }
  await app.open();
  await app.page.getByPlaceholder('Enter the email').fill(EMAIL);
  // The first press meets the failure of isRegistered, the second gets past it and meets that of
  // registerDevice, and the third goes through.
  for (let press = 1; press <= 3; press += 1) await app.press('Login via email link');
  await app.sees('Almost done!');
  await noteRecords();
  const [mail] = await platform.ask('GET', 'mails');
  // The link and the silent sign-in may both ask for the events.
  await platform.ask('POST', 'rules', { path: '/api/v2/userProfile/eventGroups', status: 404 });
  await app.page.goto(mail.webLink);
  const { log } = platform.running.platform.world;
  // The link has done its part once the failed request for the events is in the log. Noting the
  // records earlier could miss what that failure leaves behind.
  await eventually(async () => assert.match(JSON.stringify(log), /getMyEventsData/));
  await noteRecords();
  await platform.ask('DELETE', 'rules');
  // The rule is gone by now, so the events load and the last records come from a sign-in that
  // worked.
  await app.page.reload();
  await app.sees('My Events');
  await noteRecords();
  await checkFor(mail.token);
});

journey('following an event tells no secret', async ({ app, platform }) => {
  const { noteRecords, checkFor } = listenTo(app, platform);
  await app.followEvent(EMAIL);
  await platform.ask('POST', 'rules', { path: '/api/v2/mobileApp/mobileAppVersion', status: 500 });
  // The wait starts before the app is opened, or a quick answer could be missed.
  const chatLogin = app.page.waitForResponse(
    (answer) => answer.url().endsWith('GET_STREAM') && answer.ok(),
  );
  await app.open();
  await app.sees('Agenda');
  // Holds on until a crash has been recorded, so there is something of that kind to search.
  await app.page.waitForFunction(() => window.lastRecords?.crashes);
  const { token } = await (await chatLogin).json();
  // The token must be found once the slices are opened with the key, which proves that it is kept
  // at all. Without this, its absence from plain storage in checkFor would say little.
  await eventually(async () => {
    const pair = await app.storage.secret('storage-encryption-key');
    const { streamChat } = openSlices(await app.storage.plain(), pair);
    assert.match(JSON.stringify(streamChat), new RegExp(token));
  });
  await noteRecords();
  await checkFor(token);
});

async function goToLogin(app: AppInBrowser) {
  await app.press('Menu');
  await app.press("Don't see your event?");
  await app.press('Go to login');
}

async function enterAddress(app: AppInBrowser, email = EMAIL) {
  await app.page.getByPlaceholder('Enter the email').fill(email);
  await app.press('Login via email link');
}

/**
 * Two ways to lose what the app has stored. After each of them the journey must be able to type an
 * address on the login page.
 */
const wipes: Record<string, (app: AppInBrowser) => Promise<void>> = {
  async 'on purpose'(app) {
    await goToLogin(app);
    // The clicks set off a page load that may be over before click returns, so the wait begins
    // first.
    const restarted = app.page.waitForEvent('load');
    await app.page.getByText('or', { exact: true }).click({ clickCount: 5 });
    await restarted;
  },
  async 'for damage'(app) {
    // The mailbox has the same origin as the app, so the storage can be reached from there, while
    // no running app can write over the damage.
    await app.page.goto(`${app.address}/_test/mailbox`);
    // The text breaks off inside a key, so parsing it as JSON fails.
    await app.storage.setPlain({ 'root/agenda': '{"sess' });
    await app.open();
  },
};

for (const [why, wipe] of Object.entries(wipes)) {
  journey(`after a wipe ${why} the address alone lets nobody in`, async ({ app, platform }) => {
    await app.open();
    await enterAddress(app);
    await app.sees('Almost done!');
    await platform.ask('POST', 'devices/confirm', { email: EMAIL });
    await app.sees('My Events');

    await wipe(app);
    await enterAddress(app);
    await app.sees('Almost done!');
    // The last two devices are the one from before the wipe and the one from after it. Equal names
    // would mean that the browser was recognised again.
    const [first, second] = platform.running.platform.world.devices.slice(-2);
    assert.notEqual(first.name, second.name);
  });
}

journey('in a shared browser each address is closed by the next', async ({ app, platform }) => {
  async function signInByMail(email: string) {
    await enterAddress(app, email);
    await app.sees('Almost done!');
    await platform.ask('POST', 'devices/confirm', { email });
    await app.sees('My Events');
  }
  await app.open();
  await signInByMail(EMAIL);

  await goToLogin(app);
  // The change to Priya breaks off at the token request. Anna's address must still work without a
  // mail afterwards, because the change was never completed.
  await platform.ask('POST', 'rules', { path: '/api/v2/userProfile/oauth/token', status: 500 });
  await enterAddress(app, 'priya@example.com');
  await app.sees('We could not complete the login.');
  await platform.ask('DELETE', 'rules');
  await enterAddress(app); // nobody else is in yet
  await app.sees('My Events');

  await goToLogin(app);
  // This time the change succeeds. From here on Anna's address has to ask for a mail again,
  // although it got in without one a moment ago.
  await signInByMail('priya@example.com');
  await goToLogin(app);
  await enterAddress(app);
  await app.sees('Almost done!');
});

journey('the next person sees nothing of the last one', async ({ app, platform }) => {
  await app.signIn(EMAIL);
  await app.sees(platform.eventName(121));
  await goToLogin(app);
  // Ben's events cannot load, so an event on his page could come only from what was kept for Anna.
  await platform.ask('POST', 'rules', { path: '/api/v2/userProfile/eventGroups', status: 503 });
  await enterAddress(app, 'ben@example.com');
  await app.sees('Almost done!');
  await platform.ask('POST', 'devices/confirm', { email: 'ben@example.com' });
  await app.sees('The events can’t be loaded right now');
  await app.seesNo(platform.eventName(121));

  await app.keeps();
  await app.page.context().setOffline(true);
  // Without a network the page has to be built from what the browser has kept, which is where
  // something of Anna's would come to light.
  await app.page.reload();
  await app.sees('The events can’t be loaded right now');
  await app.seesNo(platform.eventName(121));
  const pair = await app.storage.secret('storage-encryption-key');
  // The slice typed is set apart and not searched. The address must not occur in any of the
  // others.
  const { typed, ...slices } = openSlices(await app.storage.plain(), pair);
  assert.doesNotMatch(JSON.stringify(slices), /anna@example/);
});
