/*
 * Holds one chat history in the store: a kept one goes to `keepEqual` together with the old state,
 * and other actions change nothing here.
 */
import type { ChatHistory } from '@/chatModule/records';
import { KEEP_CHAT_HISTORY } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import { keepEqual } from '@/foundation/utilities/keepEqual';

const initialState: ChatHistory = { owner: '', login: null, conversations: [], messages: {} };

export const chatHistoryReducer = eventScoped(initialState, (state, { type, payload }) =>
  type === KEEP_CHAT_HISTORY ? keepEqual(state, payload) : state,
);
