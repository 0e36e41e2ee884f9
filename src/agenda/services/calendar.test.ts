/*
 * Sends a session from the store through getCurrentSession and addEventToCalendar and looks at the
 * entry that reaches the fake calendar. This covers the step from a day and minute on the event's
 * clock to an absolute time, the wording of the entry, and what the person sees when the calendar
 * is blocked or fails.
 */
import { Alert } from 'react-native';
import { toasts } from 'tests/onScreen';
import { addedEntries, answerCalendar } from 'tests/platform/calendar';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { addEventToCalendar } from '@/agenda/services/calendar';
import { getCurrentSession } from '@/agenda/sessionSelectors';
import type { Session } from '@/api/records/agenda';

const HALL = { id: 1, name: 'Hall', sublocations: [{ id: 2, name: 'Room' }] };

/**
 * Returns the newest entry and takes it off the shared list, so that the next call can't mistake
 * it for its own. The result is undefined when nothing was added.
 */
async function add(timezone: string, said: Partial<Session>) {
  const store = storeWith({
    eventData: { event: { id: 12, name: 'Longwave', timezone } },
    agenda: {
      agendaSettings: { locations: [HALL], filters: [] },
      agendaSessions: { sessions: [aSession({ id: 3, ...said })] },
      currentSessionId: 3,
    },
  });
  const session = getCurrentSession(store.getState());
  if (session) store.dispatch(addEventToCalendar(session));
  // The action gives no promise to wait for, so this lets the calendar's answer be handled first.
  await new Promise(setImmediate);
  return addedEntries.pop();
}

/**
 * Days are read as midnight UTC and hours become minutes of the day. A session past midnight needs
 * endDay: from 22 to 2 gives minute 1320 on the first day and 120 on the next.
 */
const on = (day: string, from: number, to: number, endDay = day) => ({
  startDate: Date.parse(day),
  endDate: Date.parse(endDay),
  startMinute: from * 60,
  endMinute: to * 60,
});

// In the October row the hour from 2 to 3 passes twice, so 1 to 4 takes four hours. In March 9:00
// is already two hours ahead of UTC, hence 07:00Z.
test.each([
  // Berlin's clocks go forward at 2 in the night, and back at 3.
  { zone: 'Europe/Berlin', session: on('2026-03-29', 9, 10), start: '2026-03-29T07:00Z', hours: 1 },
  { zone: 'Europe/Berlin', session: on('2026-10-25', 1, 4), start: '2026-10-24T23:00Z', hours: 4 },
  {
    zone: 'Pacific/Auckland',
    session: on('2026-07-01', 9, 10),
    start: '2026-06-30T21:00Z',
    hours: 1,
  },
  {
    zone: 'America/Los_Angeles',
    session: on('2026-07-01', 22, 2, '2026-07-02'),
    start: '2026-07-02T05:00Z',
    hours: 4,
  },
])('a session in $zone is entered at $start', async ({ zone, session, start, hours }) => {
  const entry = await add(zone, session);
  expect(entry?.start).toBe(Date.parse(start));
  expect(entry?.end).toBe(Date.parse(start) + hours * 3_600_000);
});

test('the entry says where, and what about', async () => {
  const said = { ...on('2026-07-01', 9, 10), title: 'Tides', description: 'All of them' };
  const place = { locationId: 1, sublocationId: 2 };
  expect(await add('Europe/Berlin', { ...said, ...place })).toMatchObject({
    title: 'Tides',
    notes: 'All of them',
    location: 'Hall ,Room',
  });
  expect(await add('Europe/Berlin', { ...said, locationId: 1 })).toMatchObject({
    location: 'Hall',
  });
  // Without a time the action returns before it asks the calendar.
  expect(await add('Europe/Berlin', { title: 'Some day' })).toBeUndefined();
});

test('a calendar that is closed to the app says what to do', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // Being blocked is an answer and leads to the alert, while a thrown error leads to the toast.
  // The single toast at the end shows that the first case gives none.
  answerCalendar('blocked');
  await add('Europe/Berlin', on('2026-07-01', 9, 10));
  expect(alert).toHaveBeenCalledTimes(1);
  answerCalendar(new Error('No calendar'));
  await add('Europe/Berlin', on('2026-07-01', 9, 10));
  expect(toasts).toEqual(['Unable to add event to your calendar']);
});
