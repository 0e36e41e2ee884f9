/*
 * Reads and saves the person's meeting settings, and converts their hours between texts in UTC and
 * instants. Answers pass through transformResponseData before they are cached, and edits pass
 * through transformFormData before they are sent. A save invalidates the tag that the query
 * provides, so settings in use are fetched again.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { settingsQuery, settingsUpdate } from '@/api/endpoints/meetings';
import { queryService } from '@/api/queryService';
import type { MeetingSettings } from '@/api/records/meetings';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { DAY } from '@/foundation/time/timestamps';
import type { EditedMeetingSettings } from '@/meetings/types';

type Hours = { start: string; end: string };

function instantsOf(date: string, hours: Hours) {
  const [start, end] = [hours.start, hours.end].map((time) => Date.parse(`${date}T${time}Z`));
  // An end before its start belongs to the next day: 17:00 to 01:00 on 2025-03-04 ends at 01:00 on
  // 2025-03-05. Equal times stay on one day, as an interval of no length.
  return { start, end: end < start ? end + DAY : end };
}

export const transformResponseData = (settings: MeetingSettings): EditedMeetingSettings => ({
  ...settings,
  schedulingHours: settings.schedulingHours.map(({ date, intervals }) => ({
    date,
    intervals: intervals.map((hours) => instantsOf(date, hours)),
  })),
});

/**
 * Keeps the time and drops the date, so the day added above vanishes on the way back. It must
 * format in UTC, as the texts were read.
 */
const timeOfDay = (instant: number) => formatInTimeZone(instant, 'UTC', 'HH:mm');

/**
 * The date of each day is sent as it came and isn't derived from the instants.
 */
export const transformFormData = (settings: EditedMeetingSettings): MeetingSettings => ({
  ...settings,
  schedulingHours: settings.schedulingHours.map((day) => ({
    ...day,
    intervals: day.intervals.map(({ start, end }) => ({
      start: timeOfDay(start),
      end: timeOfDay(end),
    })),
  })),
});

/** When and for how long the person wants to meet others. Asked anew at every start. */
export const meetingSettingsApi = createApi({
  ...queryService,
  reducerPath: 'meetingSettings',
  tagTypes: ['MeetingSettings'],
  endpoints: (build) => ({
    getMeetingSettings: build.query({
      ...settingsQuery(transformResponseData),
      providesTags: ['MeetingSettings'],
    }),
    updateMeetingSettings: build.mutation({
      query: ({ eventId, data }: { eventId: number; data: EditedMeetingSettings }) =>
        settingsUpdate(eventId, transformFormData(data)),
      invalidatesTags: ['MeetingSettings'],
    }),
  }),
});

/**
 * The toolkit makes these hooks from the endpoint names, so renaming an endpoint renames its hook.
 */
export const { useGetMeetingSettingsQuery, useUpdateMeetingSettingsMutation } = meetingSettingsApi;
