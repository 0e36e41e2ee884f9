/*
 * Sets the meeting hours of one person through the app and checks what another person is offered
 * for them. Anna enters a duration and a time span on the screen, first one that is too short and
 * then one that fits. Ben then asks the server directly, so the check covers what was stored and
 * not what Anna's screen shows.
 */
import assert from 'node:assert/strict';
import { testClient } from '../../server/testClient';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

journey(
  'others are offered just the hours that somebody gives them',
  async ({ app, platform }) => {
    const { world } = platform.running.platform;
    world.meetings = {}; // nobody is booked yet
    await platform.ask('PATCH', 'events/78', { splashScreenPhotoSet: {} });
    await app.signIn('anna@example.com');
    await app.choose('Small Teams Summit');
    await app.press('Save'); // the profile, at the first visit
    await app.press('Menu');
    await app.press('Meeting settings');

    await app.press(/^Duration/);
    await app.press('90 minutes');
    await app.press(/^Meeting availability/);
    const choose = (field: RegExp, time: string) =>
      app.page.getByLabel(field).filter({ visible: true }).first().fill(time);
    await choose(/^From/, '11:00');
    await choose(/^Until/, '12:00');
    await app.press('Back');
    await app.press('Done');
    await app.press(/^Meeting availability/);
    // 11:00 to 12:00 is 60 minutes, less than the 90 chosen above, so the span is refused.
    await app.sees('Cannot be smaller than meeting duration');

    await choose(/^Until/, '14:00');
    await app.press(/^Remove this time/); // the first day's
    await app.press(/^Add a time/);
    await choose(/^From/, '14:00');
    await choose(/^Until/, '17:00');
    await app.press('Back');
    await app.press('Done');
    await app.press('Menu'); // the event again

    const anna = world.logins['anna@example.com'].personId;
    const { call } = await testClient(platform.running.address).signIn('ben@example.com', 7);
    const free = `GET /api/v2/meetings/events/78/timesAvailable?guestIds=${anna}`;
    // Nothing on the screen is awaited that tells of a finished save, so the question is repeated
    // until the answer fits.
    await eventually(async () => {
      const { times, duration } = (await call(free)).body;
      const firstDay = times.filter((time: string) => time.startsWith(times[0].slice(0, 10)));
      // The browser runs in Los Angeles, but the typed hours must hold on a London clock.
      const clock = new Intl.DateTimeFormat('en-GB', {
        timeZone: 'Europe/London',
        timeStyle: 'short',
      });
      assert.equal(duration, 90 * 60_000);
      // 14:00 to 17:00 holds two meetings of 90 minutes: 14:00 to 15:30 and 15:30 to 17:00.
      assert.deepEqual(
        firstDay.map((time: string) => clock.format(Date.parse(time))),
        ['14:00', '15:30'],
      );
    });
  },
  { timezoneId: 'America/Los_Angeles' },
);
