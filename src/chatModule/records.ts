import type { StreamUser } from '@/api/records/chat';
import type { ChannelMessage, ChatUser } from '@/platform/chatClient/types';

// What the chat holds. Everything of a private conversation goes by the other person, since the
// service may not know of it yet: without a connection somebody can still write a first message.

export type Conversation = {
  person: ChatUser;
  /** Absent until the platform was asked for it. */
  channelId?: string;
  lastMessage?: ChannelMessage;
  unreadCount: number;
};

/** Where messages are read as one: with a person, in a session's channel, in a message's thread. */
export type Place =
  | { type: 'person'; personId: string }
  | { type: 'session'; channelId: string }
  | { type: 'thread'; channelId: string; messageId: string };

/** By which what belongs to a place is found. */
export function keyOf(place: Place) {
  if (place.type === 'person') return `person/${place.personId}`;
  const channel = `session/${place.channelId}`;
  return place.type === 'thread' ? `${channel}/${place.messageId}` : channel;
}

/** The answer to what somebody sent can come after others have written, and some is told twice. */
export const isNews = (message: ChannelMessage, last?: ChannelMessage) =>
  !last || (message.id !== last.id && message.created >= last.created);

/** Stays on the device until the service has it. */
export type UnsentMessage = Pick<ChannelMessage, 'id' | 'text' | 'created'> & {
  /** The event and the person whose it is. */
  owner: string;
  place: Place;
};

/** What the chat knew last, for a start without a connection. */
export type ChatHistory = {
  owner: string;
  login: StreamUser | null;
  conversations: Conversation[];
  /** The last ones of each place, newest first. */
  messages: Record<string, ChannelMessage[]>;
};
