/*
 * Checks what the selectors add to a raw session: its times in the event's and the device's zone,
 * whether it is in the schedule, and why a seat is refused. The tests fill a store with storeWith
 * and read it through getCurrentSession or decorateSessionsSelector. Some compare records by
 * identity, because a session of which nothing has changed must come back as the same object.
 */
import { aSession, aTicket } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { decorateSessionsSelector, getCurrentSession } from '@/agenda/sessionSelectors';
import type { Session } from '@/api/records/agenda';
import type { Event } from '@/api/records/events';
import * as types from '@/foundation/store/actionTypes';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';

// Mocked so that the results don't depend on the zone of the machine that runs the tests.
jest.mock('@/foundation/time/deviceTimeZone', () => ({ getDeviceTimeZone: jest.fn() }));

/**
 * A bare date is read as midnight UTC in any zone; '2026-03-28T08:30Z' gives that very instant.
 */
const day = (date: string) => Date.parse(date);
/**
 * Minutes count from midnight on the event's clock: 570 is 9 * 60 + 30, half past nine. The end
 * has its own date, so that a session can run past midnight.
 */
const scheduled = (date: string, startMinute: number, endMinute: number, endDate = date) =>
  aSession({ id: 3, startDate: day(date), endDate: day(endDate), startMinute, endMinute });

/**
 * The session handed in needs the id 3, which the store names as current; with another id
 * getCurrentSession finds nothing.
 */
function decorated(session: Session, event: Partial<Event>, deviceZone = 'Europe/Berlin') {
  jest.mocked(getDeviceTimeZone).mockReturnValue(deviceZone);
  const { getState } = storeWith({
    eventData: { event: { id: 77, name: 'Longwave', ...event }, currentEventId: 77 },
    agenda: { agendaSessions: { sessions: [session] }, currentSessionId: 3 },
  });
  return getCurrentSession(getState());
}

// Berlin's clocks go forward on 29 March 2026, at two in the morning.
test.each([
  { date: '2026-03-28', at: '2026-03-28T08:30Z', zone: 'GMT +1' },
  { date: '2026-03-29', at: '2026-03-29T07:30Z', zone: 'GMT +2' },
])('half past nine in Berlin on $date is $at, $zone', ({ date, at, zone }) => {
  // Berlin is one hour ahead of UTC on the 28th, so 9:30 is 8:30Z, and two hours ahead on the
  // 29th, so it is 7:30Z. Adding 570 minutes to local midnight would give 10:30 on the 29th,
  // because the clocks skip an hour.
  const session = decorated(scheduled(date, 570, 600), { timezone: 'Europe/Berlin' });
  expect(session?.absoluteStartTime).toBe(day(at));
  // The device is in Berlin like the event, so there is no local time to add.
  expect(session?.sessionTimeObject).toMatchObject({
    eventTime: { startTime: '9:30 AM' },
    localTime: false,
    sessionDuration: '30 min',
    eventTimeZoneAbbreviation: zone,
  });
});

test('somebody far away also reads their own time, unless the event is in person', () => {
  // From 23:00 on 5 March, as 1380 is 23 * 60, to 1:00 on 6 March.
  const session = scheduled('2026-03-05', 1380, 60, '2026-03-06');
  const event = { timezone: 'America/New_York' };
  // The device is in Berlin, six hours ahead of New York on this date: 23:00 on 5 March is 5:00 on
  // 6 March there.
  const far = decorated(session, event)?.sessionTimeObject;
  expect(far?.eventTime).toMatchObject({ startDay: 'Mar 5', endDay: 'Mar 6', showEndDate: true });
  expect(far?.localTime).toMatchObject({
    startDay: 'Mar 6',
    startTime: '5 AM',
    showStartDate: true,
  });
  const inPerson = decorated(session, { ...event, attendanceType: 'IN_PERSON' });
  expect(inPerson?.sessionTimeObject.localTime).toBe(false);
});

test('a heart makes one session a new record, and leaves the others as they are', () => {
  jest.mocked(getDeviceTimeZone).mockReturnValue('UTC');
  // These raw records must stay the same objects for both reads, since the decorator remembers its
  // work by them in a WeakMap.
  const sessions = [1, 2, 3].map((id) => aSession({ id }));
  const store = storeWith({ eventData: { currentEventId: 77 } });
  const read = () => decorateSessionsSelector(store.getState(), { sessions });
  const before = read();
  const marker = { eventId: 77, markerType: 'addToCal', entity: 'sessions', entityId: 2 };
  store.dispatch({
    type: types.TOGGLE_EVENT_MARKER_ON_CLIENT,
    payload: { ...marker, removeMarker: false },
  });
  const after = read();
  // Compared by identity: only the session in the middle, with id 2, may be a new object.
  expect(after.map((session, at) => session === before[at])).toEqual([true, false, true]);
  expect(after[1]).toEqual({ ...before[1], isAddedToSchedule: true });
});

test('a refresh that brings nothing new leaves each session the record that it was', () => {
  jest.mocked(getDeviceTimeZone).mockReturnValue('UTC');
  // A function, so that each call gives equal content in a new object, as a refresh does.
  const event = () => ({ id: 77, name: 'Longwave', timezone: 'Europe/Berlin' });
  const agendaSettings = () => ({
    locations: [{ id: 1, name: 'Hall', sublocations: [] }],
    filters: [],
  });
  const sessions = [scheduled('2026-03-05', 570, 600)];
  const store = storeWith({
    eventData: { event: event() },
    agenda: { agendaSettings: agendaSettings() },
  });
  const read = () => decorateSessionsSelector(store.getState(), { sessions })[0];
  const before = read();
  store.dispatch({ type: types.UPDATE_EVENT_ON_REFRESH, payload: { event: event() } });
  const payload = { agendaSettings: agendaSettings() };
  store.dispatch({ type: types.GET_AGENDA_SETTINGS_ONLINE, payload });
  // getAgendaEvent keeps its former result while its fields are equal. If the event or the
  // settings counted as new, getDecorator would start with an empty WeakMap and build another
  // record.
  expect(read()).toBe(before);
});

/**
 * sessions holds the ids that the ticket is good for, overlappingSessions those that clash. A max
 * of 0 leaves no seat to take.
 */
const rule = (sessions: number[], overlappingSessions: number[] = [], max?: number) => ({
  ticketRule: { limited: true, max },
  sessions,
  overlappingSessions,
});

/**
 * says is the expected disableType: a reason, an empty string when a seat can be had, or false
 * when registration is off.
 */
type Case = {
  as: string;
  rules: Record<number, ReturnType<typeof rule>>;
  seats?: Record<number, number[]>;
  registrationFull?: boolean;
  isOn?: boolean;
  says: string | false;
};

test.each<Case>([
  { as: 'without seats to save', isOn: false, rules: {}, says: false },
  { as: 'without a selected ticket', rules: {}, says: 'maxLimitReached' },
  { as: 'with a free ticket', rules: { 1: rule([3]) }, says: '' },
  { as: 'where one of two tickets clashes', rules: { 1: rule([3], [3]), 2: rule([3]) }, says: '' },
  { as: 'where all clash', rules: { 1: rule([3], [3]) }, says: 'overlapping' },
  { as: 'at the most seats', rules: { 1: rule([3, 4], [], 0) }, says: 'maxLimitReached' },
  { as: 'when full', rules: { 1: rule([3]) }, registrationFull: true, says: 'registrationFull' },
  {
    as: 'with a seat in a full one',
    rules: { 1: rule([3]) },
    seats: { 1: [3] },
    registrationFull: true,
    says: '',
  },
])('a seat $as is refused for "$says"', ({ rules, seats, registrationFull, isOn, says }) => {
  // Object keys are strings, so they are turned back into numbers. The ids serve both as the
  // tickets and as the selected ones, so empty rules mean that no ticket is selected.
  const ids = Object.keys(rules).map(Number);
  const session = aSession({ id: 3, registrationFull });
  const { getState } = storeWith({
    agenda: {
      agendaSessions: { sessions: [session] },
      currentSessionId: 3,
      isRegistrationEnabled: isOn ?? true,
    },
    tickets: {
      tickets: ids.map((id) => aTicket({ id })),
      selectedTicketsIds: ids,
      ticketsSessionsRegistrations: seats ?? {},
      ticketsRegistrableSessionsRules: rules,
    },
  });
  expect(getCurrentSession(getState())?.disableType).toBe(says);
});
