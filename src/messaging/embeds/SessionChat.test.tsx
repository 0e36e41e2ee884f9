/*
 * Tests the chat cards of a session without the native chat module: the start of the chat manager
 * is mocked to a chosen status, and the module's events are emitted by hand. `open` mounts the
 * section, `report` sends an update for one channel, and `wait` moves the fake clock inside `act`,
 * so that what follows from an event is rendered before the next check. The tests cover filling
 * the cards, thinning out a fast run of messages and retrying after a failed start.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { ChatManagerNativeModule, chatManagerEvents } from '@/chatModule/actions';
import type { ChatManagerEvents, SessionChatMessage } from '@/chatModule/types';
import type { createEmitter } from '@/foundation/utilities/createEmitter';
import { SessionChat } from '@/messaging/embeds/SessionChat';
import { initChatManager } from '@/messaging/services/chatManager';

jest.mock('@/messaging/services/chatManager');
// Jest hoists this call above the imports, so the factory fetches the real emitter with
// `requireActual` rather than using an imported name.
jest.mock('@/chatModule/actions', () => ({
  chatManagerEvents: jest.requireActual('@/foundation/utilities/createEmitter').createEmitter(),
  ChatManagerNativeModule: {
    initSessionChannels: jest.fn(),
    openSessionChatScreen: jest.fn(),
    openSessionChatThreadScreen: jest.fn(),
  },
}));

const chat = jest.mocked(ChatManagerNativeModule);
/**
 * The mock exports a whole emitter, and the cast gives its type the `emit` with which the tests
 * play the native side.
 */
const { emit } = chatManagerEvents as ReturnType<typeof createEmitter<ChatManagerEvents>>;

/**
 * Listed against their rank, so that the order of the headings proves the sorting.
 */
const CHANNELS = [
  { channelId: 'late', title: 'Ideas', rank: 2 },
  { channelId: 'early', title: 'Everybody', rank: 1 },
];
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Goes to "early" unless the message names another channel, since the spread comes last.
 */
const report = (message: SessionChatMessage) =>
  act(() => emit('SESSION_CHAT_CHANNELS_UPDATE', { channelId: 'early', ...message }));
const titles = () => screen.getAllByRole('heading').map(({ props }) => props.children);

async function open(status: 'STARTED' | 'FAILED_TO_START') {
  jest.mocked(initChatManager).mockResolvedValue({ status });
  const store = storeWith({ userProfile: { person: { id: 1 } } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <SessionChat sessionId={4} channels={CHANNELS} />
      </NavigationContainer>
    </Provider>,
  );
  // Zero milliseconds still let the promise of `initChatManager` settle and its result render.
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  // `mock.calls[0]` and `not.toHaveBeenCalled` rely on this clearing of recorded calls. Results
  // set by an earlier test survive it, but `open` sets its own.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('channels show their latest message, or invite to write the first', async () => {
  await open('STARTED');
  act(() => emit('SESSION_CHAT_CHANNELS_INIT', true));
  report({ channelId: 'of another session', messageId: '9', messageText: 'Elsewhere' });
  await wait(2000);
  // The report for a channel outside this session doesn't end the loading of either card.
  expect(screen.getAllByLabelText('Loading')).toHaveLength(2);

  report({ messageId: '1', messageText: 'Hello', unreadCount: 11, replyCount: 1 });
  // A report with no message in it leaves the channel to its invitation, which is pressed below.
  report({ channelId: 'late' });
  await wait(2000);
  expect(titles()).toEqual(['Everybody', 'Ideas']);
  expect(screen.queryAllByLabelText('Loading')).toEqual([]);
  for (const text of ['Hello', '10+', '1 Reply']) screen.getByText(text);

  fireEvent.press(screen.getByText('1 Reply'));
  expect(chat.openSessionChatThreadScreen.mock.calls[0].slice(0, 3)).toEqual([
    'early',
    'Everybody',
    '1',
  ]);
  fireEvent.press(screen.getByText('Let’s go'));
  expect(chat.openSessionChatScreen.mock.calls[0].slice(0, 2)).toEqual(['late', 'Ideas']);
});

test('a lively channel changes only as fast as one can read', async () => {
  await open('STARTED');
  const texts = (includeHiddenElements: boolean) =>
    screen.queryAllByText(/^Message/, { includeHiddenElements }).map(({ props }) => props.children);
  const seen = new Set<string>();
  // A report every 50 ms, each with a newer message; the texts visible after each step are
  // collected, so one that was skipped never enters the set.
  for (let at = 0; at < 100; at++) {
    report({ messageId: `${at}`, messageText: `Message ${at}` });
    await wait(50);
    for (const text of texts(false)) seen.add(text);
  }
  expect(seen.size).toBe(3); // in 5 seconds
  await wait(2000);
  // With hidden elements included there are two texts: the one seen last and the one that takes
  // its place. However many were skipped between them, the newest report has to win.
  const [before, now] = texts(true);
  expect([...seen].at(-1)).toBe(before);
  expect(now).toBe('Message 99');

  // The same message with another reply count updates the count alone; no new text comes in, so
  // the pair stays as it was.
  report({ messageId: '99', messageText: 'Message 99', replyCount: 5 });
  await wait(2000);
  screen.getByText('5 Replies');
  expect(texts(true)).toEqual([before, now]);
});

test('a chat that did not start can be tried again', async () => {
  await open('FAILED_TO_START');
  screen.getByText('Session chat is currently unavailable');
  expect(chat.initSessionChannels).not.toHaveBeenCalled();

  // Has to be set before the press, which starts the next attempt.
  jest.mocked(initChatManager).mockResolvedValue({ status: 'STARTED' });
  fireEvent.press(screen.getByText('Try again'));
  await wait(0);
  screen.getByLabelText('Loading');
  act(() => emit('SESSION_CHAT_CHANNELS_INIT', true));
  expect(titles()).toEqual(['Everybody', 'Ideas']);
});
