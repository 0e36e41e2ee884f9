import assert from 'node:assert/strict';
import { journey } from '../helpers/journey';

const TOO_OLD = 'A NEW VERSION OF THE APP IS AVAILABLE';

journey('an app that is too old asks for its update and nothing else', async (world) => {
  const { app, platform } = world;
  await app.followEvent();
  await platform.ask('PATCH', 'version', { appVersion: 3 });
  await app.open();
  await app.sees(TOO_OLD);
  await app.picture('update');

  const dialog = app.page.getByRole('dialog', { name: TOO_OLD });
  const { width, height } = (await dialog.boundingBox()) ?? {};
  assert.deepEqual({ width, height }, app.page.viewportSize());

  await app.page.keyboard.press('Escape');
  await app.page.mouse.click(5, 5);
  await app.page.waitForTimeout(500);
  await app.sees(TOO_OLD);
});

journey('an app that is new enough says nothing', async ({ app, platform }) => {
  await app.followEvent();
  await platform.ask('PATCH', 'version', { appVersion: 2 });
  const answered = app.page.waitForResponse(/mobileAppVersion/);
  await app.open();
  await answered;
  await app.sees('Agenda');
  await app.page.waitForTimeout(500);
  await app.seesNo(TOO_OLD);
});
