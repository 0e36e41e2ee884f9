/*
 * Walks through the app against the local platform, and tries some adapters by themselves. The
 * code at the top prepares the platform's world once: a talk that is on, a cancelled invitation
 * and an open one. Each test then gets a new phone, but the world is shared, so a change made by
 * one test is there for the next. A run must have begun before a test requires app modules, since
 * beginning one resets them and installs the native side.
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { answerMeeting, invite } from '../../server/services/meetings';
import { patchSession } from '../../server/switches/sessionPatch';
import type { AppOnPhone } from './appOnPhone';
import { installFirebase } from './native/firebase';
import { Phone } from './phone';

const { world } = localPlatform.platform;
const { event } = world.events[77];
/** It is on at any hour. */
const talk = world.sessions[world.events[77].sessionIds[0]];
const channels = [{ channelId: 'hall', title: 'In the hall', rank: 1 }];
// By these numbers the talk began ten minutes ago and has fifty left, more than the ten minutes
// that a test may take.
patchSession(world, talk, {
  ...{ startsInMinutes: -10, lengthMinutes: 60 },
  ...{ qna: { enable: true }, chat: { enable: true, channels } },
});
const TICKET = '1002003004';
const priya = world.logins['priya@example.com'].personId;
const inviteAnna = (intro: string) =>
  invite(localPlatform.platform, world.events[77], {
    from: priya,
    to: world.logins['anna@example.com'].personId,
    time: new Date(event.endTimestamp + 3_600_000).toISOString(), // she has seats until then
    intro,
  });
const { id: cancelled } = inviteAnna('Coffee?');
// Only the first invitation is called off. The second stays open, for the walk to accept.
answerMeeting(localPlatform.platform, world.meetings[cancelled], priya, 'CANCELLED');
inviteAnna('Shall we compare our Mondays?');

let phone: Phone;
beforeEach(() => {
  phone = new Phone();
});
afterEach(async () => {
  // Comes first, so the run ends and its folder goes even if a check below fails.
  await phone.discard();
  // Holds console errors, refused SQL and reads of the clipboard, so trouble that the app hides
  // still fails the test.
  expect(phone.faults).toEqual([]);
  expect(world.log.filter((record) => 'error' in record)).toEqual([]);
});

/**
 * Needs no pauses: each step looks again every 50 ms, up to 600 times, until its text or field is
 * there.
 */
async function enterEvent(app: AppOnPhone) {
  await app.type(/Enter the email/, 'anna@example.com');
  await app.press('Login with ticket number');
  await app.type('Enter your ticket number', TICKET);
  await app.press('Next');
  await app.choose(event.name);
  await app.press('Save'); // the profile, on a first visit
}

/** A feature adds its main screen here: the way to it, and something that only it shows. */
async function visitMainScreens(app: AppOnPhone) {
  // The ticket number shows that the login led to the home screen.
  await app.sees(`#${TICKET}`);
  await app.seesHeading('Venue Location');

  await app.press('Agenda', 'tab');
  await app.sees('All Sessions');
  await app.choose(talk.session.title);
  await app.press('Rate');
  await app.seesHeading('Rate the session');
  await app.press('Cancel');
  await app.press('Ask');
  await app.type('What would you like to know?', 'Is there more coffee?');
  await app.press('Send');
  // The question is held back for a moderator, so the list opened next must show it as waiting.
  await app.sees('Your question has been sent for moderator approval');
  await app.press('View all');
  await app.sees(/Waiting for approval/);
  await app.press('Back');
  await app.press('Let’s go');
  await app.type('Start typing...', 'Hello, hall');
  await app.press('Send');
  await app.sees('Hello, hall');
  await app.press('Back');
  await app.press('Back');
  await app.press('Filters');
  await app.sees('Start of day');
  await app.press('Back');

  const { speakers, speakerOrder } = world.events[77];
  // The order decides who comes first, not the place in speakers. If nobody matched, the name
  // would read "undefined undefined" and the next search would fail.
  const first = speakers.find(({ id }) => id === speakerOrder[0]);
  await app.press('Speakers', 'tab');
  await app.choose(`${first?.firstname} ${first?.lastname}`);
  await app.sees('Speaker Bio');
  await app.press('Back');

  await app.press('People', 'tab');
  await app.choose('Mirembe Nakato');
  await app.sees('About Mirembe');
  await app.press('Back');

  await app.press('More', 'tab');
  await app.choose('Polls');
  await app.press('Take Poll');
  await app.sees('1 out of 1');
  await app.press('Back');
  await app.press('Back');
  await app.choose('Partners');
  await app.choose('Saltlight Energy');
  await app.press('Request Follow Up');
  await app.sees('Request Sent');
  await app.press('Back');
  await app.press('Back');

  // The name holds the unread mark, so this also checks that the new invitation is noticed.
  await app.press('Notifications, unread');
  // Of several entries the first is pressed, which here must be the open invitation.
  await app.choose('See details');
  await app.sees('"Shall we compare our Mondays?"');
  await app.press('Accept');
  await app.sees(/^Your meeting with Priya is booked/);
  await app.press('Back');

  await app.press('Messages, unread');
  await app.choose('Lukas Oberhofer');
  await app.sees('If you can fold a paper boat, you’re advanced.');
  await app.type('Start typing...', 'It’s a swan');
  await app.press('Send');
  await app.sees('It’s a swan');
  await app.press('Back');
  await app.press('Back');

  // A pattern this time, as the mark may be gone after the first visit.
  await app.press(/^Notifications/);
  // Skips the first match and presses the second, which leads to the schedule instead of an
  // invitation.
  await app.choose('See details', { after: 1 });
  await app.seesHeading('My Schedule');
  await app.sees('Priya / Anna');
  await app.press('Close');
  await app.press('Back');
}

// Starts the app three times on one phone. Modules and timers go with each run, while the folder
// and the secrets stay, so what the later starts know without logging in comes from those.
test('from the first start into an event, and back there after a restart', async () => {
  let app = await phone.start();
  await enterEvent(app);
  await visitMainScreens(app);
  await app.press('Home', 'tab');
  await app.sees(`#${TICKET}`);
  // Tells the app that it is in the background and waits for pending native answers, because the
  // next start ends it without a warning.
  await phone.leaveApp();

  // Without a connection, only the phone can know this.
  phone.isOnline = false;
  app = await phone.start();
  await app.sees(event.name);
  await app.sees(`#${TICKET}`);

  // With one, the login that it kept still opens the event.
  event.name = 'Renamed meanwhile';
  // The platform serves this same event object, so the new name can only appear if the app fetches
  // it, not from what it stored.
  phone.isOnline = true;
  app = await phone.start();
  await app.sees(event.name);
});

// The seven calls start together, with no waiting in between, so they meet while the first may
// still be writing.
test('the store takes whatever comes during a transaction, in its order', async () => {
  await phone.beginRun();
  const {
    keyValueStore: store,
  }: typeof import('@/platform/keyValueStore') = require('@/platform/keyValueStore');
  // Ten keys, a to j, each with the value 'old'.
  const many = Object.fromEntries([...'abcdefghij'].map((key) => [key, 'old']));

  // Results come in the order of the calls, so the two reads are the fourth and fifth.
  const [, , , changed, all] = await Promise.all([
    store.setItems({ ...many, gone: 'soon' }),
    store.setItem('j', 'new'),
    store.removeItem('gone'),
    store.getItem('j'),
    store.getItems(''),
    store.setItems(many),
    store.clear(),
  ]);

  // The read stands after the write of 'new' and before many is written again, which would put
  // 'old' back.
  expect(changed).toBe('new');
  // The key gone was removed before this read, and the clearing came after it.
  expect(all).toEqual({ ...many, j: 'new' });
  expect(await store.getItems('')).toEqual({});
});

test("a session goes into the phone's calendar, a photo to the image host", async () => {
  await phone.beginRun();
  const { calendar }: typeof import('@/platform/calendar') = require('@/platform/calendar');
  const {
    choosePicture,
  }: typeof import('@/platform/pictureChoice') = require('@/platform/pictureChoice');
  const {
    uploadToCloudinary,
  }: typeof import('@/api/endpoints/pictures') = require('@/api/endpoints/pictures');

  // Months count from zero, so 2 is March.
  const start = Date.UTC(2026, 2, 29, 0, 30);
  const entry = { title: 'Opening', location: 'Hall', notes: '' };
  expect(await calendar.addEvent({ ...entry, id: 'session-1', start, end: start })).toBe('added');
  const instant = '2026-03-29T00:30:00.000Z';
  expect(phone.calendar).toMatchObject([{ ...entry, startDate: instant, endDate: instant }]);

  for (const source of ['camera', 'library'] as const) {
    const picture = await choosePicture(source, 343);
    // A string in place of a picture says why there is none.
    if (typeof picture === 'string') throw new Error(picture);
    const address = await uploadToCloudinary(picture);
    const { type, body } = world.uploads[new URL(String(address)).pathname];
    expect(type).toBe('image/jpeg');
    // The photo is 4000 by 3000, so the middle square starts at (4000 - 3000) / 2 = 500. It is
    // then scaled to the 343 asked for above.
    expect(JSON.parse(Buffer.from(body.slice(3)).toString())).toEqual([
      'file:///DCIM/IMG_1.HEIC',
      { originX: 500, originY: 0, width: 3000, height: 3000 },
      { width: 343, height: 343 },
    ]);
  }
});

test("somebody's contact fills the phone's own form, with a small picture", async () => {
  await phone.beginRun();
  const { addContact }: typeof import('@/platform/contacts') = require('@/platform/contacts');
  const ann = { firstName: 'Ann', lastName: 'Lee', email: 'ann@example.com' };
  await addContact({ ...ann, image: 'https://acme.com/ann.jpg' }, (error) => {
    throw error;
  });
  // The image is a file in the phone's own folder, so it is taken out and checked by its content.
  const [{ image, ...contact }] = phone.contacts;
  expect(contact).toMatchObject({
    givenName: 'Ann',
    familyName: 'Lee',
    emails: [{ label: 'work', address: 'ann@example.com' }],
  });
  // Latin-1 gives every byte a character, also the three at the start that are not valid UTF-8.
  // The closing brace right after 320 shows that no height was given.
  expect(readFileSync(fileURLToPath(String(image)), 'latin1')).toContain('{"width":320}');
});

test('the phone says on what it casts, and keeps its screen upright while asked to', async () => {
  await phone.beginRun();
  const { cast }: typeof import('@/platform/cast') = require('@/platform/cast');
  const {
    lockUpright,
  }: typeof import('@/platform/orientation') = require('@/platform/orientation');
  const {
    renderHook,
    waitFor,
  }: typeof import('@testing-library/react-native/pure') = require('@testing-library/react-native/pure');

  const { result } = renderHook(cast.useConnection);
  const connected = { state: 'connected', device: { friendlyName: 'Hall TV' } };
  await waitFor(() => expect(result.current).toMatchObject(connected));
  expect(await result.current.client?.getMediaStatus()).toBeNull();

  const locks = [lockUpright(), lockUpright()];
  // Each unlock is called twice. The first round lets go of both locks, and the second must change
  // nothing, so two turns are expected in all.
  for (const unlock of [...locks, ...locks]) unlock();
  const [UPRIGHT, AS_EVER] = [3, 0];
  // The turns are noted in a later turn of the event loop, hence the waiting.
  await waitFor(() => expect(phone.turns).toEqual([UPRIGHT, AS_EVER]));
});

test('with Firebase, a phone tells of each push, and once of the one that launched the app', async () => {
  await phone.beginRun();
  // Must follow beginRun, which resets mocks of modules' state, and precede the loading of the
  // push adapter.
  const channels = installFirebase();
  const { DeviceEventEmitter, Platform }: typeof import('react-native') = require('react-native');
  const { createPush }: typeof import('@/platform/push') = require('@/platform/push');
  const push = createPush({ hasFirebase: true, localPlatform: '', channelName: 'Pushes' });
  // Nothing has been granted yet, though the phone may still be asked.
  expect(await push.getPermission()).toBe('denied');
  expect(await push.requestPermission()).toBe('granted');
  expect(await push.getToken()).toBe('token-of-firebase');
  // Only Android has notification channels.
  expect(channels).toEqual(Platform.OS === 'android' ? ['Pushes'] : []);

  const told: unknown[] = [];
  const listener = {
    onReceived: ({ type }: Record<string, unknown>) => told.push(`received ${type}`),
    onTapped: ({ type }: Record<string, unknown>) => told.push(`tapped ${type}`),
  };
  // Stops listening at once. This listener must hear nothing, nor use up the tap that launched the
  // app.
  push.listen(1, listener)();
  const stop = push.listen(1, listener);
  const send = (event: string, type: string) =>
    DeviceEventEmitter.emit(`rnfb_messaging_${event}`, { messageId: type, data: { type } });
  send('message_received', 'news');
  send('notification_opened', 'meeting');
  // The launch tap is emitted by setImmediate when listening begins, so one more turn lets it
  // arrive before the listener stops.
  await new Promise(setImmediate);
  stop();
  // The phone reports the launch tap both as an event and when asked for it, yet it may be told
  // only once. It comes last, as the other two are sent in the same turn.
  expect(told).toEqual(['received news', 'tapped meeting', 'tapped personal']);
});
