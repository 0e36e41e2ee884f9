/*
 * These tests drive the polls reducer with hand-made actions and compare the state that comes out;
 * the last one runs the session polls selector on a state built by hand. They cover progress kept
 * by poll, the loading mark, an unchanged state keeping its identity, late answers for another
 * session, and the order of the list.
 */
import type { Poll } from '@/api/records/polls';
import { getSessionPollsSelector } from '@/engagement/selectors';
import { pollsReducer } from '@/engagement/slices/polls';
import type { DecoratedPoll } from '@/engagement/types';
import * as types from '@/foundation/store/actionTypes';
import type { RootState, StoreAction } from '@/foundation/store/types';

/**
 * The least a poll needs: not voted, no questions. A test passes just the fields it is about.
 */
const poll = (id: number, fields: Partial<Poll> = {}): Poll => ({
  id,
  name: '',
  privatePoll: false,
  startMethod: '',
  showResults: false,
  voted: false,
  questions: [],
  ...fields,
});

/**
 * Begins with undefined, so the reducer's own initial state takes the first action.
 */
const after = (...actions: StoreAction[]) =>
  actions.reduce<ReturnType<typeof pollsReducer> | undefined>(pollsReducer, undefined);

/**
 * The cast covers the decorated fields, which the reducer doesn't read.
 */
const open = (id: number): StoreAction => ({
  type: types.SET_CURRENT_POLL,
  payload: poll(id) as DecoratedPoll,
});

test('a poll that was left half answered goes on where it was', () => {
  const votes = [undefined, { questionId: 2, answerId: 5 }];
  // The index and the votes carry no poll id: they go to poll 1 because it is open at that moment.
  // Clearing the event's data must leave them alone.
  const state = after(
    open(1),
    { type: types.SET_CURRENT_POLL_INDEX, payload: 1 },
    { type: types.SET_POLL_VOTES, payload: votes },
    open(2),
    { type: types.CLEAR_EVENT_DATA_ON_CHANGE },
    open(1),
  );
  expect(state?.pollsVotes).toEqual({
    1: { currentIndex: 1, votes },
    2: { currentIndex: 0, votes: [] },
  });
});

test('a poll opens, though the results of another one are still on their way', () => {
  const state = after(open(1), { type: types.GET_POLL_RESULTS_START }, open(2));
  expect(state?.isLoadingResults).toBe(false);
});

test('polls without news leave the state as it is', () => {
  // Builds a new array on each call, so `toBe` below passes only if equal content keeps the old
  // state object.
  const arrive = (): StoreAction => ({ type: types.GET_POLLS_ONLINE, payload: [poll(1)] });
  const state = after(arrive());
  expect(pollsReducer(state, arrive())).toBe(state);
});

test('a session shows its own polls only', () => {
  const arrive = (sessionId: number): StoreAction => ({
    type: types.GET_POLLS_ON_SESSION_ONLINE,
    payload: { sessionId, polls: [poll(sessionId)] },
  });
  const ask = (payload: number): StoreAction => ({
    type: types.GET_POLLS_ON_SESSION_START,
    payload,
  });
  const before = after(ask(1), arrive(1));
  expect(before?.sessionPolls).toHaveLength(1);
  expect(pollsReducer(before, ask(1)).sessionPolls).toHaveLength(1);
  const next = pollsReducer(before, ask(2));
  expect(next.sessionPolls).toEqual([]);
  // Session 2 was asked for last, so the late answer for session 1 is dropped.
  expect(pollsReducer(next, arrive(1)).sessionPolls).toEqual([]);
});

test('polls that can be answered stand first, and change with the time alone', () => {
  jest.useFakeTimers({ now: 1_750_000_000_000 });
  const soon = Date.now() + 1000;
  const sessionPolls = [
    poll(1, { voted: true }),
    poll(2),
    poll(3, { voted: true, showResults: true }),
    poll(4, { startTimestamp: soon }),
  ];
  const state = {
    polls: { sessionPolls },
    eventData: { isCommunityEnabled: true },
    featuresFlags: { featuresFlags: {} },
    community: { isJoined: true },
  } as unknown as RootState;
  const ids = () => getSessionPollsSelector(state).map(({ id }) => id);
  // Poll 2 can be answered, 3 shows results, 1 is voted without results, and 4 starts a second
  // later.
  expect(ids()).toEqual([2, 3, 1, 4]);
  expect(getSessionPollsSelector(state)).toBe(getSessionPollsSelector(state));
  // Only the clock moves; the state is the same object. Poll 4 has now started and joins poll 2 in
  // front.
  jest.setSystemTime(soon);
  expect(ids()).toEqual([2, 4, 3, 1]);
  jest.useRealTimers();
});
