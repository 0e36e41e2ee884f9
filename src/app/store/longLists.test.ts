/*
 * Writes and reads slices through `takeApart` and `putTogether` on a pretended device, and checks
 * how much each change costs, what a lost piece does and whether pieces are left behind. The
 * device keeps the slice written or read last, because `takeApart` finds reusable pieces through
 * it.
 */
import { putTogether, takeApart } from '@/app/store/longLists';
import type { Fields } from '@/app/store/storedFields';

type Message = { id: number; text: string };

const words = 'See you at the harbour. '.repeat(9);
const message = (id: number): Message => ({ id, text: `${id}. ${words}` });
/**
 * A message is about 241 characters of JSON, so the five sampled ones take 1,213 and a piece gets
 * ceil(60,000 / 1,213) = 50 records: 20 pieces here, 10 for a list of 500.
 */
const conversation = Array.from({ length: 1000 }, (_, at) => message(1000 - at));

/** A device that takes each write, and counts the records in it. */
function device() {
  const pieces = new Map<number, string>();
  let rest = '';
  let before: Fields | undefined;
  return {
    pieces,
    write(slice: Fields) {
      const changes = takeApart('chat', slice, before);
      for (const at of changes.surplus) pieces.delete(at);
      for (const { at, records } of changes.fresh) pieces.set(at, JSON.stringify(records));
      rest = JSON.stringify(changes.rest);
      before = slice;
      return changes.fresh.reduce((sum, { records }) => sum + records.length, 0);
    },
    /** As a start does: what is written next goes on from what was read. */
    read() {
      before = putTogether('chat', JSON.parse(rest), (at) => JSON.parse(pieces.get(at) ?? '[]'));
      return before as { messages: Record<string, Message[]> };
    },
  };
}

/**
 * The other records stay the same objects in each change, which is how `divide` recognises them.
 */
const changes: [string, (held: Message[], id: number) => Message[]][] = [
  ['a new one', (held, id) => [message(id), ...held]],
  ['a new one in place of the oldest', (held, id) => [message(id), ...held.slice(0, -1)]],
  [
    'an old one that moves to the top',
    (held, id) => [held[id % 900], ...held.toSpliced(id % 900, 1)],
  ],
  ['one that was changed', (held, id) => held.with(id % 900, message(id))],
  ['one that is gone', (held, id) => held.toSpliced(id % 900, 1)],
];

test.each(changes)('of 1,000 messages, %s costs the few beside it', (_, change) => {
  const phone = device();
  const others = conversation.slice(0, 500);
  phone.write({ messages: { 2: conversation, 3: others } });

  let messages = conversation;
  let written = 0;
  for (let id = 2000; id < 2100; id += 1) {
    // `others` keeps its old objects after a reading, so its 500 records are written anew. That
    // happens at 2010, 2040 and 2070, which adds 15 records a step on average.
    if (id % 30 === 0) messages = phone.read().messages[2]; // the app was closed in between
    messages = change(messages, id);
    written += phone.write({ messages: { 2: messages, 3: others } });
  }
  expect(phone.read().messages).toEqual({ 2: messages, 3: others });
  expect(written / 100).toBeLessThan(100);
  expect(phone.pieces.size).toBeLessThan(60);
});

test('a list that lacks a piece is missing alone', () => {
  const phone = device();
  phone.write({ messages: { 2: conversation, 3: [...conversation] } });
  // Numbers are given from 0 in the order of the lists, so this piece belongs to list 2.
  phone.pieces.delete(0);
  expect(phone.read().messages).toEqual({ 2: undefined, 3: conversation });
});

test('lists that are gone leave nothing', () => {
  const phone = device();
  phone.write({ messages: { 2: conversation }, speakers: conversation.slice(9) });
  phone.read();
  // An empty list has no first record to go by, so it stays in the slice as it is, without pieces.
  phone.write({ messages: {}, speakers: [] });
  expect(phone.pieces.size).toBe(0);
});
