/*
 * Checks filtering and searching with the request mocked: what is sent, which answer shows when
 * two are on their way, and what is left after a failure or without a connection. Results are read
 * through getAnswer, where undefined means that the present question has no answer, while an empty
 * list is an answer without matches. Tests that cut the connection restore it before they end.
 */
import { setConnected } from 'tests/platform/network';
import { storeWith } from 'tests/storeWith';
import { filterAgenda, removeFilter, searchAgenda } from '@/agenda/services/filter';
import { getAnswer } from '@/agenda/sessionSelectors';
import { ajaxRequest } from '@/api/requests';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { askAgain } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

/**
 * The sessions carry nothing but an id, and the cast lets this stand in for a full response.
 */
const answer = (...ids: number[]) =>
  ({ status: 200, data: { sessions: ids.map((id) => ({ id })) } }) as never;

const openEvent = () => storeWith({ eventData: { event: { id: 7, name: 'Longwave' } } });
const tag = { id: 5, name: 'Maps' };

// The whole day, 0 to 1439, counts as no choice and sends no times. From 0 to 600 both ends are
// sent, so a start of 0 must not be dropped as falsy. Tags go out as ids, and an empty list of
// locations is left out.
test.each([
  { filter: {}, sends: {} },
  { filter: { time: [0, 1439] as [number, number] }, sends: {} },
  { filter: { time: [0, 600] as [number, number] }, sends: { startTime: 0, endTime: 600 } },
  { filter: { filters: [tag], locations: [] }, sends: { filters: [5] } },
])('the filter $filter asks for $sends', async ({ filter, sends }) => {
  jest.mocked(ajaxRequest).mockResolvedValue(answer(1));
  await openEvent().dispatch(filterAgenda({ eventId: 7, ...filter }));
  const [call] = jest.mocked(ajaxRequest).mock.lastCall ?? [];
  expect(call?.url).toBe('/api/v2/agenda/events/7/userSessions');
  // The round trip drops keys that are undefined and leaves what a JSON body would hold.
  const sent = JSON.parse(JSON.stringify(call?.data));
  expect(sent).toEqual({ ...sends, shouldMatchAllFilters: false });
});

test('a slow answer never takes the place of a newer search’s, and ending it needs no answer', async () => {
  const store = openEvent();
  // Loads an empty whole list, so that there is something to return to when the search ends.
  store.dispatch({
    type: types.GET_AGENDA_SESSIONS_ONLINE,
    payload: { agendaSessions: { sessions: [] } },
  });
  store.dispatch({ type: types.TOGGLE_AGENDA_SEARCH });
  // Holds the resolvers in the order of the calls, which lets the test answer them in reverse.
  const answers: ((value: never) => void)[] = [];
  jest
    .mocked(ajaxRequest)
    .mockImplementation(
      () => new Promise((resolve) => void answers.push(resolve as never)) as never,
    );
  // The searches aren't awaited, since they can't end before their answers. The tick lets each one
  // reach the mock before the next begins.
  for (const searchTerm of ['j', 'jan']) {
    store.dispatch(searchAgenda({ eventId: 7, searchTerm }));
    await new Promise(process.nextTick);
  }
  // The search for "jan" is answered first. The three sessions for "j" come later and must change
  // nothing.
  answers[1](answer(2));
  await new Promise(setImmediate);
  answers[0](answer(1, 2, 3));
  await new Promise(setImmediate);
  const listed = () => getAnswer(store.getState())?.map(({ id }) => id);
  expect(listed()).toEqual([2]);
  expect(store.getState().agenda.isFiltering).toBe(false);

  // Closing the search brings back the whole list, which is empty here, without another call.
  store.dispatch({ type: types.TOGGLE_AGENDA_SEARCH });
  expect(listed()).toEqual([]);
});

test.each([
  {
    as: 'a server that fails',
    fail: () => jest.mocked(ajaxRequest).mockRejectedValue(new Error()),
  },
  { as: 'a lost connection', fail: () => setConnected(false) },
])('after $as, the last list is no answer to the next search', async ({ fail }) => {
  const store = openEvent();
  const search = (searchTerm: string) => store.dispatch(searchAgenda({ eventId: 7, searchTerm }));
  const listed = () => getAnswer(store.getState())?.map(({ id }) => id);
  jest.mocked(ajaxRequest).mockResolvedValue(answer(1, 2));
  await search('whale');
  expect(listed()).toEqual([1, 2]);
  fail();
  // The same term fails, so its earlier list still fits the question. "bread" is a different
  // question, for which that list must not stand.
  await search('whale');
  expect(listed()).toEqual([1, 2]);
  await search('bread');
  expect([listed(), getAnswerState(store.getState(), 'filteredSessions')]).toEqual([
    undefined,
    'missing',
  ]);

  setConnected(true);
  jest.mocked(ajaxRequest).mockResolvedValue(answer(3));
  // Repeats the open question, "bread", without a new search.
  store.dispatch(askAgain());
  await new Promise(setImmediate);
  expect(listed()).toEqual([3]);
});

test('without a connection the filter stays as the list is, until nothing is left of it', async () => {
  jest.mocked(ajaxRequest).mockResolvedValue(answer(1));
  const store = openEvent();
  const filters = [tag, { id: 6, name: 'Trains' }];
  await store.dispatch(filterAgenda({ eventId: 7, filters }));
  const left = () => store.getState().agendaFilter.currentFilter.filters.map(({ id }) => id);
  const remove = async (id: number) => {
    store.dispatch(removeFilter({ type: 'filters', id, name: '' }));
    await new Promise(setImmediate);
    return left();
  };
  // Taking tag 5 away leaves tag 6, which needs a new list from the server, so offline nothing
  // changes. Once 6 is the only tag, removing it leaves an empty filter, and that is applied even
  // offline.
  setConnected(false);
  expect(await remove(5)).toEqual([5, 6]);
  setConnected(true);
  expect(await remove(5)).toEqual([6]);
  setConnected(false);
  expect(await remove(6)).toEqual([]);
  setConnected(true);
});
