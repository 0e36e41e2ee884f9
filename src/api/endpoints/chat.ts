/*
 * Offers two chat requests, for the person's chat user and for a channel, each as a checkedQuery
 * definition and as a plain async call. Both forms take their path from the same builders and
 * parse with the same schema, so they stay alike.
 */
import { read } from '@/api/answers';
import { checkedQuery } from '@/api/queryService';
import { NewChannel, StreamUser } from '@/api/records/chat';
import { ajaxRequest } from '@/api/requests';

/**
 * An id that arrives as text is made a number: "12" gives 12.
 */
const chatOf = (eventId: number) => `/api/v2/chat/events/${Number(eventId)}/chat`;
const userIn = (eventId: number) => `${chatOf(eventId)}/users/GET_STREAM`;

export const chatUserQuery = checkedQuery(StreamUser, (eventId: number) => ({
  url: userIn(eventId),
  method: 'POST',
}));

/** The same, for whoever needs a new token. */
export const fetchChatUser = async (eventId: number) =>
  read(StreamUser, await ajaxRequest({ method: 'post', url: userIn(eventId) }));

export type ChannelRequest = {
  contextType?: string;
  eventId: number;
  recipientId: number | string;
};

/**
 * Only an undefined contextType becomes "private". The participants list names just the recipient,
 * not the person who asks.
 */
const creationOf = ({ contextType = 'private', eventId, recipientId }: ChannelRequest) => ({
  url: `${chatOf(eventId)}/channels/`,
  data: { contextType, contextId: '', name: '', participants: [recipientId] },
});

/** The channel between the person and somebody else, made where there is none yet. */
export const channelCreation = checkedQuery(NewChannel, (request: ChannelRequest) => ({
  ...creationOf(request),
  method: 'POST',
}));

export const createChannel = async (request: ChannelRequest) =>
  read(NewChannel, await ajaxRequest({ method: 'post', ...creationOf(request) }));
