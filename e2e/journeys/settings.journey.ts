/*
 * Checks that three switches reach the platform, survive a reload and stay put without a
 * connection, and that the settings open before an event is chosen. The expected states are lists
 * in the order of TITLES, which areOn compares with the page until they agree.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const TITLES = [
  'Notify me when people view my profile',
  'Share my profile views',
  'Push notifications',
];

const switchNamed = (app: AppInBrowser, name: string) => app.page.getByRole('switch', { name });

const areOn = (app: AppInBrowser, expected: boolean[]) =>
  eventually(async () => {
    // isChecked tells the state at this moment and does not wait for a change, so the whole
    // reading is repeated by eventually.
    const states = TITLES.map((title) => switchNamed(app, title).isChecked());
    assert.deepEqual(await Promise.all(states), expected);
  });

journey('settings last, and stay as they are offline', async ({ app, platform, context }) => {
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.press('Settings');
  await areOn(app, [true, true, true]);
  for (const title of TITLES) await switchNamed(app, title).click();
  await areOn(app, [false, false, false]);
  const { world } = platform.running.platform;
  const { settings } = world.people[world.logins['anna@example.com'].personId];
  // The page may show a switch as off before the platform has heard of it, hence the repeated
  // look.
  await eventually(async () => assert.ok(!Object.values(settings).includes(true)));

  await app.hasSavedPlace('Settings');
  await app.page.reload();
  await areOn(app, [false, false, false]);
  await context.setOffline(true);
  // The switch is off and is pressed offline. It must end up off again, so the app may not show a
  // change that was not saved.
  await switchNamed(app, TITLES[0]).click();
  await app.sees('No internet connection');
  await areOn(app, [false, false, false]);
});

journey('the settings open before any event has been entered', async ({ app }) => {
  await app.signIn('anna@example.com');
  await app.press('Menu');
  await app.press('Settings');
  await app.press('Close');
  await app.press('Search');
});
