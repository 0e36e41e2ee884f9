/*
 * Drives the start of the native chat with the native module mocked and a real emitter for its
 * events, so a test plays the native side by emitting CHAT_INIT or HAS_CHANNELS. The usual order
 * is to make a request, let the login be read, emit the answer and let the callers go on. An
 * answer emitted before the login was read would find no listener, and the request would keep
 * waiting. The manager's state lives in its module and outlasts a test, which is why the event id
 * moves on before each one.
 */
import { getCurrentLogin } from '@/api/credentials';
import { ChatManagerNativeModule, chatManagerEvents } from '@/chatModule/actions';
import type { ChatManagerEvents } from '@/chatModule/types';
import type { createEmitter } from '@/foundation/utilities/createEmitter';
import { initChatManager, openChatScreen, openChats } from '@/messaging/services/chatManager';

jest.mock('@/api/credentials');
jest.mock('@/chatModule/actions', () => ({
  chatManagerEvents: jest.requireActual('@/foundation/utilities/createEmitter').createEmitter(),
  ChatManagerNativeModule: {
    initChatManager: jest.fn(),
    openChatScreen: jest.fn(),
    hasChannels: jest.fn(),
    openChatListScreen: jest.fn(),
    openAttendeesScreen: jest.fn(),
  },
}));

const chat = jest.mocked(ChatManagerNativeModule);
const { emit } = chatManagerEvents as ReturnType<typeof createEmitter<ChatManagerEvents>>;
const tokens = jest.mocked(getCurrentLogin);
/**
 * Lets the promise callbacks that are already queued run: before an answer so that the listener is
 * there, after it so that the callers have gone on.
 */
const settled = () => new Promise(setImmediate);
const answer = (chatInit: boolean) => emit('CHAT_INIT', { chatInit });

const PERSON = { userProfileId: 7 };
const colorsPaletteMap = { mainColor: '#123456' };
const forEvent = (eventId: number) => ({ eventId, colorsPaletteMap, meetingsEnabled: true });
const openInEvent = (eventId: number) =>
  openChatScreen({ ...forEvent(eventId), user: PERSON, userProfileId: 1 });
const openedIn = () => chat.openChatScreen.mock.calls.map(([, , eventId]) => eventId);

let eventId = 100;
beforeEach(() => {
  // Steps of 10 leave room for a test that also uses eventId + 1.
  eventId += 10; // the start of one test is not that of the next
  jest.clearAllMocks();
  tokens.mockResolvedValue({ access_token: 'a', refresh_token: 'r' } as never);
});

test('two presses share one start, and a failed one is tried again', async () => {
  openInEvent(eventId);
  openInEvent(eventId);
  await settled();
  answer(false);
  await settled();
  expect(chat.initChatManager).toHaveBeenCalledTimes(1);
  expect(openedIn()).toEqual([]);

  // After FAILED_TO_START the same event and person start anew. The second press finds STARTING
  // and only waits, hence two starts in all and not three.
  openInEvent(eventId);
  openInEvent(eventId);
  await settled();
  answer(true);
  await settled();
  expect(chat.initChatManager).toHaveBeenCalledTimes(2);
  expect(openedIn()).toEqual([`${eventId}`, `${eventId}`]);
});

test('who waited for the chat of one event goes on without it once another starts', async () => {
  const first = openInEvent(eventId);
  await settled();
  // Another event id begins a new start, which releases the first caller with the status STARTING.
  // That is not STARTED, so the first opens nothing.
  const second = openInEvent(eventId + 1);
  await first;
  await settled();
  answer(true);
  await second;
  expect(openedIn()).toEqual([`${eventId + 1}`]);
});

test('a login that can not be read ends the start, and the next request reads it anew', async () => {
  tokens.mockRejectedValueOnce(new Error('The storage is locked'));
  const request = { eventIdInt: eventId, userId: 1 };
  expect(await initChatManager(request)).toMatchObject({ status: 'FAILED_TO_START' });
  expect(chat.initChatManager).not.toHaveBeenCalled();

  const again = initChatManager(request);
  await settled();
  answer(true);
  expect(await again).toMatchObject({ status: 'STARTED', eventId, userId: 1 });
});

test('each request hears once whether the chat is there, at once if it has started', async () => {
  const heard: string[] = [];
  const ask = (name: string) =>
    initChatManager({
      eventIdInt: eventId,
      userId: 1,
      callback: (isReady) => heard.push(`${name} ${isReady}`),
    });
  ask('first');
  ask('while it starts');
  await settled();
  answer(true);
  await settled();
  // Once the status is STARTED nothing is awaited, so the callback has run before ask returns.
  ask('later');
  expect(heard).toEqual(['first true', 'while it starts true', 'later true']);
  answer(true);
  expect(heard).toHaveLength(3);
});

test.each([true, false])('conversations: %s', async (hasChannels) => {
  openChats({ ...forEvent(eventId), userId: 1 });
  await settled();
  answer(true);
  await settled();
  emit('HAS_CHANNELS', { hasChannels });
  // The listener removes itself at the first answer, so this repeated one must not open a second
  // screen.
  emit('HAS_CHANNELS', { hasChannels });
  await settled();
  const { openChatListScreen, openAttendeesScreen } = chat;
  expect(openChatListScreen.mock.calls).toEqual(hasChannels ? [[colorsPaletteMap, true]] : []);
  expect(openAttendeesScreen.mock.calls).toEqual(
    hasChannels ? [] : [[colorsPaletteMap, `${eventId}`, true]],
  );
});
