/*
 * Checks that what the app writes to the device comes back after a restart, and that what is old
 * or damaged is put right. The first tests go the whole way: `writeSlices` stores a state,
 * `readStoredItems` fetches the texts and `readState` turns them into slices again. Two of them
 * write twice and pass the first state as `before`, to measure how little the second write costs.
 * The later ones write nothing: they hand in items or slices made by hand, as an earlier version
 * or a damaged record would have left them.
 */
import { aSession } from 'tests/records';
import type { Session } from '@/api/records/agenda';
import { createAppStore } from '@/app/store/createAppStore';
import { keptNames } from '@/app/store/keptSlices';
import { readState, readStoredItems, repair, writeSlices } from '@/app/store/storedRecord';
import type { RootState } from '@/app/store/types';
import { memberListSelector } from '@/community/memberSelectors';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';

/**
 * The first state of the real store. `readState` takes from it the kind that each field should
 * have, so these tests follow the slices when they change.
 */
const initial = createAppStore().getState();
/** As if a request ran and a search was open everywhere when the app was killed. */
const busy = Object.fromEntries(
  Object.entries(initial).map(([name, slice]) => [
    name,
    Object.fromEntries(
      Object.entries(slice).map(([field, value]) => [
        field,
        typeof value === 'boolean' ? !value : value,
      ]),
    ),
  ]),
) as unknown as RootState;

/**
 * Passes no `before`, so each kept slice is written in full. `items` are the raw texts on the
 * device, `restored` is what the app would make of them.
 */
async function restart(state: RootState) {
  const pair = await SecureStorage.retrieveAESKeyIV();
  await writeSlices(state, keptNames, pair);
  const items = await readStoredItems();
  return { items, restored: (await readState(items, pair, initial))?.state };
}

// Each boolean directly in a slice is flipped beforehand, and those that come back are listed by
// name. A new flag in a kept slice therefore fails this test until it is either held back or added
// to the list. Flags deeper inside a field are not looked at.
test('after a restart nothing is busy, and what was set for good still is', async () => {
  const { restored } = await restart(busy);
  const flags = Object.entries(restored ?? {}).flatMap(([name, slice]) =>
    Object.entries(slice).flatMap(([field, value]) =>
      typeof value === 'boolean' ? `${name}.${field}` : [],
    ),
  );
  const isSwitch = (flag: string) => /^(eventGroupConfig|featuresFlags)\./.test(flag);
  // These two slices are mostly switches and are counted, not listed. Without the count the test
  // would still pass if they were no longer stored, as the next check filters them out.
  expect(flags.filter(isSwitch).length).toBeGreaterThan(10);
  expect(flags.filter((flag) => !isSwitch(flag)).sort()).toEqual([
    'agenda.isRegistrationEnabled',
    'community.isJoinRequested',
    'community.isJoined',
    'eventData.isCommunityEnabled',
    'eventData.isEventPublished',
    'eventGroups.appLevelLoginTicketId',
    'eventUpdates.isKnown',
    'eventUpdates.isUnreadUpdates',
    'inbox.isUnreadMessages',
    'partners.searchExhibitorsActive',
    'partners.searchSponsorsActive',
    'people.isJoined',
  ]);
});

test('a link that signs somebody in is never written', async () => {
  const eventData = { ...initial.eventData, currentEventId: 5, rivoTimelineLink: 'https://secret' };
  const player = { ...initial.agenda.virtualSessionData, virtualUrl: 'https://secret' };
  const agenda = { ...initial.agenda, virtualSessionData: player };
  const { items, restored } = await restart({ ...initial, eventData, agenda });
  // Searches the stored texts and not the restored state: a link dropped merely on reading would
  // still lie on the device.
  expect(JSON.stringify(items)).not.toContain('secret');
  // Shows that the slice itself was written, so the check above did not pass for want of any data.
  expect(restored?.eventData?.currentEventId).toBe(5);
});

test.each([
  ['all of it is shown', 0],
  ['half of it is shown', 500],
])('one changed session writes little, and the agenda comes back where %s', async (_, from) => {
  const pair = await SecureStorage.retrieveAESKeyIV();
  // 24 characters times 60 make 1440 for each session, over 1.4 million for the thousand. The
  // limit of 25,000 below thus leaves room for about 17 sessions, far from the whole list.
  const description = 'What the talk is about. '.repeat(60);
  const sessions = Array.from({ length: 1000 }, (_, at) => aSession({ id: at + 1, description }));
  const withLists = (all: Session[], listed: Session[]): RootState => ({
    ...initial,
    agenda: {
      ...initial.agenda,
      agendaSessions: { sessions: all },
      agendaFilteredSessions: { sessions: listed, narrowing: 'whales' },
    },
  });
  const first = withLists(sessions, sessions.slice(from));
  await writeSlices(first, ['agenda'], pair);

  // The spy still lets the calls through, so the second write really reaches the store. Clearing
  // it matters because the test runs twice and may get the same spy again, with the calls of the
  // first run.
  const setItems = jest.spyOn(plainStore, 'setItems').mockClear();
  const renamed = sessions.map((one) => (one.id === 777 ? { ...one, title: 'Renamed' } : one));
  // The last 20 sessions go as well, so the second write has to shorten the list besides changing
  // number 777. From 500 on, the shown list then holds the ids 501 to 980.
  const shorter = renamed.slice(0, 980);
  const second = withLists(shorter, shorter.slice(from));
  await writeSlices(second, ['agenda'], pair, first);
  expect(JSON.stringify(setItems.mock.calls).length).toBeLessThan(25_000);

  const { agenda } = (await readState(await readStoredItems(), pair, initial))?.state ?? {};
  expect(agenda?.agendaSessions.sessions).toEqual(shorter);
  expect(agenda?.agendaFilteredSessions).toEqual({
    sessions: shorter.slice(from),
    narrowing: 'whales',
  });
  // Two equal copies would satisfy the checks above. `toBe` asks for one object in both lists,
  // here the session with id 1 or 501.
  expect(agenda?.agendaFilteredSessions.sessions?.[0]).toBe(
    agenda?.agendaSessions.sessions?.[from],
  );
});

test('a key typed in a chat writes the draft, not the conversation', async () => {
  const pair = await SecureStorage.retrieveAESKeyIV();
  const conversation = Array.from({ length: 1000 }, (_, at) => ({
    ...{ id: at + 1, sourceId: 1, targetId: 2 },
    ...{ text: 'What they wrote.', created: 1, read: true },
  }));
  // The empty conversation has to come back too, as an empty list and not as a missing one.
  const messages = { 2: conversation, 3: [] };
  const first: RootState = { ...initial, chat: { ...initial.chat, messages } };
  await writeSlices(first, ['chat'], pair);

  const setItems = jest.spyOn(plainStore, 'setItems').mockClear();
  const second = { ...first, chat: { ...first.chat, messagesToSend: { 2: 'Hello' } } };
  await writeSlices(second, ['chat'], pair, first);
  // Even at one character for each message the conversation would reach 1000, so it can't be part
  // of this write.
  expect(JSON.stringify(setItems.mock.calls).length).toBeLessThan(1000);
  const { chat } = (await readState(await readStoredItems(), pair, initial))?.state ?? {};
  expect(chat).toMatchObject({ messages, messagesToSend: { 2: 'Hello' } });
});

test('answers that an earlier version stored as they came are checked, and none is lost', async () => {
  const slices = {
    eventData: { currentEventId: 77, event: { id: 77, name: 'Longwave', venue: null } },
    eventGroups: { eventGroups: [{ configId: 7, upcomingEvents: [{ id: 77 }] }] },
    eventGroupConfig: {
      eventGroupId: 7,
      mainTextColor: '#b8b8b8',
      lightModeColors: { mainTextColor: '#000000', mainTitleColor: 7 },
    },
    appSettings: { visitedEvents: { 77: 77 } },
    agenda: { agendaSessions: { sessions: [{ id: 1 }] }, eventMarkers: [null] },
    tickets: { tickets: [{ id: 55, formSubmission: { entities: [null] } }] },
  };
  const items = Object.entries(slices).map(([name, slice]) => [
    `root/${name}`,
    JSON.stringify(slice),
  ]);
  const pair = await SecureStorage.retrieveAESKeyIV();
  // Version 1 is old enough for `repair` to run, but too new for `migrateFirst`, which would empty
  // `visitedEvents`.
  const read = await readState(
    { root: '{"version":1}', ...Object.fromEntries(items) },
    pair,
    initial,
  );

  expect(read?.isCurrent).toBe(false);
  expect(read?.state.agenda?.eventMarkers).toEqual([]);
  // `readFields` doesn't look into the entries of a list, so the null inside a ticket is left to
  // `repair`. A colour stored as 7 is replaced, while the good one beside it stays.
  expect(read?.state).toMatchObject({
    eventData: { currentEventId: 77, event: { name: 'Longwave', venue: undefined } },
    eventGroups: { eventGroups: [{ upcomingEvents: [{ id: 77, name: '' }], pastEvents: [] }] },
    eventGroupConfig: { lightModeColors: { mainTextColor: '#000000', mainTitleColor: '#404040' } },
    appSettings: slices.appSettings,
    agenda: { agendaSessions: { sessions: [{ id: 1, speakers: [] }] } },
    tickets: { tickets: [{ id: 55, formFields: [], formSubmission: { entities: [] } }] },
  });
});

test('the people whom an earlier version stored are there before anybody answers', async () => {
  const people = [{ userProfileId: 7, firstName: 'Priya' }];
  const meta = { number: 1, size: 50, totalElements: 120, totalPages: 3 };
  const items = {
    root: '{"version":1}',
    'root/people': JSON.stringify({ query: '', people, meta }),
  };
  const pair = await SecureStorage.retrieveAESKeyIV();
  const state = { ...initial, ...(await readState(items, pair, initial))?.state };
  const eventData = {
    ...initial.eventData,
    venueConfigs: { enabled: true, available: true, features: { community: true } },
  };
  // Page 1 of size 50 begins at 1 × 50 = 50 and ends at 100, which is where the next request has
  // to start, as there are 120 people.
  expect(memberListSelector({ ...state, eventData })).toMatchObject({ people, next: 100 });
});

const meta = { number: 1, size: 50, totalElements: 120 };
/**
 * Differs from what `meta` would give, an offset of 50 and a count of 50. So the row of version 4
 * shows that a known `listed` is not worked out again.
 */
const listed = { q: 'sam', offset: 0, count: 20, total: 20 };
const ends = { sourceId: 1, targetId: 2 };
const notSent = { ...ends, text: 'Hello', created: 5, state: 'notSent', follows: 6 };

test.each<[number, keyof RootState, object, object]>([
  [0, 'appSettings', { visitedEvents: { 5: 5 } }, { visitedEvents: {} }],
  [1, 'appSettings', { visitedEvents: { 5: 5 } }, { visitedEvents: { 5: 5 } }],
  [3, 'people', { meta }, { listed: { q: '', offset: 50, count: 50, total: 120 } }],
  [4, 'people', { meta, listed }, { listed }],
  [4, 'speaker', { speakers: [{ id: 1 }, {}] }, { speakers: [{ id: 1, firstname: '' }] }],
  [4, 'polls', { polls: [{ id: 1 }] }, { polls: [{ id: 1, questions: [] }] }],
  [
    4,
    'polls',
    { currentPoll: { id: 1, isJoined: true, pollStatus: { action: 'vote' } } },
    { currentPoll: { questions: [], isJoined: true, pollStatus: { action: 'vote' } } },
  ],
  [4, 'inbox', { chats: [{ id: 7, ...ends }] }, { chats: [{ id: 7, text: '' }] }],
  [
    4,
    'chat',
    { messages: { 2: [notSent, { id: 7, ...ends }] }, messagesToSend: { 2: 'And' } },
    { messages: { 2: [notSent, { id: 7, text: '' }] }, messagesToSend: { 2: 'And' } },
  ],
])('of what version %i stored, %s is repaired: %j', (version, name, held, repaired) => {
  expect(repair({ [name]: { ...held } }, version)[name]).toMatchObject(repaired);
});

// Each row damages one field. Most fall back to the first value of the field, but `tabs` gets a
// Home tab instead. A null inside a list costs just that entry, and a wrong `name` just the name,
// not the event around it. Where the first value is null, as with `currentEventId`, the expected
// kind comes from `laterKinds`.
test.each<[keyof RootState, string, unknown, unknown]>([
  ['speaker', 'speakers', null, []],
  ['speaker', 'speakers', [{ id: 1 }, null], [{ id: 1 }]],
  ['speaker', 'speakersOrder', [], {}],
  ['eventData', 'tabs', 'Home, Agenda', [{ type: 'home', mobileName: 'Home' }]],
  ['eventData', 'currentEventId', { id: 5 }, null],
  ['eventData', 'event', { id: 5, name: {} }, { id: 5, name: '' }],
  ['eventData', 'isEventPublished', 0, true],
  ['agenda', 'agendaSessions', { sessions: 7 }, { sessions: null }],
  ['polls', 'polls', { 1: 'Lunch?' }, null],
  ['appSettings', 'updatePromptTimestamp', 'soon', 0],
  ['userProfile', 'firstName', ['Anna'], ''],
  ['meetings', 'queries', null, {}],
])('%s.%s stored as %j costs that field alone', async (name, field, held, mended) => {
  const pair = await SecureStorage.retrieveAESKeyIV();
  // At version 4 `repair` doesn't run, so whatever is mended here is the work of `readFields`.
  // `other` has no first value to compare with and has to pass untouched.
  const items = {
    root: '{"version":4}',
    [`root/${name}`]: JSON.stringify({ [field]: held, other: 1 }),
  };
  const stored = await readState(items, pair, initial);
  expect(stored?.state[name]).toEqual({ [field]: mended, other: 1 });
  // The reported path may go deeper than the field, as in `eventData.event.name`, hence the loose
  // match. The list around it allows no second entry.
  expect(stored?.damaged).toEqual([expect.stringContaining(`${name}.${field}`)]);
});
