/*
 * Tests how getAgendaDays sorts sessions into the days menu: which days appear, what they are
 * called and which range applies. The helpers build sessions and settings from dates in March
 * 2026, and outline cuts the result down to names and session ids.
 */
import { aSession } from 'tests/records';
import { getAgendaDays } from '@/agenda/agendaDays';
import type { AgendaSettings } from '@/api/records/agenda';

const event = { id: 77, name: 'Longwave', timezone: 'America/Los_Angeles' };
/**
 * Months count from 0, so 2 is March.
 */
const day = (date: number) => Date.UTC(2026, 2, date);
/**
 * The id follows the date unless given: on(3, 4) is session 4 on the 3rd.
 */
const on = (date: number, id = date) =>
  aSession({ id, startDate: day(date), endDate: day(date), startMinute: 540, endMinute: 600 });
const settings = (first: number, last: number, more?: Partial<AgendaSettings>) => ({
  locations: [],
  filters: [],
  startDate: day(first),
  endDate: day(last),
  ...more,
});

const outline = (days: ReturnType<typeof getAgendaDays>) =>
  days.map(({ dateText, sessions }) => [
    dateText,
    ...sessions.map(({ data }) => data.map(({ id }) => id).join()),
  ]);

test('the days that have sessions, after all of them', () => {
  // Session 9 comes out in the last section, for those without a date; the 8th is past the range
  // and appears nowhere.
  const sessions = [on(1), on(3), aSession({ id: 9 }), on(3, 4), on(8)];
  const days = getAgendaDays(event, settings(1, 3), sessions);
  expect(outline(days)).toEqual([
    ['All days', '1', '3,4', '9'],
    ['03.01', '1'],
    ['03.03', '3,4'],
  ]);
  expect(days[1].dateTextfull).toBe('March 1st');
});

test('an agenda of one day has that day alone, and it can be today', () => {
  const days = getAgendaDays(event, settings(5, 5), [on(5)]);
  expect(outline(days)).toEqual([['All days', '5']]);
  expect(days[0].dateTimeStamp).toBe(day(5));
});

test('without dates of its own, the agenda has those that the event’s clock shows', () => {
  // In Los Angeles these are the afternoons of March 1st and 3rd, so the session on the 4th drops
  // out.
  const during = { startTimestamp: day(2), endTimestamp: day(4) - 1 }; // a day earlier in Los Angeles
  const days = getAgendaDays({ ...event, ...during }, { locations: [], filters: [] }, [
    on(1),
    on(4),
  ]);
  expect(outline(days)).toEqual([
    ['All days', '1'],
    ['03.01', '1'],
  ]);
});

test('two days of one name keep their own sessions, and a nameless one has its date', () => {
  // The 3rd has no label here and falls back on its date.
  const mapping = { [`day-${day(1)}`]: 'Workshops', [`day-${day(2)}`]: 'Workshops' };
  const labelled = settings(1, 3, { datesLabelType: 'LABELS', datesLabelMapping: mapping });
  expect(outline(getAgendaDays(event, labelled, [on(1), on(2), on(3)]))).toEqual([
    ['All days', '1', '2', '3'],
    ['Workshops', '1'],
    ['Workshops', '2'],
    ['03.03', '3'],
  ]);
});
