/*
 * Checks how the app learns of a newer version and moves to it. The platform's version answer
 * decides whether the notice appears: 3 brings it up, 2 does not. The last two journeys replace
 * the app's files while it is in use, so each gets a folder of its own, copied when the module
 * loads and handed to the journey as an option.
 */
import assert from 'node:assert/strict';
import { rmSync } from 'node:fs';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';
import { buildAnew, copyApp, LATER } from '../helpers/laterBuild';

const TOO_OLD = 'A NEW VERSION OF THE APP IS AVAILABLE';

journey('an app that is too old asks for its update and nothing else', async (world) => {
  const { app, platform } = world;
  // A long duration keeps the event's picture on screen, so that the notice has something to
  // cover.
  await platform.ask('PATCH', 'events/77', { splashScreenDuration: 60_000 });
  await app.signIn('anna@example.com');
  await app.choose(platform.eventName(77));
  await app.press('Save');
  const picture = app.page.getByRole('dialog').getByRole('img');
  await picture.waitFor();
  await platform.ask('PATCH', 'version', { appVersion: 3 });
  // Holds the version answer back for two seconds, so after the reload the picture comes first and
  // the notice has to take over from it.
  await platform.ask('POST', 'rules', { path: '/mobileAppVersion', delayMs: 2000 });
  await app.page.reload();
  await picture.waitFor();
  await app.sees(TOO_OLD);
  await app.picture('update');

  const dialog = app.page.getByRole('dialog', { name: TOO_OLD });
  // Without a box both values are undefined, and the comparison fails instead of the
  // destructuring.
  const { width, height } = (await dialog.boundingBox()) ?? {};
  assert.deepEqual({ width, height }, app.page.viewportSize());

  await app.page.keyboard.press('Escape');
  await app.page.mouse.click(5, 5);
  await app.page.waitForTimeout(500);
  // A trial click does the checks of a real one without pressing, which shows that the button is
  // visible and not covered.
  await app.page.getByRole('button', { name: 'Update' }).click({ trial: true });
  assert.equal(await app.page.getByRole('dialog').count(), 1);
});

journey('an app that is new enough says nothing', async ({ app, platform }) => {
  await app.followEvent();
  await platform.ask('PATCH', 'version', { appVersion: 2 });
  // Waiting starts before the app opens; set up later, it could miss the answer.
  const answered = app.page.waitForResponse(/mobileAppVersion/);
  await app.open();
  await answered;
  await app.sees('Agenda');
  // Absence proves something only after the app had time to react to the answer.
  await app.page.waitForTimeout(500);
  await app.seesNo(TOO_OLD);
});

const updated = copyApp();

journey(
  '"Update" brings the new build, however slow the line',
  async ({ app, platform }) => {
    await app.followEvent();
    await app.open();
    await app.keeps();
    // Comes after the old build was opened and kept, so the app starts from the old files and has
    // to get to the new ones.
    buildAnew(updated);
    rmSync(`${updated}/app-files.json`); // so the browser can't keep the new build yet
    await platform.ask('PATCH', 'version', { appVersion: 3 });
    await platform.ask('POST', 'rules', { path: '/', delayMs: 1000 });
    await app.open();
    await app.sees(TOO_OLD);

    await platform.ask('PATCH', 'version', { appVersion: 2 }); // the new build's
    await app.press('Update');
    await eventually(async () => assert.ok((await app.page.content()).includes(LATER)));
    await app.sees('Agenda');
  },
  { folder: updated },
);

const unkept = copyApp();
// Without this script the browser has no worker to keep the app's files, so the page depends on
// what the folder holds.
rmSync(`${unkept}/service-worker.js`);

journey(
  'a page whose files are gone goes on in the new build, with what was typed',
  async ({ app }) => {
    const draft = app.page.getByPlaceholder('Start typing...');
    await app.followEvent();
    await app.open();
    await app.press(/^Messages/);
    await app.choose('Kenji Tamura');
    await draft.fill('Does it float?');
    await app.goBack();
    await app.goBack();

    buildAnew(unkept);
    // Settings was not opened before the files changed, so this step can need code that the old
    // page has not loaded.
    await app.press('Menu');
    await app.press('Settings');
    await app.sees('Share my profile views');
    await app.press('Close');
    await app.press(/^Messages/);
    await app.choose('Kenji Tamura');
    // The draft was never sent, so finding it again shows that it outlived the move to the new
    // build.
    assert.equal(await draft.inputValue(), 'Does it float?');
  },
  { folder: unkept },
);
