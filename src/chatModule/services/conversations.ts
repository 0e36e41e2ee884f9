/*
 * Keeps the conversations in a cell, as a list that is replaced and not altered in place. The cell
 * tells its followers only of a value that differs, so a change makes a new array. It begins with
 * what was held, takes over the service's list when that comes, and takes in people, channels and
 * messages one by one.
 */
import { type Conversation, isNews } from '@/chatModule/records';
import { createCell } from '@/chatModule/services/cell';
import type { Channel, ChannelMessage, ChatUser } from '@/platform/chatClient/types';

/** With whom the person talks, the latest first. */
export class Conversations {
  readonly all = createCell<Conversation[]>([]);
  /** The service could not be asked yet: there may be more. */
  readonly hasFailed = createCell(false);
  /** It has told of them, also when there are none. */
  private isKnown = false;

  constructor(held: Conversation[]) {
    this.all.set(held);
  }

  with(personId: string) {
    return this.all.get().find(({ person }) => person.id === personId);
  }

  in(channelId: string) {
    return this.all.get().find((one) => one.channelId === channelId);
  }

  /**
   * Somebody who was met but not written to does not count.
   */
  hasAny() {
    return this.all.get().some(({ lastMessage }) => lastMessage);
  }

  hasUnread() {
    return this.all.get().some(({ unreadCount }) => unreadCount > 0);
  }

  /** The service's list. It lacks those in which nobody has written. */
  replace(channels: Channel[], ownId: string) {
    const listed = channels.flatMap((channel) => toConversation(channel, ownId));
    const isListed = new Set(listed.map(({ person }) => person.id));
    // Where the service lists the same person, its entry wins, as it has the channelId. A held
    // conversation with a message that is no longer listed is dropped.
    const silent = this.all
      .get()
      .filter(({ person, lastMessage }) => !lastMessage && !isListed.has(person.id));
    this.all.set([...listed, ...silent]);
    this.isKnown = true;
    this.hasFailed.set(false);
  }

  miss() {
    this.hasFailed.set(!this.isKnown);
  }

  meet(person: ChatUser) {
    const held = this.with(person.id);
    if (!held) this.all.set([...this.all.get(), { person, unreadCount: 0 }]);
  }

  join(channel: Channel, ownId: string) {
    const [one] = toConversation(channel, ownId);
    if (one && !this.in(channel.id)) this.all.set([...this.all.get(), one]);
  }

  change(personId: string, changes: Partial<Conversation>) {
    const all = this.all.get();
    this.all.set(all.map((one) => (one.person.id === personId ? { ...one, ...changes } : one)));
  }

  /** A new message brings its conversation to the top. */
  hear(conversation: Conversation, lastMessage: ChannelMessage, isUnread: boolean) {
    // What is no news changes neither the order nor the count.
    if (!isNews(lastMessage, conversation.lastMessage)) return;
    const unreadCount = conversation.unreadCount + (isUnread ? 1 : 0);
    // Compares objects, so the caller must pass the one that the list holds now; an older copy
    // would leave its row standing beside the new one.
    const others = this.all.get().filter((one) => one !== conversation);
    this.all.set([{ ...conversation, lastMessage, unreadCount }, ...others]);
  }
}

/**
 * Gives one or none, for flatMap: members '1' and '2' with ownId '1' give '2', and a channel with
 * nobody else in it gives nothing.
 */
function toConversation(channel: Channel, ownId: string): Conversation[] {
  const { id: channelId, members, lastMessage, unreadCount } = channel;
  const person = members.find(({ id }) => id !== ownId);
  return person ? [{ person, channelId, lastMessage, unreadCount }] : [];
}
