import { createApi } from '@reduxjs/toolkit/query/react';
import { attributesQuery, ownProfileQuery } from '@/api/endpoints/matchmaking';
import { queryService } from '@/api/queryService';

/** The person's own matchmaking profile. */
export const profileService = createApi({
  ...queryService,
  reducerPath: 'profile',
  endpoints: (build) => ({
    getProfile: build.query(ownProfileQuery),
    getAttributes: build.query(attributesQuery),
  }),
});
