import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';
import type { PeopleProfile } from '@/community/types';

/** Those with whom the person shares most come first. */
const FIRST_PEOPLE = {
  query: '',
  page: 0,
  size: 30,
  filters: [],
  sortOrder: { sortBy: 'COMMON_INTERESTS', direction: 'DESC' },
};

export type FoundPeople = { content: PeopleProfile[]; page?: { totalElements?: number } };

/** The search for people with common interests. */
export const matchmakingPeopleService = createApi({
  ...queryService,
  reducerPath: 'matchmakingPeople',
  endpoints: (build) => ({
    getJoinCommunityPeople: build.query<FoundPeople, { eventId: number }>({
      query: ({ eventId }) => ({
        url: `/api/v2/people/events/${eventId}/profiles/search`,
        method: 'POST',
        data: FIRST_PEOPLE,
      }),
    }),
  }),
});
