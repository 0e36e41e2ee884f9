import { useLayoutEffect, useState } from 'react';
import { updateAgendaDayIndex } from '@/agenda/actions';
import { indexOfDay } from '@/agenda/agendaDays';
import { useListTypes } from '@/agenda/components/list/useListTypes';
import {
  filterSessionsByTypeAndDaySelector,
  getFilteredAgendaDaysSelector,
} from '@/agenda/daySelectors';
import { getNarrowing } from '@/agenda/filterSelectors';
import { getAnswer, getListedSession } from '@/agenda/sessionSelectors';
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
import { getAnswerState } from '@/foundation/event/answersSlice';
import { getEvent } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { utcStart } from '@/foundation/time/zoneTimes';

/** What the agenda shows. Hearts, seats and refreshes change its sessions where they stand. */
type Shown = {
  /** This day, this list, the answer to this filter and search. Another one opens anew. */
  what: string;
  /** Another number each time that it opens. */
  opening: number;
  window: SessionWindow;
  /** The session that is on, or comes next: the list opens there. */
  currentId?: number;
};

let openings = 0;

function open(what: string, listed: ListedSession[], isOnNow: boolean): Shown {
  const current = isOnNow ? findOngoingOrUpcomingSession(listed) : undefined;
  const window = current
    ? filterViewableSessionsBySession(listed, current)
    : filterInitialViewableSessions();
  return { what, opening: ++openings, window, currentId: current?.id };
}

const isSameList = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((item, at) => item === other[at]);

const isAnswerComing = (state: RootState) =>
  !getAnswer(state) && getAnswerState(state, 'filteredSessions') !== 'missing';

/** What the list is narrowed to. The last one stays until the answer to the next is here or missing. */
function useShownNarrowing(isComing: boolean) {
  const asked = useStoreSelector(getNarrowing);
  const [shown, setShown] = useState(asked);
  if (isComing || shown === asked) return shown;
  setShown(asked);
  return asked;
}

/** The day, the list and, around the screen, the sessions that the agenda shows. */
export function useShownSessions() {
  const dispatch = useStoreDispatch();
  const isComing = useStoreSelector(isAnswerComing);
  const narrowing = useShownNarrowing(isComing);
  const days = useStoreSelector((state) => getFilteredAgendaDaysSelector(state, narrowing));
  const timezone = useStoreSelector((state) => getEvent(state).timezone);
  const getToday = () => utcStart(Date.now(), timezone);
  const { tabs, listType, chooseList } = useListTypes();
  // The day with which the agenda opened, until somebody chooses. By its stamp: other sessions can
  // bring other days before it.
  const [{ day, isOther }, setDay] = useState(() => ({ day: getToday(), isOther: false }));
  const selectedIndex = Math.max(0, indexOfDay(days, day));
  useLayoutEffect(() => {
    dispatch(updateAgendaDayIndex(selectedIndex));
  }, [dispatch, selectedIndex]);

  const choice = { selectedIndex, sessionsListIndex: listType, narrowing };
  const listed = useStoreSelector((state) => filterSessionsByTypeAndDaySelector(state, choice));

  const [last, setShown] = useState<Shown>();
  const shownDay = days[selectedIndex]?.dateTimeStamp;
  const what = [shownDay, listType, listed.length > 0, narrowing].join();
  // Whoever has narrowed the list looks for something else than what is on.
  const todayIndex = indexOfDay(days, getToday());
  const isOnNow = !narrowing && todayIndex >= 0 && [0, todayIndex].includes(selectedIndex);
  const shown = last?.what === what ? last : open(what, listed, isOnNow);
  if (shown !== last) setShown(shown);

  const { window, opening, currentId } = shown;
  const sessions = useStoreSelector(
    (state) =>
      extractUpdatedSessions(listed, window)
        .map(({ id }) => getListedSession(state, id))
        .filter((session): session is DecoratedSession => session !== undefined),
    { equalityFn: isSameList },
  );

  const move = (to: (window: SessionWindow) => SessionWindow) =>
    setShown({ ...shown, window: to(window) });
  function goToNow() {
    setDay({ day: getToday(), isOther: false });
    setShown(undefined);
  }
  return {
    days,
    selectedIndex,
    tabs,
    listType,
    sessions,
    /** The answer to another filter or search. The last list stays until then. */
    isComing,
    opening,
    currentId,
    chooseList,
    chooseDay(index: number) {
      const { dateTimeStamp } = days[index];
      setDay({ day: dateTimeStamp, isOther: dateTimeStamp !== getToday() });
    },
    /** To what is on now, or to the top. */
    goToNow,
    /** After a while away. Somebody who has chosen another day goes on there. */
    comeBack: () => !isOther && goToNow(),
    loadNext: () => window.to < listed.length && move(loadNextViewableSessions),
    loadPrevious: () => window.from > 0 && move(loadPreviousViewableSessions),
  };
}
