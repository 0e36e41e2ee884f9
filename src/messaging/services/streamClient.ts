/*
 * Holds the app's one connection to the hosted chat and what is known of it: the client, whether
 * it is connected, and as whom. Connecting, leaving and sending go through one queue, so each sees
 * the state the one before it left. Marking as read and typing skip the queue and only check the
 * state. Failures of these calls come back as results with success false.
 */
import { fetchChatUser } from '@/api/endpoints/chat';
import type { StreamUser } from '@/api/records/chat';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { getCurrentEventId } from '@/foundation/event/selectors';
import { getStore } from '@/foundation/store/storeHandle';
import { randomId } from '@/foundation/utilities/randomId';
import { chatConsoleError, chatConsoleLog } from '@/messaging/services/chatConsole';
import { createChatClient } from '@/platform/chatClient';
import {
  type ChannelMessage,
  type ChannelRef,
  type ChatClient,
  ChatServiceError,
} from '@/platform/chatClient/types';
import { createQueue } from '@/platform/queue';

type ProviderState = { isConnected: boolean; currentUser: StreamUser | null };
type Failure = { success: false; error: unknown };
type Result = { success: true } | Failure;
type Connected = { success: true; currentUser: StreamUser } | (Failure & { currentUser: null });
type Sent = { success: true; data: ChannelMessage } | (Failure & { isConnected?: false });

let client: ChatClient | null = null;
/**
 * Replaced as a whole on each change, never altered in place, so an object handed out earlier
 * keeps its old values.
 */
let state: ProviderState = { isConnected: false, currentUser: null };
/** Who connects and leaves at once ends as they asked last. */
const inQueue = createQueue();

/** The one client of this run of the app. */
export function initializeStreamClient(): ChatClient {
  client ??= createChatClient(AppConfig.chat);
  return client;
}

async function disconnect() {
  // Before the first connection there is nothing to leave. The state is reset only after the
  // client has left, so if that throws, the state stays as it was.
  if (!client) return;
  await client.disconnectUser();
  state = { isConnected: false, currentUser: null };
}

export const connectUser = (user: StreamUser) =>
  inQueue(async (): Promise<Connected> => {
    try {
      // Leaves the earlier connection first, so a change of person never connects over the one
      // before.
      await disconnect();
      await initializeStreamClient().connectUser({ id: user.providerUserId }, user.token);
      state = { isConnected: true, currentUser: user };
      chatConsoleLog('Connected to chat:', state);
      return { success: true, currentUser: user };
    } catch (error) {
      // Reset here too, because the failure may come from leaving, which keeps the old state.
      state = { isConnected: false, currentUser: null };
      return { success: false, error, currentUser: null };
    }
  });

export const disconnectUser = () =>
  inQueue(async (): Promise<Result> => {
    try {
      await disconnect();
      return { success: true };
    } catch (error) {
      return { success: false, error };
    }
  });

const refused = (text: string): Failure => ({ success: false, error: new Error(text) });

/** The token that came with the event may have run out since. */
async function renewToken(chat: ChatClient) {
  // Without a store or an open event no token can be fetched, so this fails with a 401 like the
  // one that led here.
  const store = getStore();
  const eventId = store && getCurrentEventId(store.getState());
  if (!eventId) throw new ChatServiceError(401);
  const user = await fetchChatUser(eventId);
  // Calls the client directly: the queued connectUser would wait for the send that is itself
  // waiting for this.
  await chat.connectUser({ id: user.providerUserId }, user.token);
  state = { isConnected: true, currentUser: user };
}

async function write(chat: ChatClient, channelId: string, text: string) {
  const channel: ChannelRef = { type: 'private', id: channelId };
  try {
    await chat.watch(channel);
  } catch (failure) {
    // Only a 401 is worth a new token, and only once. Other errors, and a second failure, go on to
    // sendMessage.
    if (!(failure instanceof ChatServiceError) || failure.status !== 401) throw failure;
    await renewToken(chat);
    await chat.watch(channel);
  }
  return chat.send(channel, { id: randomId(), text, skipPush: true });
}

type Words = { channelId: string; message: string };

/** Writes to a person without a push to their phone: whoever calls this tells them otherwise. */
export const sendMessage = ({ channelId, message }: Words) =>
  inQueue(async (): Promise<Sent> => {
    chatConsoleLog('Sending a message:', state);
    // Checked when its turn comes, not when it is called, so a connection queued just before
    // counts. The extra isConnected tells this refusal apart from the others.
    if (!client || !state.isConnected) {
      return { ...refused('User not connected to chat'), isConnected: false };
    }
    if (!state.currentUser) return refused('No current user set in provider');
    if (!channelId || !message) return refused('Missing required parameters: channelId or message');
    try {
      return { success: true, data: await write(client, channelId, message) };
    } catch (error) {
      chatConsoleError('Error sending message:', error);
      return { success: false, error };
    }
  });

/**
 * Runs at once, outside the queue, so a connection still in progress counts as none and the call
 * is refused.
 */
async function whileConnected(run: (chat: ChatClient) => Promise<void>): Promise<Result> {
  if (!client || !state.isConnected || !state.currentUser) {
    return refused('User not properly connected');
  }
  try {
    await run(client);
    return { success: true };
  } catch (error) {
    return { success: false, error };
  }
}

export const markAsRead = (channelId: string) =>
  whileConnected((chat) => chat.markRead({ type: 'messaging', id: channelId }));

export const sendTypingEvent = (channelId: string, isTyping: boolean) =>
  whileConnected((chat) => chat.setTyping({ type: 'messaging', id: channelId }, isTyping));

/**
 * Functions rather than exported values, since each call must read the client and state of that
 * moment.
 */
export const getClient = () => client;
export const getProviderState = () => state;
export const getConnected = () => state.isConnected;
export const getCurrentUser = () => state.currentUser;
export const getUser = getCurrentUser;
/**
 * Changes only the person held here; the client and the connected flag stay as they are.
 */
export function setCurrentUser(currentUser: StreamUser | null) {
  state = { ...state, currentUser };
}

/**
 * Gives the first thing that is missing, in the order connection, person, client.
 */
export function validateProviderState() {
  if (!state.isConnected) return { valid: false, error: 'User not connected' };
  if (!state.currentUser) return { valid: false, error: 'No current user set' };
  return client ? { valid: true } : { valid: false, error: 'StreamChat client not initialized' };
}

/** What screens may do with the chat. All services share the one client. */
export const createChatService = (_provider: string) => ({
  connectUser,
  disconnectUser,
  sendMessage,
  markAsRead,
  sendTypingEvent,
  getCurrentUser,
  setCurrentUser,
  getClient,
  getConnected,
});
export type ChatService = ReturnType<typeof createChatService>;
