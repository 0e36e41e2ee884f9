import { chatEvents } from '@/chatModule/events';
import { getDateIndicator } from '@/foundation/time/messageTimes';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import type { Channel, ChannelMessage } from '@/platform/chatClient/types';

/** Milliseconds from one report to the next: the page of the session has a video to play. */
const PAUSE = 2000;

/** Tells the page of a session of the latest message in each of its channels. */
export class SessionCards {
  private channels = new Map<string, Channel>();
  private readonly changed = new Set<string>();
  private timer?: ReturnType<typeof setTimeout>;
  private toldAt = 0;

  /** Each is told once at least, also where nobody has written. */
  show(channels: Channel[]) {
    this.channels = new Map(channels.map((channel) => [channel.id, channel]));
    for (const { id } of channels) this.changed.add(id);
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.tell());
  }

  hear(id: string, message: ChannelMessage, isUnread: boolean) {
    const channel = this.channels.get(id);
    if (!channel || channel.lastMessage?.id === message.id) return;
    this.change(channel, {
      lastMessage: message,
      unreadCount: channel.unreadCount + (isUnread ? 1 : 0),
    });
  }

  /** A message has been answered. */
  update(id: string, message: ChannelMessage) {
    const channel = this.channels.get(id);
    if (channel?.lastMessage?.id === message.id) this.change(channel, { lastMessage: message });
  }

  markRead(id: string) {
    const channel = this.channels.get(id);
    if (channel?.unreadCount) this.change(channel, { unreadCount: 0 });
  }

  private change(channel: Channel, changes: Partial<Channel>) {
    this.channels.set(channel.id, { ...channel, ...changes });
    this.changed.add(channel.id);
    this.timer ??= setTimeout(() => this.tell(), this.toldAt + PAUSE - Date.now());
  }

  private tell() {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.toldAt = Date.now();
    for (const id of this.changed) {
      const channel = this.channels.get(id);
      if (channel) chatEvents.emit('SESSION_CHAT_CHANNELS_UPDATE', asCard(channel));
    }
    this.changed.clear();
  }
}

function asCard({ id: channelId, lastMessage, unreadCount }: Channel) {
  if (!lastMessage) return { channelId, unreadCount };
  const { user } = lastMessage;
  return {
    channelId,
    unreadCount,
    messageId: lastMessage.id,
    messageText: lastMessage.text,
    time: getDateIndicator(lastMessage.created),
    name: user.name,
    photoUrl: user.photoUrl,
    titleAndCompany: concatFirstAndLastNames(user.title, user.company, '@'),
    isHost: user.isHost,
    replyCount: lastMessage.replyCount,
    photoUrls: lastMessage.replyPhotoUrls,
  };
}
