/*
 * Checks the arithmetic between instants, day stamps and the clocks of zones. Expected instants
 * are written out in UTC, so they don't depend on the zone of the machine. Most care goes to the
 * days on which clocks change, where a fixed offset for the whole day would give wrong results.
 */
import {
  getDiffInMinutes,
  getEventTimeZoneAbbreviation,
  getTimeZoneDate,
  isOffsetSameDay,
  isSameUtcOffset,
  utcStart,
} from '@/foundation/time/zoneTimes';

const at = (text: string) => Date.parse(text);

// Three rows show the rules of getInstant. 02:30 on 10 March doesn't exist in New York, so it
// counts on at the earlier offset to 07:30 UTC, when clocks there show 03:30. 01:30 on 3 November
// comes twice, and the first is meant. In Sydney, minutes 119 and 180 are one real minute apart,
// since the clock jumps from 02:00 to 03:00.
describe('the instant of a time on a zone’s clock', () => {
  test.each([
    { day: '2024-01-05', minutes: 570, zone: 'America/New_York', is: '2024-01-05T14:30Z' },
    { day: '2024-01-05', minutes: 1500, zone: 'Asia/Kolkata', is: '2024-01-05T19:30Z' },
    { day: '2024-01-05', minutes: 570, zone: undefined, is: '2024-01-05T09:30Z' },
    { day: '2024-01-05', minutes: 0, zone: 'GMT+3', is: '2024-01-04T21:00Z' },
    // New York turns its clocks on 10 March and 3 November, at two in the morning.
    { day: '2024-03-10', minutes: 60, zone: 'America/New_York', is: '2024-03-10T06:00Z' },
    { day: '2024-03-10', minutes: 150, zone: 'America/New_York', is: '2024-03-10T07:30Z' },
    { day: '2024-03-10', minutes: 540, zone: 'America/New_York', is: '2024-03-10T13:00Z' },
    { day: '2024-11-03', minutes: 90, zone: 'America/New_York', is: '2024-11-03T05:30Z' },
    { day: '2024-11-03', minutes: 540, zone: 'America/New_York', is: '2024-11-03T14:00Z' },
    // Sydney is on the other side of the day, and changes by an hour too; Lord Howe by half of one.
    { day: '2024-10-06', minutes: 119, zone: 'Australia/Sydney', is: '2024-10-05T15:59Z' },
    { day: '2024-10-06', minutes: 180, zone: 'Australia/Sydney', is: '2024-10-05T16:00Z' },
    { day: '2024-04-07', minutes: 540, zone: 'Australia/Lord_Howe', is: '2024-04-06T22:30Z' },
  ])('$day at minute $minutes in $zone', ({ day, minutes, zone, is }) => {
    expect(getTimeZoneDate(at(day), minutes, zone)).toBe(at(is));
  });
});

test('utcStart gives the date that the zone’s calendar shows', () => {
  // 02:00 UTC is still 21:00 on the day before in New York.
  expect(utcStart(at('2024-01-05T02:00Z'), 'America/New_York')).toBe(at('2024-01-04'));
  expect(utcStart(at('2024-01-05T02:00Z'))).toBe(at('2024-01-05'));
});

// Letters count only from -10 to -3 hours. St. John's has them in January at -3.5, but not in July
// at -2.5. São Paulo lies within the range, yet its zone text is not made of letters alone.
test.each([
  { when: '2024-01-05', zone: 'America/New_York', shows: 'EST' },
  { when: '2024-07-05', zone: 'US/Pacific', shows: 'PDT' },
  { when: '2024-01-05', zone: 'America/Halifax', shows: 'AST' },
  { when: '2024-01-05', zone: 'America/St_Johns', shows: 'NST' },
  { when: '2024-07-05', zone: 'America/St_Johns', shows: 'GMT -2.5' },
  { when: '2024-07-05', zone: 'Pacific/Honolulu', shows: 'HST' },
  { when: '2024-01-05', zone: 'America/Sao_Paulo', shows: 'GMT -3' },
  { when: '2024-07-05', zone: 'Europe/Berlin', shows: 'GMT +2' },
  { when: '2024-07-05', zone: 'Asia/Kolkata', shows: 'GMT +5.5' },
  { when: '2024-01-05', zone: 'Europe/London', shows: 'GMT +0' },
  { when: '2024-01-05', zone: 'GMT-5', shows: 'GMT -5' },
])('the label of $zone on $when is $shows', ({ when, zone, shows }) => {
  expect(getEventTimeZoneAbbreviation(at(when), zone)).toBe(shows);
});

// London is an hour ahead of UTC in July, while Abidjan stays on it, so the answer needs an
// instant.
test('two zones can share their offset in winter only', () => {
  const areSame = (when: string) => isSameUtcOffset('Europe/London', 'Africa/Abidjan', at(when));
  expect([areSame('2024-01-05'), areSame('2024-07-05')]).toEqual([true, false]);
});

test('isOffsetSameDay reads each instant in its own zone', () => {
  const instant = at('2024-01-05T02:00Z');
  const inNewYork = { instant, zone: 'America/New_York' };
  expect(isOffsetSameDay({ instant, zone: 'Asia/Tokyo' }, inNewYork)).toBe(false);
  // A whole day apart, yet both calendars show 4 January: the dates are compared, not the
  // distance.
  expect(isOffsetSameDay({ instant: instant - 36e5 * 24, zone: 'UTC' }, inNewYork)).toBe(true);
});

test('getDiffInMinutes counts past midnight', () => {
  expect(getDiffInMinutes(at('2024-01-05'), at('2024-01-06'), 1380, 60)).toBe(120);
});
