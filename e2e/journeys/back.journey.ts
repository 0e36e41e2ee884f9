/*
 * Presses Back in dialogs, menus, pages, a frame and the login, and checks where each press leads.
 * Leaving the app is recognised by arriving at the test mailbox, which therefore has to be the
 * history entry before the app: followEvent sees to that, and the journeys that sign in by
 * themselves and leave at the end go there first. Some of them also look at what must not be left
 * in the history, such as a login link or pages of an event that was taken back.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { journey } from '../helpers/journey';

const EVENT = 77;

/**
 * Waits for the tab to become selected and fails by timeout, so it can follow a press directly.
 */
const isOnTab = ({ page }: AppInBrowser, name: string) =>
  page.getByRole('tab', { name, selected: true }).waitFor();

/** `followEvent` has been to the mailbox before the app. */
async function leavesByBack(app: AppInBrowser) {
  await app.goBack();
  await app.page.waitForURL('**/_test/mailbox');
}

journey('Back closes what is in front, and leaves the app from the home', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.press('My Events');
  await app.press("Don't see your event?");
  await app.page.getByRole('dialog').waitFor();
  // Takes away the dialog alone. The list below it must still be there and needs a press of its
  // own.
  await app.goBack();
  await app.seesNo('Go to login');
  await app.sees('Past Events');
  await app.goBack();

  await app.press('Agenda', 'tab');
  await app.press('Menu');
  const menu = app.page.getByRole('button', { name: 'My Events' });
  await menu.waitFor();
  await app.goBack();
  await menu.waitFor({ state: 'detached' });
  await isOnTab(app, 'Agenda');

  await app.press('Filters');
  await app.sees('Clear All');
  // The place has to be stored before the reload, or the filters couldn't come back.
  await app.hasSavedPlace('FilterAgenda');
  await app.page.reload();
  await app.sees('Clear All');
  // The steps below the filters must outlast the reload as well: the agenda, then the home, then
  // out of the app.
  await app.goBack();
  await isOnTab(app, 'Agenda');
  await app.goBack();
  await isOnTab(app, 'Home');
  await leavesByBack(app);

  // Enters the app again through the history, where Back must work as it did the first time.
  await app.page.goForward();
  await app.press('Agenda', 'tab');
  await app.goBack();
  await isOnTab(app, 'Home');
});

journey('Back does not walk the pages of a frame', async ({ app, platform, context }) => {
  await context.route('https://pages.example/*', (route) => {
    // The text of a link names the page it stands on: path /2 gives a link "On 2" that leads to 3.
    const page = Number(new URL(route.request().url()).pathname.slice(1));
    return route.fulfill({
      contentType: 'text/html',
      body: `<a href="${page + 1}">On ${page}</a>`,
    });
  });
  const tabs = ['agenda', 'speakers', 'polls', 'sponsors', 'custom'].map((type, id) => ({
    id,
    type,
    mobileName: `My ${type}`,
    url: 'https://pages.example/1',
  }));
  await platform.ask('PATCH', `events/${EVENT}`, { tabs });
  await app.followEvent();
  await app.open();
  await app.press('More', 'tab');
  await app.press('My custom');
  const link = (name: string) => app.page.frameLocator('iframe').getByRole('link', { name });
  async function follow(name: string) {
    // Read before the click, as the depth may grow at once afterwards.
    const before = await app.page.evaluate(() => history.state.guard.depth);
    await link(name).click();
    // Goes on only when the app has noted the step in its history entry; a Back pressed earlier
    // would meet the old depth. The state may be null for a moment, hence the optional chaining.
    await app.page.waitForFunction((depth) => history.state?.guard?.depth > depth, before);
  }
  // The two steps lead to page 3. The Back button on the page returns to 2, Forward leads to 3
  // again, where there is nothing further ahead, and the last step ends on 4.
  await follow('On 1');
  await follow('On 2');
  await app.page.getByRole('button', { name: 'Back' }).last().click();
  await link('On 2').waitFor();
  await app.press('Forward');
  await app.page.getByRole('button', { name: 'Forward', disabled: true }).waitFor();
  await follow('On 3');

  // The browser's Back, unlike the button, leaves the frame in one press although several pages
  // were opened in it.
  await app.goBack();
  await app.sees('My sponsors');
  await app.goBack();
  await isOnTab(app, 'Home');
  await leavesByBack(app);
});

journey('Back asks before it leaves the login page, and brings no link back', async (world) => {
  const { app, context } = world;
  await app.page.goto(`${app.address}/_test/mailbox`);
  await app.open('?type=appLevelLogin');
  await app.page.getByPlaceholder('Enter the email you used').fill('anna@example.com');
  await app.press('Login with ticket number');
  await app.page.getByPlaceholder(/ticket/i).waitFor();
  await app.goBack();
  await app.seesLoginPage();

  // The listener must be there before Back is pressed. Both are awaited together, because the
  // browser holds the step until the question is answered; dismissing it means staying.
  const asked = app.page.waitForEvent('dialog').then((dialog) => dialog.dismiss());
  await Promise.all([asked, app.goBack()]);
  // The same question comes again, and this time the answer is to leave.
  app.page.once('dialog', (dialog) => dialog.accept());
  await leavesByBack(app);
  const devtools = await context.newCDPSession(app.page);
  // A page can't read the addresses of its other history entries, so the browser is asked through
  // devtools. None may still carry the link, or going forward would follow it again.
  const { entries } = await devtools.send('Page.getNavigationHistory');
  assert.deepEqual(
    entries.filter(({ url }) => url.includes('type=')),
    [],
  );
});

journey('no way back leads to the login page once somebody is in', async ({ app, platform }) => {
  await app.page.goto(`${app.address}/_test/mailbox`);
  await app.signIn('anna@example.com');
  await app.choose(platform.eventName(EVENT));
  await app.sees('First Name');
  const close = app.page.getByRole('button', { name: 'Close', exact: true });
  // Both clicks happen in one script, with no pause for the app to finish closing. The second must
  // not close the list that appears behind the profile.
  await close.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await app.seesNo('Edit Profile');
  await app.sees('Past Events');
  await leavesByBack(app);
});

journey(
  'who leaves a first visit’s profile gets from the list into the event',
  async ({ app, platform }) => {
    await app.signIn('anna@example.com');
    await app.choose(platform.eventName(EVENT));
    await app.sees('First Name');
    await app.press('Close');
    await app.sees('Past Events');
    // This Close belongs to the list, and leads on into the event although the profile was left.
    await app.press('Close');
    await isOnTab(app, 'Home');
  },
);

journey('nor after an entry from the organiser’s list has failed', async ({ app, platform }) => {
  await app.followEvent();
  await app.open();
  await app.press('See more events');
  // Set only after the first event is open, so that the refusal meets the entry into the second
  // one.
  await platform.ask('POST', 'rules', { path: '/api/v2/userProfile/attachToEvent', status: 409 });
  await app.choose('Small Teams Summit');
  await app.sees(/^(Oh snap|Oops)/);
  await app.press('Back');
  await app.page.getByRole('button', { name: 'Menu' }).waitFor();
});

journey('who sets out to add an address can give that up', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await app.press('My Events');
  await app.press("Don't see your event?");
  await app.press('Go to login');
  await app.page.getByPlaceholder('Enter the email you used').fill('ben@example.com');
  await app.press('Login with ticket number');
  // Back gives up the ticket number, and Close then leaves the login for the list it was opened
  // from.
  await app.press('Back');
  await app.press('Close');
  await app.sees('Past Events');
  await app.goBack();
  await isOnTab(app, 'Home');
  await leavesByBack(app);
});

journey('help with somebody else’s event leads back to one’s own', async ({ app }) => {
  await app.followEvent('ben@example.com');
  await app.open('?type=goToEvent&eventGroupId=7&eventId=78');
  await app.page.getByText(/need help/i).click();
  await app.press('Back');
  await app.sees('My Events');
});

journey(
  'the organiser’s own list leads to the login and back, and Back leaves from there',
  async ({ app }) => {
    await app.page.goto(`${app.address}/_test/mailbox`);
    await app.signIn('anna@example.com');
    await app.press('Back');
    await app.seesLoginPage();
    await app.press('Close');
    await app.sees('Upcoming events');
    await app.goBack();
    await app.seesLoginPage();
    // Set only now: the step from the list to the login asks nothing, the one out of the app does.
    app.page.once('dialog', (dialog) => dialog.accept());
    await leavesByBack(app);
  },
  { build: 'qrd-events' },
);

journey('nothing of an event that was taken back lies below the list', async (world) => {
  const { app, platform } = world;
  await app.followEvent();
  await app.open();
  await app.press('See more events');
  await app.sees('Upcoming events');
  // Taken back while the organiser's list stands on top of the event, so there are pages below
  // that have to go. comeBack then gives the app the occasion to notice.
  await platform.ask('PATCH', `events/${EVENT}`, { published: false });
  await app.comeBack();
  await app.sees(/^Event is unpublished/);
  await app.sees('Past Events');
  await leavesByBack(app);
});
