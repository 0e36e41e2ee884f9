/*
 * Gives the components below it one fixed answer, that there is no chat service and no user, and a
 * hook to read it.
 */
import { createContext, type ReactNode, useContext } from 'react';

/** What an event without the hosted chat offers. */
const NO_CHAT = {
  chatService: null,
  isConnected: false,
  currentUser: null,
  isLoadingUser: false,
  userError: null,
};

/**
 * Null stands for a missing provider, which the hook must tell apart from `NO_CHAT`, an object
 * whose fields are null.
 */
const Context = createContext<typeof NO_CHAT | null>(null);

export const ChatProvider = ({ children }: { children: ReactNode; provider?: 'stream' }) => (
  <Context.Provider value={NO_CHAT}>{children}</Context.Provider>
);

export function useChatService() {
  const chat = useContext(Context);
  if (!chat) throw new Error('useChatService must be used within a ChatProvider');
  return chat;
}
