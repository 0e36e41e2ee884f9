/*
 * Visits what lies around an event's own pages: the tab bar with its overflow, the timeline in its
 * frame, the lists of events, the side menu and the way through the app by keyboard. Journeys that
 * need other tabs, flags or answers set them through platform.ask before the app opens, so that
 * its first load already sees them. The helper names reads what a role offers to a screen reader,
 * and reach moves the focus as a keyboard user would, failing if the target can't be had that way.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const EVENT = 77;
const VENUE_EVENT = 78;
type Role = 'button' | 'tab' | 'textbox';

/**
 * getByRole leaves out what is hidden from screen readers, so this lists what they can find. A
 * label wins over the text, and an element with neither gives an empty string.
 */
const names = (app: AppInBrowser, role: Role) =>
  app.page
    .getByRole(role)
    .evaluateAll((all) => all.map((one) => one.ariaLabel ?? one.textContent ?? ''));

journey(
  'of seven tabs four have a place in the bar, the others are under "More"',
  async (world) => {
    const { app, platform } = world;
    const pages = ['agenda', 'speakers', 'polls', 'sponsors', 'exhibitors', 'custom'];
    // These six and the home make seven. Home, the first three and "More" fill the bar, which
    // leaves sponsors, exhibitors and custom under "More".
    const tabs = pages.map((type, id) => ({
      id,
      type,
      mobileName: `My ${type}`,
      url: `${app.address}/events/${EVENT}/floor-plan?from=tab`,
    }));
    await platform.ask('PATCH', `events/${EVENT}`, { tabs });
    await app.followEvent();
    await app.open();
    await app.press('More', 'tab');
    assert.deepEqual(await names(app, 'tab'), [
      'Home',
      'My agenda',
      'My speakers',
      'My polls',
      'More',
    ]);

    await app.press('My custom');
    const page = app.page.frameLocator('iframe');
    await page.getByRole('heading', { name: 'Find your way' }).waitFor();
    const address = await app.page.locator('iframe').getAttribute('src');
    // The address already has a query, so the app's own parameter has to follow with "&" and leave
    // the first one intact.
    assert.match(address ?? '', /\?from=tab&inApp=true$/);
    await app.picture('custom-tab');

    await app.press('Back');
    await app.press('My exhibitors');
    // The page has no tab of its own in the bar, so "More" stays selected for it.
    await app.page.getByRole('tab', { name: 'More', selected: true }).waitFor();
  },
);

journey(
  'the timeline knows the group’s colours, saves contacts and opens chats',
  async ({ app, platform }) => {
    await platform.ask('PATCH', 'flags', { 'rivo-integration-timeline-attendee-app': true });
    await app.followEvent();
    await app.open();
    await app.press('rivo', 'tab');
    const page = app.page.frameLocator('iframe');
    const chat = page.getByRole('button', { name: 'Chat' }).first();
    await eventually(async () => {
      // Computed colours are given in rgb() notation, whichever way they were set. The check is
      // repeated because the button can be there before its colours are.
      const color = await chat.evaluate((button) => getComputedStyle(button).backgroundColor);
      assert.equal(color, 'rgb(44, 50, 113)');
    });
    // The name read in the frame is what the saved card and the heading of the chat must show
    // later on.
    const met = await page.locator('article strong').first().textContent();
    // Sent from the app's own window and not from the frame. The text is valid JSON, so it can't
    // be dropped merely for being unreadable.
    await app.page.evaluate(() => window.postMessage('"not from the page"', '*'));
    await app.page.waitForTimeout(1000); // longer than a message waits for a later one
    assert.equal(await app.page.getByText('Timeline command failed').count(), 0);

    // The wait begins before the click, as a download that starts earlier would be missed.
    const download = app.page.waitForEvent('download');
    await page.getByRole('button', { name: 'Save contact' }).first().click();
    const card = await readFile(await (await download).path(), 'utf8');
    // The m flag lets ^ and $ match at each line, and \r demands the carriage return that ends a
    // line in a vCard.
    assert.match(card, new RegExp(`^FN:${met}\r$`, 'm'));
    await chat.click();
    await app.page.getByRole('heading', { name: met ?? '' }).waitFor();
  },
);

journey('where the event has a venue, the timeline opens its chat', async ({ app, platform }) => {
  await platform.ask('PATCH', 'flags', { 'rivo-integration-timeline-attendee-app': true });
  await app.followEvent('anna@example.com', VENUE_EVENT);
  await app.open();
  await app.press('rivo', 'tab');
  const page = app.page.frameLocator('iframe');
  await page.getByRole('button', { name: 'Chat' }).first().click();
  await app.page.getByPlaceholder('Start typing...').fill('We met at the bar');
  await app.press('Send');
  // Asks the platform what arrived, since the app could show a message that was never sent.
  await eventually(async () => {
    const sent = await platform.ask('GET', `chat/messages?eventId=${VENUE_EVENT}`);
    assert.equal(sent.at(-1).text, 'We met at the bar');
  });
  await app.picture('timeline-chat');
});

journey('a restart on the timeline comes back there', async ({ app, platform, context }) => {
  await platform.ask('PATCH', 'flags', { 'rivo-integration-timeline-attendee-app': true });
  await app.followEvent();
  await app.open();
  await app.press('rivo', 'tab');
  // The place and the flags have to be stored before the app opens again, or the restart would
  // have nothing to come back to.
  await app.hasSavedPlace('rivoTab');
  await app.storage.waitFor('root/featuresFlags');
  await app.keeps();

  await app.open();
  const chat = app.page.frameLocator('iframe').getByRole('button', { name: 'Chat' }).first();
  await chat.waitFor();
  await app.page.getByRole('tab', { name: 'rivo', selected: true }).waitFor();
  // Without a network only the selected tab is asked for. The chat button has to come once the
  // network is back, with no press in between.
  await context.setOffline(true);
  await app.open();
  await app.page.getByRole('tab', { name: 'rivo', selected: true }).waitFor();
  await context.setOffline(false);
  await chat.waitFor();
});

journey('a search without a match says so and offers help', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.press('My Events');
  await app.sees('Past Events');
  await app.picture('my-events');
  await app.press('Search');
  await app.page.getByRole('searchbox').fill('zzz');
  await app.sees('Couldn’t find a match');
  await app.press("Don't see your event?");
  await app.sees('anna@example.com');
});

journey(
  'a swipe or a press leads from the events to come to those that are over',
  async (world) => {
    const { app } = world;
    const isShown = (name: string) => app.page.getByRole('tab', { name, selected: true }).waitFor();
    await app.followEvent();
    await app.open();
    await app.press('See more events');
    await isShown('Upcoming events');
    await app.sees('Small Teams Summit');
    // The wheel turns what lies under the pointer, so the mouse goes over the list first.
    await app.page.mouse.move(200, 500);
    await app.page.mouse.wheel(0, 2000);
    await eventually(async () => {
      const last = await app.page.getByText('The Bread Walk').boundingBox();
      // An entry below the view has a box too, so being drawn isn't enough: its top edge must lie
      // above the bottom of the screen.
      assert.ok(last && last.y < PHONE.viewport.height);
    });
    await app.press('Past events', 'tab');
    await app.page.waitForTimeout(700); // the lists slide past each other
    await isShown('Past events');
    // The choice of list has to outlast a reload.
    await app.page.reload();
    await isShown('Past events');
    await app.picture('organiser');

    await app.page.mouse.move(200, 500);
    // A sideways wheel stands in for the swipe; the negative distance leads back to the first
    // list.
    await app.page.mouse.wheel(-390, 0);
    await isShown('Upcoming events');
  },
);

journey('the side menu shows who is signed in, and where they can go', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.page.getByRole('button', { name: 'Profile picture' }).waitFor();
  for (const entry of ['My Profile', 'My Events', 'Settings', 'We Love Feedback']) {
    await app.page.getByRole('button', { name: entry }).waitFor();
  }
  // Three numbers are needed: "v. 1.20.3" passes and "v. 1.20" doesn't.
  await app.sees(/^v\. \d+\.\d+\.\d+$/);
  await app.picture('side-menu');
});

journey('a side menu that slides away is out of reach already', async ({ app, context }) => {
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.page.getByRole('button', { name: 'My Events' }).hover(); // once it stands still
  const devtools = await context.newCDPSession(app.page);
  // A rate of 0 stops the animations, which holds the menu halfway out while the checks below look
  // at it.
  await devtools.send('Animation.setPlaybackRate', { playbackRate: 0 });
  await app.press('My Events');
  await app.page.getByRole('heading', { name: 'My Events' }).first().waitFor();

  // includeHidden is needed here, because the entry is expected to be hidden from screen readers
  // while the eye still sees it.
  const entry = app.page.getByRole('button', { name: 'Settings', includeHidden: true });
  assert.ok(await entry.isVisible(), 'The menu slides away empty');
  assert.ok(!(await names(app, 'button')).includes('Settings'), 'A screen reader finds it');
  // focus() has no effect on an element that can't take the focus, so the active element tells
  // whether the entry is out of reach.
  await entry.focus();
  assert.ok(await entry.evaluate((it) => it !== document.activeElement), 'The keyboard gets there');
});

/** Goes on with the Tab key until the keyboard is on it. Whoever sees nothing hears the same names. */
async function reach({ page }: AppInBrowser, role: Role, name: string | RegExp) {
  const target = page.getByRole(role, { name }).first();
  await target.waitFor();
  // Looks before it presses, so a target that has the focus already needs no Tab. After 60 presses
  // it gives up and doesn't go round for ever.
  for (let steps = 0; steps < 60; steps += 1) {
    if (await target.evaluate((element) => element === document.activeElement)) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard doesn't reach the ${role} "${name}"`);
}

journey('a keyboard is enough to get from the login page into an event', async (world) => {
  const { app, platform } = world;
  const enter = async (role: Role, name: string | RegExp) => {
    await reach(app, role, name);
    await app.page.keyboard.press('Enter');
  };
  await platform.ask('PATCH', `events/${EVENT}`, { splashScreenPhotoSet: {} });
  // Confirms the login from the platform's side, so that no mail has to be opened and the keyboard
  // stays in the app.
  await platform.ask('POST', 'devices/confirm', { email: 'anna@example.com', always: true });
  await app.open();
  await reach(app, 'textbox', 'Enter the email you used to register');
  await app.page.keyboard.type('anna@example.com');
  await enter('button', 'Login via email link');
  await enter('button', platform.eventName(EVENT));
  await enter('button', 'Save');
  await app.page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

  // A screen reader tells of a page by what takes the focus there, and by the browser's title.
  const isAt = (title: string, focused: string | RegExp) =>
    eventually(async () => {
      // Only what stands before the dash is compared: "Agenda – Summit" counts as "Agenda".
      const place = await app.page.evaluate(() => ({
        title: document.title.split(' – ')[0],
        focused: document.activeElement?.ariaLabel ?? document.activeElement?.textContent,
      }));
      assert.equal(place.title, title);
      // A string becomes a pattern without anchors, so "Messages" also accepts a longer label that
      // contains it.
      assert.match(place.focused ?? '', new RegExp(focused));
    });
  await enter('button', /^Messages/);
  await isAt('Chats', 'Chats');
  // A new page takes the focus at its name; one step backwards from there must land on Back.
  await app.page.keyboard.press('Shift+Tab');
  await isAt('Chats', 'Back');
  await app.page.keyboard.press('Enter');
  // On the way back the focus returns to the button that opened the page, not to the top.
  await isAt('Home', 'Messages');
  await enter('tab', 'Agenda');
  await app.sees('All Sessions');
  await isAt('Agenda', 'Agenda');

  // Stricter than isAt: the label must be equal, and text without a label doesn't count.
  const isOn = (name: string) =>
    eventually(async () => {
      const focused = await app.page.evaluate(() => document.activeElement?.ariaLabel);
      assert.equal(focused, name);
    });
  await enter('button', 'Menu');
  await isOn('Profile picture');
  await app.page.keyboard.press('Enter');
  await isOn('Take Photo');
  // Each Escape closes one layer, and the focus goes back to the button that opened it: first from
  // the photo to the menu, then from the menu to the page.
  await app.page.keyboard.press('Escape');
  await isOn('Profile picture');
  await app.page.keyboard.press('Escape');
  await isOn('Menu');
});
