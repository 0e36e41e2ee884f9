import assert from 'node:assert/strict';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const EVENT = 77;

journey('a tag, a room and a time narrow the agenda, until all is cleared', async (world) => {
  const { app, platform } = world;
  const { agenda, sessionIds } = platform.running.platform.world.events[EVENT];
  const sessions = sessionIds.map((id) => platform.running.platform.world.sessions[id].session);
  const kinds = agenda.filters.find(({ name }) => name === 'Kind of session');
  const keynote = kinds?.tags.find(({ name }) => name === 'Keynote');
  assert.ok(kinds && keynote);
  const keynotes = sessions.filter(({ filters }) =>
    filters.some(({ tags }) => tags.includes(keynote.id)),
  );
  const { startMinute = 0, locationId, title } = keynotes[0];
  const room = agenda.locations.find(({ id }) => id === locationId);
  assert.ok(room);
  // An organiser may call a group as the app calls its own.
  kinds.name = 'Time';

  const current = sessions.find((session) => !keynotes.includes(session));
  assert.ok(current);
  const isOn = { startsInMinutes: 0, lengthMinutes: 60 };
  await platform.ask('PATCH', `sessions/${current.id}`, isOn);

  await app.followEvent();
  await app.open();
  await app.press('Agenda', 'tab');
  await app.press('All days');
  const cards = app.page.locator('[aria-label^="Favourite: "]').filter({ visible: true });

  await app.press('Filters');
  await app.press('Keynote');
  await app.press('Show Results');
  const names = keynotes.map((session) => `Favourite: ${session.title}`);
  await eventually(async () => {
    const shown = await cards.evaluateAll((all) => all.map((card) => card.ariaLabel ?? ''));
    assert.ok(shown.length > 1 && shown.every((name) => names.includes(name)));
  });

  await app.press('Filters');
  await app.press(room.name);
  const from = app.page.getByRole('slider', { name: 'From' });
  for (let step = 0; step < Math.floor(startMinute / 30); step += 1) await from.press('ArrowRight');
  await app.picture('agenda-filter');
  await app.press('Show Results');
  await app.sees(title);
  const chips = app.page.getByRole('button', { name: /^Remove filter: / });
  assert.equal(await chips.count(), 3);
  await app.picture('agenda-filtered');

  await app.press('Filters');
  await app.press('Clear All');
  const chosen = app.page.getByRole('button', { pressed: true }).filter({ visible: true });
  await eventually(async () => assert.equal(await chosen.count(), 0));
  await app.sees('Start of day');
  assert.ok(await app.page.getByRole('button', { name: 'Show Results' }).isDisabled());
  await app.press('Back');
  await chips.first().waitFor({ state: 'detached' });
  await eventually(async () => assert.ok((await cards.count()) >= 5));

  // The whole list was opened behind the page with the filters.
  const heart = app.page.getByRole('button', { name: `Favourite: ${current.title}` });
  const { y = -1 } = (await heart.boundingBox()) ?? {};
  assert.ok(y > 0 && y < 844, `What is on stands at ${y}`);
});
