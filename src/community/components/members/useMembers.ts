import { fetchAttendees, searchAttendees } from '@/community/services/classicMembers';
import { searchEventAttendees } from '@/community/services/venuePeople';
import { eventIdSelector, useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** How far the list of members has come, and what can be done with it. */
export type Members = {
  query: string;
  /** The list is the one for `query`. */
  isAnswered: boolean;
  /** Further pages are still to come. */
  hasMore: boolean;
  isLoadingList: boolean;
  isRefreshing: boolean;
  isInfinite: boolean;
  search: (query: string) => void;
  refresh: () => void;
  fetchMore: () => void;
};

function useClassicMembers(): Members {
  const dispatch = useStoreDispatch();
  const { query, listed, total, ...state } = useStoreSelector((root) => root.community);
  const { isLoadingList, isRefreshing, isInfinite } = state;
  const isAnswered = listed.count > 0 && listed.q === query.q;
  return {
    query: query.q,
    isAnswered,
    hasMore: isAnswered && listed.count < total,
    ...{ isLoadingList, isRefreshing, isInfinite },
    search: (q) => dispatch(searchAttendees({ q })),
    refresh: () => dispatch(fetchAttendees({ isRefreshing: true })),
    fetchMore: () => dispatch(fetchAttendees({ isInfinite: true })),
  };
}

function useVenuePeople(): Members {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const { query, meta, ...state } = useStoreSelector((root) => root.people);
  const { isLoadingList, isRefreshing, isInfinite } = state;
  const { number: last = 0, totalPages = 0 } = meta;
  const isAnswered = meta.number !== undefined && meta.query === query;
  const ask = (page: number, options: object) =>
    dispatch(searchEventAttendees({ eventId, query, page, ...options }));
  return {
    query,
    isAnswered,
    hasMore: isAnswered && last + 1 < totalPages,
    ...{ isLoadingList, isRefreshing, isInfinite },
    search: (text) => ask(0, { query: text, isLoadingList: text === '' }),
    refresh: () => ask(0, { isRefreshing: true }),
    fetchMore: () => ask(last + 1, { isInfinite: true }),
  };
}

export function useMembers() {
  const [classic, venue] = [useClassicMembers(), useVenuePeople()];
  return useIsVenueCommunityEnabled() ? venue : classic;
}
