/*
 * Drives the agenda of event 77 in a browser page and compares the sessions it draws with the
 * records of the test platform. Each journey starts with openOnSession, which makes one session
 * the current one, opens the app on the agenda and hands back that session with its heart. The
 * hearts are the handles for reading the list, and sessionsOfDay works out from the platform's
 * world what a day should hold. Where a journey changes the world while the app is open, it does
 * so through platform.ask.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Session } from '../../server/world/records';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';
import { putOn } from '../helpers/putOn';

const EVENT = 77;
/**
 * The label of a heart carries the title after this prefix, so one selector finds the drawn
 * sessions and names them too.
 */
const HEARTS = '[aria-label^="Favourite: "]';

/** Runs in the page: the sessions that are drawn, from top to bottom. */
const drawnTitles = (hearts: Element[]) =>
  hearts.map((heart) => heart.getAttribute('aria-label')?.replace('Favourite: ', ''));

/** Not those of the home, which stands behind the agenda. */
const titles = (page: Page) =>
  page.locator(HEARTS).filter({ visible: true }).evaluateAll(drawnTitles);

async function openOnSession({ app, platform }: { app: AppInBrowser; platform: Control }) {
  const { events, sessions } = platform.running.platform.world;
  const listed = events[EVENT].sessionIds.map((id) => sessions[id].session);
  // Falls back to the first listed session if each of them has the recording flag set.
  const current = listed.find((one) => !one.enableRecordingSession) ?? listed[0];
  // Comes before the app opens, so that the first agenda it loads already has a session that is
  // on.
  await putOn(platform, current.id);
  await app.followEvent();
  await app.open();
  // It is said for two seconds, in which a busy machine may not look.
  await Promise.all([app.sees('Happening Now'), app.press('Agenda', 'tab')]);
  await app.sees(current.title);
  return { current, heart: app.page.getByRole('button', { name: `Favourite: ${current.title}` }) };
}

/**
 * Keeps the order of the event's sessionIds; callers take the first and last entry as the ends of
 * the day.
 */
const sessionsOfDay = (platform: Control, { startDate }: Session) => {
  const { world } = platform.running.platform;
  return world.events[EVENT].sessionIds
    .map((id) => world.sessions[id].session)
    .filter((session) => session.startDate === startDate);
};

journey('the agenda opens on now, and shows each session of the day once', async (world) => {
  const { app, platform } = world;
  const { current } = await openOnSession(world);
  const expected = sessionsOfDay(platform, current).map(({ title }) => title);
  // Gathers titles over many looks, since one look shows only the part of the day that is drawn.
  const found = new Set<string | undefined>();
  await app.page.mouse.move(195, 500);
  for (const way of [-1, 1]) {
    // A failed assertion runs the whole body again, so each try scrolls 500 pixels further. With
    // way -1 it goes up until expected.at(0) is drawn, then with way 1 down until expected.at(-1)
    // is.
    await eventually(async () => {
      await app.page.mouse.wheel(0, way * 500);
      await app.page.waitForTimeout(250); // what flies by has no hearts yet
      const drawn = await titles(app.page);
      assert.equal(new Set(drawn).size, drawn.length, 'A session stands there twice');
      // Added before the end is checked, so that the tries which don't reach it count as well.
      for (const title of drawn) found.add(title);
      assert.ok(drawn.includes(expected.at(way === 1 ? -1 : 0)));
    });
  }
  // Sorted on both sides, as only the set matters: a title from another day fails here just like a
  // missing one.
  assert.deepEqual([...found].sort(), [...expected].sort());
});

journey(
  'a heart, a look at the session and an answer leave the list in its place',
  async (world) => {
    const { app, platform } = world;
    const { current, heart } = await openOnSession(world);
    const place = async () => (await heart.boundingBox())?.y ?? 0;
    // Pictures end between two pixels, where a list can't scroll to.
    const isInPlace = async () => assert.ok(Math.abs((await place()) - before) <= 1);
    await app.page.getByText('Happening Now').first().waitFor({ state: 'detached' });
    await app.page.mouse.move(195, 500);
    // Moves the list away from where it opened; a jump back to the current session would then show
    // as a shift.
    await app.page.mouse.wheel(0, -150);
    await app.page.waitForTimeout(500); // until the list has come to rest
    const before = await place();

    const late = { method: 'POST', path: '/api/v2/userProfile/markers', delayMs: 5000, times: 1 };
    await platform.ask('POST', 'rules', late); // nothing else waits for the heart
    await heart.click();
    await app.page
      .getByRole('button', { name: `Favourite: ${current.title}`, pressed: true })
      .waitFor();
    await isInPlace();

    await app.page.getByText(current.title).filter({ visible: true }).first().click();
    await app.page.getByRole('heading', { name: current.title }).waitFor();
    await app.press('Back');
    await eventually(isInPlace);

    // An earlier session is new. What is being read stays where it is.
    const [first] = sessionsOfDay(platform, current);
    // It starts at -200 and lasts 30 minutes, so it ends at -170 and lies before what is on.
    const other = { startDate: first.startDate, startsInMinutes: -200, lengthMinutes: 30 };
    // Taken from another day, so that this day gains a row above the one being read.
    const [moved] = Object.values(platform.running.platform.world.sessions).filter(
      ({ eventId, session }) => eventId === EVENT && session.startDate !== first.startDate,
    );
    await platform.ask('PATCH', `sessions/${moved.session.id}`, other);
    await app.page.getByRole('button', { name: 'Refresh' }).press('Enter');
    // A fixed wait, because the place is still right before the refresh lands: a check that
    // retries would pass at once and prove nothing.
    await app.page.waitForTimeout(1500);
    await isInPlace();
  },
);

journey('a search typed fast asks once, and a speaker found becomes the filter', async (world) => {
  const { app, platform } = world;
  await openOnSession(world);
  await app.press('All days');
  await app.press('Search');
  await app.page.getByRole('searchbox').waitFor();
  // Empties the record of calls, so that the count below covers only what the typing causes.
  await platform.ask('DELETE', 'calls');
  await app.page.getByRole('searchbox').pressSequentially('meilin', { delay: 30 });
  const speaker = app.page.getByRole('button', { name: /^Meilin Zhou/ }).first();
  await speaker.waitFor();
  const searches = async () =>
    (await platform.ask('GET', 'calls?method=POST&path=userSessions')).count;
  // The first check waits until a call is recorded, the second demands that it is the only one.
  // Six letters, 30 milliseconds apart, could otherwise make up to six.
  await eventually(async () => assert.ok((await searches()) > 0));
  assert.equal(await searches(), 1);

  await speaker.click();
  await app.page.getByRole('button', { name: 'Remove filter: Meilin Zhou' }).waitFor();
  const { sessions } = platform.running.platform.world;
  const { speakers } = platform.running.platform.world.events[EVENT];
  const id = speakers.find(({ firstname }) => firstname === 'Meilin')?.id;
  const theirs = Object.values(sessions)
    .filter(({ eventId }) => eventId === EVENT)
    .filter(({ session }) => session.speakers.some(({ speakerId }) => speakerId === id))
    .map(({ session }) => session.title);
  await eventually(async () => assert.deepEqual((await titles(app.page)).sort(), theirs.sort()));

  await app.press('Remove filter: Meilin Zhou');
  await app.press('My Favorites'); // while it folds away
  await app.press('All Sessions');
  // More titles than the speaker has can only be there once the filter is gone.
  await eventually(async () => assert.ok((await titles(app.page)).length > theirs.length));
});
