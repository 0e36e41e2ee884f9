/*
 * Goes through the ways into the app, by a link in a mail, a device confirmed elsewhere or a
 * ticket number, with mistakes, second tabs and reloads on the way. Most journeys begin with
 * signIn, which just fills in the address and presses a button. The mail is then confirmed by a
 * request to the platform or by pressLinkInMail, which leaves a second tab of the same browser to
 * work with. What the page cannot show is read from the app's storage or the platform's list of
 * calls.
 */
import assert from 'node:assert/strict';
import { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';

const emailField = (app: AppInBrowser) => app.page.getByPlaceholder('Enter the email you used');
const ticketField = (app: AppInBrowser) => app.page.getByPlaceholder('Enter your ticket number');

async function signIn(app: AppInBrowser, email: string, way = 'Login via email link') {
  await emailField(app).fill(email);
  await app.press(way);
}

/** Opens the mailbox beside the app and presses the link of the newest mail to this address. */
async function pressLinkInMail(app: AppInBrowser, email: string) {
  // A tab in the same context shares its storage with the app's page, so the link signs in the
  // same browser.
  const tab = await app.page.context().newPage();
  await tab.goto(`${app.address}/_test/mailbox`);
  const mail = tab.getByRole('article').filter({ hasText: `to ${email}` });
  await mail.first().getByRole('link', { name: 'Yes, sign me in' }).click();
  return new AppInBrowser(tab, app.address);
}

/** Into the list, or through a person's one event to what it asks on the first visit. */
const EVENTS = /My Events|Edit Profile/;

const signInCalls = async (platform: Control) =>
  (await platform.ask('GET', 'calls?path=/api/v2/userProfile')).calls;

journey('the login page says what it wants, and what is wrong with it', async (world) => {
  const { app, platform } = world;
  await app.open();
  await app.sees('By continuing, you agree to our Terms and Privacy Policy');
  await app.sees('Login with ticket number');

  await emailField(app).fill('abc');
  await emailField(app).press('Enter');
  await app.sees('Please enter a valid email used for registration');
  // The faulty address has to be stopped in the app itself: no call under the sign-in path may
  // have been made.
  assert.deepEqual(await signInCalls(platform), []);

  await signIn(app, 'nobody@example.com');
  await app.sees('No events found');
  await app.press('Need help signing in?');
  await app.sees('Please check');
  await app.press('Try Again');

  await app.page.context().setOffline(true);
  await signIn(app, 'anna@example.com');
  await app.sees('No internet connection');
  // The message has already appeared, so a progress bar that is still there would be one that was
  // left running.
  assert.equal(await app.page.getByRole('progressbar').count(), 0);
  await app.page.context().setOffline(false);

  await platform.ask('PATCH', 'version', { appLevelLoginTicketIdEnabled: false });
  await app.open();
  // Seen first, so the page is known to be drawn. A missing ticket button would otherwise prove
  // nothing.
  await app.sees('Login via email link');
  await app.seesNo('Login with ticket number');
});

journey('a mail program may percent-encode the link', async ({ app, platform }) => {
  await app.open();
  await signIn(app, 'anna@example.com');
  await app.sees('Almost done!');
  // These are signs that encoding changes: + becomes %2B, / becomes %2F and = becomes %3D. The
  // link below must be turned back into exactly this token to be accepted.
  platform.running.platform.world.mails[0].token = 'a+b/c==';
  await app.open('?type=verifyUserDevice&token=a%2Bb%2Fc%3D%3D&email=anna%40example.com');
  await app.sees(EVENTS);
});

journey('a new device is in as soon as its mail is confirmed', async ({ app, platform }) => {
  await app.open();
  // The capital letter and the blank at the end are on purpose: the mail is looked for below under
  // the plain address.
  await signIn(app, 'Anna@example.com ');
  await app.sees('Almost done!');
  await app.sees('Please confirm the email we sent to:');
  await app.press("Didn't get the email?");
  await app.press('Resend Email');
  await app.sees('Still having difficulty signing in?');
  // One mail came from signing in and one from Resend Email.
  assert.equal((await platform.ask('GET', 'mails')).length, 2);

  const sameApp = await pressLinkInMail(app, 'anna@example.com');
  await sameApp.sees(EVENTS);
  // The link has opened the app in a second tab, so the first one steps back until it is told to
  // take over again.
  await app.seesItIsElsewhere();
  await app.press('Use it here');
  await app.sees(EVENTS);
});

journey('a ticket number lets its owner in at once', async ({ app }) => {
  await app.open();
  await signIn(app, 'chloe@example.com', 'Login with ticket number');
  await ticketField(app).fill('12a');
  await app.press('Next');
  await app.sees('Ticket ID should contain a valid number');

  // The blanks around the number must be dropped: the answer names the ticket without them, and
  // does not complain about the number's form as it did for 12a.
  await ticketField(app).fill(' 1002003004 ');
  await ticketField(app).press('Enter');
  await app.sees('chloe@example.com does not match ticket #1002003004.');
  await app.press('Try again');

  await ticketField(app).fill('1002003007');
  await app.press('Next');
  await app.sees(EVENTS);
});

journey('a link for another address asks before it signs anybody out', async (world) => {
  const { app, platform } = world;
  await app.open();
  // Ben's mail is sent first and its link left unpressed, so that it can be opened later, when
  // Anna is signed in.
  await signIn(app, 'ben@example.com');
  await app.sees('Almost done!');
  await app.press('Back');
  await signIn(app, 'anna@example.com');
  await app.press("Didn't get the email?");
  await app.sees('Check your spam folder');
  await platform.ask('POST', 'devices/confirm', { email: 'anna@example.com' });
  await app.sees(EVENTS);
  await app.seesNo('Check your spam folder');

  // Cancel has to come first. It leaves Anna signed in, so the second round meets the same
  // question; after Ok she is out and Ben is in.
  for (const { answer, signedIn } of [
    { answer: 'Cancel', signedIn: 'anna@example.com' },
    { answer: 'Ok', signedIn: 'ben@example.com' },
  ]) {
    const opened = await pressLinkInMail(app, 'ben@example.com');
    await opened.sees('Already logged in');
    await opened.sees('You are already logged in with anna@example.com');
    await opened.press(answer);
    await opened.sees(EVENTS);
    await eventually(async () =>
      assert.equal(await opened.storage.secret('currentEmailKey'), signedIn),
    );
  }
});

journey('five quick presses on "or" leave nothing behind', async ({ app }) => {
  await app.followEvent('ben@example.com');
  await app.open();
  await app.press('Menu');
  await app.press("Don't see your event?");
  await app.sees('registered to with ben@example.com');
  await app.press('Go to login');
  await emailField(app).fill('anna@example.com');

  const or = app.page.getByText('or', { exact: true });
  await or.evaluate((word) => {
    for (let press = 1; press <= 5; press += 1) (word as HTMLElement).click(); // at once, however busy the machine
  });
  // The emptied field shows that the wipe has reached the page. The secret items below are read
  // once each, so they must not be looked at earlier.
  await eventually(async () => assert.equal(await emailField(app).inputValue(), ''));
  for (const item of ['currentEmailKey', 'verificationTokenKey', 'tarvoloData']) {
    assert.equal(await app.storage.secret(item), '');
  }
  // The secret items are not enough: the event that was followed has to be forgotten as well.
  const stored = await app.storage.waitFor('root/eventData');
  assert.equal(JSON.parse(stored['root/eventData']).currentEventId, null);
});

journey('a reload loses nothing of a sign-in', async ({ app, platform, context }) => {
  await app.open();
  await emailField(app).fill('chloe@exa');
  await app.page.reload();
  // The text comes back from storage after the page has loaded, so the field may be empty at first
  // and is read repeatedly.
  await eventually(async () => assert.equal(await emailField(app).inputValue(), 'chloe@exa'));

  await signIn(app, 'chloe@example.com', 'Login with ticket number');
  await ticketField(app).fill('1002');
  await app.page.reload();
  await eventually(async () => assert.equal(await ticketField(app).inputValue(), '1002'));

  await app.press('Back');
  await signIn(app, 'ben@example.com');
  await app.sees('Almost done!');
  await app.page.reload();
  await app.sees('ben@example.com');
  // Holds the answer back for two seconds, so the reload below falls in the middle of the
  // verification. It applies once, so another attempt after the reload is not delayed.
  await platform.ask('POST', 'rules', { path: '/verifyDevice', delayMs: 2000, times: 1 });
  // The call comes from the tab that the link opens, so the wait is on the context, and it starts
  // before the link is pressed.
  const verifying = context.waitForEvent('request', (call) => /verifyDevice/.test(call.url()));
  const sameApp = await pressLinkInMail(app, 'ben@example.com');
  await verifying;
  await sameApp.page.reload();
  await sameApp.sees(EVENTS);
});
