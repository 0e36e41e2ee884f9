/*
 * Checks which chats the search keeps, by running the selector on a store that holds four of them.
 */
import { storeWith } from 'tests/storeWith';
import type { ChatMessage } from '@/api/records/messages';
import { filterChatsBySearchTerm } from '@/messaging/selectors';

const chat = (id: number, text: string, userProfile?: ChatMessage['userProfile']): ChatMessage => ({
  ...{ id, text, userProfile },
  ...{ sourceId: 1, targetId: 2, read: true },
});
const chats = [
  chat(1, 'hi', { id: 2, firstName: 'Anna', lastName: 'Smith' }),
  chat(2, 'planning', { id: 3, lastName: 'Lee' }),
  chat(3, 'hi', { id: 4, firstName: 'Bob' }),
  chat(4, 'an answer'),
];

// "AN" finds chat 1 by name, 2 and 4 by text. "anna s" spans both names, so they are matched as
// one string. A space misses 2 and 3: an absent name leaves no gap.
test.each([
  ['', [1, 2, 3, 4]],
  ['AN', [1, 2, 4]],
  ['anna s', [1]],
  [' ', [1, 4]],
  ['undefined', []],
])('a search for "%s" finds %j', (searchTerm, found) => {
  const state = storeWith({ inbox: { chats, searchTerm } }).getState();
  expect(filterChatsBySearchTerm(state).map(({ id }) => id)).toEqual(found);
});
