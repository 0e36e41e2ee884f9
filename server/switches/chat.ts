/*
 * Writes chat messages in the name of other people and lists what was written at an event. A new
 * message first needs its channel, private or of a session, and then goes through `writeMessage`.
 */
import { randomUUID } from 'node:crypto';
import { find } from '../http/answer';
import { open, type Routes } from '../http/routes';
import { privateChannel, sessionChannel } from '../services/channels';
import { writeMessage } from '../services/chat';
import { personNamed } from '../services/people';

type NewChatMessage = {
  eventId: number;
  from: number | string;
  text: string;
  /** The other person of a private chat, or else the channel of a session. */
  to?: number | string;
  channelId?: string;
  parentId?: string;
};

export const chat: Routes = {
  'POST /_test/chat/messages': open<NewChatMessage>(({ platform, world, event, body }) => {
    const { to, channelId, text, parentId } = body;
    const from = personNamed(world, body.from).account.id;
    // `to` wins over `channelId`. Without it the id is looked up among the known channels, and
    // only when that finds nothing does `sessionChannel` get it.
    const channel =
      to === undefined
        ? (world.channels[String(channelId)] ?? sessionChannel(world, String(channelId)))
        : privateChannel(world, event.event.id, [from, personNamed(world, to).account.id]);
    const message = { id: randomUUID(), text, parentId };
    return { ...writeMessage(platform, channel, from, message), channelId: channel.id };
  }),

  'GET /_test/chat/messages': open(({ world, eventId }) => {
    const { event } = find(world.events, eventId, 'event');
    // The messages of all channels end up in one list, oldest first, so each has to carry its
    // `channelId`.
    return Object.values(world.channels)
      .filter((channel) => channel.eventId === event.id)
      .flatMap(({ id, messages }) => messages.map((message) => ({ ...message, channelId: id })))
      .sort((one, other) => one.created - other.created);
  }),
};
