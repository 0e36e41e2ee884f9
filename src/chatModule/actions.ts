import type { ChatManager, ChatManagerEvents } from '@/chatModule/types';
import { createEmitter } from '@/foundation/utilities/createEmitter';

const events = createEmitter<ChatManagerEvents>();

/** What the chat tells the app. */
export const chatManagerEvents = { addListener: events.addListener };

const isMissing = () => {};

/** The chat of events with a venue, behind the calls of a native module. */
export const ChatManagerNativeModule: ChatManager = {
  initChatManager: () => events.emit('CHAT_INIT', { chatInit: false }),
  openChatScreen: isMissing,
  openChatScreenWith: isMissing,
  hasChannels: () => events.emit('HAS_CHANNELS', { hasChannels: false }),
  openChatListScreen: isMissing,
  openAttendeesScreen: isMissing,
  initSessionChannels: () => events.emit('SESSION_CHAT_CHANNELS_INIT', false),
  openSessionChatScreen: isMissing,
  openSessionChatThreadScreen: isMissing,
};
