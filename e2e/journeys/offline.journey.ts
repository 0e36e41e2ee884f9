/*
 * Checks what the app can still show when the connection is gone. Each journey first visits the
 * app online and waits until it has been kept, then cuts the connection and opens the app again.
 * That order matters, because after the cut nothing more can be fetched. One journey also swaps
 * the build between two visits, to see that the newer one is what remains offline.
 */
import assert from 'node:assert/strict';
import type { BrowserContext } from 'playwright-core';
import { type Control, journey } from '../helpers/journey';
import { buildAnew, copyApp, LATER } from '../helpers/laterBuild';
import { openShown } from '../helpers/openListed';

/** Nothing answers any more, and the browser knows it: also in pages that are opened now. */
async function enterTheHall(context: BrowserContext, platform: Control) {
  await context.setOffline(true);
  // An init script runs in each page before the page's own scripts, so the app finds onLine false
  // from its first line on.
  await context.addInitScript("Object.defineProperty(navigator, 'onLine', { value: false })");
  await platform.ask('POST', 'offline', { on: true });
}

journey('the event opens without a connection', async ({ app, platform, context }) => {
  const { event } = await app.followEvent();
  await app.open();
  await app.keeps();
  await enterTheHall(context, platform);
  await app.open();
  await app.sees(event.name);

  // With the event data and the last place removed, the app can't return to the event and has to
  // fall back to the list, still without a connection.
  await app.storage.setPlain({ 'root/eventData': null, NAVIGATION_STATE: null });
  await app.open();
  await app.sees('My Events');
});

journey('agenda and speakers are there after a visit', async ({ app, platform, context }) => {
  await app.followEvent();
  const heart = app.page.getByRole('button', { name: /^Favourite: / }).filter({ visible: true });
  const { speakers, speakerOrder } = platform.running.platform.world.events[77];
  // The order list decides who is shown first, and its ids are looked up among the speakers. The
  // first one is used because a name further down might not be on the screen.
  const first = speakers.find(({ id }) => id === speakerOrder[0]);
  const name = `${first?.firstname} ${first?.lastname}`;
  await app.open();
  await app.keeps();
  await app.press('Agenda', 'tab');
  await heart.first().waitFor();
  await app.press('Speakers', 'tab');
  await app.sees(name);

  await enterTheHall(context, platform);
  await app.open();
  await app.press(new RegExp(`^${name}`));
  await app.sees('Speaker Bio');
  // Reading works offline, but a like has to reach the server, so the app must say why it can't.
  await app.press('Like');
  await app.sees('No internet connection');
  await app.press('Back');
  await app.press('Agenda', 'tab');
  // The same hearts as before the cut: the agenda has to come from what the first visit left
  // behind.
  await heart.first().waitFor();
});

journey('a screen that was never opened opens without a connection', async (world) => {
  const { app, platform, context } = world;
  await app.followEvent();
  await app.open();
  await app.keeps();
  await enterTheHall(context, platform);
  await app.open();
  await app.press('Agenda', 'tab');
  const heart = app.page.getByRole('button', { name: /^Favourite: / }).filter({ visible: true });
  const name = await heart.first().getAttribute('aria-label');
  // The label holds the title after a fixed prefix: "Favourite: Opening" becomes "Opening", which
  // is enough to open that session.
  await openShown(app, { title: name?.replace('Favourite: ', '') ?? '' });
  await app.press('Back');

  for (const [tab, text] of Object.entries({ Polls: 'Take Poll', Partners: 'Partners' })) {
    await app.press('More', 'tab');
    await app.press(tab);
    await app.sees(text);
  }
  await app.press('Home', 'tab');
  for (const [button, text] of [
    [/^Notifications/, 'Event updates'],
    [/^Messages/, 'Priya'],
  ] as const) {
    await app.press(button);
    await app.sees(text);
    await app.press('Back');
  }
  await app.press('Menu');
  await app.press('Settings');
  await app.sees('Share my profile views');

  // The others come from the same place.
  const lost = await app.page.evaluate(async () => {
    const files: string[] = await (await fetch('/app-files.json')).json();
    const kept = await Promise.all(files.map((file) => caches.match(file)));
    return files.filter((_, at) => !kept[at]);
  });
  assert.deepEqual(lost, []);
});

/**
 * The copy is made when the module loads, because the journey needs its folder as an option.
 * Building anew then changes the copy and leaves the app of the other journeys alone.
 */
const updated = copyApp();

journey(
  'a new build takes the place of the kept one',
  async ({ app, platform, context }) => {
    await app.open();
    await app.keeps();
    buildAnew(updated);

    await app.open();
    // The later build must be kept before the connection goes. Otherwise the last opening could
    // still bring the earlier one.
    await app.keeps(LATER);
    await enterTheHall(context, platform);
    await app.open();
    await app.seesLoginPage();
    assert.ok((await app.page.content()).includes(LATER));
  },
  { folder: updated },
);

journey('a schedule is there after a visit, with its names', async (world) => {
  const { app, platform, context } = world;
  await platform.ask('PATCH', 'events/78', { splashScreenPhotoSet: {} });
  await app.signIn('anna@example.com');
  await app.choose('Small Teams Summit');
  await app.press('Save'); // the profile, at the first visit
  await app.press('My Schedule');
  await app.sees('Priya / Anna');
  // The saved place has to be written before the app is opened again, since that opening expects
  // the schedule without any press.
  await app.hasSavedPlace('MySchedule');
  await app.keeps();

  await enterTheHall(context, platform);
  await app.open();
  await app.sees('Priya / Anna');
  await app.sees('Quiet Corner');
});
