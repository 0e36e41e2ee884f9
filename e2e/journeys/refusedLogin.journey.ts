/*
 * Checks how the app recovers when its logins are no longer accepted. The platform expires tokens
 * or forgets a device, and the app is opened again to see whether it gets fresh data or ends at
 * the login page. An event name changed on the server just before opening serves as the sign of
 * fresh data.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';

const email = 'anna@example.com';
const TOKENS = '/api/v2/userProfile/oauth/token';

/**
 * Expires all three kinds one after the other, so the app can't mend one login with another that
 * still holds.
 */
async function expireAll(platform: Control) {
  for (const kind of ['group', 'device', 'refresh']) {
    await platform.ask('POST', 'tokens/expire', { kind });
  }
}

/** Only a login that works brings the new name. */
async function seesFreshData(app: AppInBrowser, platform: Control, name: string) {
  await platform.ask('PATCH', 'events/77', { name });
  await app.open();
  await app.sees(name);
}

journey('refused logins are replaced, and the person notices nothing', async (world) => {
  const { app, platform } = world;
  await app.followEvent();
  await platform.ask('POST', 'devices/confirm', { email, always: true });
  await expireAll(platform);
  await seesFreshData(app, platform, 'Longer Wave');
});

journey('a refresh that brings no refresh token is not the last one', async ({ app, platform }) => {
  await app.followEvent();
  // The real answer is passed on with only its refresh token emptied, so the access it grants
  // still works.
  await app.page.route(`**${TOKENS}?grant_type=refresh_token*`, async (route) => {
    const json = await (await route.fetch()).json();
    await route.fulfill({ json: { ...json, refresh_token: null } });
  });
  await seesFreshData(app, platform, 'Longer Wave');
  // A second, different name is needed, because the first one could now come from stored data.
  await seesFreshData(app, platform, 'Longest Wave');
});

journey('a device that the server has forgotten gets the login page', async (world) => {
  const { app, platform } = world;
  await app.followEvent();
  // The device has to be forgotten before the app opens, so that no new login can be obtained
  // through it.
  await platform.ask('POST', 'devices/forget', { email });
  await expireAll(platform);
  await app.open();
  await eventually(async () => assert.equal(await app.storage.secret('tarvoloData'), ''));
  await app.seesLoginPage();
  await app.picture('refused-login');

  // The device is confirmed again, so the same person can log in from the page where the refusal
  // ended.
  await platform.ask('POST', 'devices/confirm', { email, always: true });
  await app.page.getByPlaceholder('Enter the email you used').fill(email);
  await app.press('Login via email link');
  await app.sees('The Ferment Fair');
});
