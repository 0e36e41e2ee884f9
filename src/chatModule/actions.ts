import { chatEvents } from '@/chatModule/events';
import type { ChatManager } from '@/chatModule/types';
import { onError } from '@/foundation/errors/onError';

/** What the chat tells the app. */
export const chatManagerEvents = { addListener: chatEvents.addListener };

/** Most of a start's script needs no chat: its code is fetched with the first call. */
const call =
  <Name extends keyof ChatManager>(name: Name, onFailure?: () => void) =>
  async (...args: Parameters<ChatManager[Name]>) => {
    try {
      const { chatManager } = await import('@/chatModule/module');
      await (chatManager[name] as (...args: unknown[]) => unknown)(...args);
    } catch (error) {
      onError({ error });
      onFailure?.();
    }
  };

/** The chat of events with a venue, behind the calls of a native module. */
export const ChatManagerNativeModule: ChatManager = {
  initChatManager: call('initChatManager', () => chatEvents.emit('CHAT_INIT', { chatInit: false })),
  openChatScreen: call('openChatScreen'),
  openChatScreenWith: call('openChatScreenWith'),
  hasChannels: call('hasChannels', () => chatEvents.emit('HAS_CHANNELS', { hasChannels: false })),
  openChatListScreen: call('openChatListScreen'),
  openAttendeesScreen: call('openAttendeesScreen'),
  initSessionChannels: call('initSessionChannels', () =>
    chatEvents.emit('SESSION_CHAT_CHANNELS_INIT', false),
  ),
  openSessionChatScreen: call('openSessionChatScreen'),
  openSessionChatThreadScreen: call('openSessionChatThreadScreen'),
};
