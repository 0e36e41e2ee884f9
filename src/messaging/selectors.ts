import { createSelector } from '@reduxjs/toolkit';
import { getCurrentEventId } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { isIncludingText } from '@/foundation/utilities/isIncludingText';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { streamChatApi } from '@/messaging/services/streamChatApi';

export const getUpdateMessages = (state: RootState) => state.eventUpdates.updateMessages;

/** Those of the open event. */
export const getCurrentEventUpdates = createSelector(
  [getUpdateMessages, getCurrentEventId],
  (updates, openEvent) => updates.filter(({ eventId }) => eventId === openEvent),
);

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

/** Nothing until the conversation with the partner was first loaded. */
export const getPartnerMessages = (state: RootState) =>
  state.chat.messages[getPartnerId(state) ?? 0];

export const getPartnerDraft = (state: RootState) =>
  state.chat.messagesToSend[getPartnerId(state) ?? 0] ?? '';

/** Who the person is in the chat of an event, as far as the platform was asked already. */
export const getChatUser = (state: RootState, eventId: number) =>
  streamChatApi.endpoints.fetchUser.select(eventId)(state).data;
