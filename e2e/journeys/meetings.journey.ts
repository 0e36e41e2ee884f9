/*
 * Plays meetings between two people of one event, each on a phone of their own, from the
 * invitation to its acceptance, replacement, cancelling or decline. What one of them does in the
 * app is checked on the other's screen or in the data of the running platform. The phones are set
 * to distant time zones, so a time that followed the device would show. Both people enter the
 * event through the same helper, and invitations that the app doesn't send itself are made through
 * the platform.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';

const SUMMIT = 'Small Teams Summit';
const INVITATIONS = '/api/v2/meetings/events/78/scheduledMeetings';
const INTRO = 'Shall we compare our Mondays?';

/**
 * Signs in and ends on the networking tab of the summit. The splash photos are emptied first,
 * before the app loads the event. The step that saves the profile expects a first visit, so this
 * works once for a person on a phone.
 */
async function enterSummit(app: AppInBrowser, platform: Control, email: string) {
  await platform.ask('PATCH', 'events/78', { splashScreenPhotoSet: {} });
  await app.signIn(email);
  await app.choose(SUMMIT);
  await app.press('Save'); // the profile, at the first visit
  await app.press('Networking', 'tab');
}

/**
 * Needs the networking tab with its search field, where enterSummit ends. It leaves the form for a
 * new meeting open.
 */
async function meet(app: AppInBrowser, name: string) {
  await app.page.getByPlaceholder('Search').fill(name);
  await app.choose(name);
  await app.press('Meet');
}

journey(
  'two people far apart meet at one time, however often the invitation is sent',
  async ({ app, platform, otherPhone }) => {
    await enterSummit(app, platform, 'anna@example.com');
    await meet(app, 'Priya Venkataraman');
    const times = app.page.getByRole('button', { name: /^\d+:\d\d[AP]M - / });
    const time = String(await times.first().textContent());
    // A button that reads "9:30AM - 10:00AM" gives "9:30AM", the part that both phones must show
    // later.
    const [start] = time.split(' ');
    await times.first().click();
    await app.press('Meeting Point Lighthouse Model');
    await app.page.getByPlaceholder('Add intro message').fill(INTRO);
    await app.picture('newMeeting');

    const send = app.page.getByRole('button', { name: 'Send invite' });
    // The request is really sent to the server, and just its answer is dropped. The app sees a
    // failure although the invitation exists, which is the case where sending again could book
    // twice.
    await app.page.route(`**${INVITATIONS}`, async (route) => {
      await route.fetch();
      await route.abort(); // the invitation arrives, its answer doesn't
    });
    await send.click();
    await app.sees('Unable to send a meeting request.');
    // The route has to go before the next try, or that answer would be lost as well.
    await app.page.unroute(`**${INVITATIONS}`);
    await send.dblclick();
    await app.sees('Invite to Priya sent successfully!');
    const { count } = await platform.ask('GET', `calls?method=POST&path=${INVITATIONS}`);
    // The button was pressed three times, once before the failure and twice after it, and still a
    // single POST may be counted.
    assert.equal(count, 1);
    await app.press(/View in schedule/);
    await app.sees('Pending response');

    const priya = await otherPhone('Pacific/Auckland');
    await enterSummit(priya, platform, 'priya@example.com');
    await priya.press('My Schedule');
    await priya.press('Respond to invite');
    await priya.sees(`"${INTRO}"`);
    // Priya's phone is on Auckland time and Anna's on Los Angeles time, yet both must name the
    // same start.
    await priya.sees(new RegExp(` at ${start}$`));
    await priya.picture('meeting');
    await priya.press('Accept');
    await priya.sees('Your meeting with Anna is booked successfully!');
    await priya.sees(start);

    await app.press('Close');
    await app.press('Chat');
    await app.sees(INTRO);
    await app.press('Propose a meeting');
    await times.first().waitFor();
    // The invitation took the slot that was first in the list, so another one must lead it now.
    assert.notEqual(await times.first().textContent(), time);
  },
  { timezoneId: 'America/Los_Angeles' },
);

journey('a clash is solved, and a cancelled meeting leaves its time free', async (world) => {
  const { app, platform, otherPhone } = world;
  // This is the platform's own object and not an answer to a call. Counting it again later shows
  // changes only as long as the platform alters this object and doesn't put a new one in its
  // place.
  const { meetings } = platform.running.platform.world;
  const standing = () =>
    Object.values(meetings).filter(({ meeting }) => meeting.status !== 'CANCELLED').length;
  const before = standing();

  await enterSummit(app, platform, 'anna@example.com');
  await app.press('My Schedule');
  await app.press('View all');
  await app.press('Accept');
  await app.sees(/^Heads up!/);
  // The warning is reached in two ways: by accepting in the full list, and, after two steps back,
  // by responding from the schedule.
  await app.goBack();
  await app.goBack();
  await app.press('Respond to invite');
  await app.sees(/^Heads up!/);
  await app.picture('conflict');
  await app.press('Send new invite');
  await app.press(/^\d+:\d\d[AP]M - /);
  await app.press('Send invite');
  await app.sees('Invite to Lukas sent successfully!');
  await app.sees('My Schedule');
  const row = (title: string) => app.page.getByRole('button', { name: title });
  await row('Lukas / Anna').first().waitFor({ state: 'detached' });
  // The new invitation adds one meeting and the replaced one no longer counts, so the sum stays.
  // With 5 standing before, there are 5 again. Both changes may arrive one after the other, hence
  // the repeated check.
  await eventually(async () => assert.equal(standing(), before));
  await app.picture('schedule');

  // A refused answer changes nothing.
  await app.choose('Priya / Anna');
  // The rule has no limit on its uses, so cancelling is refused until the rules are deleted below.
  await platform.ask('POST', 'rules', { path: '/cancel', status: 500 });
  const cancel = async () => {
    await app.press('Cancel meeting');
    await app.sees('Cancel this meeting?');
    // The page and the dialog both have a button with this name. Searching inside the dialog
    // presses the one that confirms.
    await app.page.getByRole('dialog').getByRole('button', { name: 'Cancel meeting' }).click();
  };
  await cancel();
  await app.sees('Unable to cancel meeting. Please try again later.');
  await platform.ask('DELETE', 'rules');
  await cancel();
  await app.sees('We will notify Priya Venkataraman you cancelled this meeting.');
  await row('Priya / Anna').waitFor({ state: 'detached' });
  // One meeting fewer than at the start: only the cancelled one is gone, and the refused try
  // before it took nothing.
  assert.equal(standing(), before - 1);

  const priya = await otherPhone('Pacific/Auckland');
  await enterSummit(priya, platform, 'priya@example.com');
  await priya.press('Notifications, unread');
  await priya.page.getByText('See details').first().click();
  await priya.sees('Free timeslot');
});

journey('a push leads past what lies open, to an invitation that is declined', async (world) => {
  const { app, platform, otherPhone } = world;
  const [anna, priya] = ['anna@example.com', 'priya@example.com'];
  const { event } = platform.running.platform.world.events[78];
  // The hour counts from the start of the event, in milliseconds: hour 11 adds 39,600,000 to the
  // start timestamp.
  const invite = (from: string, to: string, hour: number) =>
    platform.ask('POST', 'meetings', {
      eventId: 78,
      from,
      to,
      time: new Date(event.startTimestamp + hour * 3_600_000).toISOString(),
    });
  const invitation = await invite(priya, anna, 11);
  // Both pushes below carry the id of the same invitation, the one from Priya to Anna. Only the
  // receiver and the kind of notification differ.
  const tapPush = (to: string, meetingNotificationType: string) =>
    platform.pressPush(to, {
      type: 'scheduled_meeting_notification',
      eventId: '78',
      meetingId: String(invitation.id),
      meetingNotificationType,
    });

  await enterSummit(app, platform, anna);
  await meet(app, 'Priya Venkataraman');
  const intro = app.page.getByPlaceholder('Add intro message');
  await intro.fill(INTRO);
  // The push comes while a half-written invitation is open. That text must still be there after
  // the decline, which the last check for Anna compares.
  await tapPush(anna, 'CREATED');
  await app.press('Decline');
  // Backing out of the question leaves the invitation as it was, so Decline can be pressed a
  // second time.
  await app.press('Keep invite');
  await app.press('Decline');
  await app.press('Decline invite');
  await app.sees('We will notify Priya Venkataraman you declined this meeting.');
  await app.press('Meet');
  assert.equal(await intro.inputValue(), INTRO);

  const other = await otherPhone('Pacific/Auckland');
  await enterSummit(other, platform, priya);
  // A second invitation, one hour after the declined one, so that Priya's schedule has something
  // pending beside the time that became free.
  await invite(anna, priya, 12);
  await tapPush(priya, 'DECLINED');
  await other.sees('Free timeslot');
  await other.sees('Pending Response');
});
