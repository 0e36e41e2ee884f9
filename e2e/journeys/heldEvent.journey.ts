/*
 * Checks that the event a person is in stays usable whatever happens on the way to another one.
 * The journeys first let the app store the event and the list of events, then make calls hang, cut
 * them or go offline, and go back. The ticket's button serves as proof that the event is really
 * open with its content. The order matters: what is to be held must be stored before the server
 * falls silent.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';
import { openSlices } from '../helpers/storedSlices';

const FERMENT = 'The Ferment Fair';
const TICKET = 'Enlarge the code of ticket 1002003004';

const seesTicket = (app: AppInBrowser) => app.page.getByRole('button', { name: TICKET }).waitFor();

async function openMyEvents(app: AppInBrowser) {
  await app.press('Menu');
  await app.press('My Events');
  await app.sees(FERMENT);
}

/** Anna follows her event and has gone to the list of her others. Gives its name. */
async function beAtList(app: AppInBrowser) {
  const { event } = await app.followEvent();
  await app.open();
  await seesTicket(app);
  await openMyEvents(app);
  // The list must be stored and not just shown, since the callers cut off the server next. As long
  // as a slice is missing, the access throws and is tried again.
  await eventually(async () => {
    const pair = await app.storage.secret('storage-encryption-key');
    assert.ok(openSlices(await app.storage.plain(), pair).eventGroups.eventGroups.length);
  });
  return event.name as string;
}

/**
 * A count of 0 fails the assertion, so this waits until the platform has received the call.
 */
const wasAsked = (platform: Control, path: string) =>
  eventually(async () => assert.ok((await platform.ask('GET', `calls?path=${path}`)).count));

journey('the open event, chosen again, needs no server', async ({ app, platform, context }) => {
  const name = await beAtList(app);
  await app.keeps(); // else calls that hang hold up the code of the next page
  await platform.ask('POST', 'rules', { path: '/api/', hang: true });
  await app.choose(name);
  await seesTicket(app);

  await app.press('See more events');
  await app.page.getByRole('tab', { name: 'Upcoming events' }).waitFor();
  // Offline only after the list of upcoming events is open, so the choice itself is what has to do
  // without a server.
  await context.setOffline(true);
  await app.choose(name);
  await seesTicket(app);

  // Online just long enough to open the list once more, then offline again before the choice.
  await context.setOffline(false);
  await openMyEvents(app);
  await context.setOffline(true);
  await app.choose(name);
  await seesTicket(app);
});

const LAST_STEP = '/api/v1/events/121/site/mobile/tabs';

// A cut call ends in an error that the app reports. A hanging one never ends, so the restart below
// breaks it off.
for (const { ending, rule } of [
  { ending: 'fails', rule: { cut: true } },
  { ending: 'is cut short by a restart', rule: { hang: true } },
]) {
  journey(`a way into another group that ${ending} costs nothing`, async ({ app, platform }) => {
    const name = await beAtList(app);
    await platform.ask('POST', 'rules', { path: LAST_STEP, ...rule });
    await app.choose(FERMENT);
    // Without this wait the restart could come before the way into the other group had got so far.
    await wasAsked(platform, LAST_STEP);
    if (rule.cut) await app.sees('Oh snap. There was an error loading this event...');

    // From here on every call fails, so the way back has to rest on what is stored.
    await platform.ask('POST', 'rules', { path: '/api/', cut: true });
    await app.open();
    await app.choose(name);
    await seesTicket(app);
    // The unfinished way must not leave the other group behind as the current one.
    assert.equal(await app.storage.secret('currentEventGroup'), '7');
  });
}

journey('a link to a private event of another group changes nothing', async (world) => {
  const { app, platform } = world;
  await platform.ask('PATCH', 'events/121', { associatedOnly: true });
  // Gives the other group its own greeting, so that 'Welcome' further down can only belong to the
  // first group.
  await platform.ask('PATCH', 'groups/12', { greeting: 'Cheers' });
  const { event } = await app.followEvent('ben@example.com');
  await app.open();
  await app.press('See more events');
  await app.sees('Welcome');
  // The configuration has to be stored now, because calls for it are cut later.
  await eventually(async () =>
    assert.match((await app.storage.plain())['root/eventGroupConfig'], /Welcome/),
  );

  await app.open('?type=goToEvent&eventGroupId=12&eventId=121');
  await app.sees('Is this the right email?');
  await app.press('Ok');
  await app.page.getByRole('heading', { name: 'My Events' }).first().waitFor();
  await platform.ask('POST', 'rules', { path: '/api/v2/mobileApp', cut: true });
  await app.choose(event.name);
  await app.press('See more events');
  await app.sees('Welcome');
  await app.choose(event.name);
  await app.page.getByRole('tab', { name: 'Home' }).waitFor();
  // Nothing may have asked to join group 12, not even in passing.
  const joined = await platform.ask('GET', 'calls?path=attachToEventGroup?eventGroup=12');
  assert.equal(joined.count, 0);
});

journey('another event begins on its home, with its own agenda', async ({ app, platform }) => {
  await platform.ask('PATCH', 'events/78', { splashScreenPhotoSet: {} });
  await app.followEvent();
  // Both events count as visited, so the choice below leads to the home and not to the profile
  // form.
  const visitedEvents = { 77: 77, 78: 78 };
  await app.storage.setPlain({ 'root/appSettings': JSON.stringify({ visitedEvents }) });
  await app.open();
  // Leaving from the Agenda tab gives the check for a selected Home its meaning: the old tab must
  // not carry over.
  await app.press('Agenda', 'tab');
  await openMyEvents(app);
  await app.choose('Small Teams Summit');
  await app.page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  await wasAsked(platform, '/api/v2/agenda/events/78/userSessions');
});
