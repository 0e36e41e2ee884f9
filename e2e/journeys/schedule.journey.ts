/*
 * Checks the personal schedule twice: with two invitations between the same two people, and with
 * nothing planned at all. Both journeys empty the meetings in the platform's world before anybody
 * opens the event, so that no other plan gets in the way. The first one compares times on the
 * event's clock, while both phones stand in other time zones. The second follows the buttons that
 * lead from a bare schedule to the networking tab.
 */
import type { AppInBrowser } from '../helpers/appInBrowser';
import { type Control, journey } from '../helpers/journey';

const EVENT = 78;
const [ANNA, PRIYA] = ['anna@example.com', 'priya@example.com'];
const HOUR = 3_600_000;

/** Nobody has planned anything yet. Gives when the event's doors open on its first day. */
async function emptySchedules(platform: Control) {
  await platform.ask('PATCH', `events/${EVENT}`, { splashScreenPhotoSet: {} });
  const { world } = platform.running.platform;
  world.meetings = {};
  return world.events[EVENT].event.startTimestamp;
}

async function openEvent(app: AppInBrowser, email: string) {
  await app.signIn(email);
  await app.choose('Small Teams Summit');
  await app.press('Save'); // the profile, at the first visit
  await app.page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** A seat in a session, for a ticket of its own. */
function saveSeat({ running }: Control, sessionId: number) {
  const { tickets } = running.platform.world;
  // The new ticket keeps the rules of the old one, but has its own id, event and seats. The inner
  // ticket is copied too, so the old one keeps its id and event.
  const { ticket, ...rules } = tickets[1002003004];
  tickets[780] = { ...rules, ticket: { ...ticket, id: 780, eventId: EVENT }, seats: [sessionId] };
}

/** As the event's clock shows it: "2:00PM". */
const onItsClock = (time: number) =>
  new Intl.DateTimeFormat('en-US', { timeZone: 'Europe/London', timeStyle: 'short' })
    .format(time)
    .replace(/\s/, '');

journey(
  'an accepted invitation stands at the same time in both schedules',
  async ({ app, platform, otherPhone }) => {
    const doors = await emptySchedules(platform);
    const { sessions, events } = platform.running.platform.world;
    const workshop = events[EVENT].sessionIds
      .map((id) => sessions[id].session)
      .find(({ title }) => title.startsWith('Workshop'));
    // Half an hour after the workshop begins: a start at 14:00 gives 14:30. Without a workshop
    // this is NaN, and toISOString below throws.
    const within = Date.parse(workshop?.startTime ?? '') + HOUR / 2;
    saveSeat(platform, workshop?.id ?? 0);
    const evening = doors + 11 * HOUR;
    for (const time of [within, evening]) {
      const invitation = { eventId: EVENT, from: PRIYA, to: ANNA };
      await platform.ask('POST', 'meetings', { ...invitation, time: new Date(time).toISOString() });
    }

    await openEvent(app, ANNA);
    await app.press('My Schedule');
    await app.sees('Pending Response');
    await app.sees(workshop?.title ?? '');
    await app.page.getByRole('img', { name: 'You have other plans at this time' }).waitFor();
    await app.picture('schedule');
    await app.press('View all');
    // nth counts from zero, so this accepts the second invitation, the one for the evening. The
    // one within the workshop stays pending, which Priya's phone is asked about below.
    await app.page.getByRole('button', { name: 'Accept' }).nth(1).click();
    await app.sees('Your meeting with Priya is booked successfully!');
    await app.press('Back');
    await app.sees(onItsClock(evening));

    // This phone is set to Auckland and the first one to Los Angeles. If either used its own zone,
    // it could not show the London time that onItsClock gives.
    const other = await otherPhone('Pacific/Auckland');
    await openEvent(other, PRIYA);
    await other.press('My Schedule');
    await other.sees('Pending response'); // the one within the workshop
    await other.sees(onItsClock(evening));
    await other.sees(onItsClock(within));
  },
  { timezoneId: 'America/Los_Angeles' },
);

journey('who joins and plans nothing is led to people to meet', async ({ app, platform }) => {
  await emptySchedules(platform);
  // Set before she opens the event, so that her schedule first asks her to join.
  await platform.ask('PATCH', `community/${EVENT}`, { person: ANNA, joined: false });
  await openEvent(app, ANNA);
  await app.press('My Schedule');
  await app.sees('Join networking');
  await app.press('Join now');
  await app.page.getByRole('tab', { name: 'Networking', selected: true }).waitFor();

  // She has joined by now, so the same page offers a meeting instead. Both offers have to end at
  // the same tab.
  await app.press('My Schedule');
  await app.sees('Your schedule is empty');
  await app.press('Schedule a Meeting');
  await app.page.getByRole('tab', { name: 'Networking', selected: true }).waitFor();
});
