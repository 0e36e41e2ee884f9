import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';

/** The people of the person's meetings. */
export const meetingsPeopleService = createApi({
  ...queryService,
  reducerPath: 'meetingsPeople',
  endpoints: () => ({}),
});
