import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';

/** Sponsors, exhibitors and their tags. */
export const partnersApi = createApi({
  ...queryService,
  reducerPath: 'sponsorsAndExhibitors',
  endpoints: () => ({}),
});
