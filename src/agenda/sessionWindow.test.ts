/*
 * Checks which session the agenda opens on at a given minute, which window of ten is laid around a
 * session, and what a window yields once the list has changed length. Times are minutes counted
 * from one fixed morning, so no case depends on the clock.
 */
import {
  extractUpdatedSessions,
  filterViewableSessionsBySession,
  findOngoingOrUpcomingSession,
  loadPreviousViewableSessions,
} from '@/agenda/sessionWindow';
import { MINUTE } from '@/foundation/time/timestamps';

const NINE = Date.UTC(2026, 2, 5, 9);

/**
 * The id is made of both minutes, so the two entries that begin at minute 30 still differ: 30045
 * and 30090.
 */
const listed = (from: number, to: number, indexInFlatList = 0) => ({
  id: 1000 * from + to,
  indexInFlatList,
  absoluteStartTime: NINE + from * MINUTE,
  absoluteEndTime: NINE + to * MINUTE,
});
const day = [listed(0, 60), listed(30, 45), listed(30, 90), listed(120, 150)];
const unscheduled = { ...listed(0, 0), id: 7, absoluteStartTime: null, absoluteEndTime: null };

// At minute 25 the second and third session are both 5 minutes away; the earlier in the list wins,
// because only a smaller distance replaces the best one.
test.each([
  { minute: -1, opensOn: undefined, as: 'nothing has begun' },
  { minute: 10, opensOn: day[0], as: 'it is on' },
  { minute: 25, opensOn: day[1], as: 'what comes in 5 minutes is closer than what began 25 ago' },
  { minute: 50, opensOn: day[2], as: 'the other one that began then is over' },
  { minute: 100, opensOn: day[3], as: 'it comes next' },
  { minute: 151, opensOn: undefined, as: 'all are over' },
])('$minute minutes after nine: $as', ({ minute, opensOn }) => {
  const all = [unscheduled, ...day];
  expect(findOngoingOrUpcomingSession(all, NINE + minute * MINUTE)).toBe(opensOn);
});

const long = Array.from({ length: 25 }, (_, at) => listed(at, at + 1, at));

// Position 23 gives a window that ends at 28, past the 25 entries; slicing later cuts it off at
// the end.
test.each([
  { position: 3, window: [0, 10] },
  { position: 10, window: [5, 15] },
  { position: 23, window: [18, 28] },
])('around the session at $position the window is $window', ({ position, window }) => {
  const { from, to } = filterViewableSessionsBySession(long, long[position]);
  expect([from, to]).toEqual(window);
  expect(loadPreviousViewableSessions({ from, to }).from).toBe(Math.max(0, from - 10));
});

test('a list that has become shorter than its window still shows what is left', () => {
  expect(extractUpdatedSessions(long.slice(0, 4), { from: 12, to: 22 })).toHaveLength(4);
  expect(extractUpdatedSessions(long, { from: 20, to: 30 })).toHaveLength(5);
});
