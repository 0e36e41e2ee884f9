/*
 * Fetches the agenda when the screen mounts and again when the app returns after at least the time
 * in LONG_AWAY, and offers a fuller refresh for other callers. Mounting also counts the page view
 * and closes a search left open.
 */
import { useEffect } from 'react';
import { fetchAgenda, toggleAgendaSearch } from '@/agenda/actions';
import { getEventTabsData } from '@/api/eventTabs';
import { refreshEvent } from '@/events/actions';
import { LONG_AWAY } from '@/foundation/constants';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

/** A search belongs to the visit in which it was made. */
const beginVisit = (): AsyncAction => (dispatch, getState) => {
  trackPageView(trackingActions.viewAgendaPage, trackingTypes.event, getEvent(getState()));
  // The action is a toggle, so it is sent only while the search is open; otherwise it would open
  // one.
  if (getState().agendaFilter.searchAgendaActive) dispatch(toggleAgendaSearch());
};

export const refreshAgenda = (): AsyncAction => (dispatch, getState) => {
  // The three requests start one after another, and none waits for the answer of the one before.
  dispatch(fetchAgenda({ isFilter: true, isRefreshing: true }));
  dispatch(refreshEvent(eventIdSelector(getState())));
  dispatch(getEventTabsData());
};

/** Keeps the agenda up to date: on each visit, and after a while away from the app. */
export function useAgendaUpdates(onReturn: () => void) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    dispatch(beginVisit());
    dispatch(fetchAgenda({ isFilter: true }));
  }, [dispatch]);

  useOnActiveAppCallback(
    () => {
      // The caller's own step runs first, before the new agenda is asked for.
      onReturn();
      dispatch(fetchAgenda({ isFilter: true }));
    },
    { backgroundTimeDuration: LONG_AWAY },
  );
}
