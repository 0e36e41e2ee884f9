import type { EventUpdate } from '@/api/records/messages';
import type { ChatPartner } from '@/messaging/types';

export type MessagingPayloads = {
  TOGGLE_CHATS_SEARCH: undefined;
  /** Whether any message is unread. */
  UPDATE_UNREAD_STATUS: boolean;
  SET_CHAT_TITLE: ChatPartner;

  GET_EVENT_UPDATES_START: { showLoader: boolean; isRefresh: boolean };
  GET_EVENT_UPDATES_ONLINE: EventUpdate[];
  GET_EVENT_UPDATES_OFFLINE: undefined;
  REMOVE_EVENT_UPDATES_BADGE: undefined;
};
