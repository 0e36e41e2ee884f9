/*
 * Lives through one long day with two people in two browsers. The first signs in, saves a seat,
 * asks, votes, chats, loses the network and the running app, arranges a meeting at another event
 * and finally hands the phone to a third person. The helpers each do one errand and leave the app
 * where the next one can start, so their order in `liveTheDay` matters. `beginDay` prepares
 * sessions and the ticket first, and the checks at the end look for traces of what was done much
 * earlier.
 */
import assert from 'node:assert/strict';
import type { Session } from '../../server/world/records';
import { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey, type World } from '../helpers/journey';
import { findListed, seatIn } from '../helpers/openListed';
import { openSlices } from '../helpers/storedSlices';

const [ANNA, PRIYA, BEN] = ['anna@example.com', 'priya@example.com', 'ben@example.com'];
const [LONGWAVE, SUMMIT] = [77, 78];
const TICKET = 1002003004;
const TALK_WITH_QUESTIONS = 770004;
const INVITATION = 'Shall we compare our Mondays?';

/** At any hour the talk is on, and the workshop still ahead, with a seat for Anna. */
async function beginDay(platform: Control) {
  // These are the platform's own records, which the test reads directly because it runs in the
  // same process.
  const { events, sessions, tickets } = platform.running.platform.world;
  for (const id of [LONGWAVE, SUMMIT, 121]) {
    await platform.ask('PATCH', `events/${id}`, { splashScreenPhotoSet: {} });
  }
  // The ticket starts without a seat, so that the one saved later is the result of this day.
  tickets[TICKET].seats = [];
  const [workshop] = events[LONGWAVE].sessionIds
    .map((id) => sessions[id].session)
    .filter(({ title }) => title.startsWith('Workshop'));
  await platform.ask('PATCH', `sessions/${workshop.id}`, { startsInMinutes: 90, full: false });
  // Began five minutes ago and lasts an hour, which leaves 55 minutes. The journey may take five,
  // so the talk can't end on the way.
  const now = { startsInMinutes: -5, lengthMinutes: 60 };
  await platform.ask('PATCH', `sessions/${TALK_WITH_QUESTIONS}`, now);
  return { workshop, talk: sessions[TALK_WITH_QUESTIONS].session };
}

async function markAndSaveSeat(app: AppInBrowser, workshop: Session) {
  await findListed(app, workshop);
  await app.press(`Favourite: ${workshop.title}`);
  await seatIn(app, workshop).click();
  await app.page.getByRole('checkbox', { name: String(TICKET) }).click();
  // The tick has to show before Done is pressed, or the dialog could close ahead of the change.
  await app.page.getByRole('checkbox', { checked: true, name: String(TICKET) }).waitFor();
  await app.press('Done');
  await hasSeat(app, workshop);
}

/**
 * Checks seat and favourite together. It is called right after saving and again at the end of the
 * day, after a restart and visits to other events.
 */
async function hasSeat(app: AppInBrowser, workshop: Session) {
  await seatIn(app, workshop).filter({ hasText: 'Seat Saved!' }).waitFor();
  const heart = app.page.getByRole('button', {
    name: `Favourite: ${workshop.title}`,
    pressed: true,
  });
  await heart.first().waitFor();
}

async function ask(app: AppInBrowser, talk: Session) {
  await app.page.getByRole('searchbox').fill(talk.title);
  await app.page.getByRole('button', { name: `Favourite: ${talk.title}` }).waitFor();
  await app.page.getByText(talk.title).filter({ visible: true }).last().click();
  await app.press('Ask');
  await app.page.getByPlaceholder('What would you like to know?').fill('Do whales mind ferries?');
  await app.press('Send');
  await app.sees('Your question has been sent for moderator approval');
  await app.press('Back');
}

async function vote(app: AppInBrowser) {
  await app.press('More', 'tab');
  await app.page.getByText('Polls', { exact: true }).filter({ visible: true }).click();
  await app.press('Take Poll');
  await app.page.getByRole('radio').first().click();
  await app.press('Submit');
  await app.sees('Thanks so much!');
  await app.press('Go back to polls');
  await app.press('Home', 'tab');
}

const input = (app: AppInBrowser) => app.page.getByPlaceholder('Start typing...');

async function openChat(app: AppInBrowser, partner: string) {
  await app.press(/^Messages/);
  await app.choose(partner);
  await input(app).waitFor();
}

async function write(app: AppInBrowser, text: string) {
  await input(app).fill(text);
  await app.press('Send');
}

/**
 * Waits for the draft, as the field may be on the screen before its text has been put back.
 */
const holds = (app: AppInBrowser, draft: string) =>
  eventually(async () => assert.equal(await input(app).inputValue(), draft));

async function enter(app: AppInBrowser, event: string, isFirstTime = true) {
  await app.press('Home', 'tab');
  await app.press('Menu');
  await app.press('My Events');
  await app.choose(event);
  // The first visit to an event asks for the profile. On a later one there is no Save to press, so
  // the caller passes false.
  if (isFirstTime) await app.press('Save'); // the profile
  await app.page.getByRole('heading', { name: event }).first().waitFor();
  await app.page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
}

async function invite(app: AppInBrowser) {
  await app.press('Networking', 'tab');
  await app.page.getByPlaceholder('Search').fill('Priya');
  await app.choose('Priya Venkataraman');
  await app.press('Meet');
  // Takes the first slot on offer by its form, for example "9:30AM - ", because the hours depend
  // on when the test runs.
  await app.press(/^\d+:\d\d[AP]M - /);
  await app.press('Meeting Point Lighthouse Model');
  await app.page.getByPlaceholder('Add intro message').fill(INVITATION);
  await app.press('Send invite');
  await app.press(/View in schedule/);
}

/** She is at the other event, and presses the notification. */
async function accept(app: AppInBrowser, platform: Control) {
  const { meetings } = platform.running.platform.world;
  // The meeting got its id when the invitation was sent, so it is found by its intro, which no
  // other meeting is expected to share.
  const sent = Object.values(meetings).find(({ meeting }) => meeting.intro === INVITATION);
  const data = {
    type: 'scheduled_meeting_notification',
    eventId: String(SUMMIT),
    meetingId: String(sent?.meeting.id),
    meetingNotificationType: 'CREATED',
  };
  await platform.pressPush(PRIYA, data);
  await app.press('Save'); // the profile, at the first visit
  await app.sees(`"${INVITATION}"`);
  await app.press('Accept');
  await app.sees('Your meeting with Anna is booked successfully!');
}

/** The parts of the stored state in which this is found. */
async function slicesWith({ storage }: AppInBrowser, text: RegExp) {
  // The slices are sealed on the device. They have to be opened with the device's own key before a
  // text can be found in them.
  const pair = await storage.secret('storage-encryption-key');
  const slices = Object.entries(openSlices(await storage.plain(), pair));
  return slices.filter(([, slice]) => text.test(JSON.stringify(slice))).map(([name]) => name);
}

/**
 * Takes the choice between the two builds and returns the journey itself. Without other groups,
 * just the visit to the third event is left out.
 */
const liveTheDay = (hasOtherGroups: boolean) => async (world: World) => {
  const { app: priya, platform, phoneWithMemory } = world;
  const longwave = platform.eventName(LONGWAVE);
  const { talk, workshop } = await beginDay(platform);
  // What this phone has stored outlives `kill`, so `switchOn` can be called again for the same
  // device.
  const phone = phoneWithMemory();
  let app = new AppInBrowser(await phone.switchOn(), priya.address);

  await app.signIn(ANNA);
  await app.choose(longwave);
  await app.page.getByRole('textbox', { name: 'Role' }).fill('Designer for bad days');
  await app.press('Save');
  await markAndSaveSeat(app, workshop);
  await ask(app, talk);
  await vote(app);

  await openChat(app, 'Priya Venkataraman');
  await write(app, 'Coffee at four?');
  await priya.followEvent(PRIYA);
  await priya.open();
  await openChat(priya, 'Anna Lindqvist');
  await priya.sees('Coffee at four?');
  await write(priya, 'Yes! Where?');
  await app.sees('Yes! Where?');

  await app.keeps();
  await app.page.context().setOffline(true);
  // Sent without a network, the text has to stay in the field as a draft, to be sent after the
  // restart.
  await write(app, 'At the blue door');
  await app.sees('No internet connection');
  await app.hasSavedPlace('Chat');
  await eventually(async () => assert.deepEqual(await slicesWith(app, /blue door/), ['chat']));
  // Both the place and the draft must have reached the storage and its copy by now, since the kill
  // gives the app no chance to finish.
  await app.storage.waitForCopy('root/chat');
  await phone.kill();
  app = new AppInBrowser(await phone.switchOn(), priya.address);
  // The network state belongs to the browser context, and this one is new. The start has to manage
  // offline, with the stored messages.
  await app.page.context().setOffline(true);
  await app.open();
  await app.sees('Yes! Where?');
  await holds(app, 'At the blue door');
  await app.page.context().setOffline(false);
  await app.press('Send');
  await priya.sees('At the blue door');
  // Left unsent on purpose: the draft is looked for after the visits to the other events, and once
  // more after the change of user.
  await input(app).fill('Bring a coat');
  await app.press('Back');
  await app.press('Back');

  await enter(app, 'Small Teams Summit');
  await invite(app);
  const invitation = app.page.getByRole('button', { name: 'Anna / Priya' });
  await invitation.filter({ hasText: 'Pending response' }).waitFor();
  await accept(priya, platform);
  // The card has to change while it is open, with no reload after the other side has accepted.
  await invitation.filter({ hasNotText: 'Pending response' }).waitFor();
  await app.picture('day-schedule');
  await app.press('Close');
  await app.press('Back');

  if (hasOtherGroups) await enter(app, 'The Ferment Fair');
  await enter(app, longwave, false);
  await openChat(app, 'Priya Venkataraman');
  await holds(app, 'Bring a coat');
  await app.press('Back');
  await app.press('Back');
  await findListed(app, workshop);
  await hasSeat(app, workshop);
  await app.picture('day-end');

  await app.press('Home', 'tab');
  await app.press('Menu');
  await app.press("Don't see your event?");
  await app.press('Go to login');
  await app.enterAddress(BEN);
  await app.press('Save'); // his only event opens by itself, with his profile
  await app.page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  // Her texts are kept for her, and nothing else of hers.
  await eventually(async () =>
    assert.deepEqual(await slicesWith(app, /Bring a coat|anna@example|1002003004/), ['typed']),
  );
};

/**
 * Five minutes, as the whole day is a single journey.
 */
const timeout = 300_000;
journey('a day at the conference', liveTheDay(true), { timeout });
journey('the same day in the organiser’s own app', liveTheDay(false), {
  build: 'qrd-events',
  timeout,
});
