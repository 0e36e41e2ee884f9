/*
 * Follows a person into an event: by itself when there is only one, by choice from a list, through
 * a link, or in vain when the event is private or was taken back. Splash pictures are removed
 * first where they would be in the way. The first visit to an event passes through the profile
 * form, so Save stands between choosing an event and seeing it; later visits go straight in.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';

const [LONGWAVE, LAST_LONGWAVE] = [77, 72];
const SUMMIT = 'Small Teams Summit';
const TO_SUMMIT = '?type=goToEvent&eventGroupId=7&eventId=78';

/** Their pictures would lie over the events for the first seconds. */
const withoutSplashes = (platform: Control) =>
  Promise.all(
    [LONGWAVE, 78].map((id) => platform.ask('PATCH', `events/${id}`, { splashScreenPhotoSet: {} })),
  );

/**
 * The name alone could also stand in a list of events, so the Home tab must be there too. The name
 * may be in several headings, hence `first`.
 */
async function seesEvent({ page }: AppInBrowser, name: string) {
  await page.getByRole('heading', { name }).first().waitFor();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** Their names, from top to bottom. */
const listedEvents = (app: AppInBrowser) =>
  app.page
    .getByText(/Longwave|Summit|Ferment|Long Table/)
    .filter({ visible: true })
    .allTextContents();

journey('an only event opens by itself, and from then on at once', async (world) => {
  const { app, platform, context } = world;
  const longwave = platform.eventName(LONGWAVE);
  await withoutSplashes(platform);
  await app.signIn('ben@example.com');
  await app.sees('Edit Profile');
  await app.press('Save');
  await seesEvent(app, longwave);

  // The next starts get no answers, so the event must be stored before them.
  await app.storage.waitFor('root/eventData');
  await app.keeps();
  // Calls that hang neither fail nor finish. Whatever shows after the next start comes from the
  // phone, and there must be no progress bar.
  await platform.ask('POST', 'rules', { path: '/api/', hang: true });
  await app.open();
  await seesEvent(app, longwave);
  assert.equal(await app.page.getByRole('progressbar').count(), 0);

  await context.setOffline(true);
  await app.open();
  await seesEvent(app, longwave);
});

journey('of several events the person chooses one, and later another', async (world) => {
  const { app, platform } = world;
  const longwave = platform.eventName(LONGWAVE);
  await withoutSplashes(platform);
  await app.signIn('anna@example.com');
  // The list is compared whole, with its order, and read again until every event has come.
  await eventually(async () =>
    assert.deepEqual(await listedEvents(app), [
      longwave,
      SUMMIT,
      'The Ferment Fair',
      'The Long Table',
      platform.eventName(LAST_LONGWAVE),
    ]),
  );

  const openMyEvents = async () => {
    await app.press('Menu');
    await app.press('My Events');
  };
  await app.choose(longwave);
  await app.press('Save');
  await seesEvent(app, longwave);
  await openMyEvents();
  await app.choose('The Ferment Fair');
  await app.press('Save');
  await seesEvent(app, 'The Ferment Fair');
  await openMyEvents();
  // The second visit: no Save this time, because the profile form doesn't come again.
  await app.choose(longwave);
  await seesEvent(app, longwave);
});

journey('a link opens its event', async ({ app, platform }) => {
  await withoutSplashes(platform);
  // With one event already followed, the link has to win over the event the app would open by
  // itself.
  await app.followEvent();
  await app.open(TO_SUMMIT);
  await app.press('Save');
  await seesEvent(app, SUMMIT);
});

journey('a link to a private event of others opens nothing', async ({ app }) => {
  await app.followEvent('ben@example.com');
  await app.open(TO_SUMMIT);
  await app.sees('Is this the right email?');
  await app.press('Ok');
  await app.sees('My Events');
});

const UNPUBLISHED = 'Event is unpublished, please contact event support team';

journey('an event that was taken back leads to the others', async ({ app, platform }) => {
  const longwave = platform.eventName(LONGWAVE);
  await app.followEvent();
  await app.open();
  await seesEvent(app, longwave);
  // Taken back only once it is open, so the app learns of it on its return and not at the start.
  await platform.ask('PATCH', `events/${LONGWAVE}`, { published: false });
  await app.comeBack();
  await app.sees(UNPUBLISHED);
  await app.sees('My Events');

  // The first message has to be gone, or the check after the next choice would be content with it.
  await app.seesNo(UNPUBLISHED);
  await app.choose(longwave);
  await app.sees(UNPUBLISHED);
  await app.sees('My Events');
});
