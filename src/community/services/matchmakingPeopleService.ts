/*
 * Fetches the people of a matchmaking community: a paged search, those shown for joining and a
 * single person. Its cache is kept under 'matchmakingPeople', which the clean-up after a search
 * reads directly.
 */
import { createApi, type QueryCacheKey } from '@reduxjs/toolkit/query/react';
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
        // Pages count from 0. With `totalPages` 3, page 1 leads to 2, and after page 2 the test 3
        // < 3 ends the list.
        getNextPageParam: ({ page }, _pages, last) =>
          last + 1 < page.totalPages ? last + 1 : undefined,
      },
      // There is one list of people. A search that has ended takes the place of those before it.
      async onQueryStarted(_search, { dispatch, getState, getCacheEntry, queryFulfilled }) {
        // A failed search removes nothing, so the earlier list stays usable.
        if (!(await queryFulfilled.then(Boolean, () => false))) return;
        const { startedTimeStamp = 0 } = getCacheEntry();
        const { removeQueryResult } = matchmakingPeopleService.internalActions;
        for (const [key, query] of Object.entries(getState().matchmakingPeople.queries)) {
          // An entry without a start time counts as later and stays. A late search whose own entry
          // is gone falls back to 0 and so removes nothing.
          const isEarlier = (query?.startedTimeStamp ?? Infinity) < startedTimeStamp;
          if (query?.endpointName !== 'searchPeople' || !isEarlier) continue;
          dispatch(removeQueryResult({ queryCacheKey: key as QueryCacheKey }));
        }
      },
    }),
    getJoinCommunityPeople: build.query(joinCommunityPeopleQuery),
    getPerson: build.query(personQuery),
  }),
});

export const { useSearchPeopleInfiniteQuery, useGetJoinCommunityPeopleQuery, useGetPersonQuery } =
  matchmakingPeopleService;
