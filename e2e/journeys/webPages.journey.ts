/*
 * Checks web pages shown inside the app: a browser dialog for links, and a timeline in a frame on
 * another origin. Routes answer for the outside addresses, so no real site is involved.
 * openTimeline prepares the platform, opens the tab and returns the frame for further steps. The
 * journeys cover moving back and forward, passing on colours, keeping a strange page from steering
 * the app, and falling back to a tab when framing is refused.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';

// Another origin: the browser hides from the app what is there.
const ELSEWHERE = 'https://policy.example/';

journey(
  'a link in a text opens inside the app and leads on, back and forward',
  async ({ app, context }) => {
    const answer = (address: string, body: string) =>
      context.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));
    await answer('**/end-user-terms-of-service', `<a href="${ELSEWHERE}">Our policy</a>`);
    await answer(ELSEWHERE, '<h1>We keep nothing</h1>');

    await app.page.goto(`${app.address}/components/Browser`);
    await app.page.getByRole('link', { name: /end-user-terms/ }).press('Enter');
    const browser = app.page.getByRole('dialog');
    const button = (name: string) => browser.getByRole('button', { name, exact: true });
    // A frame locator looks the frame up anew at each use, so it stays valid while the pages in it
    // change.
    const page = browser.frameLocator('iframe');
    const policy = page.getByRole('heading', { name: 'We keep nothing' });

    await page.getByRole('link').waitFor();
    // Nothing lies behind the first page, so Back must be off until a link has been followed.
    assert.ok(await button('Back').isDisabled());
    await page.getByRole('link').click();
    await policy.waitFor();
    await button('Back').click();
    await page.getByRole('link').waitFor();
    await button('Forward').click();
    await policy.waitFor();

    await button('Close').click();
    await browser.waitFor({ state: 'detached' });
  },
);

/** The same platform under its other name is another origin. */
const otherOrigin = (app: AppInBrowser) => app.address.replace('localhost', '127.0.0.1');

async function openTimeline(app: AppInBrowser, platform: Control) {
  // The flag and the link's answer are set before the app opens, since both decide what the tab
  // shows.
  await platform.ask('PATCH', 'flags', { 'rivo-integration-timeline-attendee-app': true });
  await platform.ask('POST', 'rules', {
    path: '/mobile_app/77/auth/rivo/rivo_timeline_link',
    body: `${otherOrigin(app)}/webview/events/tarvolo-77?tarvoloRefreshToken=secret`,
  });
  await app.followEvent();
  await app.open();
  await app.press('rivo', 'tab');
  const page = app.page.frameLocator('iframe');
  // The heading comes from inside the frame, so callers get a page that has really loaded.
  await page.getByRole('heading', { name: 'People you met' }).waitFor();
  return page;
}

journey('a timeline on another origin follows the app’s look', async ({ app, platform }) => {
  // The expected values below are these in decimal: aa, 00, 55 give 170, 0, 85, and 10, 20, 30
  // give 16, 32, 48.
  const colors = { mainColor: '#aa0055', backgroundCardsColorDarkmode: '#102030' };
  await platform.ask('PATCH', 'groups/7', { ...colors, darkmodeEnabled: true });
  const page = await openTimeline(app, platform);
  const hasColor = (selector: string, color: string) =>
    eventually(async () => {
      const part = page.locator(selector).first();
      assert.equal(await part.evaluate((it) => getComputedStyle(it).backgroundColor), color);
    });

  await hasColor('button', 'rgb(170, 0, 85)');
  await app.picture('timeline-light');
  // Switches the scheme without a reload, so the open timeline has to follow the change.
  await app.page.emulateMedia({ colorScheme: 'dark' });
  await hasColor('article', 'rgb(16, 32, 48)');
  await app.picture('timeline-dark');
  assert.equal(await app.page.locator('iframe').getAttribute('title'), 'Web page');
  assert.equal(await app.page.getByRole('button', { name: 'Open in a new tab' }).count(), 0);
});

journey(
  'a page that the timeline leads to can neither command the app nor take its place',
  async ({ app, platform, context }) => {
    const body = `<a target="_top" href="${ELSEWHERE}">You have won</a>`;
    await context.route(ELSEWHERE, (route) => route.fulfill({ contentType: 'text/html', body }));
    const page = await openTimeline(app, platform);
    // Both are read while the timeline is still in the frame. The name is from the first card and
    // the address from the second, so a chat opened by the false command would be with someone
    // other than the person checked at the end.
    const met = await page.locator('article strong').first().textContent();
    const accountEmail = await page.locator('article').nth(1).getAttribute('data-email');
    const chat = page.getByRole('button', { name: 'Chat' }).first();
    // The frame navigates itself, which leaves the app's page around it in place but with a
    // foreign document inside.
    await page.locator('body').evaluate((_, to) => location.assign(to), ELSEWHERE);
    const prize = page.getByRole('link', { name: 'You have won' });

    const command = JSON.stringify({ eventType: 'chatClicked', accountEmail });
    // Sends a well-formed chat command from the wrong page, so only its origin or place can give
    // it away.
    await prize.evaluate((_, text) => parent.postMessage(text, '*'), command);
    await prize.click();
    // The new tab's opener is the frame, whose top is the app, so this tries to move the app from
    // outside. If no tab opens, window.open gives null and the step does nothing.
    await prize.evaluate((_, to) => {
      const script = `<script>opener.top.location = '${to}'</script>`;
      window.open()?.document.write(script); // by way of a tab of its own
    }, ELSEWHERE);
    await app.page.waitForTimeout(1000); // longer than a message waits for a later one
    assert.equal(new URL(app.page.url()).origin, app.address);

    await app.press('Reload'); // out of reach under a chat
    // After the reload the real timeline can still open a chat, so refusing the strange page has
    // not cut off the rightful one.
    await chat.click();
    await app.page.getByRole('heading', { name: met ?? '' }).waitFor();
  },
);

journey('a site that refuses to be framed opens in a tab', async ({ app, context }) => {
  // DENY forbids every page to frame this one, while the same address opened in a tab of its own
  // is shown.
  await context.route('**/end-user-terms-of-service', (route) =>
    route.fulfill({
      contentType: 'text/html',
      headers: { 'x-frame-options': 'DENY' },
      body: '<h1>Our terms</h1>',
    }),
  );
  await app.page.goto(`${app.address}/components/Browser`);
  await app.press('Terms');
  // Waiting for the new tab begins before the click, which could otherwise open it unnoticed.
  const opened = context.waitForEvent('page');
  await app.page.getByRole('dialog').getByRole('button', { name: 'Open in a new tab' }).click();
  await (await opened).getByRole('heading', { name: 'Our terms' }).waitFor();
  await app.picture('refused-frame');
});
