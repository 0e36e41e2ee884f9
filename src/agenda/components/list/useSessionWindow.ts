import { useState } from 'react';
import {
  filterSessionsByTypeAndDaySelector,
  getFilteredAgendaDaysSelector,
  getIndexOfToday,
  type ListType,
} from '@/agenda/daySelectors';
import { getNarrowing } from '@/agenda/filterSelectors';
import { getListedSession } from '@/agenda/sessionSelectors';
import {
  extractUpdatedSessions,
  filterInitialViewableSessions,
  filterViewableSessionsBySession,
  findOngoingOrUpcomingSession,
  loadNextViewableSessions,
  loadPreviousViewableSessions,
  type SessionWindow,
} from '@/agenda/sessionWindow';
import type { DecoratedSession, ListedSession } from '@/agenda/types';
import type { RootState } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** How a list was opened. Another day, list, filter or search opens it anew. */
type Opening = {
  /** Another one each time. */
  key: number;
  selectedIndex: number;
  listType: ListType;
  narrowing: ReturnType<typeof getNarrowing>;
  isEmpty: boolean;
  window: SessionWindow;
  /** The session that is on, or comes next: the list opens there. */
  currentId?: number;
};

/** Whether the list holds what is on now. Whoever has narrowed it looks for something else. */
function isOpenedOnNow(state: RootState, selectedIndex: number) {
  const todayIndex = getIndexOfToday(state);
  const hasToday = todayIndex >= 0 && getFilteredAgendaDaysSelector(state).length > 1;
  const isTodayShown = selectedIndex === todayIndex || (selectedIndex === 0 && hasToday);
  return isTodayShown && !getNarrowing(state);
}

function openOn(listed: ListedSession[], isOnNow: boolean) {
  const current = isOnNow ? findOngoingOrUpcomingSession(listed) : undefined;
  return {
    isEmpty: listed.length === 0,
    currentId: current?.id,
    window: current
      ? filterViewableSessionsBySession(listed, current)
      : filterInitialViewableSessions(),
  };
}

let openings = 0;

const isSameList = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((item, at) => item === other[at]);

/** The sessions around the screen. Hearts, seats and refreshes change them where they stand. */
export function useSessionWindow(selectedIndex: number, listType: ListType) {
  const choice = { selectedIndex, sessionsListIndex: listType };
  const listed = useStoreSelector((state) => filterSessionsByTypeAndDaySelector(state, choice));
  const narrowing = useStoreSelector(getNarrowing);
  const isFiltering = useStoreSelector((state) => state.agenda.isFiltering);
  const isOnNow = useStoreSelector((state) => isOpenedOnNow(state, selectedIndex));

  const openAnew = (): Opening => ({
    key: ++openings,
    selectedIndex,
    listType,
    narrowing,
    ...openOn(listed, isOnNow),
  });
  const [opening, setOpening] = useState(openAnew);
  const isOther =
    opening.selectedIndex !== selectedIndex ||
    opening.listType !== listType ||
    (opening.isEmpty && listed.length > 0) ||
    // Until its answer is there, the list is still the one before.
    (opening.narrowing !== narrowing && !(narrowing && isFiltering));
  const shown = isOther ? openAnew() : opening;
  if (isOther) setOpening(shown);

  const { window } = shown;
  const sessions = useStoreSelector(
    (state) =>
      extractUpdatedSessions(listed, window)
        .map(({ id }) => getListedSession(state, id))
        .filter((session): session is DecoratedSession => session !== undefined),
    { equalityFn: isSameList },
  );

  const move = (to: (window: SessionWindow) => SessionWindow) =>
    setOpening({ ...shown, window: to(window) });
  return {
    listed,
    sessions,
    opening: shown.key,
    currentId: shown.currentId,
    loadNext: () => window.to < listed.length && move(loadNextViewableSessions),
    loadPrevious: () => window.from > 0 && move(loadPreviousViewableSessions),
    /** Back to what is on now, or to the top. */
    openAnew: () => setOpening(openAnew()),
  };
}
