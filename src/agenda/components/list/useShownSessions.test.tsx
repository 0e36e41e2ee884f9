/*
 * Runs the shown sessions hook against a real store, with a fixed clock and a mocked request
 * function. The agenda opens three minutes before midnight in the event's time zone, with one
 * session on each of three days, so the ids shown tell which day is selected. The helpers move the
 * clock, choose days and simulate a return to the app; the last test also settles requests by
 * hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { useShownSessions } from '@/agenda/components/list/useShownSessions';
import { searchAgenda } from '@/agenda/services/filter';
import { ajaxRequest } from '@/api/requests';
import { TOGGLE_EVENT_MARKER_ON_CLIENT } from '@/foundation/store/actionTypes';
import { DAY, HOUR, MINUTE } from '@/foundation/time/timestamps';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

const day1 = Date.UTC(2026, 2, 5);
const days = [day1, day1 + DAY, day1 + 2 * DAY];
/**
 * In early March New York is five hours behind UTC, so 6 March 05:00 UTC is the midnight that ends
 * 5 March there.
 */
const midnight = day1 + DAY + 5 * HOUR; // in New York

/** The agenda as it is opened shortly before midnight. */
function openLate() {
  // The clock starts at 23:57 on the first day. The two functions left real let promises and async
  // act calls settle without advancing fake timers.
  jest.useFakeTimers({ now: midnight - 3 * MINUTE, doNotFake: ['setImmediate', 'nextTick'] });
  // Ids 1, 2 and 3 fall on the first, second and third day, each from minute 540 to 600, which is
  // 9:00 to 10:00.
  const sessions = days.map((startDate, at) =>
    aSession({ id: at + 1, startDate, endDate: startDate, startMinute: 540, endMinute: 600 }),
  );
  const store = storeWith({
    eventData: {
      event: { id: 77, name: 'Longwave', timezone: 'America/New_York' },
      currentEventId: 77,
    },
    agenda: {
      agendaSessions: { sessions },
      agendaSettings: { locations: [], filters: [], startDate: days[0], endDate: days[2] },
    },
  });
  const { result } = renderHook(useShownSessions, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const heart = { eventId: 77, markerType: 'addToCal', entity: 'sessions', entityId: 1 };
  return {
    store,
    opening: () => result.current.opening,
    shown: () => result.current.sessions.map(({ id }) => id),
    choose: (index: number) => act(() => result.current.chooseDay(index)),
    comeBack: () => act(() => void result.current.comeBack()),
    passMidnight() {
      jest.setSystemTime(midnight + 3 * MINUTE);
      const payload = { ...heart, removeMarker: false };
      // Moving the clock renders nothing by itself; this change to the store makes the selectors
      // run again at 00:03.
      act(() => store.dispatch({ type: TOGGLE_EVENT_MARKER_ON_CLIENT, payload }));
    },
  };
}

afterEach(() => jest.useRealTimers());

test('the day with which the agenda opened stays past midnight, until the person comes back', () => {
  const { shown, passMidnight, comeBack } = openLate();
  expect(shown()).toEqual([1]);
  passMidnight();
  expect(shown()).toEqual([1]);
  comeBack();
  expect(shown()).toEqual([2]);
});

test('somebody who comes back finds the day that they chose', () => {
  const { shown, choose, comeBack } = openLate();
  // Index 0 of the menu stands for all days, so index 3 is the third day.
  choose(3);
  comeBack();
  expect(shown()).toEqual([3]);
  // Index 1 is today, which doesn't count as another day: coming back goes to now, and that is the
  // same day.
  choose(1);
  comeBack();
  expect(shown()).toEqual([1]);
});

test('the last list stays until the answer to the next search is here or missing', async () => {
  const { store, shown, opening, choose } = openLate();
  choose(0);
  // Holds the resolve function of the latest request, so the test decides when its answer comes.
  let end = (_answer: unknown) => {};
  const settle = (answer: unknown) => act(async () => end(answer));
  jest
    .mocked(ajaxRequest)
    .mockImplementation(() => new Promise((resolve) => (end = resolve)) as never);
  const search = (searchTerm: string) =>
    act(async () => void store.dispatch(searchAgenda({ eventId: 77, searchTerm })));
  const sessions = store.getState().agenda.agendaSessions.sessions?.slice(1, 2);
  const found = { status: 200, data: { sessions } };

  const before = opening();
  await search('whale');
  expect([shown(), opening()]).toEqual([[1, 2, 3], before]);
  await settle(found);
  expect(shown()).toEqual([2]);
  expect(opening()).not.toBe(before);

  await search(''); // needs no answer
  await search('bread');
  expect(shown()).toEqual([1, 2, 3]);
  // Resolving with a rejected promise makes the request itself fail, and the list then moves on to
  // the missing answer and is empty.
  await settle(Promise.reject(new Error()));
  expect(shown()).toEqual([]);
  await search('breads');
  expect(shown()).toEqual([]);
  await settle(found);
  expect(shown()).toEqual([2]);
});
