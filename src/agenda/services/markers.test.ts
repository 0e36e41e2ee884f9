/*
 * Checks that hearts and likes show as soon as they are pressed and then settle on what the server
 * has and what was pressed last, in whatever order the answers come. The simple cases mock one
 * answer. The races use slowServer, whose calls stay open until the test answers or fails them, so
 * the state between a press and its answer can be looked at. Unsettled presses are kept in the
 * markers module and outlive a store, so each post and delete must be brought to an end within its
 * test.
 */
import { waitFor } from '@testing-library/react-native';
import { CanceledError } from 'axios';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { getCurrentSession } from '@/agenda/selectors';
import {
  getEventMarkers,
  getTotalEntityMarkers,
  setOrDeleteEventMarkers,
} from '@/agenda/services/markers';
import { getSpeakerLikes } from '@/agenda/speakerSelectors';
import { ajaxRequest } from '@/api/requests';
import { SET_CURRENT_EMAIL } from '@/foundation/store/actionTypes';
import { setToastRef } from '@/foundation/toast';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

const refusal = { 'error-code': 4003, message: 'This session is for speakers only' };
const favourite = { eventId: 12, markerType: 'addToCal', entity: 'sessions', entityId: 3 };

// A 204 resolves and still counts as a failure: the heart goes and the general text shows. A
// refusal with a message shows that message instead.
test.each([
  { answer: { status: 200 }, isFavourite: true, says: [] },
  { answer: { status: 204 }, isFavourite: false, says: ['Ummmm.... just try again'] },
  {
    failure: { response: { status: 400, data: { error: refusal } } },
    isFavourite: false,
    says: [refusal.message],
  },
])('a heart shows at once, and after $answer$failure it is $isFavourite', async (row) => {
  const showMessage = jest.fn();
  setToastRef({ showMessage, show: jest.fn(), close: jest.fn() });
  if (row.failure) jest.mocked(ajaxRequest).mockRejectedValue(row.failure);
  else jest.mocked(ajaxRequest).mockResolvedValue(row.answer as never);
  const store = storeWith({
    eventData: { currentEventId: 12 },
    agenda: { agendaSessions: { sessions: [aSession({ id: 3 })] }, currentSessionId: 3 },
  });
  const isFavourite = () => getCurrentSession(store.getState())?.isAddedToSchedule;

  // Not awaited yet, because the heart must show before the answer is in.
  const saving = store.dispatch(setOrDeleteEventMarkers({ ...favourite, removeMarker: false }));
  expect(isFavourite()).toBe(true);
  await saving;

  expect(isFavourite()).toBe(row.isFavourite);
  expect(showMessage.mock.calls.map(([message]) => message)).toEqual(row.says);
  expect(store.getState().agenda.isAddingToCal).toBe(false);
});

/** A server that knows a heart as soon as it is sent, and answers when the test says so. */
function slowServer() {
  // Session 5 has a heart that no test presses, which tells a full answer from an empty list.
  let hearts = [{ ...favourite, entityId: 5 }];
  const calls: { method: string; answer: () => void; fail: (failure: unknown) => void }[] = [];
  type Sent = { method: string; data?: { data: typeof favourite } };
  jest.mocked(ajaxRequest).mockImplementation((({ method }: Sent) => {
    // A post also takes the old heart of session 3 out before it adds one, so repeating it leaves
    // a single heart.
    if (method !== 'get') hearts = hearts.filter(({ entityId }) => entityId !== 3);
    if (method === 'post') hearts = [favourite, ...hearts];
    // Fixed when the call is made. Later calls put a new array in hearts, so a late answer still
    // tells what was true when it was asked.
    const data = hearts;
    return new Promise((resolve, fail) => {
      calls.push({ method, answer: () => resolve({ status: 200, data }), fail });
    });
  }) as never);
  const store = storeWith({
    eventData: { currentEventId: 12 },
    typed: { author: 'anna@example.com' },
  });
  return {
    store,
    press: (removeMarker: boolean) =>
      store.dispatch(setOrDeleteEventMarkers({ ...favourite, removeMarker })),
    shown: () => store.getState().agenda.eventMarkers.map(({ entityId }) => entityId),
    /** The next call that is made, once it is. */
    async call(method: string) {
      // Taking calls in order and checking the method makes an unexpected call fail right here.
      // Those taken are removed, so isQuiet sees only the ones nobody expected.
      await waitFor(() => expect(calls.length).toBeGreaterThan(0));
      const call = calls.shift();
      expect(call?.method).toBe(method);
      return call as (typeof calls)[number];
    },
    async isQuiet() {
      // A timer runs after the promises that are ready, which gives a follow-up call the time to
      // be made.
      await new Promise((resolve) => setTimeout(resolve));
      return calls.length === 0;
    },
  };
}

test('a heart ends as it was pressed last, however late the answers are', async () => {
  const { press, shown, call, isQuiet } = slowServer();
  press(false);
  const first = await call('post');
  // Three presses while the post is open send nothing yet. Only the last one counts, so no heart
  // shows and a single delete follows.
  press(true);
  press(false);
  press(true);
  expect([shown(), await isQuiet()]).toEqual([[], true]);
  first.answer();
  const second = await call('delete');
  // These two cancel each other out: the wish again equals the delete that is on its way, so no
  // third call is made.
  press(false);
  press(true);
  second.answer();
  expect([await isQuiet(), shown()]).toEqual([true, []]);
});

test('a heart stays, whichever answer to the question for all hearts is late', async () => {
  const { store, press, shown, call } = slowServer();
  // Asked before the press, so this answer knows only session 5.
  store.dispatch(getEventMarkers());
  const before = await call('get');
  press(false);
  const saving = await call('post');
  store.dispatch(getEventMarkers());
  (await call('get')).answer();
  await waitFor(() => expect(shown()).toEqual([3, 5]));
  store.dispatch(getEventMarkers());
  const late = await call('get');
  // The finished save outdates the hearts, and they are asked for anew although an older question
  // is still open. Both older answers then arrive first and must not count.
  saving.answer();
  const anew = await call('get');
  before.answer();
  late.answer();
  // The newest answer was fixed before this press and still has session 3. The open wish is laid
  // over it, which leaves [5].
  press(true);
  anew.answer();
  await waitFor(() => expect(shown()).toEqual([5]));
  (await call('delete')).answer();
});

test('a heart of which only the answer was lost shows again', async () => {
  const { press, shown, call } = slowServer();
  press(false);
  // The fake server took the heart in when it was called, so only the answer is lost. The store
  // takes the heart back and then asks for all of them, which returns it.
  (await call('post')).fail(new Error('Network Error'));
  await waitFor(() => expect(shown()).toEqual([]));
  (await call('get')).answer();
  await waitFor(() => expect(shown()).toEqual([3, 5]));
});

test('a heart that was taken back stays away, when neither press has reached the server', async () => {
  const { press, shown, call } = slowServer();
  press(false);
  const first = await call('post');
  press(true);
  // This failure is passed over because the wish has changed, and the delete goes out. When that
  // fails too, the server is taken to have no heart, which is what was wanted. Undoing the last
  // press would wrongly show one.
  first.fail(new Error('Network Error'));
  (await call('delete')).fail(new Error('Network Error'));
  // Left unanswered, so that the empty list comes from the failed presses alone.
  await call('get');
  expect(shown()).toEqual([]);
});

test('what somebody pressed is neither sent nor shown once another person is in', async () => {
  const { store, press, shown, call, isQuiet } = slowServer();
  press(false);
  const annas = await call('post');
  press(true);
  press(false);
  press(true);
  store.dispatch({ type: SET_CURRENT_EMAIL, payload: 'ben@example.com' });
  store.dispatch(getEventMarkers());
  // A cancelled call ends the sending even though the wish has changed, so Anna's removal doesn't
  // go out once Ben is in.
  annas.fail(new CanceledError());
  (await call('get')).answer();
  await waitFor(() => expect(shown()).toEqual([3, 5])); // the server's word, not Anna's last press
  expect(await isQuiet()).toBe(true);
});

test('a speaker keeps their own likes, and the person’s counts until it is refused', async () => {
  const store = storeWith({ eventData: { currentEventId: 12 } });
  const likes = () => getSpeakerLikes(store.getState(), 3);
  const speaker = { eventId: 12, entity: 'speakers', entityId: 3 };
  // One differs in id and the other in entity, so neither total may end up with speaker 3.
  const others = [
    { ...speaker, entityId: 4 },
    { ...speaker, entity: 'sessions' },
  ];
  // The totals are 10, 11 and 12 in turn, and only the first belongs to speaker 3.
  for (const [at, liked] of [speaker, ...others].entries()) {
    const answer = { status: 200, data: { count: 10 + at } };
    jest.mocked(ajaxRequest).mockResolvedValueOnce(answer as never);
    await store.dispatch(getTotalEntityMarkers(liked));
  }
  expect(likes()).toBe(10);

  // Meant for the like itself: it counts at once, 10 + 1 = 11, and the failure takes it off again.
  jest.mocked(ajaxRequest).mockRejectedValueOnce(new Error('no answer'));
  const like = { ...speaker, markerType: 'like', removeMarker: false };
  const saving = store.dispatch(setOrDeleteEventMarkers(like));
  expect(likes()).toBe(11);
  await saving;
  expect(likes()).toBe(10);
});
