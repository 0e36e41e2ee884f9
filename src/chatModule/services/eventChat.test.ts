/*
 * Tests the chat from openChat to the store and the events, with the service's client and two
 * endpoints replaced. mockService is the memory of the pretended service: a test sets its
 * channels, messages and fates, and the client reads them when it is called. The clock is faked,
 * so delays pass only as a test advances it, which is how two things are made to overlap. Every
 * test has an event of its own and with it a new chat. What the chat tells the app gathers in
 * told.
 */
import { storeWith } from 'tests/storeWith';
import { createChannel, fetchChatUser } from '@/api/endpoints/chat';
import { chatManagerEvents } from '@/chatModule/actions';
import type { Place } from '@/chatModule/records';
import { chatManager } from '@/chatModule/services/chatManager';
import { openChat } from '@/chatModule/services/currentChat';
import type { EventChat } from '@/chatModule/services/eventChat';
import type { ChatManagerEvents } from '@/chatModule/types';
import {
  type Channel,
  type ChannelMessage,
  type ChatEvent,
  ChatServiceError,
  type NewChannelMessage,
} from '@/platform/chatClient/types';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));
// The other endpoints stay as they are.
jest.mock('@/api/endpoints/chat', () => ({
  ...jest.requireActual('@/api/endpoints/chat'),
  fetchChatUser: jest.fn(),
  createChannel: jest.fn(),
}));

const person = (id: string) => ({
  ...{ id, name: `Person ${id}`, photoUrl: '', title: '', company: '', isHost: false },
});
/**
 * The text is the id unless another is given, so tests can compare texts where they mean messages.
 * The date comes from the faked clock: two messages made without advancing it are equally old.
 */
const by = (who: string, id: string, text = id): ChannelMessage => ({
  ...{ id, text, created: Date.now(), user: person(who), replyCount: 0, replyPhotoUrls: [] },
});

/** The chat service, as its client shows it. */
const mockService = {
  channels: [] as Channel[],
  messages: [] as ChannelMessage[],
  /** What becomes of the next messages. */
  fates: [] as ('lost' | 'unanswered' | 'expired')[],
  // Does nothing until a chat listens; from then on a test calls it to speak as the service.
  tell: (_event: ChatEvent) => {},
  watched: new Set<string>(),
  /** Those that the person has read, each time that the service was told. */
  read: [] as string[][],
  isReachable: true,
  isListed: true,
  /** Calls for the list, and for messages. */
  asked: 0,
  token: '',
};
// Jest lifts this call above the imports and lets the factory use outer names only if they begin
// with mock. The inner function puts off reading mockClient until a client is made, when the
// constant exists.
jest.mock('@/platform/chatClient', () => ({ createChatClient: () => mockClient() }));

const mockClient = () => ({
  connectUser: async (_user: object, token: string) => {
    mockService.token = token;
  },
  async channels() {
    mockService.asked += 1;
    // Read before the wait, like an answer that is already on its way: a list assigned to
    // mockService during the 100 ms is not in it.
    const { channels } = mockService;
    await new Promise((resolve) => setTimeout(resolve, 100));
    if (!mockService.isListed) throw new ChatServiceError(503);
    return channels;
  },
  async watch({ id }: Channel) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    // Counts as watched only after the wait, so what is written in these 100 ms can be missed.
    mockService.watched.add(id);
    return mockService.channels.find((one) => one.id === id);
  },
  async stopWatching({ id }: Channel) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    mockService.watched.delete(id);
  },
  async messages() {
    mockService.asked += 1;
    if (!mockService.isReachable) throw new ChatServiceError(503);
    // A reversed copy, the newest first, made before the wait: what is pushed in the next 200 ms
    // is missing from this answer.
    const messages = mockService.messages.toReversed();
    await new Promise((resolve) => setTimeout(resolve, 200));
    return messages;
  },
  // Notes everything that the service holds at this moment, so a test can see what a mark covered.
  markRead: async () => void mockService.read.push(textsIn()),
  async send(_channel: object, { id, text }: NewChannelMessage) {
    // One fate is used up per call, and without one the message arrives. 'lost' and 'expired' fail
    // before it is stored, 'unanswered' afterwards.
    const fate = mockService.fates.shift();
    // An error without a status stands for a missing connection.
    if (fate === 'lost') throw new ChatServiceError();
    if (fate === 'expired') throw new ChatServiceError(401);
    // An id that the service knows gives the message it has, and the Set drops the double. So a
    // message sent twice under one id is there once.
    const sent = mockService.messages.find((one) => one.id === id) ?? by('1', id, text);
    mockService.messages = [...new Set([...mockService.messages, sent])];
    if (fate === 'unanswered') throw new ChatServiceError();
    return sent;
  },
  listen(onEvent: (event: ChatEvent) => void) {
    mockService.tell = onEvent;
    // The connection is open as soon as somebody listens; a test that wants none has to close it
    // afterwards.
    onEvent({ type: 'connection', isOpen: true });
    // Stopping has no effect here: tell goes on reaching the last listener.
    return () => {};
  },
});

const place: Place = { type: 'person', personId: '2' };
const told: [string, unknown][] = [];
// These listeners stay for the whole run, which is why told is emptied before each test.
for (const name of ['UNREAD_CONVERSATIONS', 'SESSION_CHAT_CHANNELS_UPDATE'] as const) {
  chatManagerEvents.addListener(name, (body: ChatManagerEvents[typeof name]) =>
    told.push([name, body]),
  );
}
/**
 * Five seconds outlast the client's delays and the 2000 ms in which changes gather for the device,
 * but not the 30 seconds after which a failed login is tried again.
 */
const settled = () => jest.advanceTimersByTimeAsync(5000);

let event = 77;
let store: ReturnType<typeof storeWith>;
const restart = () => openChat(event, 1);

beforeEach(() => {
  jest.useFakeTimers();
  // openChat gives back the running chat for the same event and user, so with an old number a test
  // would inherit the messages of the one before.
  event += 1;
  store = storeWith({ eventData: { currentEventId: event } });
  // Each login has another token, so a renewal can be seen by comparing.
  const login = async () => ({ providerUserId: '1', token: `token ${Math.random()}` });
  jest.mocked(fetchChatUser).mockImplementation(login);
  jest.mocked(createChannel).mockResolvedValue({ id: 'c2' });
  const channel = { type: 'private' as const, id: 'c2', members: [person('1'), person('2')] };
  mockService.channels = [{ ...channel, unreadCount: 0, lastMessage: by('2', 'hello') }];
  mockService.messages = [by('2', 'hello')];
  mockService.fates = [];
  mockService.read = [];
  mockService.isReachable = true;
  mockService.isListed = true;
  // Emptied in place, as the listeners hold this very array.
  told.length = 0;
});
afterEach(async () => {
  // Before the clock is real again, pending timers must run. The one in keepSoon clears its flag;
  // if it were lost, nothing would be kept for the device in later tests.
  await settled();
  jest.useRealTimers();
});

const textsIn = () => mockService.messages.map(({ text }) => text);
const unsentTexts = () => store.getState().chatDrafts.unsent.map(({ text }) => text);

const connect = (isOpen: boolean) => mockService.tell({ type: 'connection', isOpen });

/** As a screen does that comes to the front. Gives what it does when it is left. */
function open(chat: EventChat, at: Place = place) {
  // The listener does nothing, but it makes the cell count as followed, as a screen would.
  const close = chat.room(at).state.follow(() => {});
  chat.lookAt(at);
  chat.keepUp(at);
  return () => {
    close();
    chat.lookAt();
  };
}
const textsShown = (chat: EventChat, at: Place = place) =>
  chat
    .room(at)
    .state.get()
    .messages.map(({ text }) => text);

test.each([
  { fates: ['lost'], name: 'did not get through' },
  { fates: ['unanswered'], name: 'got through without an answer' },
] as const)(
  'a message that $name stays, and arrives once when it is sent again',
  async ({ fates }) => {
    const chat = await restart();
    // Only the first send has a fate. The service would take 'two', yet both are expected to stay
    // unsent, as 'two' must not overtake 'one'.
    mockService.fates = [...fates];
    chat.outbox.write(place, 'one', 1);
    chat.outbox.write(place, 'two', 2);
    await settled();
    expect(unsentTexts()).toEqual(['one', 'two']);
    expect(chat.outbox.onTheWay.get()).toEqual([]);

    // The opened connection sets the sending going again. After 'unanswered' the service has 'one'
    // already, so it is listed once only if it comes again under the same id.
    mockService.tell({ type: 'connection', isOpen: true });
    await settled();
    expect(textsIn()).toEqual(['hello', 'one', 'two']);
    expect(unsentTexts()).toEqual([]);
  },
);

test('a token that has run out is replaced, and the message goes on', async () => {
  const chat = await restart();
  const { token } = mockService;
  // The first send is refused with 401, ask fetches a new login and repeats the question, and with
  // no fate left the message arrives.
  mockService.fates = ['expired'];
  chat.outbox.write(place, 'one', 1);
  await settled();
  expect(textsIn()).toEqual(['hello', 'one']);
  expect(mockService.token).not.toBe(token);
});

test('a service that goes on refusing is not asked without end', async () => {
  await restart();
  // Forgets the login of the start, so that only renewals are counted.
  jest.mocked(fetchChatUser).mockClear();
  const refuse = () => mockService.tell({ type: 'connection', isOpen: false, isRefused: true });
  // The first refusal fetches a token and puts it on trial. No connection opens with it, so the
  // other four end at once: five refusals, one call.
  for (let time = 0; time < 5; time += 1) {
    refuse();
    await settled();
  }
  expect(fetchChatUser).toHaveBeenCalledTimes(1);
});

test.each([
  { closes: 0, name: 'loads without a connection' },
  { closes: 50, name: 'loads while the connection breaks' },
])('a conversation that $name is asked for again once there is one', async ({ closes }) => {
  const chat = await restart();
  await settled();
  // With 0 the connection closes within the next millisecond, before the conversation opens. With
  // 50 it closes while the messages, which take 200 ms, are on their way.
  setTimeout(() => connect(false), closes);
  await jest.advanceTimersByTimeAsync(1);
  const leave = open(chat);
  await settled();
  leave();
  // Added without an event, so it can only be seen by asking again.
  mockService.messages.push(by('2', 'missed'));
  connect(true);
  await settled();
  open(chat);
  await settled();
  expect(textsShown(chat)).toEqual(['missed', 'hello']);

  // What is up to date is not asked for again, neither for a place nor without one.
  const { asked } = mockService;
  await chat.keepUp(place);
  await chat.keepUp();
  expect(mockService.asked).toBe(asked);
});

test('where no connection opens, the chat asks now and then for what is new', async () => {
  const members = [person('1')];
  const talk = { type: 'session' as const, id: 'busy', members, unreadCount: 0 };
  mockService.channels.push(talk);
  const chat = await restart();
  connect(false);
  // Awaited side by side, as settled moves the clock that the client's answers wait for.
  await Promise.all([chat.followSession(['busy']), settled()]);
  const leave = open(chat);
  await settled();
  // Changes the service without telling of it, so whatever shows up after the 20 seconds has been
  // asked for.
  const write = async (id: string) => {
    const lastMessage = by('2', id);
    mockService.messages.push(lastMessage);
    const { channels } = mockService;
    mockService.channels = channels.map((one) => ({ ...one, lastMessage, unreadCount: 1 }));
    told.length = 0;
    await jest.advanceTimersByTimeAsync(20_000);
  };

  await write('new');
  expect(textsShown(chat)).toEqual(['new', 'hello']);
  // The last mark must cover 'new' as well, as the conversation is still being looked at.
  expect(mockService.read.at(-1)).toEqual(['hello', 'new']);

  leave();
  await write('newer');
  // fromEntries keeps the last report of each name.
  expect(Object.fromEntries(told)).toMatchObject({
    UNREAD_CONVERSATIONS: { unreadConversations: true },
    SESSION_CHAT_CHANNELS_UPDATE: { messageId: 'newer' },
  });
});

test('messages that can’t be reached are not read', async () => {
  mockService.channels[0].unreadCount = 3;
  mockService.isReachable = false;
  const chat = await restart();
  await settled();
  const leave = open(chat);
  await settled();
  // Even a connection that opens again must not mark the conversation as read while its messages
  // fail to load.
  connect(true);
  await settled();
  leave();
  expect([chat.conversations.hasUnread(), mockService.read]).toEqual([true, []]);

  mockService.isReachable = true;
  open(chat);
  await settled();
  // Exactly one mark, made once the messages could be loaded.
  expect([chat.conversations.hasUnread(), mockService.read]).toEqual([false, [['hello']]]);
});

test('a list that was on its way while somebody wrote does not take their message back', async () => {
  const chat = await restart();
  await settled();
  const [channel] = mockService.channels;
  const message = by('2', 'new');
  mockService.tell({ type: 'message.new', channel, message });
  await jest.advanceTimersByTimeAsync(100);
  // The order matters: the list is asked for while the service still gives 'hello' as the last
  // message, and the next line brings it up to date too late for that answer.
  chat.refreshConversations();
  mockService.channels = [{ ...channel, unreadCount: 1, lastMessage: message }];
  await settled();
  expect(chat.conversations.with('2')).toMatchObject({ unreadCount: 1, lastMessage: message });
});

test('unread conversations are told at each change, and looking at one reads it', async () => {
  const chat = await restart();
  await settled();
  // Leaves out what the start has told.
  told.length = 0;
  const write = (id: string) =>
    mockService.tell({
      ...{ type: 'message.new', channel: { type: 'private', id: 'c2' }, message: by('2', id) },
    });
  write('a');
  write('b');
  await settled();
  const leave = open(chat);
  await settled();
  write('c');
  await settled();
  leave();
  write('d');
  await settled();
  // The other event has no login on the device, so its start fails and leaves no chat open.
  jest.mocked(fetchChatUser).mockRejectedValue(new Error('Network Error'));
  await expect(openChat(event + 1000, 1)).rejects.toThrow(); // the mark is not that of the next event
  const unread = told.filter(([name]) => name === 'UNREAD_CONVERSATIONS');
  // 'a' and 'b' together give one true, opening the conversation gives false, and 'c' changes
  // nothing as it is being looked at. 'd' comes after leaving and gives true, and opening another
  // event gives false.
  expect(unread.map(([, body]) => body)).toEqual(
    [true, false, true, false].map((unreadConversations) => ({ unreadConversations })),
  );
});

test('an answer that comes late does not take the place of what was written since', async () => {
  const chat = await restart();
  await settled();
  // Made five seconds before the reply but heard after it: the date has to decide, not the
  // arrival.
  const own = by('1', 'question');
  await settled();
  const hear = (message: ChannelMessage) =>
    mockService.tell({ type: 'message.new', channel: { type: 'private', id: 'c2' }, message });
  hear(by('2', 'reply'));
  hear(own);
  await settled();
  expect(chat.conversations.with('2')?.lastMessage?.id).toBe('reply');
});

test('a session hears of each channel once, also of an empty one, and then of what is new', async () => {
  const channel = { type: 'session' as const, members: [], unreadCount: 0 };
  mockService.channels = [
    { ...channel, id: 'empty' },
    { ...channel, id: 'busy', lastMessage: by('2', 'first') },
  ];
  const chat = await restart();
  await Promise.all([chat.followSession(['empty', 'busy']), settled()]);
  // An answer in a thread. The report is to name the message that was answered, with its new
  // replyCount, and not the answer.
  const message = { ...by('2', 'answer'), parentId: 'first' };
  const parent = { ...by('2', 'first'), replyCount: 1 };
  mockService.tell({
    ...{ type: 'message.new', channel: { type: 'session', id: 'busy' }, message, parent },
  });
  await settled();
  const reports = told.filter(([name]) => name === 'SESSION_CHAT_CHANNELS_UPDATE');
  expect(reports.map(([, body]) => body)).toEqual([
    { channelId: 'empty', unreadCount: 0 },
    expect.objectContaining({ channelId: 'busy', messageId: 'first', replyCount: 0 }),
    expect.objectContaining({ channelId: 'busy', messageId: 'first', replyCount: 1 }),
  ]);
});

test('a session that nobody looks at any more is left, and missed by nobody who comes back', async () => {
  const chat = await restart();
  const channel = { type: 'session', id: 'busy' } as const;
  const talk: Place = { type: 'session', channelId: 'busy' };
  const leave = open(chat, talk);
  await settled();
  // Tells of the message whether the channel is watched or not, and gives 200 ms, enough for the
  // client to begin or end watching.
  const write = (id: string) => {
    const message = by('2', id);
    mockService.messages.push(message);
    mockService.tell({ type: 'message.new', channel, message });
    return jest.advanceTimersByTimeAsync(200);
  };
  await write('seen');
  expect(mockService.watched).toContain('busy');

  leave();
  await write('unseen');
  open(chat, talk)(); // and is gone before the answer
  await write('unheard');
  const leaveAgain = open(chat, talk); // while the service is still being told
  await settled();
  // Each message once and the newest first, also those written while nobody looked.
  expect(textsShown(chat, talk)).toEqual(['unheard', 'unseen', 'seen', 'hello']);
  expect(mockService.watched).toContain('busy');

  leaveAgain();
  await write('unseen, too');
  await settled();
  expect(mockService.watched).not.toContain('busy');
});

test('nothing is missing of what others write while somebody comes into a session', async () => {
  const chat = await restart();
  const channel = { type: 'session', id: 'lively' } as const;
  const talk: Place = { type: 'session', channelId: 'lively' };
  open(chat, talk);
  // The messages come at 0, 70, 140 and 210 ms. Watching takes at least 100 ms to begin, so 'one'
  // and 'two' are not told of and have to be fetched, while later ones may come both ways.
  for (const id of ['one', 'two', 'three', 'four']) {
    const message = by('2', id);
    mockService.messages.push(message);
    if (mockService.watched.has('lively'))
      mockService.tell({ type: 'message.new', channel, message });
    await jest.advanceTimersByTimeAsync(70);
  }
  await settled();
  expect(textsShown(chat, talk)).toEqual(['four', 'three', 'two', 'one', 'hello']);
});

test('the chat starts without a connection where it has been before, and nowhere else', async () => {
  await restart();
  await settled();
  // From here on no login can be fetched, so a start succeeds only with one that the device holds.
  jest.mocked(fetchChatUser).mockRejectedValue(new Error('Network Error'));
  await expect(openChat(event + 1000, 1)).rejects.toThrow('Network Error');
  // The failed start has displaced the earlier chat, so this builds a new one out of the history
  // in the store.
  const chat = await restart();
  expect(chat.conversations.all.get()).toHaveLength(1);
});

test.each([true, false])(
  'without chats on the device, and a list that comes: %s',
  async (comes) => {
    // openOwnChat takes the event and the person from the store, so both have to be in it.
    storeWith({
      eventData: { event: { id: event, name: '' } },
      userProfile: { person: { id: 1 } },
    });
    mockService.channels = [];
    mockService.isListed = comes;
    const answers: boolean[] = [];
    const answer = chatManagerEvents.addListener('HAS_CHANNELS', ({ hasChannels }) =>
      answers.push(hasChannels),
    );
    // Not awaited, as its answers need the clock that settled moves. An empty list that comes
    // gives false; one refused with 503 sets hasFailed and gives true.
    chatManager.hasChannels();
    await settled();
    expect(answers).toEqual([!comes]); // the list says why it is empty
    answer.remove();
  },
);
