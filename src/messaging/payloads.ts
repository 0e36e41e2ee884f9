/*
 * Maps the names of messaging actions to the types of their payloads, so that the code that
 * dispatches an action and the code that handles it can be held to one shape; `undefined` marks an
 * action that carries nothing.
 */
import type { ChatMessage, EventUpdate } from '@/api/records/messages';
import type { ChatPartner, OwnMessage } from '@/messaging/types';

export type MessagingPayloads = {
  GET_CHATS_LIST_START: { isRefreshing?: boolean };
  GET_CHATS_LIST_ONLINE: ChatMessage[];
  GET_CHATS_LIST_ERROR: undefined;
  UPDATE_SEARCH_TERM: string;
  TOGGLE_CHATS_SEARCH: undefined;
  /** Whether any message is unread. */
  UPDATE_UNREAD_STATUS: boolean;

  // `targetId` is always the other person.
  GET_CHAT_MESSAGES_START: { targetId: number };
  GET_CHAT_MESSAGES_OFFLINE: { targetId: number };
  GET_CHAT_MESSAGES_ONLINE: { targetId: number; messages: ChatMessage[] };
  UPDATE_MESSAGE_TO_SEND: { targetId: number; value: string };
  NEW_MESSAGE_SENT: { targetId: number; uiMessage: OwnMessage };
  /**
   * Covers both outcomes: `isSent` tells success from failure, and `uiMessage` tells which message
   * to this partner it was.
   */
  MESSAGE_SEND_ENDED: { targetId: number; uiMessage: OwnMessage; isSent: boolean };
  SET_CHAT_TITLE: ChatPartner;

  GET_EVENT_UPDATES_START: { isRefresh: boolean };
  GET_EVENT_UPDATES_ONLINE: EventUpdate[];
  GET_EVENT_UPDATES_OFFLINE: undefined;
  REMOVE_EVENT_UPDATES_BADGE: undefined;
};
