/*
 * Drives the app in a browser through joining, leaving, listing and searching the community of one
 * event. Each journey first prepares the event, the membership or a member list on the platform
 * with `ask`, and follows the event before the app opens, so that the app starts from that state.
 * Rules posted to the platform make chosen calls fail; a journey then deletes them or lets them
 * run out before it expects the members. The two journeys that join also go back out through
 * `leave`.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const EVENT = 77;
const ANNA = 'anna@example.com';

/** Runs in the page. All rows have this height. */
const namesOfRows = (buttons: HTMLElement[]) =>
  buttons.flatMap(({ offsetHeight, textContent }) => (offsetHeight > 100 ? textContent : []));

/**
 * The second press is looked up inside the dialog, because the button that opened it has the same
 * name.
 */
async function leave(app: AppInBrowser) {
  await app.press('Leave');
  const dialog = app.page.getByRole('dialog');
  await dialog.getByText('Stay connected with the').waitFor();
  await dialog.getByRole('button', { name: 'Leave' }).click();
}

journey('a private community takes a code, or a request for one', async ({ app, platform }) => {
  await platform.ask('PATCH', `events/${EVENT}`, { privacy: 'PRIVATE' });
  const secret = { code: 'LIGHTHOUSE', person: ANNA, joined: false };
  await platform.ask('PATCH', `community/${EVENT}`, secret);
  await app.followEvent(ANNA);
  await app.open();
  await app.press('People', 'tab');

  const code = app.page.getByPlaceholder('Enter Code');
  // A wrong code comes first, so the same field has to work again after a refusal and after a
  // request was sent.
  await code.fill('LAMP');
  await app.press('Join');
  await app.sees('Invalid code');
  await app.press('Request to join');
  await app.sees('Your request has been sent');
  await code.fill('LIGHTHOUSE '); // a phone's keyboard ends a suggested word like this
  await code.press('Enter');
  await app.page.getByRole('button', { name: 'Mirembe Nakato' }).waitFor();

  await leave(app);
  await code.waitFor();
});

journey('who joins a directory is in it until they leave', async ({ app, platform }) => {
  const venueConfig = { features: { community: true } };
  await platform.ask('PATCH', `events/${EVENT}`, { venueConfig });
  await platform.ask('PATCH', `community/${EVENT}`, { person: ANNA, joined: false });
  await app.followEvent(ANNA);
  await app.open();
  const path = `/api/v2/people/events/${EVENT}/userSearch`;
  // The rule carries no `times` and stays until it is deleted below, so the failure can't pass
  // before it has been seen.
  await platform.ask('POST', 'rules', { path, status: 400 }); // which the app takes for final
  await app.press('Join networking');
  await app.sees('The members can’t be loaded right now');
  await platform.ask('DELETE', 'rules');
  await app.tryAgainUntil('Omar Abdelrahman');
  await leave(app);
  await app.press('Join Now');
  await app.page.getByRole('button', { name: 'Omar Abdelrahman' }).waitFor();
});

journey('all members come, page after page, and can be found by name', async (world) => {
  const { app, platform } = world;
  const { members } = await platform.ask('PATCH', `community/${EVENT}`, {});
  await app.followEvent(ANNA);
  await app.open();
  await app.press('People', 'tab');
  const first = app.page.getByRole('button', { name: 'Mirembe Nakato' });
  // The call itself is repeated once.
  const path = `/api/v2/community/${EVENT}/search?offset=20`;
  // Two failures use up the call and its one repeat, so the list has to ask for offset 20 anew as
  // the scrolling goes on.
  await platform.ask('POST', 'rules', { path, status: 500, times: 2 });
  await first.hover();
  // Each attempt scrolls 900 pixels further and counts again, until the later pages have come.
  await eventually(async () => {
    await app.page.mouse.wheel(0, 900);
    const names = await app.page.getByRole('button').evaluateAll(namesOfRows);
    assert.equal(names.length, members.length - 1); // without herself
    // The count alone would miss a page that came twice while another was left out; a repeated
    // name makes the set smaller than the list.
    assert.equal(new Set(names).size, names.length);
  });
  await app.picture('members');

  await app.page.getByRole('searchbox').fill('zzz');
  await app.sees('Nothing matched your search');
  await app.page.getByRole('searchbox').fill('oberhofer');
  await app.sees('Lukas Oberhofer');
  await app.seesNo('Mirembe Nakato');
  await app.press('Cancel');
  await first.waitFor();
});

journey('a search that fails says so, and is made up for by itself', async (world) => {
  const { app, platform, context } = world;
  await app.followEvent(ANNA);
  await app.open();
  await app.press('People', 'tab');
  const member = (name: string) => app.page.getByRole('button', { name });
  await member('Mirembe Nakato').waitFor();
  const search = app.page.getByRole('searchbox');

  await platform.ask('POST', 'rules', { path: `/api/v2/community/${EVENT}/search`, status: 500 });
  await search.fill('oberhofer');
  await app.sees('The members can’t be loaded right now');
  // The list from before the search must not stay on the screen beside the message.
  assert.equal(await member('Mirembe Nakato').count(), 0);
  await platform.ask('DELETE', 'rules');
  await member('Lukas Oberhofer').waitFor();

  // Offline no answer comes at all, unlike the 500 above. Nothing is pressed after either failure,
  // so the result has to come without help.
  await context.setOffline(true);
  await search.fill('mirembe');
  await app.sees('The members can’t be loaded right now');
  await context.setOffline(false);
  await member('Mirembe Nakato').waitFor();
});
