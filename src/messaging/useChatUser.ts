import { skipToken } from '@reduxjs/toolkit/query/react';
import { useFetchUserQuery } from '@/messaging/services/streamChatApi';

/**
 * Who the person is in the chat of an event. What an earlier run left serves until the answer
 * comes, since its token may have run out.
 */
export const useChatUser = (eventId: number | null | undefined) =>
  useFetchUserQuery(eventId || skipToken, { refetchOnMountOrArgChange: true });
