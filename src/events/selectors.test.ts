/*
 * Checks the order, the matching and the caching of `searchEvents` against a store with three
 * groups, the last of them given no events.
 */
import { aGroup } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { searchEvents } from '@/events/selectors';

/**
 * The id comes from the first letter, so x1 and x2 share 120; the test tells events apart by name.
 */
const event = (name: string) => ({ id: name.charCodeAt(0), name });
const eventGroups = [
  {
    configId: 1,
    appName: 'Harbour',
    upcomingEvents: [event('x1')],
    pastEvents: [event('x2')],
  },
  {
    configId: 2,
    appName: 'Tide',
    upcomingEvents: [event('y1')],
    pastEvents: [event('y2'), event('y3')],
  },
  { configId: 3 },
].map(aGroup);

test.each([
  { searchTerm: '', finds: ['y1', 'x1', 'y2*', 'y3', 'x2'] },
  { searchTerm: 'Y', finds: ['y1', 'y2*', 'y3'] },
  { searchTerm: 'HARB', finds: ['x1', 'x2'] },
  { searchTerm: 'zzz', finds: [] },
])('of all events "$searchTerm" finds $finds', ({ searchTerm, finds }) => {
  const store = storeWith({ eventGroups: { eventGroups, searchTerm } });
  const found = searchEvents(store.getState());
  // The star marks `firstPastEvent`, which stays on y2.
  expect(found.map(({ name, firstPastEvent }) => name + (firstPastEvent ? '*' : ''))).toEqual(
    finds,
  );
  // The same state must give the same array, not just an equal one.
  expect(searchEvents(store.getState())).toBe(found);
});
