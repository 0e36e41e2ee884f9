/*
 * Loads the conversation list and the unread marker into the store through dispatched actions. The
 * list goes by way of forOpenEvent, which is handed the event id, the request and the action type
 * for a failure. The unread check calls its endpoint directly and deals with its own errors.
 */
import { countUnreadMessages, fetchConversations } from '@/api/endpoints/messages';
import type { ChatMessage } from '@/api/records/messages';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import { sendLog } from '@/foundation/logging/clientLog';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

/** Fetches the person's conversations, and gives them. When that fails, what was held stays. */
export const getChats =
  (options: { isRefreshing?: boolean } = {}): AsyncAction<Promise<ChatMessage[] | undefined>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_CHATS_LIST_START, payload: options });
    let chats: ChatMessage[] | undefined;
    const ask = async (): Promise<StoreAction> => {
      // Kept outside the closure so that the caller gets the list as well as the store. It stays
      // undefined if the request fails.
      chats = await fetchConversations();
      return { type: types.GET_CHATS_LIST_ONLINE, payload: chats };
    };
    const eventId = eventIdSelector(getState());
    const failed = types.GET_CHATS_LIST_ERROR;
    await dispatch(forOpenEvent({ name: 'chats', eventId, ask, failed }));
    return chats;
  };

/** Finds out whether somebody wrote to the person. */
export const getUnreadMessagesStatus =
  (personId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    try {
      const unread = await countUnreadMessages(personId);
      // Only a yes or no is stored: 3 unread messages give true, 0 gives false. A failed count
      // dispatches nothing.
      dispatch({ type: types.UPDATE_UNREAD_STATUS, payload: unread > 0 });
    } catch (error) {
      sendLog({
        msg: 'Mobile unknown errors getUnreadMessagesStatus ==> Error thrown when tried to get unread message status',
        error,
      });
    }
  };
