import { createApi } from '@reduxjs/toolkit/query/react';
import { firstMatchesQuery } from '@/api/endpoints/matchmaking';
import { queryService } from '@/api/queryService';

/** The search for people with common interests. */
export const matchmakingPeopleService = createApi({
  ...queryService,
  reducerPath: 'matchmakingPeople',
  endpoints: (build) => ({ getJoinCommunityPeople: build.query(firstMatchesQuery) }),
});
