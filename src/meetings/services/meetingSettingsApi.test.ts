/*
 * Sends one set of settings through parsing, into the edited form and back, and checks the
 * instants in between and the final texts.
 */
import { MeetingSettings } from '@/api/records/meetings';
import * as v from '@/api/valibot';
import { transformFormData, transformResponseData } from '@/meetings/services/meetingSettingsApi';

test('hours that pass midnight in UTC end on the next day, and travel back as they came', () => {
  const sent = {
    timezoneId: 'America/Los_Angeles',
    bufferTime: 5,
    leadTime: 60,
    meetingDuration: 900_000,
    schedulingHours: [
      { date: '2025-03-04', intervals: [{ start: '17:00', end: '01:00' }] },
      { date: '2025-03-05', intervals: [{ start: '09:00', end: '17:00' }] },
    ],
  };
  // The id and version are extras that the result below must not contain.
  const edited = transformResponseData(v.parse(MeetingSettings, { ...sent, id: 7, version: 2 }));
  expect(edited.schedulingHours[0].intervals).toEqual([
    { start: Date.UTC(2025, 2, 4, 17), end: Date.UTC(2025, 2, 5, 1) },
  ]);
  // Both transforms spread the other fields through unchanged, so it is the parse that has to drop
  // the extras and turn the absent maxMeetingsPerDay into null.
  expect(transformFormData(edited)).toEqual({ ...sent, maxMeetingsPerDay: null });
});
