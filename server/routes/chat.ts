/*
 * Serves the chat in two steps. Under /api/v2 a group's caller gets a chat token for an event and
 * the id of a private channel; under /chat/v1 that token, with the app's key, opens channels and
 * messages. There the event comes from the token and not from the path. Handlers change the
 * channel itself, and tell passes on what others should notice. The list of channels leaves out
 * empty ones and puts the latest message first.
 */
import { environment } from '../../builds/general.json';
import { Answer, notFound } from '../http/answer';
import type { Call } from '../http/call';
import { by, group, type Routes } from '../http/routes';
import { asChannel, asMessage, channelFor, privateChannel } from '../services/channels';
import { everybodyIn, type NewMessage, tell, writeMessage } from '../services/chat';
import type { ChatChannel } from '../world/types';

const PAGE = 30;

/** For who brings the app's key and a token of the chat. */
const chatter = <Body = unknown>(run: (call: Call<Body>) => unknown) =>
  by(['chat'])<Body>((call) => {
    // The key comes in the query of each call, besides the token that by asks for.
    if (call.query.get('api_key') === environment.chatKey) return run(call);
    throw new Answer(403, { error: 'The chat does not know this app.' });
  });

/** A call about a channel, for who may read and write it. */
const inChannel = <Body = unknown>(run: (call: Call<Body>, channel: ChatChannel) => unknown) =>
  chatter<Body>((call) => {
    // channelFor gets the caller along with the type and id, so each handler below starts from a
    // channel that was looked up for this person and event.
    const { type, channel: id } = call.params;
    const who = { eventId: call.token.eventId, personId: call.me };
    return run(call, channelFor(call.world, who, { type, id }));
  });

/** Chats of an event belong to the people of its group. */
function ownEvent({ event, token }: Call) {
  if (event.groupId === token.groupId) return event.event;
  throw new Answer(403, { error: 'This event belongs to another group.' });
}

const CHANNEL = '/chat/v1/channels/:type/:channel';

export const chat: Routes = {
  'POST /api/v2/chat/events/:event/chat/users/GET_STREAM': group((call) => ({
    providerUserId: String(call.me),
    token: call.platform.tokens.issueForChat(call.token, ownEvent(call).id),
  })),

  'POST /api/v2/chat/events/:event/chat/channels/': group<{ participants: number[] }>((call) => {
    // Only the first participant counts; the caller is the other half of the pair.
    const [other] = call.body.participants ?? [];
    return { id: privateChannel(call.world, ownEvent(call).id, [call.me, Number(other)]).id };
  }),

  'GET /chat/v1/channels': chatter(({ world, token, me }) =>
    Object.values(world.channels)
      .filter(({ eventId, members }) => eventId === token.eventId && members.includes(me))
      .filter(({ messages }) => messages.length > 0)
      .sort((one, other) => lastTime(other) - lastTime(one))
      .map((channel) => asChannel(world, channel, me)),
  ),

  [`GET ${CHANNEL}`]: inChannel(({ world, me, token }, channel) => {
    const { type, watchers } = channel;
    // Opening a session's channel is what makes a login watch it, once however often it is opened.
    // Leaving takes out this login alone.
    if (type === 'session' && !watchers.includes(token.issued)) watchers.push(token.issued);
    return asChannel(world, channel, me);
  }),

  [`POST ${CHANNEL}/leave`]: inChannel(({ token }, channel) => {
    channel.watchers = channel.watchers.filter((login) => login !== token.issued);
    return {};
  }),

  [`GET ${CHANNEL}/messages`]: inChannel(({ world, query }, channel) => {
    // Messages outside a thread have an undefined parentId. The null of a missing parameter would
    // match none of them.
    const parentId = query.get('parentId') ?? undefined;
    const all = channel.messages.filter((message) => message.parentId === parentId);
    const before = query.get('before');
    // The page ends just before the named message. With it at index 70 and a count of 30, messages
    // 40 to 69 go out, newest first. A message from another thread is not found here.
    const end = before ? all.findIndex(({ id }) => id === before) : all.length;
    if (end < 0) throw notFound(`message ${before}`);
    // A count that is missing, 0 or no number gives PAGE, and the start never drops below the
    // first message.
    const start = Math.max(0, end - (Number(query.get('count')) || PAGE));
    return all
      .slice(start, end)
      .reverse()
      .map((message) => asMessage(world, channel, message));
  }),

  [`POST ${CHANNEL}/messages`]: inChannel<NewMessage>(({ platform, me, body }, channel) =>
    writeMessage(platform, channel, me, body),
  ),

  [`POST ${CHANNEL}/read`]: inChannel(({ platform, me }, channel) => {
    // What is kept is how many messages there were, replies included, and not the id of the last
    // one.
    channel.read[me] = channel.messages.length;
    const isOwn = ({ personId }: { personId: number }) => personId === me;
    // In a session only the person's own devices care.
    const isFor = channel.type === 'private' ? everybodyIn(channel) : isOwn;
    tell(platform, channel, isFor, { type: 'message.read', userId: String(me) });
    return {};
  }),

  [`POST ${CHANNEL}/typing`]: inChannel<{ typing: boolean }>(({ platform, me, body }, channel) => {
    const isThere = everybodyIn(channel);
    const typing = Boolean(body.typing);
    // Nothing is stored about typing. The person's own devices are left out, even those that
    // follow the channel.
    tell(platform, channel, (owner) => owner.personId !== me && isThere(owner), {
      ...{ type: 'typing', userId: String(me), typing },
    });
    return {};
  }),
};

const lastTime = ({ messages }: ChatChannel) => messages.at(-1)?.created ?? 0;
