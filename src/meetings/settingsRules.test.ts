/*
 * Pins down which fault `findFaults` names for an interval, in what order it checks, and when
 * times that were sent before are let through. The helpers build settings with a single day, so a
 * result holds one inner array with an entry for each interval, undefined where nothing is wrong.
 */
import { meetingSettings as texts } from '@/foundation/texts';
import { HOUR, MINUTE } from '@/foundation/time/timestamps';
import { findFaults, type Interval } from '@/meetings/settingsRules';

const eventStart = Date.parse('2024-11-02T16:00:00Z');

/**
 * Leaves one or both ends open, as in a time that is still being filled in. `from` gives both, and
 * a negative length puts the end before the start.
 */
const at = (start?: number, end?: number): Interval => ({ start, end });
const from = (start: number, length: number) => ({ start, end: start + length });

const withHours = <Hours>(intervals: Hours[], meetingDuration = 30 * MINUTE) => ({
  schedulingHours: [{ date: '2024-11-02', intervals }],
  meetingDuration,
});

/**
 * Nothing counts as sent here, so each interval is checked in full. `[0]` takes the only day.
 */
const faultsOf = (...intervals: Interval[]) =>
  findFaults(withHours(intervals), withHours([]), eventStart)[0];

// The rows follow the order of the checks. A start exactly one minute before the event passes, and
// one millisecond more fails. The last row ends when it starts, which is in order, but 0 is less
// than the 30 minutes of a meeting.
test.each<[string, Interval, string | undefined]>([
  ['is new', at(), texts.errorStartTimeUndefined],
  ['has no end', at(eventStart), texts.errorEndTimeUndefined],
  ['ends before it starts', from(eventStart, -HOUR), texts.errorEndBeforeStart],
  ['starts with the event, to a minute', from(eventStart - MINUTE, HOUR), undefined],
  ['starts earlier', from(eventStart - MINUTE - 1, HOUR), texts.errorStartBeforeEvent],
  ['is shorter than a meeting', from(eventStart, 0), texts.errorSmallTimeslot],
])('a time that %s', (_, interval, fault) => {
  expect(faultsOf(interval)).toEqual([fault]);
});

test('a short time is named once all times are in order', () => {
  const short = from(eventStart, MINUTE);
  // The one-minute time gets no fault as long as its neighbour has no start.
  expect(faultsOf(short, at())).toEqual([undefined, texts.errorStartTimeUndefined]);
  expect(faultsOf(short)).toEqual([texts.errorSmallTimeslot]);
});

test('times that the server sent are refused only for meetings that have become longer', () => {
  const early = from(eventStart - 24 * HOUR, HOUR);
  const short = from(eventStart, MINUTE);
  const sent = withHours([early, short]);
  expect(findFaults(sent, sent, eventStart)).toEqual([[undefined, undefined]]);
  // The early hour was long enough for 30 minutes and isn't for two hours, so it is named. The
  // single minute was too short already when it was sent, and stays without a fault.
  const longer = withHours([early, short], 2 * HOUR);
  expect(findFaults(longer, sent, eventStart)).toEqual([[texts.errorSmallTimeslot, undefined]]);
});
