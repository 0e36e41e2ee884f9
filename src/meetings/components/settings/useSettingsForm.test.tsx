/*
 * Checks that settings survive the way from the server's form through the hook and back when only
 * the duration is changed. Both cases describe hours of the same event, but date them differently,
 * and each must get its own dates back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import type { MeetingSettings } from '@/api/records/meetings';
import { useSettingsForm } from '@/meetings/components/settings/useSettingsForm';
import { transformFormData, transformResponseData } from '@/meetings/services/meetingSettingsApi';

// From 9 in the morning of the 4th to 5 in the afternoon of the 5th.
const event = {
  id: 78,
  name: 'Summit',
  timezone: 'Pacific/Auckland',
  startTimestamp: Date.parse('2025-03-03T20:00Z'),
  endTimestamp: Date.parse('2025-03-05T04:00Z'),
};

/**
 * Read as UTC, 20:00 to 04:00 crosses midnight; in Auckland, 13 hours ahead in March, it is 9:00
 * to 17:00 on a single day.
 */
const withDates = (...dates: string[]): MeetingSettings => ({
  timezoneId: 'Pacific/Auckland',
  bufferTime: 0,
  leadTime: 0,
  meetingDuration: 1_200_000,
  maxMeetingsPerDay: null,
  schedulingHours: dates.map((date) => ({ date, intervals: [{ start: '20:00', end: '04:00' }] })),
});

test.each([
  { by: 'the dates of UTC', sent: withDates('2025-03-03', '2025-03-04') },
  { by: "the event's own days", sent: withDates('2025-03-04', '2025-03-05') },
])('a server that goes by $by gets its hours back, with another duration', ({ sent }) => {
  const store = storeWith({ eventData: { event, currentEventId: event.id } });
  // Made once, outside the rendered callback: the hook compares this object by identity, and a new
  // one on each render would drop the edit.
  const loaded = transformResponseData(sent);
  const { result: form } = renderHook(() => useSettingsForm(loaded), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Needs an act of its own, so that submit below comes from the render that already has the new
  // duration.
  act(() => form.current.changeDuration(1_800_000));
  const saved: unknown[] = [];
  act(() => {
    const settings = form.current.submit();
    saved.push(settings && transformFormData(settings));
  });
  expect(saved).toEqual([{ ...sent, meetingDuration: 1_800_000 }]);
});
