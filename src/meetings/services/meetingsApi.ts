import { createApi } from '@reduxjs/toolkit/query/react';
import { isRecord } from '@/api/answers';
import { queryService } from '@/api/queryService';
import type { Meeting } from '@/meetings/types';

/** More than anybody has at one event. */
const ALL = 250;

const isMeeting = (meeting: unknown): meeting is Meeting =>
  isRecord(meeting) && Boolean(meeting.id) && Array.isArray(meeting.participants);

/** The person's meetings, and when others are free. */
export const meetingsApi = createApi({
  ...queryService,
  reducerPath: 'meetings',
  endpoints: (build) => ({
    getMeetings: build.query<Meeting[], { eventId: number; deletedMeetingId?: number | null }>({
      query: ({ eventId }) => ({
        url: `/api/v2/meetings/events/${eventId}/scheduledMeetings`,
        params: { size: ALL, page: 0, statusFilterList: 'PENDING,SCHEDULED' },
      }),
      transformResponse: (answer) =>
        isRecord(answer) && Array.isArray(answer.content) ? answer.content.filter(isMeeting) : [],
    }),
  }),
});

export const { useGetMeetingsQuery } = meetingsApi;

/** Invitations that wait for this person's answer. */
export const filterPendingInvites = (meetings: Meeting[] = [], personId?: number) =>
  meetings.filter(
    ({ status, participants }) =>
      status === 'PENDING' &&
      participants.some(
        ({ role, userProfileId }) => role === 'ATTENDEE_HOST' && userProfileId !== personId,
      ),
  );
