/*
 * Checks that one tab at a time owns the app's state, and that text typed in one tab is neither
 * lost nor overwritten by another. The journeys first freeze a tab's timers so that its text stays
 * unwritten, then open a second tab and look at which text survives. Lock stealing is switched off
 * where the older tab must get the chance to hand over; a blocking dialog plays the tab that
 * hangs.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const field = (app: AppInBrowser) => app.page.getByPlaceholder('Enter the email you used');
const seesTyped = (app: AppInBrowser, text: string) =>
  eventually(async () => assert.equal(await field(app).inputValue(), text));

/** Its timers stand still, so what is typed stays in its memory. */
async function typeUnwritten(app: AppInBrowser, text: string) {
  await app.open();
  await app.seesLoginPage();
  // The slice must be in storage before the timers stop, since a delayed write would not happen
  // afterwards.
  await app.storage.waitFor('root/appLevelLogin');
  await app.page.evaluate(() => {
    // Timer ids count upwards, so a fresh one is the highest: if it is 12, the loop clears 12 down
    // to 1. After that, setTimeout returns an id but schedules nothing.
    for (let timer = window.setTimeout(() => {}); timer > 0; timer -= 1) clearTimeout(timer);
    Object.assign(window, { setTimeout: () => 1 });
  });
  await field(app).fill(text);
}

/** Runs in the page: however busy the machine is, the older tab gets its time. */
function neverSteal() {
  const request = navigator.locks.request.bind(navigator.locks);
  Object.assign(navigator.locks, {
    // A request that would steal the lock becomes an ordinary one with an empty callback: it
    // queues until the holder lets go, then releases at once. Other requests pass with their own
    // callback.
    request: (name: string, { steal }: LockOptions, hold: () => void) =>
      request(name, {}, steal ? () => {} : hold),
  });
}

journey('a new tab goes on with what the old one had not written yet', async ({ app }) => {
  await typeUnwritten(app, 'anna@exa');
  const newer = await app.newTab();
  await newer.page.addInitScript(neverSteal);
  await newer.open();
  await seesTyped(newer, 'anna@exa');
  await app.seesItIsElsewhere();
  await app.picture('elsewhere');

  await field(newer).fill('anna@example.com');
  await app.page.addInitScript(neverSteal);
  await app.press('Use it here');
  await seesTyped(app, 'anna@example.com');
  await newer.seesItIsElsewhere();
});

const browsers = {
  'with locks': '',
  'without locks or messages': 'delete Navigator.prototype.locks; delete window.BroadcastChannel',
};

for (const [kind, script] of Object.entries(browsers)) {
  journey(`a tab that hung never writes again, in a browser ${kind}`, async ({ app, context }) => {
    await context.addInitScript(script);
    await typeUnwritten(app, 'old@example.com');
    // The listener is set before alert() runs. The alert blocks the page's script, so the evaluate
    // call below stays pending until the dialog is accepted and is awaited only then.
    const hanging = app.page.waitForEvent('dialog');
    // It writes the moment it wakes, before any message can reach it.
    const woken = app.page.evaluate("alert(); dispatchEvent(new Event('pagehide'))");
    const dialog = await hanging;

    const newer = await app.newTab();
    await newer.open();
    await field(newer).fill('new@example.com');
    await newer.page.reload();
    await seesTyped(newer, 'new@example.com');

    await dialog.accept();
    await woken;
    await app.seesItIsElsewhere();
    // A reload reads the stored state again, so a late write by the woken tab would show as the
    // old address.
    await newer.page.reload();
    await seesTyped(newer, 'new@example.com');
  });
}

journey('the gallery leaves the app and its state alone', async ({ app }) => {
  const gallery = await app.newTab();
  await app.open();
  await app.seesLoginPage();
  await gallery.open('components');
  await gallery.sees('Buttons');

  await field(app).fill('anna@example.com');
  await app.press('Login via email link');
  await app.sees('Almost done!');
  assert.doesNotMatch(
    (await app.storage.waitFor('root/eventGroupConfig'))['root/eventGroupConfig'],
    /appName/,
  );
});
