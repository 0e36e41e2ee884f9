import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';

/** The person's meetings, and when others are free. */
export const meetingsApi = createApi({
  ...queryService,
  reducerPath: 'meetings',
  endpoints: () => ({}),
});
