/*
 * Runs the conversation's actions on a store against a local platform, and reads the outcome
 * through the selectors that the chat uses. Rules posted to the platform delay, refuse or cut a
 * call, or lose its answer, which puts loads and sends into a chosen order. What is checked is
 * where a message ends up: in the conversation, in the list as notSent, or back in the input as
 * the draft. The count of POST calls shows whether a message went out more often than it should.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { onError } from '@/foundation/errors/onError';
import * as types from '@/foundation/store/actionTypes';
import {
  getChatMessages,
  getChats,
  getUnreadMessagesStatus,
  sendChatMessage,
  setChatTitle,
  updateMessageToSend,
} from '@/messaging/actions';
import { getPartnerDraft, getPartnerMessages, getReturnedMessage } from '@/messaging/selectors';
import { send } from '@/messaging/services/sending';
import type { ConversationMessage } from '@/messaging/types';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

const platform = localPlatform();
const { countOf } = signedIn(platform);
// A rule that a test did not use up would otherwise hit the calls of the next one, and errors
// reported earlier would count there too.
beforeEach(async () => {
  await platform.lever('DELETE /_test/rules');
  jest.mocked(onError).mockClear();
});

const MESSAGES = '/api/v2/messages';
const EVENT = 77;
/**
 * Gives 0 for a name that nobody has, which getChatMessages refuses as a missing target.
 */
const idOf = (firstName: string) => {
  const people = Object.values(platform.platform.world.people);
  return people.find(({ account }) => account.firstName === firstName)?.account.id ?? 0;
};
const textsOf = (messages: ConversationMessage[] = []) => messages.map(({ text }) => text);

/** Anna has opened the chat with Priya. */
function inChat() {
  // Setting the title makes Priya the partner, whom the selectors below go by. Nothing is loaded
  // yet, so getPartnerMessages gives undefined until a test fetches the conversation.
  const store = storeWith({ eventData: { event: { id: EVENT, name: 'Longwave' } } });
  const [anna, priya] = [idOf('Anna'), idOf('Priya')];
  store.dispatch(setChatTitle({ targetId: priya, firstName: 'Priya' }));
  const chat = () => store.getState().chat;
  return {
    ...{ store, chat, anna, priya },
    draft: () => getPartnerDraft(store.getState()),
    shown: () => textsOf(getPartnerMessages(store.getState())),
    // The newest message comes first, and one that has returned to the input is left out. After
    // such a return this is therefore the latest message of the conversation itself.
    first: () => (getPartnerMessages(store.getState()) ?? [])[0],
    // The time of writing also tells messages apart while they are being sent, so two that are
    // under way together need different times.
    write: (text: string) => ({ created: Date.now(), text, sourceId: anna, targetId: priya }),
  };
}

test('a later load ends the one before, and nobody hears of it', async () => {
  const { store, chat, priya } = inChat();
  const lukas = idOf('Lukas');
  const path = `${MESSAGES}?targetId=${lukas}`;
  await platform.lever('POST /_test/rules', { path, delayMs: 200 });
  // Both loads begin in the same turn. The second aborts the first, whose answer is held for 200
  // ms, and an aborted load ends with undefined and reports no error.
  const [overtaken, latest] = await Promise.all([
    store.dispatch(getChatMessages(lukas)),
    store.dispatch(getChatMessages(priya)),
  ]);
  expect(overtaken).toBeUndefined();
  expect(latest?.length).toBeGreaterThan(0);
  expect(Object.keys(chat().messages)).toEqual([String(priya)]);
  expect(onError).not.toHaveBeenCalled();
});

test('a conversation that could not be had is not waited for, until it is tried again', async () => {
  const { store, chat, priya } = inChat();
  await platform.lever('POST /_test/rules', { path: MESSAGES, status: 409, times: 1 });
  await store.dispatch(getChatMessages(priya));
  expect(chat()).toMatchObject({ showLoaderForMessages: false, failedTarget: priya });
  await store.dispatch(getChatMessages(priya));
  expect(chat().failedTarget).toBeNull();
  expect(chat().messages[priya].length).toBeGreaterThan(0);
});

test('what comes for somebody else leaves the open chat with its partner', async () => {
  const { store, chat, priya } = inChat();
  // The profile that comes with Lukas's messages is dropped because the open chat has another
  // targetId. Priya's own load then fills in her last name.
  await store.dispatch(getChatMessages(idOf('Lukas')));
  expect(chat().targetDetails).toEqual({ targetId: priya, firstName: 'Priya' });
  await store.dispatch(getChatMessages(priya));
  expect(chat().targetDetails).toMatchObject({ targetId: priya, lastName: 'Venkataraman' });
});

test('the same answers once more change nothing, so that nothing is written or drawn', async () => {
  const { store, priya, anna } = inChat();
  async function ask() {
    await store.dispatch(getChatMessages(priya));
    await store.dispatch(getChats());
    await store.dispatch(getUnreadMessagesStatus(anna));
    const { chat, inbox } = store.getState();
    return { chat, inbox };
  }
  const { chat, inbox } = await ask();
  const again = await ask();
  // toBe compares identity: the second round has to leave the very same state objects, since equal
  // copies would already count as a change.
  expect(again.chat).toBe(chat);
  expect(again.inbox).toBe(inbox);
});

/**
 * Spread into a rule, with later keys winning: `times: 2` or `method: 'GET'` after it replaces the
 * value given here.
 */
const POST = { method: 'POST', path: MESSAGES, times: 1 };

test('a message that could not be sent comes back, but not over what was typed since', async () => {
  const { store, draft, first, priya, write } = inChat();
  await store.dispatch(getChatMessages(priya));
  await platform.lever('POST /_test/rules', { ...POST, cut: true, times: 2 });

  await store.dispatch(send(write('Hello?'), EVENT));
  expect(draft()).toBe('Hello?');
  expect(first().id).toBeDefined();
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ isAwaited: true }));

  // The returned message goes out again and is cut a second time. "And" is typed while it is under
  // way, so the failure must leave the input alone and keep the message in the list as notSent.
  const sending = store.dispatch(send(getReturnedMessage(store.getState()) as never, EVENT));
  store.dispatch(updateMessageToSend('And', priya));
  await sending;
  expect(draft()).toBe('And');
  const failed = first();
  expect(failed).toMatchObject({ text: 'Hello?', state: 'notSent' });

  await store.dispatch(getChatMessages(priya));
  // A load keeps the very object of a failed message, so it can still be sent again afterwards.
  expect(first()).toBe(failed);
  await store.dispatch(send(failed as never, EVENT));
  expect(first()).toMatchObject({ text: 'Hello?', read: false });
  expect(draft()).toBe('And');
  // Two calls were cut and the third arrived.
  expect(await countOf('POST', MESSAGES)).toBe(3);
});

test.each([
  { title: 'is found in its conversation', isLoadLost: false },
  { title: 'is looked for before it could go out again', isLoadLost: true },
])('a message of which only the answer was lost $title', async ({ isLoadLost }) => {
  const { store, draft, shown, first, priya, write } = inChat();
  await store.dispatch(getChatMessages(priya));
  const before = shown();
  await platform.lever('POST /_test/rules', { ...POST, loseAnswer: true });
  // With this GET refused as well, the conversation can't show that the message arrived, so it
  // stays as notSent. Sending it again passes a message that has a state, and sendChatMessage then
  // fetches the conversation and looks for it there before it posts. It is found, and the count of
  // POST calls stays at 1.
  if (isLoadLost)
    await platform.lever('POST /_test/rules', { ...POST, method: 'GET', status: 409 });
  await store.dispatch(send(write('Hello?'), EVENT));
  if (isLoadLost) {
    expect(first()).toMatchObject({ text: 'Hello?', state: 'notSent' });
    await store.dispatch(send(first() as never, EVENT));
  }
  expect(shown()).toEqual(['Hello?', ...before]);
  expect(first().id).toBeDefined();
  expect(draft()).toBe('');
  expect(await countOf('POST', MESSAGES)).toBe(1);
});

test('of the same words sent twice, the one that fails is not taken for the other', async () => {
  const { store, draft, first, priya, write } = inChat();
  await store.dispatch(getChatMessages(priya));
  // A time of 1 keeps this message apart from the second "Yes", even though the words are the
  // same.
  const one = { ...write('Yes'), created: 1 };
  await store.dispatch(
    sendChatMessage({ targetId: priya, eventId: EVENT, uiMessage: one, text: 'Yes' }),
  );
  await platform.lever('POST /_test/rules', { ...POST, status: 500, delayMs: 300 });
  const sending = store.dispatch(send(write('Yes'), EVENT));
  // This load brings the first "Yes" while the second is held for 300 ms. The second must stay as
  // sending and not be matched with the first.
  await store.dispatch(getChatMessages(priya));
  expect(first()).toMatchObject({ text: 'Yes', state: 'sending' });
  await sending;
  expect(draft()).toBe('Yes');
  expect(first()).toMatchObject({ text: 'Yes', read: false });
});

test('a message that arrives late leaves the chat alone that has opened meanwhile', async () => {
  const { store, chat, write } = inChat();
  const lukas = idOf('Lukas');
  await platform.lever('POST /_test/rules', { method: 'POST', path: MESSAGES, delayMs: 100 });
  await platform.lever('POST /_test/rules', {
    path: `${MESSAGES}?targetId=${lukas}`,
    delayMs: 400,
  });
  // The message is answered after 100 ms, while Lukas's load still runs until 400 ms. Fetching
  // Priya's conversation again at that point would abort his load, and `messages` would be
  // undefined.
  const sending = store.dispatch(send(write('Hello?'), EVENT));
  store.dispatch(setChatTitle({ targetId: lukas }));
  const messages = await store.dispatch(getChatMessages(lukas));
  await sending;
  expect(messages?.length).toBeGreaterThan(0);
  expect(chat().currentTarget).toBe(lukas);
});

/**
 * Longer than the 30 seconds after which a call counts as ended. A message of age 0 may still be
 * on its way, while one of 60,000 ms is given up and returned to the input.
 */
const MINUTE = 60_000;

test.each([
  { title: 'arrived all the same is there once', isArrived: true, age: 0, draft: '' },
  { title: 'may still arrive stays where it is', isArrived: false, age: 0, draft: '' },
  { title: 'was lost comes back into the input', isArrived: false, age: MINUTE, draft: 'Hello?' },
])('a message that the app was closed over and that $title', async (row) => {
  const { store, priya, write, shown, ...now } = inChat();
  await store.dispatch(getChatMessages(priya));
  const before = shown();
  // Dispatched without sendChatMessage, the message is not among those under way and has no
  // sentAt, so its age is taken from `created`.
  const uiMessage = { ...write('Hello?'), created: Date.now() - row.age };
  // The app is closed here, before it hears of an answer.
  store.dispatch({ type: types.NEW_MESSAGE_SENT, payload: { targetId: priya, uiMessage } });
  if (row.isArrived) {
    // A second session of the same person posts the words, which stands for the call that arrived
    // although the app never heard of it.
    const { call } = await platform.signIn('anna@example.com', 7);
    await call(`POST ${MESSAGES}`, { target: 'person', targetId: priya, text: 'Hello?' });
  }
  await store.dispatch(getChatMessages(priya));
  expect(shown()).toEqual(row.draft ? before : ['Hello?', ...before]);
  expect(now.draft()).toBe(row.draft);
});

test('a failed message is not taken for the same words of old', async () => {
  const { store, chat, draft, priya, write } = inChat();
  await store.dispatch(send(write('Yes'), EVENT));
  // As an earlier version of the app left it.
  const left: ConversationMessage = { ...write('Yes'), created: 1, state: 'notSent' };
  // The old failure lies in front of a "Yes" that did arrive. Matching by text alone would drop
  // it; instead it has to come back as the draft.
  const messages = { [priya]: [left, ...chat().messages[priya]] };
  store.dispatch({ type: types.STATE_RESTORED, payload: { chat: { ...chat(), messages } } });
  await store.dispatch(getChatMessages(priya));
  expect(draft()).toBe('Yes');

  // Changing the event clears the conversation but must keep the returned message, even after the
  // next load.
  store.dispatch({ type: types.CLEAR_EVENT_DATA_ON_CHANGE });
  store.dispatch(setChatTitle({ targetId: priya }));
  await store.dispatch(getChatMessages(priya));
  expect(draft()).toBe('Yes');
});

test('a message that was not sent is not taken for its conversation in the next event', async () => {
  const { store, chat, draft, priya, write } = inChat();
  await store.dispatch(getChatMessages(priya));
  await platform.lever('POST /_test/rules', { ...POST, status: 500 });
  await store.dispatch(send(write('Hello?'), EVENT));
  store.dispatch({ type: types.CLEAR_EVENT_DATA_ON_CHANGE });
  store.dispatch(setChatTitle({ targetId: priya }));

  await platform.lever('POST /_test/rules', { ...POST, method: 'GET', status: 409 });
  await store.dispatch(getChatMessages(priya));
  // The returned message is still held for this partner, yet that alone must not pass for a loaded
  // conversation. The list stays undefined, while the draft is read from what is held.
  expect(getPartnerMessages(store.getState())).toBeUndefined();
  expect(chat().failedTarget).toBe(priya);
  expect(draft()).toBe('Hello?');
});
