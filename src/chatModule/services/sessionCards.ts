import { chatEvents } from '@/chatModule/events';
import { isNews } from '@/chatModule/records';
import { getDateIndicator } from '@/foundation/time/messageTimes';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import type { Channel, ChannelMessage } from '@/platform/chatClient/types';

/** Tells the page of a session of the latest message in each of its channels. */
export class SessionCards {
  private channels = new Map<string, Channel>();

  /** Each is told once at least, also where nobody has written. */
  show(channels: Channel[]) {
    this.channels = new Map(channels.map((channel) => [channel.id, channel]));
    // First the page hears that its channels are ready.
    setTimeout(() => {
      for (const { id } of channels) {
        const channel = this.channels.get(id);
        if (channel) tell(channel);
      }
    });
  }

  hear(id: string, message: ChannelMessage, isUnread: boolean) {
    const channel = this.channels.get(id);
    if (!channel || !isNews(message, channel.lastMessage)) return;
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
    const changed = { ...channel, ...changes };
    this.channels.set(channel.id, changed);
    tell(changed);
  }
}

const tell = (channel: Channel) => chatEvents.emit('SESSION_CHAT_CHANNELS_UPDATE', asCard(channel));

function asCard({ id: channelId, lastMessage, unreadCount }: Channel) {
  if (!lastMessage) return { channelId, unreadCount };
  const { user } = lastMessage;
  return {
    channelId,
    unreadCount,
    messageId: lastMessage.id,
    messageText: lastMessage.text,
    /** Of the day on which it is read. */
    get time() {
      return getDateIndicator(lastMessage.created);
    },
    name: user.name,
    photoUrl: user.photoUrl,
    titleAndCompany: concatFirstAndLastNames(user.title, user.company, '@'),
    isHost: user.isHost,
    replyCount: lastMessage.replyCount,
    photoUrls: lastMessage.replyPhotoUrls,
  };
}
