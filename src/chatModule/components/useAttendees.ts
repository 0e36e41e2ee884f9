/*
 * Searches an event's people and gathers the pages in one `Found` value, from which the next
 * request is made. A new query, event or person starts over from `NOBODY`, while `fetchMore` and
 * `retry` go on from what is there. Each request marks itself as the latest, and only the latest
 * may write its result.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { searchEventPeople } from '@/api/endpoints/community';
import type { VenuePerson } from '@/api/records/community';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

type Found = {
  people: VenuePerson[];
  pages: number;
  hasMore: boolean;
  state: 'loading' | 'ready' | 'failed';
};

const NOBODY: Found = { people: [], pages: 0, hasMore: true, state: 'loading' };
/** Milliseconds in which somebody types on. */
const TYPING = 300;

/** The people of the open event who match, page by page. */
export function useAttendees(query: string) {
  const eventId = useStoreSelector(eventIdSelector);
  const ownId = useStoreSelector((state) => state.userProfile.person.id);
  const [found, setFound] = useState(NOBODY);
  const search = useRef({});

  const fetchPage = useCallback(
    async (before: Found) => {
      // A fresh object is equal only to itself, so it serves as this request's mark.
      const own = {};
      search.current = own;
      setFound({ ...before, state: 'loading' });
      let next: Found;
      try {
        // Pages count from zero, so the number of pages fetched is also the index of the next:
        // after two, page 2 is the third.
        const options = { query, ownId, size: ATTENDEES_FETCH_COUNT, page: before.pages };
        const { content, page } = await searchEventPeople(eventId, options);
        // If the list shifts between two requests, somebody can turn up on a second page; they are
        // kept only once.
        const known = new Set(before.people.map(({ userProfileId }) => userProfileId));
        // With three pages in all, page 1 gives 2 < 3 and there is more; page 2 gives 3 < 3 and
        // the list ends.
        next = {
          people: [...before.people, ...content.filter((one) => !known.has(one.userProfileId))],
          pages: before.pages + 1,
          hasMore: page.number + 1 < page.totalPages,
          state: 'ready',
        };
      } catch (error) {
        onError({ error });
        // People and page count stay as they were, so `retry` asks for the very page that failed.
        next = { ...before, state: 'failed' };
      }
      if (search.current === own) setFound(next);
    },
    [eventId, ownId, query],
  );

  useEffect(() => {
    const timer = setTimeout(() => fetchPage(NOBODY), query ? TYPING : 0);
    return () => clearTimeout(timer);
  }, [fetchPage, query]);

  return {
    ...found,
    // A list's end can be reported repeatedly; while a page is loading or has failed, that asks
    // for nothing.
    fetchMore: () => {
      if (found.state === 'ready' && found.hasMore) fetchPage(found);
    },
    retry: () => fetchPage(found),
  };
}
