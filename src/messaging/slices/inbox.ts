import { TOGGLE_CHATS_SEARCH, UPDATE_UNREAD_STATUS } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { ChatMessage } from '@/messaging/types';

type InboxState = {
  isUnreadMessages: boolean;
  /** The last message of each conversation. */
  chats: ChatMessage[];
  isFirstLoadChats: boolean;
  searchTerm: string;
  isRefreshing: boolean;
  searchChatsActive: boolean;
};

const initialState: InboxState = {
  isUnreadMessages: false,
  chats: [],
  isFirstLoadChats: true,
  searchTerm: '',
  isRefreshing: false,
  searchChatsActive: false,
};

export const inboxReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case TOGGLE_CHATS_SEARCH:
      return { ...state, searchChatsActive: !state.searchChatsActive };
    case UPDATE_UNREAD_STATUS:
      return { ...state, isUnreadMessages: payload };
    default:
      return state;
  }
});
