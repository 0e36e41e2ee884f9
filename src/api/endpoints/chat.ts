import { checkedQuery } from '@/api/queryService';
import { NewChannel, StreamUser } from '@/api/records/chat';

const chatOf = (eventId: number) => `/api/v2/chat/events/${Number(eventId)}/chat`;

export const chatUserQuery = checkedQuery(StreamUser, (eventId: number) => ({
  url: `${chatOf(eventId)}/users/GET_STREAM`,
  method: 'POST',
}));

export type ChannelRequest = {
  contextType?: string;
  eventId: number;
  recipientId: number | string;
};

/** The channel between the person and somebody else, made where there is none yet. */
export const channelCreation = checkedQuery(
  NewChannel,
  ({ contextType = 'private', eventId, recipientId }: ChannelRequest) => ({
    url: `${chatOf(eventId)}/channels/`,
    method: 'POST',
    data: { contextType, contextId: '', name: '', participants: [recipientId] },
  }),
);
