import { createChannel } from '@/api/endpoints/chat';
import { chatEvents } from '@/chatModule/events';
import {
  type ChatHistory,
  type Conversation,
  keyOf,
  type Place,
  type UnsentMessage,
} from '@/chatModule/records';
import { ChatAccess, report } from '@/chatModule/services/access';
import { Conversations } from '@/chatModule/services/conversations';
import { Outbox } from '@/chatModule/services/outbox';
import { ReadMarks } from '@/chatModule/services/readMarks';
import { Room } from '@/chatModule/services/room';
import { SessionCards } from '@/chatModule/services/sessionCards';
import type { ChannelMessage, ChannelRef, ChatEvent } from '@/platform/chatClient/types';
import { whenShown } from '@/platform/whenShown';

/** Milliseconds in which what comes in gathers: a busy channel is drawn a few times a second. */
const GATHERING = 150;
/** Milliseconds. */
const POLL = 15_000;
/** What the device keeps: the last messages of the places in which somebody wrote last. */
const KEPT = { places: 20, messages: 30 };

type NewMessage = Extract<ChatEvent, { type: 'message.new' }>;

const isOnSessionPage = () => chatEvents.isHeard('SESSION_CHAT_CHANNELS_UPDATE');

/** The chat of one person at one event. */
export class EventChat {
  readonly conversations: Conversations;
  readonly outbox: Outbox;
  readonly cards = new SessionCards();
  private readonly access: ChatAccess;
  private readonly readMarks = new ReadMarks((place) => this.markRead(place));
  private readonly rooms = new Map<string, Room>();
  /**
   * Where nothing is missing: what was asked for since the connection is open, which has told of all
   * that came after. Each connection begins anew, and without one nobody can tell.
   */
  private complete?: Set<Room | Conversations | SessionCards>;
  private came: ChatEvent[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private stopListening?: () => void;
  private inSight?: Place;
  /** Channels of the session whose page was opened last. */
  private followed: string[] = [];

  constructor(
    readonly owner: string,
    readonly eventId: number,
    private readonly seen: ChatHistory,
  ) {
    this.access = new ChatAccess(eventId, seen.login);
    this.conversations = new Conversations(seen.conversations);
    this.outbox = new Outbox(owner, (message) => this.deliver(message));
  }

  get ownId() {
    return this.access.personId ?? '';
  }

  /** Fails where neither the device nor the platform has a login to the chat. */
  async start() {
    await this.access.enter();
    this.listen();
  }

  listen() {
    if (this.stopListening) return;
    this.stopListening = this.access.listen((event) => this.take(event));
    this.keepAsking();
  }

  /** Some networks let no connection through that would tell of what is new. */
  private async keepAsking() {
    const { stopListening } = this;
    for (;;) {
      await new Promise((resolve) => setTimeout(resolve, POLL));
      await whenShown();
      if (this.stopListening !== stopListening) return;
      await this.catchUp();
    }
  }

  rest() {
    this.stopListening?.();
    this.stopListening = undefined;
    this.complete = undefined;
  }

  /** What the device should keep of it. */
  history(): ChatHistory {
    const rooms = [...this.rooms].map(([key, { state }]) => [key, state.get().messages]);
    const places: [string, ChannelMessage[]][] = Object.entries({
      ...this.seen.messages,
      ...Object.fromEntries(rooms),
    });
    const latest = places
      .filter(([, messages]) => messages.length > 0)
      .sort(([, [one]], [, [other]]) => other.created - one.created)
      .slice(0, KEPT.places);
    return {
      owner: this.owner,
      login: this.access.login,
      conversations: this.conversations.all.get(),
      messages: Object.fromEntries(
        latest.map(([key, messages]) => [key, messages.slice(0, KEPT.messages)]),
      ),
    };
  }

  // What is asked for

  room(place: Place): Room {
    const key = keyOf(place);
    const held = this.rooms.get(key);
    if (held) return held;
    const parentId = place.type === 'thread' ? place.messageId : undefined;
    const room = new Room(async (page) => {
      const { complete } = this;
      const channel = await this.channelOf(place);
      const isLatest = page.before === undefined;
      // Only what is written from then on is told, so that comes first.
      if (isLatest && complete) await this.access.watch(channel);
      const messages = await this.access.ask((client) =>
        client.messages(channel, { ...page, parentId }),
      );
      if (isLatest) {
        if (room.state.isFollowed()) complete?.add(room);
        this.readInSight(room);
      }
      return messages;
    }, this.seen.messages[key]);
    this.rooms.set(key, room);
    return room;
  }

  /** Asks for the messages of a place, or for the list, unless nothing is missing there. */
  async keepUp(place?: Place) {
    const room = place && this.room(place);
    if (this.complete?.has(room ?? this.conversations)) return;
    await (room ? room.refresh() : this.refreshConversations());
  }

  async refreshConversations(): Promise<void> {
    const { complete } = this;
    const newest = () => this.conversations.all.get().at(0)?.lastMessage?.id;
    const before = newest();
    try {
      const channels = await this.access.ask((client) => client.channels());
      if (newest() !== before) return this.refreshConversations(); // the answer may be older
      this.conversations.replace(channels, this.ownId);
      complete?.add(this.conversations);
      this.readInSight();
    } catch (failure) {
      report(failure);
      this.conversations.miss();
    }
  }

  /** With whom a private channel is, or what the service knows of a person. */
  async findPerson({ channelId, personId = '' }: { channelId?: string; personId?: string }) {
    const id = channelId ?? (await this.channelOf({ type: 'person', personId })).id;
    const channel = await this.access.watch({ type: 'private', id });
    this.conversations.join(channel, this.ownId);
  }

  /** From then on the page of their session hears of them. */
  async followSession(ids: string[]) {
    const { complete } = this;
    complete?.delete(this.cards);
    this.followed = ids;
    const channels = await Promise.all(ids.map((id) => this.access.watch({ type: 'session', id })));
    if (this.followed !== ids) return;
    this.cards.show(channels);
    complete?.add(this.cards);
    this.readInSight();
  }

  /** Somebody looks at these messages, or at none. They have read what comes meanwhile, too. */
  lookAt(place?: Place) {
    this.readMarks.mark();
    this.inSight = place;
    this.readInSight();
  }

  /** Once nothing is missing. Also after a break: the service counts as unread what came meanwhile. */
  private readInSight(arrived?: Room) {
    const place = this.inSight;
    if (!place || place.type === 'thread') return;
    const room = this.room(place);
    if (room !== arrived && !this.complete?.has(room)) return;
    if (place.type === 'person') this.conversations.change(place.personId, { unreadCount: 0 });
    else this.cards.markRead(place.channelId);
    this.readMarks.markSoon(place);
  }

  private async markRead(place: Place) {
    try {
      const channel = await this.channelOf(place);
      await this.access.ask((client) => client.markRead(channel));
    } catch (failure) {
      report(failure);
    }
  }

  private async deliver({ id, text, place }: UnsentMessage) {
    const channel = await this.channelOf(place);
    const parentId = place.type === 'thread' ? place.messageId : undefined;
    const message = await this.access.ask((client) => client.send(channel, { id, text, parentId }));
    this.hear({ type: 'message.new', channel, message });
  }

  /** The platform makes a private one when it is first asked for. */
  private async channelOf(place: Place): Promise<ChannelRef> {
    if (place.type !== 'person') return { type: 'session', id: place.channelId };
    const { personId } = place;
    const held = this.conversations.with(personId)?.channelId;
    const request = { eventId: this.eventId, recipientId: Number(personId) };
    const id = held ?? (await createChannel(request)).id;
    if (!held) this.conversations.change(personId, { channelId: id });
    return { type: 'private', id };
  }

  // What comes in

  private take(event: ChatEvent) {
    if (event.type === 'connection') {
      this.complete = event.isOpen ? new Set() : undefined;
      if (!event.isOpen) return;
      this.outbox.send();
      this.catchUp();
      return;
    }
    this.came.push(event);
    this.timer ??= setTimeout(() => {
      const events = this.came;
      this.came = [];
      this.timer = undefined;
      for (const one of events) this.hearOf(one);
    }, GATHERING);
  }

  /** Asks for what may be missing of all that is shown somewhere. */
  private async catchUp() {
    const isMissing = (one: Room | SessionCards) => !this.complete?.has(one);
    const rooms = [...this.rooms.values()].filter(({ state }) => state.isFollowed());
    await Promise.all([
      this.keepUp(),
      isOnSessionPage() && isMissing(this.cards) && this.followSession(this.followed).catch(report),
      ...rooms.filter(isMissing).map((room) => room.refresh()),
    ]);
  }

  private hearOf(event: ChatEvent) {
    if (event.type === 'message.new') this.hear(event);
    if (event.type !== 'message.read' || event.userId !== this.ownId) return;
    const { type, id } = event.channel;
    const person = this.conversations.in(id)?.person;
    if (type === 'session') this.cards.markRead(id);
    else if (person) this.conversations.change(person.id, { unreadCount: 0 });
  }

  private hear({ channel, message, parent }: NewMessage) {
    const { type, id: channelId } = channel;
    const conversation = type === 'private' ? this.conversations.in(channelId) : undefined;
    if (type === 'private' && !conversation) {
      this.refreshConversations(); // somebody new
      return;
    }
    const place = placeOf(channelId, message.parentId, conversation);
    const room = this.rooms.get(keyOf(place));
    const isComplete = room && this.complete?.has(room);
    const isRead = isComplete && this.inSight && this.room(this.inSight) === room;
    const isUnread = message.user.id !== this.ownId && !isRead;
    if (conversation || room?.state.isFollowed()) room?.add(message, isComplete);
    else if (room) this.complete?.delete(room); // it is asked for again when somebody comes back
    if (parent) {
      this.rooms.get(keyOf({ type: 'session', channelId }))?.update(parent);
      this.cards.update(channelId, parent);
    }
    if (type === 'session') this.leaveUnseen(channel);
    if (place.type === 'thread') return;
    if (conversation) this.conversations.hear(conversation, message, isUnread);
    else this.cards.hear(channelId, message, isUnread);
    if (isRead) this.readMarks.markSoon(place);
  }

  /** The messages of a busy session would cost battery and data for as long as the app is open. */
  private leaveUnseen(channel: ChannelRef) {
    const key = `${keyOf({ type: 'session', channelId: channel.id })}/`;
    const rooms = [...this.rooms].filter(([name]) => `${name}/`.startsWith(key));
    const isOnPage = isOnSessionPage() && this.followed.includes(channel.id);
    if (isOnPage || rooms.some(([, { state }]) => state.isFollowed())) return;
    for (const [, room] of rooms) this.complete?.delete(room);
    this.access.leave(channel);
  }
}

function placeOf(channelId: string, messageId?: string, conversation?: Conversation): Place {
  if (conversation) return { type: 'person', personId: conversation.person.id };
  return messageId ? { type: 'thread', channelId, messageId } : { type: 'session', channelId };
}
