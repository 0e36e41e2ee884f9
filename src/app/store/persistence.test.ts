/*
 * Checks how state reaches the device and comes back: how much a change writes, that a failed
 * write is made up for, and that records of version 1 open. Every store begins in start, which
 * restores from what the device holds at that moment, so a second start in a test plays the next
 * run of the app. The first two tests use fake timers to step over the time in which changes
 * gather; the last one runs on real ones.
 */
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import type { ChatMessage } from '@/api/records/messages';
import type { Poll } from '@/api/records/polls';
import { restoreState } from '@/app/store/persistence';
import { readStoredItems } from '@/app/store/storedRecord';
import type { AppStore } from '@/app/store/types';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import * as types from '@/foundation/store/actionTypes';
import { partnersApi } from '@/partners/services/partnersApi';

/**
 * The last test searches the stored record for a word of this text, so keep the two in step.
 */
const text = 'See you at the harbour after the first talk?';
const message = (id: number): ChatMessage => ({
  ...{ id, sourceId: 1, targetId: id, eventId: 77, text, created: 1e12 + id, read: true },
  userProfile: { id, firstName: 'Mirembe', lastName: 'Nakato' },
});
/**
 * Newest first, as ids 2000 down to 1001.
 */
const written = Array.from({ length: 1000 }, (_, at) => message(2000 - at));
const aPoll = (id: number) => ({ id, name: text.repeat(20), questions: [] }) as unknown as Poll;
/**
 * A name is 20 times 44 characters, so the 60 names alone come to 52,800. Writing the list again
 * for one vote would break the limit of 5 kilobytes.
 */
const polls = Array.from({ length: 60 }, (_, at) => aPoll(at + 1));
const partners = {
  ids: polls.map(({ id }) => id),
  items: Object.fromEntries(polls.map(({ id }) => [id, { id, description: text }])),
};

/**
 * Equal in content but made of new objects, so comparing by reference alone would take the copy
 * for a change.
 */
const theSame = <Answer>(answer: Answer): Answer => JSON.parse(JSON.stringify(answer));
const { upsertQueryData } = partnersApi.util;
const takePartners = () =>
  upsertQueryData('getSponsors', { eventId: 77 }, theSame(partners) as never);

/** Starts the store on what the device holds. */
async function start(said: Parameters<typeof storeWith>[0] = {}) {
  const store = storeWith(said);
  // When this returns, the first write has begun but may not have ended. It is what brings the
  // slices given in said to the device.
  await restoreState(store, await SecureStorage.retrieveAESKeyIV(), readStoredItems());
  return store;
}

/**
 * Twice the 250 milliseconds in which changes gather. The async form also lets promises settle
 * between timers.
 */
const aMoment = () => jest.advanceTimersByTimeAsync(500);
const act = (store: AppStore, action: unknown) => store.dispatch(action as never);

// The number is the most that may be written, in thousands of characters.
test.each<[string, () => unknown, number]>([
  ['a letter in the search', () => ({ type: types.UPDATE_SEARCH_TERM, payload: 'm' }), 0],
  [
    'a message in a long conversation',
    () => {
      // One message comes in front and the oldest falls off, so every position shifts. At over 200
      // characters each, the whole list would be over 200 kilobytes as JSON, four times the limit.
      const messages = [message(2001), ...written.slice(0, -1)];
      return { type: types.GET_CHAT_MESSAGES_ONLINE, payload: { targetId: 2, messages } };
    },
    50,
  ],
  ['a choice in a poll', () => ({ type: types.SET_POLL_VOTES, payload: [] }), 5],
  ['the same updates', () => ({ type: types.GET_EVENT_UPDATES_ONLINE, payload: [] }), 0],
  [
    'the same conversations',
    () => ({ type: types.GET_CHATS_LIST_ONLINE, payload: theSame(written) }),
    0,
  ],
  ['the same partners', takePartners, 0],
])('%s writes no more than has changed', async (_, change, most) => {
  jest.useFakeTimers();
  const store = await start({
    inbox: { chats: written },
    chat: { messages: { 2: written } },
    polls: { polls, currentPoll: polls[0] as never },
  });
  // The partners have to be on the device before the spy counts; otherwise the last row would
  // measure their first write.
  act(store, takePartners());
  await aMoment();
  // Spying again on a method gives back the same spy, so the calls of earlier rows are cleared.
  const setItems = jest.spyOn(plainStore, 'setItems').mockClear();
  act(store, change());
  await aMoment();
  jest.useRealTimers();
  const kilobytes = JSON.stringify(setItems.mock.calls).length / 1000;
  // Rounded down, so a limit of 0 lets through fewer than 1000 characters; no call at all is "[]",
  // which counts as 0.002.
  expect(Math.floor(kilobytes)).toBeLessThanOrEqual(most);
});

test('the next write makes up for one that failed', async () => {
  jest.useFakeTimers();
  const store = await start({ chat: { messages: { 2: written } } });
  await aMoment();
  jest.spyOn(plainStore, 'setItems').mockRejectedValueOnce(new Error('The disk is full'));
  const messages = [message(2001), ...written];
  act(store, { type: types.GET_CHAT_MESSAGES_ONLINE, payload: { targetId: 2, messages } });
  await aMoment();
  // Changes only the inbox. That the conversation is stored afterwards shows that the failed slice
  // was taken along by this write.
  act(store, { type: types.GET_CHATS_LIST_ONLINE, payload: written });
  await aMoment();
  jest.useRealTimers();
  // A start with no state of its own, so both slices can only come from the device.
  const { chat, inbox } = (await start()).getState();
  expect([chat.messages, inbox.chats]).toEqual([{ 2: messages }, written]);
});

test('what version 1 stored opens, and leaves nothing of the chats that can be read', async () => {
  const messages = { 2: written.slice(0, 50), 3: [message(7)], 4: [] };
  const slices = {
    agenda: { agendaSessions: { sessions: [aSession({ id: 1 })] } },
    inbox: { chats: [message(7)] },
    chat: { messages, messagesToSend: { 2: `I meant: ${text}` } },
  };
  // The layout of version 1: one item of plain JSON for each slice.
  const items = Object.entries(slices).map(([name, slice]) => [
    `root/${name}`,
    JSON.stringify(slice),
  ]);
  await plainStore.clear();
  await plainStore.setItems({
    root: '{"version":1}',
    ...Object.fromEntries(items),
    'root/chat/2': JSON.stringify(messages[3]), // of a list that is gone
  });

  // The first start reads the plain items, the second what the first has written in their place.
  // The name of the run stands on both sides of the comparison, so that a failure tells which one
  // it was.
  for (const run of ['the first after the update', 'the next']) {
    const { agenda, inbox, chat } = (await start()).getState();
    expect([run, agenda.agendaSessions]).toEqual([run, slices.agenda.agendaSessions]);
    expect(inbox.chats).toEqual(slices.inbox.chats);
    expect(chat).toMatchObject(slices.chat);
    await new Promise(setImmediate); // what starts by writing has written
    const stored = await plainStore.getItems('root');
    expect(JSON.stringify(stored)).not.toContain('harbour');
    expect(stored['root/chat/2']).toBe('');
  }
});
