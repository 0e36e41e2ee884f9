import { meetingSettings as texts } from '@/foundation/texts';
import { HOUR, MINUTE } from '@/foundation/time/timestamps';
import { type EventTimes, findFaults, type Interval } from '@/meetings/settingsRules';

// Two days in Los Angeles, the second of them the day on which the clocks go back.
const event: EventTimes = {
  startTimestamp: Date.parse('2024-11-02T16:00:00Z'), // 9 in the morning
  endTimestamp: Date.parse('2024-11-04T01:00:00Z'), // 5 in the afternoon
  timeZone: 'America/Los_Angeles',
};
const midnight = Date.parse('2024-11-04T08:00:00Z');

const at = (start?: number, end?: number): Interval => ({ start, end });
const from = (start: number, length: number) => at(start, start + length);

const faultsOf = (...intervals: Interval[]) =>
  findFaults(
    { schedulingHours: [{ date: '2024-11-02', intervals }], meetingDuration: 30 * MINUTE },
    event,
  )[0];

test.each<[string, Interval, string | undefined]>([
  ['is new', at(), texts.errorStartTimeUndefined],
  ['has no end', at(event.startTimestamp), texts.errorEndTimeUndefined],
  ['ends before it starts', from(event.startTimestamp, -HOUR), texts.errorEndBeforeStart],
  ['starts with the event, to a minute', from(event.startTimestamp - MINUTE, HOUR), undefined],
  ['starts earlier', from(event.startTimestamp - MINUTE - 1, HOUR), texts.errorStartBeforeEvent],
  ['lasts to the end of the last day', from(midnight - HOUR, HOUR + MINUTE), undefined],
  ['lasts longer', from(midnight - HOUR, HOUR + MINUTE + 1), texts.errorEndAfterEvent],
  ['is shorter than a meeting', from(event.startTimestamp, 0), texts.errorSmallTimeslot],
])('a time that %s', (_, interval, fault) => {
  expect(faultsOf(interval)).toEqual([fault]);
});

test('a short time is named once all times are in order', () => {
  const short = from(event.startTimestamp, MINUTE);
  expect(faultsOf(short, at())).toEqual([undefined, texts.errorStartTimeUndefined]);
  expect(faultsOf(short, from(midnight, HOUR))).toEqual([
    texts.errorSmallTimeslot,
    texts.errorEndAfterEvent,
  ]);
});
