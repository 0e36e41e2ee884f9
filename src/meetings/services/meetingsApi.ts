import { createApi } from '@reduxjs/toolkit/query/react';
import { meetingsQuery } from '@/api/endpoints/meetings';
import { queryService } from '@/api/queryService';
import type { Meeting } from '@/api/records/meetings';

/** The person's meetings, and when others are free. */
export const meetingsApi = createApi({
  ...queryService,
  reducerPath: 'meetings',
  endpoints: (build) => ({ getMeetings: build.query(meetingsQuery) }),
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
