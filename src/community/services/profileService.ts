import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';
import type { PeopleProfile } from '@/community/types';

type OfEvent = { eventId: number };

/** The person's own matchmaking profile. */
export const profileService = createApi({
  ...queryService,
  reducerPath: 'profile',
  endpoints: (build) => ({
    getProfile: build.query<PeopleProfile, OfEvent>({
      query: ({ eventId }) => ({ url: `/api/v2/people/events/${eventId}/profiles/me` }),
    }),
    /** The fields that the organiser defined for it. */
    getAttributes: build.query<{ attributes: unknown[] }, OfEvent>({
      query: ({ eventId }) => ({ url: `/api/v2/people/events/${eventId}/attributes` }),
    }),
  }),
});
