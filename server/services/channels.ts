import { createHash } from 'node:crypto';
import { Answer, find, notFound } from '../http/answer';
import type { ChannelMessage, ChatChannel, EventWorld, World } from '../world/types';
import { authorAt } from './eventProfiles';

const MAX_REPLY_PHOTOS = 5;

const newChannel = (about: Pick<ChatChannel, 'id' | 'type' | 'eventId' | 'members'>) => ({
  ...about,
  watchers: [],
  messages: [],
  read: {},
});

/** Two people have one channel in each event. */
export function privateChannel(world: World, eventId: number, people: [number, number]) {
  const members = people.toSorted((one, other) => one - other);
  if (members[0] === members[1]) throw new Answer(400, { error: 'Nobody chats alone.' });
  for (const id of members) find(world.people, id, 'person');
  const name = `${eventId}/${members.join('/')}`;
  const id = createHash('sha256').update(name).digest('hex').slice(0, 20);
  world.channels[id] ??= newChannel({ id, type: 'private', eventId, members });
  return world.channels[id];
}

const sessionOf = (world: World, channelId: string) =>
  Object.values(world.sessions).find(({ session }) =>
    session.chat.channels.some((channel) => channel.channelId === channelId),
  );

export function sessionChannel(world: World, id: string): ChatChannel {
  if (!world.channels[id]) {
    const eventId = sessionOf(world, id)?.eventId;
    if (!eventId) throw notFound(`channel ${id}`);
    world.channels[id] = newChannel({ id, type: 'session', eventId, members: [] });
  }
  return world.channels[id];
}

/** A channel that this person may read and write. */
export function channelFor(
  world: World,
  who: { eventId?: number; personId: number },
  { type, id }: { type: string; id: string },
): ChatChannel {
  const channel = type === 'session' ? sessionChannel(world, id) : world.channels[id];
  if (channel?.type !== type) throw notFound(`${type} channel ${id}`);
  const people = type === 'session' ? world.events[channel.eventId].attendees : channel.members;
  if (channel.eventId !== who.eventId || !people.includes(who.personId)) {
    throw new Answer(403, { error: 'This channel belongs to others.' });
  }
  return channel;
}

/** As the chat service tells of a channel, for one person. */
export function asChannel(world: World, channel: ChatChannel, me: number) {
  const { type, id, members, messages, read } = channel;
  const own = messages.filter(({ parentId }) => !parentId);
  const last = own.at(-1);
  const unread = messages
    .slice(read[me] ?? 0)
    .filter(({ from, parentId }) => from !== me && !parentId);
  return {
    ...{ type, id },
    members: members.map((member) => chatUser(world, world.events[channel.eventId], member)),
    ...(last && { lastMessage: asMessage(world, channel, last) }),
    unreadCount: unread.length,
  };
}

/** A message with who wrote it and how much was answered. */
export function asMessage(
  world: World,
  channel: ChatChannel,
  { from, id, text, created, parentId }: ChannelMessage,
) {
  const event = world.events[channel.eventId];
  const speakers = channel.type === 'session' ? sessionOf(world, channel.id)?.session.speakers : [];
  const answers = channel.messages.filter((message) => message.parentId === id);
  const photos = answers.map((answer) => chatUser(world, event, answer.from).photoUrl);
  return {
    ...{ id, text, created, parentId },
    user: {
      ...chatUser(world, event, from),
      isHost: Boolean(speakers?.some(({ speakerId }) => speakerId === from)),
    },
    replyCount: answers.length,
    replyPhotoUrls: [...new Set(photos.filter(Boolean))].slice(0, MAX_REPLY_PHOTOS),
  };
}

function chatUser(world: World, event: EventWorld, id: number) {
  const { firstName, lastName, ...shown } = authorAt(event, world.people[id]);
  return { id: String(id), name: `${firstName} ${lastName}`.trim(), ...shown, isHost: false };
}
