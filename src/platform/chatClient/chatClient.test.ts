/** @jest-environment node */
import 'tests/fetchAndSockets';
import { setConnected } from 'tests/platform/network';
import { environment } from '../../../builds/general.json';
import { testPlatform } from '../../../server/testClient';
import { createChatClient } from './index';
import type { ChannelRef, ChatEvent } from './types';

const platform = testPlatform();
const [ANNA, PRIYA] = [1001, 1007];
const settings = () => ({ url: platform.address, apiKey: environment.chatKey });

/**
 * Filled by `chatter`. Without its last listener a client closes its socket, which would otherwise
 * go on reconnecting into the next test. `splice(0)` empties the list, so nothing is stopped
 * twice.
 */
const stops: (() => void)[] = [];
afterEach(() => {
  for (const stop of stops.splice(0)) stop();
});

/**
 * Signs a person in and returns once the events flow. The socket opens at `listen`, not at
 * `connectUser`, because a client without listeners keeps none; so `events` holds everything from
 * the first opening on.
 */
async function chatter(email: string) {
  const { call } = await platform.signIn(email);
  const newToken = async () =>
    (await call('POST /api/v2/chat/events/78/chat/users/GET_STREAM')).body.token as string;
  const client = createChatClient(settings());
  await client.connectUser({ id: email }, await newToken());
  const events: ChatEvent[] = [];
  stops.push(client.listen((event) => events.push(event)));
  // Looks every 20 ms, for about ten seconds, through all that came since the start, not only what
  // is new. So `times` counts from the beginning: the opening that `chatter` waits for is the
  // first, and one after a break is the second.
  const heard = async (wanted: object, times = 1) => {
    for (let waited = 0; waited < 10_000; waited += 20) {
      const found = events.filter((event) => {
        const match = expect.objectContaining(wanted);
        return match.asymmetricMatch(event);
      });
      if (found.length >= times) return found;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    throw new Error(`Not heard: ${JSON.stringify(wanted)}, only ${JSON.stringify(events)}`);
  };
  // A message written before this could be missed, as events reach only an open socket.
  await heard({ type: 'connection', isOpen: true });
  return { client, heard, newToken };
}

async function channelOf(email: string, person: number): Promise<ChannelRef> {
  const { call } = await platform.signIn(email);
  const path = 'POST /api/v2/chat/events/78/chat/channels/';
  return { type: 'private', id: (await call(path, { participants: [person] })).body.id };
}

test('what one writes reaches the other, and both know that it was read', async () => {
  const channel = await channelOf('anna@example.com', PRIYA);
  const anna = await chatter('anna@example.com');
  const priya = await chatter('priya@example.com');
  await anna.client.setTyping(channel, true);
  const sent = await anna.client.send(channel, { id: 'one', text: '<b>Hej</b> 👋 & ?' });
  await priya.heard({ type: 'typing', userId: String(ANNA), typing: true });
  const [event] = await priya.heard({ type: 'message.new' });
  expect(event).toMatchObject({ channel, message: sent });

  // The count has to be looked at before `markRead`, which sets it to 0.
  expect((await priya.client.watch(channel)).unreadCount).toBe(1);
  await priya.client.markRead(channel);
  await anna.heard({ type: 'message.read', userId: String(PRIYA) });
  expect((await priya.client.channels())[0]).toMatchObject({ ...channel, unreadCount: 0 });
  expect(await anna.client.messages(channel, { count: 1 })).toEqual([sent]);
});

test('the connection comes back after a break, and at once with the network', async () => {
  const anna = await chatter('anna@example.com');
  await platform.lever('POST /_test/offline', { on: true });
  await anna.heard({ type: 'connection', isOpen: false });
  // Without any answer the status stays undefined, which tells a break from a refusal such as 401.
  await expect(anna.client.channels()).rejects.toMatchObject({ status: undefined });
  await platform.lever('POST /_test/offline', { on: false });
  await anna.heard({ type: 'connection', isOpen: true }, 2);

  // The service stays up here; only the phone's word about its network changes. That alone must
  // drop the socket, and the return must connect without a pause.
  setConnected(false);
  await anna.heard({ type: 'connection', isOpen: false }, 2);
  setConnected(true);
  await anna.heard({ type: 'connection', isOpen: true }, 3);
  const message = { eventId: 78, from: PRIYA, to: ANNA, text: 'There you are' };
  await platform.lever('POST /_test/chat/messages', message);
  // Exactly one, though the client has connected three times: a socket that was dropped must not
  // deliver as well.
  expect(await anna.heard({ type: 'message.new' })).toHaveLength(1);
});

test('after a long break, the first answer brings the connection back', async () => {
  const anna = await chatter('anna@example.com');
  // The first pause is short, and the second far longer than the test.
  const luck = jest.spyOn(Math, 'random').mockReturnValue(1000).mockReturnValueOnce(0);
  await platform.lever('POST /_test/offline', { on: true });
  // The second call of `random` belongs to the second failure, and `hurry` does nothing before
  // that. The pauses are 1 s × 0.5, then 2 s × 500.5, nearly 17 minutes, so the timer can't be
  // what reconnects.
  while (luck.mock.calls.length < 2) await new Promise((resolve) => setTimeout(resolve, 20));
  await platform.lever('POST /_test/offline', { on: false });
  await anna.client.channels();
  await anna.heard({ type: 'connection', isOpen: true }, 2);
  jest.restoreAllMocks();
});

test('a token that has run out is told, and the next one opens the way again', async () => {
  const anna = await chatter('anna@example.com');
  await platform.lever('POST /_test/tokens/expire', { kind: 'chat' });
  // The break makes the client greet the service again, now with the token that has run out.
  await platform.lever('POST /_test/offline', { on: true });
  await platform.lever('POST /_test/offline', { on: false });
  await anna.heard({ type: 'connection', isOpen: false, isRefused: true });
  await expect(anna.client.channels()).rejects.toMatchObject({ status: 401 });

  // After a refusal the socket no longer tries by itself; only a different token opens it. The id
  // may be another than before, since the client reads the token alone.
  await anna.client.connectUser({ id: 'anna' }, await anna.newToken());
  await anna.heard({ type: 'connection', isOpen: true }, 2);
  expect(await anna.client.channels()).not.toHaveLength(0);
});

test('an answer from somebody else counts as none, and odd fields fall back', async () => {
  const { client } = await chatter('anna@example.com');
  const answer = (body: unknown) =>
    platform.lever('POST /_test/rules', { path: '/chat/v1', times: 1, body });
  // The slashes and the question mark must stay part of the id, not of the address.
  const channel: ChannelRef = { type: 'private', id: 'a/../b?c' };

  await answer('<html>Welcome to the hotel!</html>');
  await expect(client.send(channel, { id: 'x', text: 'Hi' })).rejects.toThrow('out of reach');
  await answer({});
  await expect(client.messages(channel)).rejects.toThrow('out of reach');
  // One record of three survives. Its id 7 becomes text, the null text and the user without fields
  // become empty, and null is dropped from the photos. The record without an id and the 0 are left
  // out.
  await answer([{ id: 7, text: null, user: 'me', replyPhotoUrls: [1, null] }, { text: 'lost' }, 0]);
  expect(await client.messages(channel)).toMatchObject([
    { id: '7', text: '', user: { name: '' }, replyCount: 0, replyPhotoUrls: ['1'] },
  ]);
});
