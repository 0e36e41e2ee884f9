import { fetchConversation, sendMessage } from '@/api/endpoints/messages';
import type { ChatMessage } from '@/api/records/messages';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';
import { isSameId } from '@/foundation/utilities/isSameId';
import { safeStringify } from '@/foundation/utilities/json';
import { findListed } from '@/messaging/slices/outbox';
import type { ChatPartner, ConversationMessage, OwnMessage } from '@/messaging/types';

/** The latest load: it ends the one before, whoever that was for. */
let latestLoad: AbortController | undefined;

/** When the messages were written that are being sent. */
const underWay = new Set<number>();
/** Milliseconds. */
const LONGEST_CALL = 30_000;

const sendEnded = (targetId: number, uiMessage: OwnMessage, isSent: boolean): StoreAction => ({
  type: types.MESSAGE_SEND_ENDED,
  payload: { targetId, uiMessage, isSent },
});

/** The app was closed while it sent this, and that call has ended too. */
const isLeftBehind = (one: ConversationMessage): one is OwnMessage =>
  one.state === 'sending' &&
  !underWay.has(one.created) &&
  Date.now() - (one.sentAt ?? one.created) > LONGEST_CALL;

/** The partner as the server knows them now, unless the chat of somebody else has opened since. */
const updatePartner =
  (targetId: number, profile: ChatMessage['userProfile']): AsyncAction =>
  (dispatch, getState) => {
    const held = getState().chat.targetDetails;
    if (!profile || (held.targetId ?? targetId) !== targetId) return;
    const { firstName, lastName, photoUrl, title, company } = profile;
    const partner: ChatPartner = { targetId, firstName, lastName, photoUrl, title, company };
    if (safeStringify(partner) === safeStringify(held)) return;
    dispatch({ type: types.SET_CHAT_TITLE, payload: partner });
  };

/**
 * Fetches the conversation with somebody, and gives it. Nothing comes of one that failed, or that a
 * later one overtook.
 */
export const getChatMessages =
  (targetId?: number): AsyncAction<Promise<ChatMessage[] | undefined>> =>
  async (dispatch, getState) => {
    latestLoad?.abort();
    const load = new AbortController();
    latestLoad = load;
    const eventId = eventIdSelector(getState());
    try {
      if (!targetId) throw new Error('getChatMessages: no target id');
      dispatch({ type: types.GET_CHAT_MESSAGES_START, payload: { targetId } });
      const messages = await fetchConversation(targetId, load.signal);
      if (load.signal.aborted || eventIdSelector(getState()) !== eventId) return undefined;

      dispatch(updatePartner(targetId, messages[0]?.userProfile));
      for (const one of getState().chat.messages[targetId]?.filter(isLeftBehind) ?? []) {
        dispatch(sendEnded(targetId, one, false));
      }
      dispatch({ type: types.GET_CHAT_MESSAGES_ONLINE, payload: { targetId, messages } });
      return messages;
    } catch (error) {
      if (load.signal.aborted) return undefined;
      onError({ error });
      if (targetId) dispatch({ type: types.GET_CHAT_MESSAGES_OFFLINE, payload: { targetId } });
      return undefined;
    }
  };

/** Somebody has written: fetches their conversation again if it is the one that was read last. */
export const getChatsIfInRelevantChat =
  (targetId?: number | string): AsyncAction =>
  (dispatch, getState) => {
    const { currentTarget, targetDetails } = getState().chat;
    if (!currentTarget || !isSameId(targetId, currentTarget)) return;
    // The chat of somebody else is opening, and its load must not end.
    if (targetDetails.targetId === currentTarget) dispatch(getChatMessages(currentTarget));
  };

type NewMessage = { targetId: number; eventId: number; uiMessage: OwnMessage; text: string };

/** Shows the message at once and sends it. A failure is the caller's to tell. */
export const sendChatMessage =
  ({ targetId, eventId, uiMessage, text }: NewMessage): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (!eventId) throw new Error('sendChatMessage: event id missing');
    const sending = { ...uiMessage, sentAt: Date.now() };
    dispatch({ type: types.NEW_MESSAGE_SENT, payload: { targetId, uiMessage: sending } });
    underWay.add(uiMessage.created);
    let isSent = false;
    try {
      const isTriedAgain = uiMessage.state !== undefined;
      const hasArrived = isTriedAgain && findListed(uiMessage, await fetchConversation(targetId));
      if (!hasArrived) await sendMessage({ targetId, text, eventId });
      isSent = true;
    } finally {
      underWay.delete(uiMessage.created);
      dispatch(sendEnded(targetId, uiMessage, isSent));
    }
  };
