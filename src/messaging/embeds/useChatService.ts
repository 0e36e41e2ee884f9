import { createContext, useContext } from 'react';
import type { StreamUser } from '@/api/records/chat';
import type { ChatService } from '@/messaging/services/streamClient';

type Chat = {
  /** None for events without a venue. */
  chatService: ChatService | null;
  isConnected: boolean;
  currentUser: StreamUser | null;
  isLoadingUser: boolean;
  userError: unknown;
};

export const NO_CHAT: Chat = {
  chatService: null,
  isConnected: false,
  currentUser: null,
  isLoadingUser: false,
  userError: null,
};

export const ChatContext = createContext<Chat | null>(null);

/** The hosted chat of the open event, to write to somebody from anywhere in the app. */
export function useChatService() {
  const chat = useContext(ChatContext);
  if (!chat) throw new Error('useChatService must be used within a ChatProvider');
  return chat;
}
