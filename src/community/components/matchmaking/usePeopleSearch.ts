import { useMemo, useRef } from 'react';
import { causeOf } from '@/api/failures';
import type { MatchedPerson } from '@/api/records/matchmaking';
import { queryArgsSelector } from '@/community/matchmakingSelectors';
import { useSearchPeopleInfiniteQuery } from '@/community/services/matchmakingPeopleService';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useOnFailure } from '@/foundation/hooks/useOnFailure';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

const options = {
  refetchOnMountOrArgChange: true,
  refetchCachedPages: false,
};

/** People move between pages while these are fetched: each stands in the list once. */
function listed(pages: { content: MatchedPerson[] }[]) {
  const people = new Map<string, MatchedPerson>();
  for (const person of pages.flatMap(({ content }) => content)) {
    const key = String(person.contactId ?? '');
    if (key && !people.has(key)) people.set(key, person);
  }
  return [...people.values()];
}

/** The people whom the store's search finds. */
export function usePeopleSearch() {
  const eventId = useStoreSelector(eventIdSelector);
  const queryArgs = useStoreSelector(queryArgsSelector);
  const search = useSearchPeopleInfiniteQuery(
    { ...queryArgs, eventId },
    { ...options, skip: !eventId },
  );
  const { data, currentData, error } = search;
  const failure = causeOf(error);

  useOnFailure(failure, () =>
    onError({ error: failure, errorType: ERROR_TYPES.matchmakingSearchError }),
  );

  /** The last search's people stay until the next ones are there, or can't be had. */
  const found = failure ? currentData : data;
  const shownSearch = useRef('');
  if (currentData) shownSearch.current = JSON.stringify(queryArgs);

  const people = useMemo(() => listed(found?.pages ?? []), [found]);
  return { ...search, failure, people, shownSearch: shownSearch.current };
}
