/*
 * Follows meetings from the server's records to the rows of a schedule, with the clock stopped at
 * one moment. The small builders make records, `transformScheduleResponseData` turns them into a
 * timed list, and later steps add sessions, group by day and mark conflicts. Device, event and UTC
 * are on different dates on purpose, so that a mix-up of zones changes the result.
 */
import { aMeeting } from 'tests/records';
import { transformScheduleResponseData, transformSingleMeeting } from '@/meetings/meetingList';
import { addRegisteredSessionsToTimeline } from '@/meetings/schedule';
import { toScheduleRows } from '@/meetings/scheduleRows';

// The device is in Auckland, 13 hours ahead of UTC and 18 ahead of New York. It is noon there.
const at = (time: string, day = 5) => `2026-03-0${day}T${time}:00Z`;
// 23:00Z on the 4th is noon on the 5th in Auckland. Today began there at 11:00Z on the 4th, which
// is why 10:59 is dropped and 11:01 stays in the first test.
beforeEach(() => jest.useFakeTimers({ now: Date.parse(at('23:00', 4)) }));
afterEach(() => jest.useRealTimers());

/**
 * A scheduled meeting gets its times from its own dates, so the duration of 0 has no effect.
 */
const scheduled = { status: 'SCHEDULED', duration: 0 } as const;
/**
 * Relies on what `aMeeting` fills in: a pending status and a duration of 30 minutes.
 */
const invitation = (id: number, start: string) => aMeeting({ id, times: [start] });
const meeting = (id: number, startDate: string, endDate: string) =>
  aMeeting({ ...scheduled, id, startDate, endDate });
const session = (id: number, startTime: string, endTime: string) => ({
  id,
  title: `Session ${id}`,
  location: 'Hall',
  startTime,
  endTime,
});

test('days are those of the event, and begin with what is to come on the device', () => {
  const meetings = transformScheduleResponseData([
    meeting(1, at('20:00'), at('20:30')),
    meeting(2, at('10:59', 4), at('11:30', 4)), // yesterday in Auckland
    meeting(3, at('11:01', 4), at('11:30', 4)),
    invitation(4, at('19:00')),
  ]);
  // Midnight in New York is 05:00Z. Session 5 begins at 23:00 on the 4th there and session 6 at
  // 0:00 on the 5th, so they fall on different days.
  const sessions = [session(5, at('04:00'), at('04:30')), session(6, at('05:00'), at('06:00'))];
  const days = addRegisteredSessionsToTimeline(meetings, sessions, 'America/New_York');
  expect(days.map(({ title, data }) => [title, ...data.map(({ id }) => id)])).toEqual([
    ['2026::Wed, Mar 4', 3, 5],
    ['2026::Thu, Mar 5', 6, 4, 1],
  ]);
});

test('a time without a zone is in UTC, and an invitation ends after its duration', () => {
  // The start keeps its text and only gains the zone, while the end is worked out from it and has
  // milliseconds.
  const [startDate, endDate] = ['2026-03-05T10:00:00Z', '2026-03-05T10:30:00.000Z'];
  expect(transformSingleMeeting(invitation(1, '2026-03-05T10:00:00'))).toMatchObject({
    startDate,
    endDate,
  });
  expect(transformSingleMeeting(aMeeting({ times: ['soon'] }))).toBeNull();
});

test.each([
  { status: 'CANCELLED', shown: [['7', 'FREE_TIMESLOT']] },
  { status: 'SCHEDULED', shown: [['7', 'SCHEDULED']] },
] as const)('the time of a $status meeting that a push names', ({ status, shown }) => {
  // The id is text here and a number in the call below, and the two must still match.
  const named = aMeeting({ id: '7', status, startDate: at('10:00'), endDate: at('10:30') });
  // Cancelled at the same time, but not the one that was named: it leaves no free time behind.
  const other = aMeeting({ ...named, id: 8, status: 'CANCELLED' });
  // Naming a meeting frees its time only if it is cancelled. A scheduled one is listed once, as it
  // was.
  const list = transformScheduleResponseData([named, other], 7);
  expect(list.map((one) => [one.id, one.status])).toEqual(shown);
});

// The invitation looked at is 52, from 11:00 to 11:30. In the first case 50 comes between it and
// the session in order of start, so a look at the neighbouring row alone would miss the conflict.
// Number 51 overlaps it from 11:10, but invitations don't mark each other. Times that only touch,
// such as an end and a start at 11:00, don't overlap.
test.each<{ what: string; beside: Parameters<typeof session>[]; met?: string; isMarked: boolean }>([
  {
    what: 'inside a long session, with another invitation between them',
    beside: [[1, at('09:00'), at('12:00')]],
    isMarked: true,
  },
  { what: 'inside a meeting', beside: [], met: at('12:00'), isMarked: true },
  { what: 'beside another invitation', beside: [], isMarked: false },
  {
    what: 'right after a session, and right before the next',
    beside: [
      [1, at('10:00'), at('11:00')],
      [2, at('11:30'), at('12:00')],
    ],
    isMarked: false,
  },
])('an invitation $what: marked $isMarked', ({ beside, met, isMarked }) => {
  const meetings = transformScheduleResponseData([
    invitation(50, at('10:00')),
    invitation(51, at('11:10')),
    invitation(52, at('11:00')),
    ...(met ? [meeting(60, at('09:00'), met)] : []),
  ]);
  const sessions = beside.map((one) => session(...one));
  const [day] = addRegisteredSessionsToTimeline(meetings, sessions);
  // Found by its id, as its position depends on what else is on that day.
  const row = toScheduleRows(day).find(({ item }) => item.id === 52);
  expect(row?.isConflicting).toBe(isMarked);
});

test('of rows with the same times only the first says them, and the last ends the line', () => {
  const start = at('10:00');
  const data = transformScheduleResponseData([1, 2, 3].map((id) => invitation(id, start)));
  // Three digits for each row: whether it says its times, whether it has the indicator, and
  // whether it is the last.
  const flags = toScheduleRows({ title: '', data }).map((row) =>
    [row.shouldRenderTimeslot, row.shouldRenderIndicator, row.isLast].map(Number).join(''),
  );
  // The first row has times and indicator, the middle one neither, and the last has the indicator
  // again but no times.
  expect(flags).toEqual(['110', '000', '011']);
});
