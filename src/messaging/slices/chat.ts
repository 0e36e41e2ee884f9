import { SET_CHAT_TITLE } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { ChatMessage, ChatPartner } from '@/messaging/types';

type ChatState = {
  /** By partner, newest first. */
  messages: Record<string, ChatMessage[]>;
  showLoaderForMessages: boolean;
  /** By partner: what the person typed and hasn't sent yet. */
  messagesToSend: Record<string, string>;
  targetDetails: ChatPartner;
  currentTarget: number | null;
};

const initialState: ChatState = {
  messages: {},
  showLoaderForMessages: false,
  messagesToSend: {},
  targetDetails: {},
  currentTarget: null,
};

export const chatReducer = eventScoped(initialState, (state, { type, payload }) =>
  type === SET_CHAT_TITLE ? { ...state, targetDetails: payload } : state,
);
