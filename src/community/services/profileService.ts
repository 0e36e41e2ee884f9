import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';

/** The person's own matchmaking profile. */
export const profileService = createApi({
  ...queryService,
  reducerPath: 'profile',
  endpoints: () => ({}),
});
