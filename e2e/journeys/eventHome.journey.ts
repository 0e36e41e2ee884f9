/*
 * Checks an event's home by what is really on the screen: the order of the headings, the pixels of
 * a screenshot, the boxes of elements. The journeys set up the event, its cards, tickets and
 * sessions on the platform, then open the app and act on it. They cover the cards, the ticket's
 * code, favourites shared with the agenda, the scroll after the splash and the zoom of the floor
 * plan. Readings that don't wait by themselves are repeated where the screen may still be
 * changing.
 */
import assert from 'node:assert/strict';
import jsQR from 'jsqr';
import type { Page } from 'playwright-core';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const EVENT = 77;

/** What a QR reader finds on the screen. */
async function readCode(page: Page) {
  // Base64 text passes unchanged into the page and fits straight into a data URL there.
  const picture = (await page.screenshot()).toString('base64');
  const { width, height, pixels } = await page.evaluate(async (png) => {
    const image = new Image();
    image.src = `data:image/png;base64,${png}`;
    await image.decode();
    const { width, height } = image;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    if (!canvas) throw new Error('This browser cannot draw');
    canvas.drawImage(image, 0, 0);
    // The pixels come back as a plain list of numbers, four for each pixel, and are turned into
    // clamped bytes again for the reader.
    return { width, height, pixels: [...canvas.getImageData(0, 0, width, height).data] };
  }, picture);
  // Without a code in the picture jsQR gives null and this gives undefined, so a caller can simply
  // try again.
  return jsQR(new Uint8ClampedArray(pixels), width, height)?.data;
}

/** The titles of the cards that show, from top to bottom. */
const titles = (page: Page) =>
  page.getByRole('heading').filter({ visible: true }).allTextContents();

/**
 * The charge counts hundredths: 1250 has to show as '$ 12.5'. The QR code is expected to hold the
 * id.
 */
const ticket = {
  id: 1002003004,
  eventId: EVENT,
  ticketName: 'Three-Day Pass',
  charge: 1250,
  currencySymbol: '$',
  formSubmission: { entities: [{ systemFieldType: 'first-name', submissionValues: ['Anna'] }] },
};

journey('the home shows what the organiser chose, and the ticket opens the door', async (world) => {
  const { app, platform } = world;
  // Of these five, three titles are expected below. 'About' is switched off by `show`, and
  // 'Fireworks' is switched on but must not bring up a card or break the others.
  const cards = ['Registration', 'VenueLocation', 'About', 'Fireworks', 'UpcomingSessions'];
  await platform.ask('PATCH', `events/${EVENT}`, {
    cards: cards.map((name) => ({ name, show: name !== 'About' })),
  });
  await platform.ask('POST', 'rules', { path: '/api/v2/userProfile/tickets', body: [ticket] });
  await app.followEvent();
  await app.open();

  await app.sees('$ 12.5');
  await eventually(async () => {
    // The first heading is the event's name; what follows are the cards, in the organiser's order.
    const [event, ...shown] = await titles(app.page);
    assert.match(event, /^Longwave/);
    assert.deepEqual(shown, ['Your Tickets', 'Venue Location', 'My Upcoming Sessions Today']);
  });

  await app.press('Enlarge the code of ticket 1002003004');
  // The first screenshots may catch the dialog before the code is drawn.
  await eventually(async () => assert.equal(await readCode(app.page), '1002003004'));
  await app.picture('ticket');
  await app.press('Close');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });

  // Without an order of the organiser's, all cards show. The keyboard refreshes.
  await platform.ask('PATCH', `events/${EVENT}`, { cards: [] });
  await app.page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await app.sees('See more events');
  const all = await titles(app.page);
  // A missing ticket card has the index -1, which is never greater, so it fails here too.
  assert.ok(all.indexOf('Your Tickets') > all.indexOf('My Upcoming Sessions Today'));
  await app.picture('event-home');
});

journey('a heart on the home is kept, and one of the agenda shows there too', async (world) => {
  const { app, platform } = world;
  // She has no plans yet. At any hour, these sessions began long ago and are far from over.
  const { sessions } = await app.followEvent('chloe@example.com');
  const [first, second] = sessions;
  for (const { id } of [first, second]) {
    // Begun 240 minutes ago and 300 long, a session has an hour left, more than the journey needs.
    await platform.ask('PATCH', `sessions/${id}`, { startsInMinutes: -240, lengthMinutes: 300 });
  }
  // `pressed` is part of the search, so waiting for a heart also checks its state. Hidden buttons
  // are left out, because a click fails when several match.
  const heart = ({ title }: typeof first, pressed: boolean) =>
    app.page
      .getByRole('button', { name: `Favourite: ${title}`, pressed })
      .filter({ visible: true });
  await app.open();
  await heart(first, false).click();
  await heart(first, true).waitFor();

  // Starting the app again shows that the heart was kept and not just coloured on the screen.
  await app.open();
  await heart(first, true).waitFor();
  await app.press('View All');
  await app.page.getByRole('button', { name: 'All Sessions', pressed: true }).waitFor();
  await app.press('Search');
  await app.page.getByPlaceholder('Search').fill(second.title);
  await heart(second, false).click();
  await heart(second, true).waitFor();
  await app.press('Home', 'tab');
  await app.sees('My Upcoming Sessions Today');
  await heart(second, true).waitFor();
});

journey(
  'after the splash the home scrolls to the sessions, below what came late',
  async ({ app, platform }) => {
    const heading = (name: string) => app.page.getByRole('heading', { name });
    const sessions = heading('My Upcoming Sessions Today');
    // Holds these calls back until the sessions show, so that their card comes in late and pushes
    // the sessions down. It must be in place before the sign-in, which sets the calls off.
    await app.page.route(/filter=view/, (route) => sessions.waitFor().then(() => route.continue()));
    // The home stays where it is when its sessions come after the splash, as on a busy machine.
    await platform.ask('PATCH', `events/${EVENT}`, { splashScreenDuration: 8000 });
    await app.signIn('anna@example.com');
    await app.choose(platform.eventName(EVENT));
    await app.press('Save');
    await heading('Who viewed my profile').waitFor();
    await eventually(async () => {
      // There is no box while the heading is missing or invisible. NaN then fails both
      // comparisons, and the reading is repeated.
      const { y = Number.NaN } = (await sessions.boundingBox()) ?? {};
      assert.ok(y > 0 && y < 100, `The sessions begin at ${y}`);
    });
  },
);

journey('the floor plan is zoomed further by each pinch', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Venue Map');
  const plan = app.page.getByRole('dialog').locator('img').first();
  await app.press('Zoom in');
  // Measured after one zoom by button, so the pinch has to enlarge a plan that is already
  // enlarged.
  const { width: before } = (await plan.boundingBox()) ?? { width: 0 };

  // Playwright's own touchscreen can only tap. Two moving fingers need the DevTools protocol,
  // which ties this journey to Chromium.
  const devtools = await app.page.context().newCDPSession(app.page);
  // Each place is one finger, and its position in the list is its id, so the fingers must keep
  // their order from call to call. The end of a touch has no places.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((x, id) => ({ x, y: 400, id })),
    });
  await touch('touchStart', 145, 245);
  // The fingers start 100 apart around 195 and end at 95 and 295, 200 apart. That doubles the
  // distance; a growth of 1.3 is enough to pass.
  for (const reach of [60, 70, 80, 90, 100]) await touch('touchMove', 195 - reach, 195 + reach);
  await touch('touchEnd');

  const { width: after } = (await plan.boundingBox()) ?? { width: 0 };
  assert.ok(after > 1.3 * before, `${before} became ${after}`);
});
