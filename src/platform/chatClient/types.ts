/** Somebody who writes in a chat. */
export type ChatUser = {
  id: string;
  name: string;
  photoUrl: string;
  title: string;
  company: string;
  /** Speaks in the session that the channel belongs to. */
  isHost: boolean;
};

/**
 * `private` is between two people, `session` is for everybody at the event. What tells of reading
 * and typing from outside the chat goes to `messaging`.
 */
export type ChannelRef = { type: 'private' | 'session' | 'messaging'; id: string };

export type ChannelMessage = {
  id: string;
  text: string;
  /** Milliseconds since the epoch. */
  created: number;
  user: ChatUser;
  /** The message that it answers: it stands in that one's thread. */
  parentId?: string;
  replyCount: number;
  replyPhotoUrls: string[];
};

export type Channel = ChannelRef & {
  /** Of a private channel. */
  members: ChatUser[];
  lastMessage?: ChannelMessage;
  unreadCount: number;
};

export type ChatEvent =
  /** `parent` is the message that it answers, as it is now. */
  | { type: 'message.new'; channel: ChannelRef; message: ChannelMessage; parent?: ChannelMessage }
  | { type: 'message.read'; channel: ChannelRef; userId: string }
  | { type: 'typing'; channel: ChannelRef; userId: string; typing: boolean }
  /**
   * After a break nothing is repeated: what is shown has to be asked for again. A connection that is
   * refused stays closed until `connectUser` brings a new token.
   */
  | { type: 'connection'; isOpen: boolean; isRefused?: boolean };

export type NewChannelMessage = {
  /** Made by the sender. The same one again changes nothing, so a lost answer costs no double. */
  id: string;
  text: string;
  parentId?: string;
  skipPush?: boolean;
};

/** One person's way into the hosted chat service. */
export type ChatClient = {
  /** Again with a new token when a call fails with 401: the last one has run out. */
  connectUser(user: { id: string }, token: string): Promise<void>;
  disconnectUser(): Promise<void>;
  /** The private ones that hold a message, the latest first. */
  channels(): Promise<Channel[]>;
  /** From then on the channel's events arrive. */
  watch(channel: ChannelRef): Promise<Channel>;
  /** Those of a session's channel come no longer. */
  stopWatching(channel: ChannelRef): Promise<void>;
  /** The newest first; those before a message, or those of a thread. */
  messages(
    channel: ChannelRef,
    page?: { before?: string; parentId?: string; count?: number },
  ): Promise<ChannelMessage[]>;
  send(channel: ChannelRef, message: NewChannelMessage): Promise<ChannelMessage>;
  markRead(channel: ChannelRef): Promise<void>;
  setTyping(channel: ChannelRef, typing: boolean): Promise<void>;
  /** Keeps a connection open for as long as somebody listens. Returns the way to stop. */
  listen(onEvent: (event: ChatEvent) => void): () => void;
};

export type ChatSettings = { url: string; apiKey: string };

/** Failed calls carry the service's status, where it answered. */
export class ChatServiceError extends Error {
  constructor(readonly status?: number) {
    super(status ? `The chat service answered ${status}` : 'The chat service is out of reach');
  }
}
