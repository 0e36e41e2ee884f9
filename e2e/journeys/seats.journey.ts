/*
 * Checks how a seat is saved from the agenda: one ticket needs just a yes, while two tickets have
 * to be told apart. Each journey first moves the sessions in time with sessionsWithSeats and then
 * opens the agenda, so the wanted ones stand next to each other. The result is read from the
 * session's own button, and with two tickets also from the platform's world.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { type Control, journey } from '../helpers/journey';
import { seatIn } from '../helpers/openListed';

const EVENT = 77;
const ANNAS_TICKETS = [1002003004, 1002003005];

/** Two sessions that begin soon and have seats. No other one stands between them on the agenda. */
async function sessionsWithSeats(platform: Control, isWanted = (_title: string) => true) {
  const { world } = platform.running.platform;
  const found = world.events[EVENT].sessionIds
    .map((id) => world.sessions[id].session)
    .filter(({ title }) => isWanted(title))
    .slice(0, 2);
  // A session without a start time gives NaN here, fails both comparisons and is left where it is.
  const between = world.events[EVENT].sessionIds.filter((id) => {
    const start = Date.parse(world.sessions[id].session.startTime ?? '') - Date.now();
    return start > 0 && start < 15 * 60_000;
  });
  // The found sessions may be among these and be moved away as well, so this has to come before
  // the loop that gives them their final times.
  for (const id of between) await platform.ask('PATCH', `sessions/${id}`, { startsInMinutes: 90 });
  for (const [at, { id }] of found.entries()) {
    // The first session takes minutes 1 to 10 from now, the second minutes 11 to 20, so they do
    // not overlap.
    const times = { startsInMinutes: 1 + 10 * at, lengthMinutes: 9 };
    await platform.ask('PATCH', `sessions/${id}`, { ...times, full: false });
  }
  return found;
}

async function openAgenda(app: AppInBrowser, email?: string) {
  await app.followEvent(email);
  await app.open();
  await app.press('Agenda', 'tab');
  await app.press('All days'); // shortly before midnight the next sessions are tomorrow's
  // Waits until the choice has taken effect, or a session could be looked for while a single day
  // is still shown.
  await app.page.getByRole('button', { name: 'All days', pressed: true }).waitFor();
}

journey('one ticket gets a seat with its heart, and hears when there is none', async (world) => {
  const { app, platform } = world;
  const [free, full] = await sessionsWithSeats(platform);
  await openAgenda(app, 'chloe@example.com');

  await seatIn(app, free).click();
  await app.sees('Save a seat for this session?');
  await app.press('Save');
  // Both conditions must hold for the same button, so a saved seat in another session does not
  // count.
  await seatIn(app, free)
    .and(app.page.getByRole('button', { name: 'Seat Saved!' }))
    .waitFor();
  await app.page.getByRole('button', { name: `Favourite: ${free.title}`, pressed: true }).waitFor();

  // The session fills up while the agenda is already open. The button can still be pressed, and
  // the refusal comes after Save; from then on the button has to be disabled.
  await platform.ask('PATCH', `sessions/${full.id}`, { full: true });
  await seatIn(app, full).click();
  await app.press('Save');
  await app.sees('This session has reached its capacity limit.');
  await seatIn(app, full)
    .and(app.page.getByRole('button', { disabled: true }))
    .waitFor();
});

journey('of two tickets each has its own right to a seat', async ({ app, platform }) => {
  const { tickets } = platform.running.platform.world;
  // Both tickets start without seats, so the exact comparison below finds the new seat and nothing
  // else.
  for (const id of ANNAS_TICKETS) tickets[id].seats = [];
  const [workshop] = await sessionsWithSeats(platform, (title) => title.startsWith('Workshop'));
  await openAgenda(app);

  await seatIn(app, workshop).click();
  await app.sees('Select tickets in order to save a seat');
  // The order is that of ANNAS_TICKETS: own is 1002003004 and students is 1002003005. These are
  // locators, which look for their checkbox when they are used.
  const [own, students] = ANNAS_TICKETS.map((id) =>
    app.page.getByRole('checkbox', { name: String(id) }),
  );
  await app.sees('This session is not allowed for your ticket type.');
  assert.ok(await students.isDisabled());

  await own.click();
  // The world is compared once, without another try, so the tick has to be awaited first.
  await app.page.getByRole('checkbox', { checked: true, name: String(ANNAS_TICKETS[0]) }).waitFor();
  assert.deepEqual(tickets[ANNAS_TICKETS[0]].seats, [workshop.id]);
  await app.picture('seats');
  await app.press('Done');
  await seatIn(app, workshop)
    .and(app.page.getByRole('button', { name: 'Seat Saved!' }))
    .waitFor();
});
