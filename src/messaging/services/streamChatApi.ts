/*
 * Defines the requests for the person's chat user and for creating a channel, with the hooks that
 * screens use. They share the settings of queryService, but pass through a base query that also
 * logs and reports.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { channelCreation, chatUserQuery } from '@/api/endpoints/chat';
import { queryService } from '@/api/queryService';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { chatConsoleLog } from '@/messaging/services/chatConsole';

/**
 * Takes the place of the shared base query, because it is set after the spread below, and hands
 * the work on to it.
 */
const baseQuery: typeof queryService.baseQuery = async (query, api, options) => {
  if (api.endpoint === 'createChannel') {
    chatConsoleLog('[Trace] createChannel API call:', query.url, query.method, query.data);
  }
  const answer = await queryService.baseQuery(query, api, options);
  const error = answer.error?.originalError;
  if (error) {
    onError({ error, errorType: ERROR_TYPES.chatApiError, msg: 'Chat API error occurred' });
  }
  // Given back unchanged, so a reported error still reaches whoever made the request.
  return answer;
};

/** Who the person is in the hosted chat of an event, and their channels with others. */
export const streamChatApi = createApi({
  ...queryService,
  baseQuery,
  reducerPath: 'streamChat',
  tagTypes: ['StreamUser', 'StreamChannel'],
  endpoints: (build) => ({
    fetchUser: build.query({ ...chatUserQuery, providesTags: ['StreamUser'] }),
    createChannel: build.mutation({ ...channelCreation, invalidatesTags: ['StreamChannel'] }),
  }),
});

export const { useFetchUserQuery, useLazyFetchUserQuery, useCreateChannelMutation } = streamChatApi;
