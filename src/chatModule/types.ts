/** A session's channel of the chat, as its card shows it: the latest message. */
export type SessionChatMessage = {
  channelId?: string;
  /** Absent while nobody has written. */
  messageId?: string;
  unreadCount?: number;
  name?: string;
  photoUrl?: string;
  titleAndCompany?: string;
  /** Speaks in the session. */
  isHost?: boolean;
  messageText?: string;
  /** As it is shown. */
  time?: string;
  replyCount?: number;
  /** Of people who answered. A list, or JSON of one. */
  photoUrls?: string[] | string;
};

export type ChatManagerEvents = {
  /** Answers a start. */
  CHAT_INIT: { chatInit: boolean };
  /** Answers `hasChannels`. */
  HAS_CHANNELS: { hasChannels: boolean };
  UNREAD_CONVERSATIONS: { unreadConversations: boolean };
  /** Answers `initSessionChannels`. */
  SESSION_CHAT_CHANNELS_INIT: boolean;
  SESSION_CHAT_CHANNELS_UPDATE: SessionChatMessage;
  /** The person wants to meet the one at the other end. */
  CREATE_NEW_MEETING: { userProfileId?: string | number };
};

/** The event's colours, for screens that don't know the theme. */
export type ColorsPaletteMap = Record<string, string>;

/** The other person, in whichever record the caller has them. */
export type ChatPerson = {
  id?: number | string;
  userProfileId?: number | string;
  firstName?: string;
  lastName?: string;
  firstname?: string;
  lastname?: string;
  photoUrl?: string;
  thumbnailUrl?: string;
  title?: string;
  company?: string;
};

/** All that the app asks of its chat. A native module could take its place. */
export type ChatManager = {
  initChatManager(
    refreshToken: string,
    accessToken: string,
    eventId: string | number,
    emailAddress: string,
    userId: string,
  ): void;
  openChatScreen(
    person: ChatPerson,
    colors: ColorsPaletteMap,
    eventId: string,
    meetingsEnabled: boolean,
  ): void;
  openChatScreenWith(
    channelId: string,
    colors: ColorsPaletteMap,
    eventId: string,
    meetingsEnabled: boolean,
  ): void;
  hasChannels(): void;
  openChatListScreen(colors: ColorsPaletteMap, meetingsEnabled: boolean): void;
  openAttendeesScreen(colors: ColorsPaletteMap, eventId: string, meetingsEnabled: boolean): void;
  initSessionChannels(
    eventId: string,
    sessionId: string,
    channels: { channelId: string; title: string }[],
  ): void;
  openSessionChatScreen(channelId: string, title: string, colors: ColorsPaletteMap): void;
  openSessionChatThreadScreen(
    channelId: string,
    title: string,
    messageId: string,
    colors: ColorsPaletteMap,
  ): void;
};
