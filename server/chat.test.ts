/** @jest-environment node */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { environment } from '../builds/general.json';
import { testPlatform } from './testClient';

const client = testPlatform();
const KEY = `api_key=${environment.chatKey}`;

/** Somebody in the chat of an event, with the frames that reach them. */
async function chatter(email: string, eventId = 78) {
  // `call` speaks as the person signed in and fetches the chat token; `ask` then uses that token
  // alone.
  const { call } = await client.signIn(email);
  const events = `/api/v2/chat/events/${eventId}/chat`;
  const { token } = (await call(`POST ${events}/users/GET_STREAM`)).body;
  const ask = (name: string, body?: unknown) => {
    // The key is added to whatever query is there: `GET /private/7/messages?count=3` goes on with
    // `&`, `GET /private/7` with `?`.
    const sign = name.includes('?') ? '&' : '?';
    return client.call(
      `${name.replace(' ', ' /chat/v1/channels')}${sign}${KEY}`,
      `Bearer ${token}`,
      {
        body,
      },
    );
  };
  const channelWith = async (person: number) =>
    (await call(`POST ${events}/channels/`, { participants: [person] })).body.id as string;
  return { token, ask, channelWith };
}

/**
 * Opens a socket and sends the token as its first frame. Frames are collected from before it
 * opens, so the reply to the token is among them and tests have to filter by type.
 */
async function listen(token: string) {
  const socket = new WebSocket(`ws://localhost:${client.port}/chat/v1/events`);
  const frames: Record<string, unknown>[] = [];
  socket.on('message', (data) => frames.push(JSON.parse(String(data))));
  await once(socket, 'open');
  socket.send(JSON.stringify({ apiKey: environment.chatKey, token }));
  // A refused token closes the socket without a message, so waiting for a message alone could
  // hang. Callers see the outcome in readyState.
  await Promise.race([once(socket, 'message'), once(socket, 'close')]);
  return { socket, frames };
}

/**
 * Channels are opened with a person's id, whereas signing in takes the email.
 */
const ANNA = 1001;
const PRIYA = 1007;

test('a private channel belongs to its two people, a session’s to the event', async () => {
  const anna = await chatter('anna@example.com');
  const priya = await chatter('priya@example.com');
  // The same person as `anna`, but with a token for event 77.
  const elsewhere = await chatter('anna@example.com', 77);
  const ben = await chatter('ben@example.com');
  const id = await anna.channelWith(PRIYA);
  // Either side gets the same channel, while the same pair in another event gets its own.
  expect(await priya.channelWith(ANNA)).toBe(id);
  expect(await elsewhere.channelWith(PRIYA)).not.toBe(id);

  const channel = `/private/${id}`;
  // Puts the channel into each name: `GET /read` would become `GET /private/7/read`. The bare `?`
  // stands for the channel itself and is taken out again.
  const calls = ['GET ?', 'GET /messages', 'POST /messages', 'POST /read', 'POST /typing'].map(
    (name) => name.replace(' ', ` ${channel}`).replace('?', ''),
  );
  const body = { id: 'a', text: 'Hello' };
  const statuses = async (who: typeof anna) =>
    Promise.all(
      calls.map(async (name) => (await who.ask(name, /POST/.test(name) ? body : undefined)).status),
    );
  // BEN is in the event but not in the channel; `elsewhere` is the right person with the wrong
  // event's token.
  expect(await statuses(ben)).toEqual([403, 403, 403, 403, 403]);
  expect(await statuses(elsewhere)).toEqual([403, 403, 403, 403, 403]);
  expect(await statuses(priya)).toEqual([200, 200, 200, 200, 200]);

  // The session belongs to event 77, so here the token for event 78 is the one refused.
  const inSession = 'GET /session/session-770004/messages';
  expect((await elsewhere.ask(inSession)).status).toBe(200);
  expect((await anna.ask(inSession)).status).toBe(403);
  // Asking with the right event id isn't enough for somebody who may not take part.
  const stranger = await chatter('nobody@example.com', 77);
  expect((await stranger.ask(inSession)).status).toBe(403);
});

test('nobody gets in with a token that is guessed, of another kind or has run out', async () => {
  const { token } = await chatter('anna@example.com');
  const { group } = await client.signIn('anna@example.com');
  const status = async (bearer: string, key = KEY) =>
    (await client.call(`GET /chat/v1/channels?${key}`, `Bearer ${bearer}`)).status;
  // The token works first, so the refusals below come from what is changed. A wrong key gives 403,
  // a wrong token 401.
  expect(await status(token)).toBe(200);
  expect(await status(token, 'api_key=other')).toBe(403);
  expect(await status(`chat-${ANNA}`)).toBe(401);
  // This token is genuine, but it is for the group's calls and not for the chat.
  expect(await status(group.access_token)).toBe(401);

  // Opened while the token is still good, to see what becomes of a connection that outlives it.
  const { socket } = await listen(token);
  await client.lever('POST /_test/tokens/expire', { kind: 'chat' });
  expect(await status(token)).toBe(401);
  expect((await listen(token)).socket.readyState).toBe(WebSocket.CLOSED);
  // The open one hears nothing more, either.
  const closed = once(socket, 'close');
  // `closed` is set up before this message, because `once` misses an event that has already
  // passed.
  await client.lever('POST /_test/chat/messages', {
    ...{ eventId: 78, from: PRIYA, to: ANNA, text: 'Are you there?' },
  });
  // The first argument of `close` is its code, from the range that WebSocket leaves to
  // applications.
  expect((await closed)[0]).toBe(4401);
});

test('a message that comes twice is there once, and told once', async () => {
  const anna = await chatter('anna@example.com');
  const priya = await chatter('priya@example.com');
  const id = await anna.channelWith(PRIYA);
  const { frames, socket } = await listen(priya.token);
  // The id is the same each time, as when a sender tries again after a lost reply.
  const send = (who: typeof anna, text: string) =>
    who.ask(`POST /private/${id}/messages`, { id: 'once', text });
  const first = await send(anna, 'Hello');
  expect((await send(anna, 'Hello')).body).toEqual(first.body);
  // The id is taken by another person's message, so this is a conflict and not a repeat.
  expect((await send(priya, 'Mine')).status).toBe(409);

  await priya.ask(`POST /private/${id}/read`);
  const { body } = await priya.ask('GET ');
  // The last message is still the first text, so the refused one left no trace.
  expect(body[0]).toMatchObject({ id, unreadCount: 0, lastMessage: { id: 'once', text: 'Hello' } });
  const told = frames.filter(({ type }) => type === 'message.new');
  // toEqual also fails on a second frame, which is how a message told twice would show.
  expect(told).toEqual([
    { type: 'message.new', channel: { type: 'private', id }, message: first.body },
  ]);
  socket.terminate();
});

test('a session’s channel reaches who looks at it, answers with what they answer', async () => {
  const anna = await chatter('anna@example.com', 77);
  const channel = '/session/session-770004';
  const { frames, socket } = await listen(anna.token);
  // Writes as PRIYA through the test lever, so ANNA's own calls decide what reaches her.
  const write = (text: string, parentId?: string) =>
    client.lever('POST /_test/chat/messages', {
      ...{ eventId: 77, from: PRIYA, channelId: 'session-770004', text, parentId },
    });
  // Nobody has opened the channel yet, so this message must not show up among the frames.
  const parentId = (await write('Nobody hears this')).body.id;
  // Looking at the channel is what starts the frames. The count is kept to compare with after the
  // answer.
  const { unreadCount } = (await anna.ask(`GET ${channel}`)).body;
  await write('An answer', parentId);

  // An answer raises its parent's replyCount, but neither the unread count nor the last message.
  expect((await anna.ask(`GET ${channel}`)).body).toMatchObject({
    ...{ unreadCount, members: [], lastMessage: { id: parentId, replyCount: 1 } },
  });
  // One frame only: the message written before she looked is absent, and the answer brings its
  // parent along.
  expect(frames.filter(({ type }) => type === 'message.new')).toMatchObject([
    { message: { text: 'An answer', parentId }, parent: { id: parentId, replyCount: 1 } },
  ]);
  const thread = await anna.ask(`GET ${channel}/messages?parentId=${parentId}`);
  expect(thread.body).toHaveLength(1);

  await anna.ask(`POST ${channel}/leave`);
  // If the message after leaving were still delivered, it would be the next frame. Getting
  // `message.read` first shows that it wasn't.
  const next = once(socket, 'message');
  await write('Anna has gone');
  await anna.ask(`POST ${channel}/read`);
  expect(String((await next)[0])).toContain('message.read');
  socket.terminate();
});

test('older messages come page by page, each once', async () => {
  const anna = await chatter('anna@example.com');
  const id = await anna.channelWith(PRIYA);
  const page = async (query: string): Promise<{ id: string }[]> =>
    (await anna.ask(`GET /private/${id}/messages?count=3${query}`)).body;
  const seen = [];
  // Each page starts before the last id of the one before it, and an empty page ends the loop.
  // Seven messages would come as 3, 3, 1 and none.
  for (let got = await page(''); got.length > 0; got = await page(`&before=${seen.at(-1)}`)) {
    seen.push(...got.map((message) => message.id));
  }
  const all = (await client.lever('GET /_test/chat/messages?eventId=78')).body;
  // The lever gives the messages of the whole event, so those of other channels are taken out.
  const own = all.filter(({ channelId }: { channelId: string }) => channelId === id);
  // Pages run from new to old, hence the reversal. Equal lists rule out gaps, repeats and a wrong
  // order at once.
  expect(seen.reverse()).toEqual(own.map((message: { id: string }) => message.id));
});

test('going offline breaks the open connections and refuses new ones', async () => {
  const { token } = await chatter('anna@example.com');
  const { socket } = await listen(token);
  // Listening starts before the switch, or the close could be missed and the test would wait in
  // vain.
  const closed = once(socket, 'close');
  await client.lever('POST /_test/offline', { on: true });
  await closed;
  // The socket emits `error` instead of `open`, and `once` turns that into a rejection.
  await expect(listen(token)).rejects.toThrow();
  // The client is shared by the tests, so it is put back online; the last connection shows that
  // this works.
  await client.lever('POST /_test/offline', { on: false });
  (await listen(token)).socket.terminate();
});
