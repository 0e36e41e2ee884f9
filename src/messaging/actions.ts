/*
 * Gathers what screens dispatch for messaging: plain actions for the search, unsent texts, the
 * chat's title and the badge, and the functions of the services, passed on under one path. The one
 * request made here is `getEventUpdates`, which marks the start and then leaves the fetching, and
 * the choice between the success and the failure action, to `forOpenEvent`.
 */
import { fetchEventUpdates } from '@/api/endpoints/messages';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';
import type { ChatPartner } from '@/messaging/types';

export const toggleChatsSearch = (): StoreAction => ({ type: types.TOGGLE_CHATS_SEARCH });

export const updateSearchTerm = (term: string): StoreAction => ({
  type: types.UPDATE_SEARCH_TERM,
  payload: term,
});

/** What somebody has typed to this person and not sent yet. */
export const updateMessageToSend = (value: string, targetId: number): StoreAction => ({
  type: types.UPDATE_MESSAGE_TO_SEND,
  payload: { value, targetId },
});

export {
  getChatMessages,
  sendChatMessage,
} from '@/messaging/services/conversation';
export { handleExportContact } from '@/messaging/services/exportContact';
export { getChats, getUnreadMessagesStatus } from '@/messaging/services/inbox';
export {
  initializeChatManager,
  openChat,
  openChatWith,
  openVenueChat,
  openVenueChats,
} from '@/messaging/services/openChat';
export {
  checkPushStatus,
  enablePushNotifications,
  redirectToSettingsNotifications,
} from '@/messaging/services/pushPermission';

/** Whom the chat that opens next is with. */
export const setChatTitle = (partner: ChatPartner): StoreAction => ({
  type: types.SET_CHAT_TITLE,
  payload: partner,
});

/** Fetches the updates of an event. When that fails, what was held stays. */
export const getEventUpdates =
  ({
    eventId,
    isRefresh = false,
  }: {
    eventId: number;
    /**
     * Travels with the start action alone; the request is the same with or without it.
     */
    isRefresh?: boolean;
  }): AsyncAction<Promise<void>> =>
  (dispatch) => {
    // Goes out before `forOpenEvent` is given the work, so the store knows of the start before the
    // answer can arrive.
    dispatch({ type: types.GET_EVENT_UPDATES_START, payload: { isRefresh } });
    // A function rather than a promise: nothing is fetched until it is called. When the fetch
    // rejects, so does `ask`, and no success action comes into being.
    const ask = async (): Promise<StoreAction> => ({
      type: types.GET_EVENT_UPDATES_ONLINE,
      payload: await fetchEventUpdates(eventId),
    });
    // Handed over as a bare type, because `ask` can only build the action for success.
    const failed = types.GET_EVENT_UPDATES_OFFLINE;
    // Returned, so that whoever awaits the action waits for the updates too.
    return dispatch(forOpenEvent({ name: 'eventUpdates', eventId, ask, failed }));
  };

/** The person looks at the updates now. */
export const removeEventUpdatesBadge = (): StoreAction => ({
  type: types.REMOVE_EVENT_UPDATES_BADGE,
});
