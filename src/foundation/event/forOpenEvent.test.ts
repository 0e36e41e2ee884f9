/*
 * Checks when an answer about the open event may enter the store, and when a failed question is
 * asked again. The test plays the server: server() keeps each call open until the test answers or
 * fails it, and askFor() ties it to a store in which event 77 is open. An answer is an
 * UPDATE_SEARCH_TERM action, so held() shows which answer got in, while state() shows what the
 * answers slice makes of the question. Calls are indexed in the order they were made, and
 * settled() between the steps lets pending promises run.
 */
import { setConnected } from 'tests/platform/network';
import { storeWith } from 'tests/storeWith';
import { getAnswerState, isRefused } from '@/foundation/event/answersSlice';
import { askAgain, forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
import { CLEAN_STORE, CLEAR_EVENT_DATA_ON_CHANGE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

const event = { id: 77, name: 'Longwave' };
const openStore = () => storeWith({ eventData: { event, currentEventId: 77 } });

/** A server that answers when the test says so, one call after the other. */
function server() {
  const calls: { answer: (label: string) => void; fail: (failure: object) => void }[] = [];
  const ask = () =>
    new Promise<StoreAction>((resolve, reject) => {
      // The promise stays pending until one of the two is called, so a hanging call is simply one
      // that the test leaves alone.
      const answer = (term: string) => resolve({ type: 'UPDATE_SEARCH_TERM', payload: term });
      calls.push({ answer, fail: (failure) => reject(Object.assign(new Error(), failure)) });
    });
  return { calls, ask };
}

/**
 * setImmediate fires after the queued microtasks have drained, so a whole chain of awaits has run
 * by then.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));
// The connection is shared by the tests; this restores it even when the offline test fails
// halfway.
afterEach(() => setConnected(true));

function askFor(about?: string) {
  const store = openStore();
  const { calls, ask } = server();
  const question = { name: 'people', eventId: 77, ask } as const;
  // The first question goes out here already, so online calls[0] belongs to it and not to a later
  // ask().
  store.dispatch(forOpenEvent({ ...question, about }));
  return {
    store,
    calls,
    ask: (text?: string) => store.dispatch(forOpenEvent({ ...question, about: text })),
    held: () => store.getState().inbox.searchTerm,
    state: () => getAnswerState(store.getState(), 'people'),
  };
}

test('an answer counts for the question that was asked last, and never after a newer one', async () => {
  const { calls, ask, held, state } = askFor('whale');
  ask('bread');
  ask('bread');
  await settled();
  // 'bread' has been asked since, so the answer about 'whale' is dropped and the question still
  // counts as coming.
  calls[0].answer('whale');
  await settled();
  expect([held(), state()]).toEqual(['', 'coming']);
  calls[2].answer('new bread');
  await settled();
  // Call 1 asked the same as call 2, only earlier; coming late, it must not overwrite the newer
  // answer.
  calls[1].answer('old bread');
  await settled();
  expect([held(), state()]).toEqual(['new bread', 'here']);
});

test('an answer that was on its way during a save is asked for anew', async () => {
  const { store, calls, held, state } = askFor();
  await settled();
  store.dispatch(outdate('people'));
  await settled();
  calls[0].answer('before the save');
  await settled();
  expect([held(), state()]).toEqual(['', 'coming']);
  calls[1].answer('after it');
  await settled();
  store.dispatch(outdate('people')); // nothing is on its way
  await settled();
  // Two calls in all: the second outdate() sent none and left the answer in place.
  expect([calls.length, held(), state()]).toEqual([2, 'after it', 'here']);
});

test.each([
  { left: 'the event', leave: { type: CLEAR_EVENT_DATA_ON_CHANGE } as const },
  { left: 'the login', leave: { type: CLEAN_STORE } as const },
])('an answer that comes after $left was left counts for nothing', async ({ leave }) => {
  const { store, calls, held, ask } = askFor();
  await settled();
  store.dispatch(leave);
  // With event 77 open again, the id alone can't tell the late answer from a valid one.
  store.dispatch({ type: 'UPDATE_EVENT_ON_REFRESH', payload: { event } }); // the same one again
  ask(); // the next person does
  calls[0].answer('late');
  await settled();
  expect(held()).toBe('');
});

// A failure without a status, or with 503, may pass and is asked again. 400 and 404 are refusals,
// so askAgain() leaves them at one call.
test.each([
  { failure: { message: 'Network Error' }, calls: 2 },
  { failure: { response: { status: 503 } }, calls: 2 },
  { failure: { response: { status: 400 } }, calls: 1 },
  { failure: { response: { status: 404 } }, calls: 1 },
])('after $failure it is asked $calls times', async (row) => {
  const { store, calls, state } = askFor();
  await settled();
  store.dispatch(askAgain()); // it is still on its way
  await settled();
  expect(calls).toHaveLength(1);
  calls[0].fail(row.failure);
  await settled();
  expect(state()).toBe('missing');
  expect(isRefused(store.getState(), 'people')).toBe(row.calls === 1);
  store.dispatch(askAgain());
  await settled();
  expect(calls).toHaveLength(row.calls);
});

test('offline nothing is sent, and on a new line what broke with the last one is asked again', async () => {
  setConnected(false);
  const { store, calls, state, held } = askFor();
  await settled();
  // Offline the question is missing at once and not left as coming, so a screen needn't wait for a
  // call that was never sent.
  expect([calls.length, state()]).toEqual([0, 'missing']);
  setConnected(true);
  store.dispatch(askAgain({ isNewLine: true }));
  await settled();
  // Call 0 is still open, yet the new line brings call 1; a plain askAgain() would have waited for
  // call 0.
  store.dispatch(askAgain({ isNewLine: true })); // the first call hangs
  await settled();
  calls[1].answer('here');
  await settled();
  expect([calls.length, state(), held()]).toEqual([2, 'here', 'here']);
  store.dispatch(askAgain({ isNewLine: true }));
  await settled();
  expect(calls).toHaveLength(2);
});

test('a failure is told once, also when the call hung until a new line had come', async () => {
  const store = openStore();
  const { calls, ask } = server();
  const failed = 'GET_EVENT_TABS_OFFLINE';
  const dispatch = jest.spyOn(store, 'dispatch');
  // Thunks pass through dispatch too, but a function has no `type` and isn't counted.
  const timesTold = () => dispatch.mock.calls.filter(([action]) => action.type === failed).length;
  store.dispatch(forOpenEvent({ name: 'chats', eventId: 77, ask, failed }));
  await settled();
  store.dispatch(askAgain({ isNewLine: true }));
  await settled();
  // Call 0 breaks after call 1 has gone out. The failure has been told once by the next check, and
  // when call 1 fails as well the count stays at 1 while the calls grow to 3.
  calls[0].fail({ message: 'Network Error' });
  await settled();
  store.dispatch(askAgain()); // the second call is still on its way
  await settled();
  expect([calls.length, timesTold()]).toEqual([2, 1]);
  calls[1].fail({ message: 'Network Error' });
  await settled();
  store.dispatch(askAgain());
  await settled();
  expect([calls.length, timesTold()]).toEqual([3, 1]);
});

test('a new line is tried as often as the first, however long the last refused', async () => {
  const { store, calls } = askFor();
  // Refuses the newest call and asks again, `count` times, and returns how many calls that added.
  // Once no new call comes, at(-1) is one that was already rejected, and failing it again does
  // nothing.
  async function refuseTimes(count: number) {
    const before = calls.length;
    for (let turn = 0; turn < count; turn += 1) {
      await settled();
      calls.at(-1)?.fail({ response: { status: 503 } });
      await settled();
      store.dispatch(askAgain());
    }
    return calls.length - before;
  }
  await settled();
  // One call is out before the loop, so six more make seven tries; the other five rounds send
  // nothing.
  expect(await refuseTimes(11)).toBe(6);
  store.dispatch(askAgain({ isNewLine: true }));
  // Had the old tries still counted, fewer than three calls would be added here.
  expect(await refuseTimes(3)).toBe(3);
});
