/*
 * Checks which sessions the selectors give for today, for what comes next and for saved seats when
 * the event's zone and UTC disagree about the day. The clock is faked before the store is read,
 * and the results are compared by id.
 */
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import {
  getRegisteredSessions,
  getTodayGeneralSessions,
  getTodayRegisteredSessions,
  getUpcoming,
  isTodayBeforeAgendaSelector,
} from '@/agenda/selectors';
import type { Session } from '@/api/records/agenda';
import { HOUR } from '@/foundation/time/timestamps';

/** The event's clock is behind the device's, so that both show different days. */
const timezone = 'America/New_York';
/**
 * Months count from zero, so these are 5 and 6 March, each at midnight UTC.
 */
const [day1, day2] = [Date.UTC(2026, 2, 5), Date.UTC(2026, 2, 6)];

/**
 * A session of 45 minutes within one day: at(12, day1, 10) runs from minute 600 to 645, which is
 * 10:00 to 10:45 on the event's clock.
 */
const at = (id: number, day: number, hour: number) =>
  aSession({
    id,
    startDate: day,
    endDate: day,
    startMinute: hour * 60,
    endMinute: hour * 60 + 45,
  });
/**
 * The tens of an id tell the day. Session 31 is given no day or time here.
 */
const sessions = [
  at(11, day1, 9),
  at(12, day1, 10),
  at(13, day1, 11),
  at(14, day1, 12),
  at(15, day1, 13),
  at(21, day2, 9),
  aSession({ id: 31 }),
];

afterEach(() => jest.useRealTimers());

// New York is five hours behind UTC.
test.each([
  {
    now: 'the evening before',
    time: day1 - 3 * HOUR,
    ahead: true,
    own: [12, 14],
    all: [11, 12, 13],
  },
  { now: '10:30', time: day1 + 15.5 * HOUR, ahead: false, own: [12, 14], all: [12, 13, 14] },
  { now: '12:45', time: day1 + 17.75 * HOUR, ahead: false, own: [], all: [15] },
  { now: 'late on the last day', time: day2 + 20 * HOUR, ahead: false, own: [], all: [] },
])('what comes next at $now', ({ time, ahead, own, all }) => {
  // At 10:30 session 12 is under way and still listed, while 11 ended at 9:45. At 12:45 session 14
  // has just ended and is gone. The general list stops at three.
  jest.useFakeTimers({ now: time });
  // Session 12 is the person's own through a ticket's registration and 14 through a marker.
  const state = storeWith({
    eventData: { currentEventId: 77, event: { id: 77, name: 'Longwave', timezone } },
    agenda: {
      agendaSessions: { sessions },
      agendaSettings: { locations: [], filters: [], startDate: day1, endDate: day2 },
      eventMarkers: [{ eventId: 77, entity: 'sessions', markerType: 'addToCal', entityId: 14 }],
    },
    tickets: { selectedTicketsIds: [5], ticketsSessionsRegistrations: { 5: [12] } },
  }).getState();
  const ids = (list: Session[]) => list.map(({ id }) => id);
  expect(isTodayBeforeAgendaSelector(state)).toBe(ahead);
  expect(ids(getUpcoming(getTodayRegisteredSessions(state)))).toEqual(own);
  expect(ids(getUpcoming(getTodayGeneralSessions(state)))).toEqual(all);
});

test("saved seats stay until the event's own day is over", () => {
  jest.useFakeTimers({ now: day1 + 26 * HOUR }); // 21:00 there, and the day after on the device
  // The seats are in a session of the day before, one of day1 and one of day2. Session 11 stays
  // although it ended that morning.
  const state = storeWith({
    eventData: { event: { id: 77, name: 'Longwave', timezone } },
    agenda: { agendaSessions: { sessions: [at(1, day1 - 24 * HOUR, 9), ...sessions] } },
    tickets: { selectedTicketsIds: [5], ticketsSessionsRegistrations: { 5: [1, 11, 21] } },
  }).getState();
  expect(getRegisteredSessions(state).map(({ id }) => id)).toEqual([11, 21]);
});
