import { createApi } from '@reduxjs/toolkit/query/react';
import {
  type FoundPeople,
  joinCommunityPeopleQuery,
  type PeopleSearch,
  personQuery,
  searchPeopleQuery,
} from '@/api/endpoints/matchmaking';
import { queryService } from '@/api/queryService';

/** The people of an event's matchmaking community. */
export const matchmakingPeopleService = createApi({
  ...queryService,
  reducerPath: 'matchmakingPeople',
  endpoints: (build) => ({
    searchPeople: build.infiniteQuery<FoundPeople, PeopleSearch, number>({
      ...searchPeopleQuery,
      infiniteQueryOptions: {
        initialPageParam: 0,
        getNextPageParam: ({ page }, _pages, last) =>
          last + 1 < page.totalPages ? last + 1 : undefined,
      },
    }),
    getJoinCommunityPeople: build.query(joinCommunityPeopleQuery),
    getPerson: build.query(personQuery),
  }),
});

export const { useSearchPeopleInfiniteQuery, useGetJoinCommunityPeopleQuery, useGetPersonQuery } =
  matchmakingPeopleService;
