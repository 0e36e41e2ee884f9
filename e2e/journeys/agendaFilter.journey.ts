/*
 * Narrows the agenda of event 77 by filters and compares the visible cards with the platform's
 * records. findKeynotes works out which sessions bear the tag, and lists waits until the visible
 * cards all belong to a given set. One journey combines a tag, a room and a time and then clears
 * them; the other makes loading fail, first by a rule on the platform and then by cutting the
 * network, and expects a message without any cards.
 */
import assert from 'node:assert/strict';
import type { Session } from '../../server/world/records';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';
import { putOn } from '../helpers/putOn';

const EVENT = 77;

/**
 * Matches tags by id, as sessions don't carry their names. It hands out the records themselves,
 * which is what lets a journey rename the group in place.
 */
function findKeynotes(platform: Control) {
  const { agenda, sessionIds } = platform.running.platform.world.events[EVENT];
  const sessions = sessionIds.map((id) => platform.running.platform.world.sessions[id].session);
  const kinds = agenda.filters.find(({ name }) => name === 'Kind of session');
  const keynote = kinds?.tags.find(({ name }) => name === 'Keynote');
  assert.ok(kinds && keynote);
  const keynotes = sessions.filter(({ filters }) =>
    filters.some(({ tags }) => tags.includes(keynote.id)),
  );
  return { agenda, sessions, kinds, keynotes };
}

const cardsOf = (app: AppInBrowser) =>
  app.page.locator('[aria-label^="Favourite: "]').filter({ visible: true });

/** Several of them, and nothing else. */
function lists(app: AppInBrowser, sessions: Session[]) {
  const names = sessions.map(({ title }) => `Favourite: ${title}`);
  return eventually(async () => {
    const shown = await cardsOf(app).evaluateAll((all) => all.map((card) => card.ariaLabel ?? ''));
    // At least two cards are needed because every() also holds for an empty list. Expected
    // sessions that aren't drawn don't fail the check.
    assert.ok(shown.length > 1 && shown.every((name) => names.includes(name)));
  });
}

journey('a tag, a room and a time narrow the agenda, until all is cleared', async (world) => {
  const { app, platform } = world;
  const { agenda, sessions, kinds, keynotes } = findKeynotes(platform);
  // Must not be a keynote: the filter then hides it, and its place at the end can only come from
  // the full list.
  const current = sessions.find((session) => !keynotes.includes(session));
  assert.ok(current);
  await putOn(platform, current.id);

  const { startMinute = 0, locationId, title } = keynotes[0];
  const room = agenda.locations.find(({ id }) => id === locationId);
  assert.ok(room);
  // An organiser may call a group as the app calls its own.
  kinds.name = 'Time';

  await app.followEvent();
  await app.open();
  await app.press('Agenda', 'tab');
  await app.press('All days');

  await app.press('Filters');
  await app.press('Keynote');
  await app.press('Show Results');
  await lists(app, keynotes);

  await app.press('Filters');
  await app.press(room.name);
  const from = app.page.getByRole('slider', { name: 'From' });
  // One press for each full half hour: a start at minute 570 or 585 gives 19 presses, so the limit
  // doesn't pass the keynote's own start.
  for (let step = 0; step < Math.floor(startMinute / 30); step += 1) await from.press('ArrowRight');
  await app.picture('agenda-filter');
  await app.press('Show Results');
  await app.sees(title);
  const chips = app.page.getByRole('button', { name: /^Remove filter: / });
  // One chip each for the tag, the room and the time.
  assert.equal(await chips.count(), 3);
  await app.picture('agenda-filtered');

  await app.press('Filters');
  await app.press('Clear All');
  const chosen = app.page.getByRole('button', { pressed: true }).filter({ visible: true });
  await eventually(async () => assert.equal(await chosen.count(), 0));
  await app.sees('Start of day');
  // With nothing chosen there is nothing to show results for, so the way out is Back.
  assert.ok(await app.page.getByRole('button', { name: 'Show Results' }).isDisabled());
  await app.press('Back');
  await chips.first().waitFor({ state: 'detached' });
  await eventually(async () => assert.ok((await cardsOf(app).count()) >= 5));

  // The whole list was opened behind the page with the filters.
  const heart = app.page.getByRole('button', { name: `Favourite: ${current.title}` });
  await eventually(async () => {
    // A heart that isn't drawn has no box; -1 then fails the check below.
    const { y = -1 } = (await heart.boundingBox()) ?? {};
    assert.ok(y > 0 && y < 844, `What is on stands at ${y}`);
  });
});

journey('another list never stands in for one that can’t be loaded', async (world) => {
  const { app, platform, context } = world;
  const { keynotes } = findKeynotes(platform);
  async function saysSo() {
    // Awaited first, so that the cards are counted after the failure has been dealt with.
    await app.sees('The sessions can’t be loaded right now');
    assert.equal(await cardsOf(app).count(), 0);
  }
  await app.followEvent();
  await app.open();
  await app.press('Agenda', 'tab');
  await app.press('All days');

  await platform.ask('POST', 'rules', { path: '/userSessions', status: 500 });
  await app.press('Filters');
  await app.press('Keynote');
  await app.press('Show Results');
  await saysSo();
  await app.picture('agenda-missing');
  // Nothing is pressed after the rule is gone: the list has to come back by itself.
  await platform.ask('DELETE', 'rules');
  await lists(app, keynotes);

  await app.press('Search');
  await app.page.getByRole('searchbox').fill(keynotes[0].title);
  await eventually(async () => assert.equal(await cardsOf(app).count(), 1));
  // Leaving the search needs the keynotes again, which can't be had offline. The single card found
  // by the search may not stay in their place.
  await context.setOffline(true);
  await app.press('Cancel');
  await saysSo();
  await context.setOffline(false);
  await lists(app, keynotes);
});
