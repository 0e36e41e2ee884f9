/*
 * Checks both sides of a profile view: that Anna's look at Priya is reported a single time, and
 * that a view by Priya appears on Anna's side and the reverse. The platform's record of calls
 * serves as proof for the reports.
 */
import assert from 'node:assert/strict';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const ANNA = 'anna@example.com';
const PRIYA = 'priya@example.com';

journey('who looks at a page is seen there, once', async ({ app, platform, context }) => {
  const look = { eventId: 77, to: ANNA, action: 'profile_view', triggeredBy: PRIYA, text: '' };
  await platform.ask('POST', 'updates', look);
  const views = async () => {
    const { calls } = await platform.ask('GET', 'calls?path=userProfile/activities');
    // Other activities go to the same path, so only calls whose body contains "person" in quotes
    // count.
    return calls.filter(({ body }: { body: object }) => JSON.stringify(body).includes('"person"'));
  };

  await app.followEvent(ANNA);
  await app.open();
  await app.choose('Priya');
  await app.sees('About Priya');
  await app.picture('person');
  await eventually(async () => assert.equal((await views()).length, 1));
  await app.press('Chat');
  await app.goBack();
  await app.sees('About Priya');
  // Coming back from the chat shows the page again, which must not report a second view.
  assert.equal((await views()).length, 1);

  // A new context has its own storage, so Priya's login doesn't replace Anna's.
  const phone = await context.browser()?.newContext(PHONE);
  assert.ok(phone);
  const priya = new AppInBrowser(await phone.newPage(), app.address);
  await priya.followEvent(PRIYA);
  await priya.open();
  await priya.sees('Who viewed my profile');
  await priya.choose('Anna');
  await priya.sees('About Anna');
});
