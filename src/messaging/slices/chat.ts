/*
 * Keeps the chat conversations by partner, along with the unsent drafts and what the screen needs
 * while loading. `answer` works out the next state for an action, and `withMessages` and
 * `withDraft` replace one partner's entry while the others keep their identity. An own message
 * enters at the front when it is sent, changes its state when sending ends, and is matched against
 * the server's list by `missingFrom` when that arrives. At the end the reducer compares old and
 * new state and returns the old object where nothing differs.
 */
import { shallowEqual } from 'react-redux';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { StoreAction } from '@/foundation/store/types';
import { keepEqual } from '@/foundation/utilities/keepEqual';
import { isHeld, isSameOwn, missingFrom, newestOf } from '@/messaging/slices/outbox';
import type { ChatPartner, ConversationMessage, OwnMessage } from '@/messaging/types';

/**
 * A partner without an entry in `messages` is not the same as one with an empty list: only the
 * second counts as held, so only the first gets a loader or can become `failedTarget`.
 */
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

/** Without `messages`, as where nothing is held, nothing changes. */
const withMessages = (state: ChatState, targetId: number, messages?: ConversationMessage[]) =>
  !messages || shallowEqual(state.messages[targetId], messages)
    ? state
    : { ...state, messages: { ...state.messages, [targetId]: messages } };

const withDraft = (state: ChatState, targetId: number, value: string): ChatState => ({
  ...state,
  messagesToSend: { ...state.messagesToSend, [targetId]: value },
});

function answer(state: ChatState, { type, payload }: StoreAction): ChatState {
  switch (type) {
    case types.GET_CHAT_MESSAGES_START:
      return {
        ...state,
        showLoaderForMessages: !isHeld(state.messages[payload.targetId]),
        failedTarget: null,
      };
    case types.GET_CHAT_MESSAGES_OFFLINE:
      // A held conversation stays on screen as it is. Its loader needs no reset, since the start
      // action didn't turn it on.
      return isHeld(state.messages[payload.targetId])
        ? state
        : { ...state, showLoaderForMessages: false, failedTarget: payload.targetId };
    case types.GET_CHAT_MESSAGES_ONLINE: {
      const { targetId, messages } = payload;
      const held = state.messages[targetId] ?? [];
      const known = new Map(held.map((one) => [one.id, one]));
      // Own messages that the server doesn't list yet stay in front. Say the held list is an own
      // "hi" that follows 7, then 7 and 6. If 8, 7, 6 arrive and 8 is "hi" from the same sender,
      // nothing is missing and the result is 8, 7, 6. If only 7, 6 arrive, "hi" stays first.
      const missing = missingFrom(messages, held, state.messagesToSend[targetId]);
      // `withMessages` compares the entries by identity, so an equal message has to stay the same
      // object, or each answer would count as a change.
      const listed = messages.map((one) => keepEqual(known.get(one.id), one));
      return {
        ...withMessages(state, targetId, [...missing, ...listed]),
        showLoaderForMessages: false,
        currentTarget: targetId,
      };
    }
    case types.UPDATE_MESSAGE_TO_SEND: {
      const { targetId, value } = payload;
      // What had come back is typed text from now on.
      const others = state.messages[targetId]?.filter((one) => one.state !== 'returned');
      return withDraft(withMessages(state, targetId, others), targetId, value);
    }
    case types.NEW_MESSAGE_SENT: {
      const { targetId, uiMessage } = payload;
      const held = state.messages[targetId] ?? [];
      const others = held.filter((one) => !isSameOwn(one, uiMessage));
      // The spread comes after `follows`, so a message sent again keeps the one it brings, and a
      // first attempt takes the newest listed id.
      const sending: OwnMessage = { follows: newestOf(held), ...uiMessage, state: 'sending' };
      const next = withMessages(state, targetId, [sending, ...others]);
      // A shorter `others` means that this message was held already and is being sent again, so
      // the draft stays. Otherwise the draft has just become the message and is emptied.
      return others.length < held.length ? next : withDraft(next, targetId, '');
    }
    case types.MESSAGE_SEND_ENDED: {
      const { targetId, uiMessage, isSent } = payload;
      const ended = (one: ConversationMessage): ConversationMessage =>
        isSameOwn(one, uiMessage) ? { ...one, state: isSent ? 'sent' : 'notSent' } : one;
      // If the server's list has replaced the message in the meantime, `ended` matches nothing and
      // the state stays the same.
      return withMessages(state, targetId, state.messages[targetId]?.map(ended));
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
  // Needed because several cases build a new object even when each field is the same as before.
  return shallowEqual(state, next) ? state : next;
});
