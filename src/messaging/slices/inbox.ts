import type { ChatMessage } from '@/api/records/messages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { StoreAction } from '@/foundation/store/types';
import { keepEqual } from '@/foundation/utilities/keepEqual';

type InboxState = {
  isUnreadMessages: boolean;
  /** The last message of each conversation, the newest first. */
  chats: ChatMessage[];
  searchTerm: string;
  isRefreshing: boolean;
  searchChatsActive: boolean;
};

const initialState: InboxState = {
  isUnreadMessages: false,
  chats: [],
  searchTerm: '',
  isRefreshing: false,
  searchChatsActive: false,
};

/** A conversation that was read since has its last message from there. */
function withLatest(chats: ChatMessage[], partnerId: number, latest?: ChatMessage) {
  const isTheirs = ({ sourceId, targetId }: ChatMessage) =>
    sourceId === partnerId || targetId === partnerId;
  const held = chats.find(isTheirs);
  if (!held || !latest || held.id === latest.id) return chats;
  return [{ ...held, ...latest }, ...chats.filter((one) => one !== held)];
}

function answer(state: InboxState, { type, payload }: StoreAction): InboxState {
  switch (type) {
    case types.GET_CHATS_LIST_START:
      return { ...state, isRefreshing: Boolean(payload.isRefreshing) };
    case types.GET_CHATS_LIST_ONLINE:
      return { ...state, isRefreshing: false, chats: payload };
    case types.GET_CHATS_LIST_ERROR:
      return { ...state, isRefreshing: false };
    case types.GET_CHAT_MESSAGES_ONLINE: {
      const { targetId, messages } = payload;
      const chats = withLatest(state.chats, targetId, messages[0]);
      return chats === state.chats ? state : { ...state, chats };
    }
    case types.UPDATE_SEARCH_TERM:
      return { ...state, searchTerm: payload };
    case types.TOGGLE_CHATS_SEARCH:
      return { ...state, searchChatsActive: !state.searchChatsActive };
    case types.UPDATE_UNREAD_STATUS:
      // Asked for every two minutes, mostly to the same answer.
      return payload === state.isUnreadMessages ? state : { ...state, isUnreadMessages: payload };
    default:
      return state;
  }
}

// It is asked for all the time, and mostly says the same.
export const inboxReducer = eventScoped(initialState, (state, action) =>
  keepEqual(state, answer(state, action)),
);
