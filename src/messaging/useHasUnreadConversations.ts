import { useSyncExternalStore } from 'react';
import { chatManagerEvents } from '@/chatModule/actions';

// Headers come and go with their tabs, so each shows what the chat said last.
let hasUnread = false;
chatManagerEvents.addListener('UNREAD_CONVERSATIONS', ({ unreadConversations }) => {
  hasUnread = Boolean(unreadConversations);
});

function watch(onChange: () => void) {
  const subscription = chatManagerEvents.addListener('UNREAD_CONVERSATIONS', onChange);
  return () => subscription.remove();
}

/** Whether somebody wrote to the person in the chat of an event with a venue. */
export const useHasUnreadConversations = () => useSyncExternalStore(watch, () => hasUnread);
