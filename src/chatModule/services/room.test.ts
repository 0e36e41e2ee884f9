/*
 * Checks that a Room's messages stay newest first and without a gap while pages are fetched,
 * messages arrive by themselves and the connection breaks. A fake channel numbers its messages, so
 * id, text and time all follow from one number and a range stands for a whole list. The last test
 * replaces it with a service that fails.
 */
import { Room } from '@/chatModule/services/room';
import type { ChannelMessage } from '@/platform/chatClient/types';

const user = { id: '7', name: 'Priya', photoUrl: '', title: '', company: '', isHost: false };
const message = (nth: number): ChannelMessage => ({
  ...{ id: `m${nth}`, text: `${nth}`, created: nth, user },
  ...{ replyCount: 0, replyPhotoUrls: [] },
});

/** A channel that holds the messages 1 to `length`. */
function channelOf(length: number) {
  // An object, since tests raise `length` after `ask` is made and read `asked` later.
  const channel = { length, asked: 0 };
  const ask = async ({ before, count }: { before?: string; count: number }) => {
    channel.asked += 1;
    // `before` itself is left out: m41 with a count of 30 gives 40 down to 11.
    const end = before ? Number(before.slice(1)) - 1 : channel.length;
    const found = Math.min(count, end);
    return Array.from({ length: found }, (_, at) => message(end - at));
  };
  return { channel, ask };
}

const numbersIn = (room: Room) => room.state.get().messages.map(({ created }) => created);
const down = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, at) => from - at);

test('older messages come page by page, until there are none', async () => {
  const { channel, ask } = channelOf(70);
  const room = new Room(ask);
  await room.refresh();
  expect(numbersIn(room)).toEqual(down(70, 41));
  await Promise.all([room.askForOlder(), room.askForOlder()]);
  expect(numbersIn(room)).toEqual(down(70, 11));
  await room.askForOlder();
  await room.askForOlder();
  expect(numbersIn(room)).toEqual(down(70, 1));
  // Five calls, three requests: the simultaneous second is dropped while the first runs, and the
  // last stops because 10 messages were fewer than a page.
  expect(channel.asked).toBe(3);
});

test.each([
  { heard: 0, missed: 5, shown: down(45, 11) },
  { heard: 0, missed: 100, shown: down(140, 111) },
  { heard: 40, missed: 5, shown: down(85, 11) },
])('$heard messages and $missed in a break later there is no gap', async (row) => {
  const { heard, missed, shown } = row;
  const { channel, ask } = channelOf(40);
  const room = new Room(ask);
  await room.refresh();
  for (let nth = 1; nth <= heard; nth += 1) room.add(message(40 + nth), true);
  channel.length += heard + missed;
  // Without `isNext` the last sure message stays m40; otherwise the refresh would find m140 in its
  // page and keep 40 to 11 below a gap.
  room.add(message(channel.length)); // the first that comes by itself again
  await room.refresh();
  expect(numbersIn(room)).toEqual(shown);
  await room.askForOlder();
  expect(numbersIn(room)).toEqual(down(channel.length, Math.max(1, (shown.at(-1) ?? 0) - 30)));
});

test('what the device kept shows until the service answers, also when it does not', async () => {
  const room = new Room(() => Promise.reject(new Error('down')), [message(2), message(1)]);
  await room.refresh();
  expect(numbersIn(room)).toEqual([2, 1]);
  expect(room.state.get()).toMatchObject({ isKnown: false, hasFailed: true });
});
