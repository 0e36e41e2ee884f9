import { createSelector } from '@reduxjs/toolkit';
import { getCurrentEventId } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { isIncludingText } from '@/foundation/utilities/isIncludingText';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { streamChatApi } from '@/messaging/services/streamChatApi';
import { isHeld } from '@/messaging/slices/outbox';
import type { ConversationMessage, OwnMessage } from '@/messaging/types';

export const getUpdateMessages = (state: RootState) => state.eventUpdates.updateMessages;

/** Those of the open event. */
export const getCurrentEventUpdates = createSelector(
  [getUpdateMessages, getCurrentEventId],
  (updates, openEvent) => updates.filter(({ eventId }) => eventId === openEvent),
);

/** Whether somebody else wrote it, and the person hasn't seen it. */
export const isUnread = ({ read, sourceId }: ConversationMessage, ownId?: number) =>
  !read && sourceId !== ownId;

/** The conversations whose partner or last message holds what is searched for. */
export const filterChatsBySearchTerm = createSelector(
  [(state: RootState) => state.inbox.chats, (state: RootState) => state.inbox.searchTerm],
  (chats, searchTerm) =>
    searchTerm === ''
      ? chats
      : chats.filter(({ text, userProfile }) =>
          [concatFirstAndLastNames(userProfile?.firstName, userProfile?.lastName), text].some(
            (part) => isIncludingText(part, searchTerm),
          ),
        ),
);

export const getPartnerId = (state: RootState) => state.chat.targetDetails.targetId;

const getHeldMessages = (state: RootState) => state.chat.messages[getPartnerId(state) ?? 0];

/** Without what has come back into the input. Nothing until the conversation was first loaded. */
export const getPartnerMessages = createSelector([getHeldMessages], (messages) =>
  isHeld(messages) ? messages.filter(({ state }) => state !== 'returned') : undefined,
);

/** A message that has not arrived stands in the input, until the person changes it there. */
export const getReturnedMessage = (state: RootState) =>
  getHeldMessages(state)?.find((one): one is OwnMessage => one.state === 'returned');

export const getPartnerDraft = (state: RootState) =>
  state.chat.messagesToSend[getPartnerId(state) ?? 0] || (getReturnedMessage(state)?.text ?? '');

/** Who the person is in the chat of an event, as far as the platform was asked already. */
export const getChatUser = (state: RootState, eventId: number) =>
  streamChatApi.endpoints.fetchUser.select(eventId)(state).data;
