/*
 * Follows a visitor through the partner list of an event. One journey searches for a booth,
 * requests an offer and then checks that page, request and list survive a reload without a
 * connection. The other narrows the list by a tag and widens it again.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

async function openPartners(app: AppInBrowser) {
  await app.press('More', 'tab');
  // Several screens can hold this text at the same time, so only the visible one is pressed.
  await app.page.getByText('Partners', { exact: true }).filter({ visible: true }).click();
}

journey('a sponsor is found by its booth, and asked for its offer', async ({ app, context }) => {
  await app.followEvent();
  await app.open();
  await openPartners(app);
  await app.press('Search');
  await app.page.getByPlaceholder('Search').fill('stand 1');
  await app.seesNo('Stand 2');
  await app.page.reload();
  assert.equal(await app.page.getByPlaceholder('Search').inputValue(), 'stand 1');
  await app.press('Special Offer');
  await app.press("I'm interested!");
  await app.sees('Request Sent');
  await app.press('Cancel');
  await app.press(/Saltlight Energy/);
  await app.sees('Contact Info');

  await app.keeps();
  // The request is on the screen before it is in the storage. Going offline must wait until at
  // least one sponsor id, a digit after the brace, is stored.
  await eventually(async () =>
    assert.match((await app.storage.plain())['root/partners'], /"specialOfferSponsors":{"\d/),
  );
  await context.setOffline(true);
  await app.page.reload();
  await app.sees('Contact Info');
  await app.sees('Request Sent');
  await app.press('Back');
  await app.sees('Stand 2');
});

journey('partners are narrowed by tags, each with its count', async ({ app, platform }) => {
  await platform.ask('PATCH', 'flags', { eventId: 77, 'partners-tags': true });
  await app.followEvent();
  await app.open();
  await openPartners(app);
  await app.press('Filters');
  await app.press('Mobility (2)');
  // The tag promises two partners, and the button has to announce the same number.
  await app.press('Show 2 Results');
  await app.seesNo('Saltlight Energy');
  await app.press('Remove filter: Mobility (2)');
  await app.sees('Saltlight Energy');
});
