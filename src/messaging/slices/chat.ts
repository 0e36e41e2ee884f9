import { shallowEqual } from 'react-redux';
import type { ChatMessage } from '@/api/records/messages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { StoreAction } from '@/foundation/store/types';
import type { ChatPartner, ConversationMessage, OwnMessage } from '@/messaging/types';

type ChatState = {
  /** By partner, newest first. */
  messages: Record<string, ConversationMessage[]>;
  showLoaderForMessages: boolean;
  /** The partner of whom nothing is held, since it could not be had. */
  failedTarget: number | null;
  /** By partner: what the person typed and hasn't sent yet. */
  messagesToSend: Record<string, string>;
  targetDetails: ChatPartner;
  /** The partner whose messages came last. */
  currentTarget: number | null;
};

const initialState: ChatState = {
  messages: {},
  showLoaderForMessages: false,
  failedTarget: null,
  messagesToSend: {},
  targetDetails: {},
  currentTarget: null,
};

const withMessages = (
  state: ChatState,
  targetId: number,
  change: (held: ConversationMessage[]) => ConversationMessage[],
): ChatState => {
  const held = state.messages[targetId];
  const messages = change(held ?? []);
  return messages === held
    ? state
    : { ...state, messages: { ...state.messages, [targetId]: messages } };
};

const withDraft = (state: ChatState, targetId: number, value: string): ChatState => ({
  ...state,
  messagesToSend: { ...state.messagesToSend, [targetId]: value },
});

const isSameOwn = (one: ConversationMessage, { created }: OwnMessage) =>
  one.id === undefined && one.created === created;

/**
 * What the server lists takes the place of what was held. Own messages that it doesn't know yet
 * stay, and what comes again unchanged keeps its record.
 */
function refreshed(held: ConversationMessage[], arrived: ChatMessage[]) {
  const known = new Map(held.map((one) => [one.id, one]));
  const fresh = arrived.filter(({ id }) => !known.has(id));
  /** Each is listed for one own message only: the same words may have been sent twice. */
  function isListed({ sourceId, text }: OwnMessage) {
    const at = fresh.findIndex((one) => one.sourceId === sourceId && one.text === text);
    if (at >= 0) fresh.splice(at, 1);
    return at >= 0;
  }
  const own = held.filter((one) => one.id === undefined);
  for (const one of own) if (one.state === 'sent') isListed(one);
  const waiting = own.filter((one) => one.state !== 'sent' && !isListed(one));
  const listed = arrived.map((one) => {
    const before = known.get(one.id);
    return before?.read === one.read ? before : one;
  });
  const now = [...waiting, ...listed];
  return now.length === held.length && now.every((one, at) => one === held[at]) ? held : now;
}

function answer(state: ChatState, { type, payload }: StoreAction): ChatState {
  switch (type) {
    case types.GET_CHAT_MESSAGES_START:
      return {
        ...state,
        showLoaderForMessages: !state.messages[payload.targetId],
        failedTarget: null,
      };
    case types.GET_CHAT_MESSAGES_OFFLINE:
      return state.messages[payload.targetId]
        ? state
        : { ...state, showLoaderForMessages: false, failedTarget: payload.targetId };
    case types.GET_CHAT_MESSAGES_ONLINE: {
      const { targetId, messages } = payload;
      return {
        ...withMessages(state, targetId, (held) => refreshed(held, messages)),
        showLoaderForMessages: false,
        currentTarget: targetId,
      };
    }
    case types.UPDATE_MESSAGE_TO_SEND:
      return withDraft(state, payload.targetId, payload.value);
    case types.NEW_MESSAGE_SENT: {
      const { targetId, uiMessage } = payload;
      const sending: OwnMessage = { ...uiMessage, state: 'sending' };
      const isTriedAgain = state.messages[targetId]?.some((one) => isSameOwn(one, uiMessage));
      const others = withMessages(state, targetId, (held) => [
        sending,
        ...held.filter((one) => !isSameOwn(one, uiMessage)),
      ]);
      return isTriedAgain ? others : withDraft(others, targetId, '');
    }
    case types.MESSAGE_SEND_ENDED: {
      const { targetId, uiMessage, isSent } = payload;
      const isOwn = (one: ConversationMessage) => isSameOwn(one, uiMessage);
      if (!state.messages[targetId]?.some(isOwn)) return state; // the server has it
      if (isSent || state.messagesToSend[targetId]) {
        const ended: OwnMessage = { ...uiMessage, state: isSent ? 'sent' : 'notSent' };
        return withMessages(state, targetId, (held) =>
          held.map((one) => (isOwn(one) ? ended : one)),
        );
      }
      const without = withMessages(state, targetId, (held) => held.filter((one) => !isOwn(one)));
      return withDraft(without, targetId, uiMessage.text);
    }
    case types.SET_CHAT_TITLE:
      return { ...state, targetDetails: payload };
    default:
      return state;
  }
}

// An open chat asks every few seconds. What changes nothing is not written to the device again.
export const chatReducer = eventScoped(initialState, (state, action) => {
  const next = answer(state, action);
  return shallowEqual(state, next) ? state : next;
});
