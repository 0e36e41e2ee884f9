import { createApi, retry } from '@reduxjs/toolkit/query/react';
import { exhibitorsQuery, partnerTagsQuery, sponsorsQuery } from '@/api/endpoints/partners';
import { queryService } from '@/api/queryService';

export { SORT_FIELD } from '@/api/endpoints/partners';

/**
 * Sponsors, exhibitors and their tags. A call that fails is repeated, with growing pauses, as long as
 * somebody would watch a wheel turn.
 */
export const partnersApi = createApi({
  ...queryService,
  baseQuery: retry(queryService.baseQuery, { maxRetries: 2 }),
  reducerPath: 'sponsorsAndExhibitors',
  tagTypes: ['exhibitors', 'sponsors', 'tags', 'associated_tags'],
  endpoints: (build) => ({
    getSponsors: build.query({ ...sponsorsQuery, providesTags: ['sponsors'] }),
    getExhibitors: build.query({ ...exhibitorsQuery, providesTags: ['exhibitors'] }),
    getAssociatedTags: build.query({ ...partnerTagsQuery, providesTags: ['associated_tags'] }),
  }),
});

export const { useGetSponsorsQuery, useGetExhibitorsQuery, useGetAssociatedTagsQuery } =
  partnersApi;
