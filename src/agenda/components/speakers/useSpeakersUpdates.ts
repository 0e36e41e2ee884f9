/*
 * Keeps the speakers' page fresh: one page view is tracked on mount, while the data is requested
 * each time the page gains focus. Both the visit and the pull run the same update and differ in
 * the flag that marks a refresh.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getSpeakersData, getSpeakersDefaultOrder } from '@/agenda/services/speakers';
import { getEventTabsData } from '@/api/eventTabs';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

const trackVisit = (): AsyncAction => (_, getState) =>
  trackPageView(trackingActions.viewSpeakersPage, trackingTypes.event, getEvent(getState()));

/** Brings the speakers up to date on each visit, and when a person pulls. */
export function useSpeakersUpdates() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);

  useEffect(() => {
    dispatch(trackVisit());
  }, [dispatch]);

  const update = useCallback(
    (isRefreshing: boolean) => {
      // Not part of the returned promise: a pull ends when the speakers and their order are done,
      // whether or not the tabs are.
      dispatch(getEventTabsData());
      return Promise.all([
        dispatch(getSpeakersData({ eventId, isRefreshing })),
        dispatch(getSpeakersDefaultOrder({ eventId })),
      ]);
    },
    [dispatch, eventId],
  );
  useFocusEffect(
    useCallback(() => {
      // The promise must not be returned, because useFocusEffect takes a returned value for its
      // cleanup function.
      update(false);
    }, [update]),
  );
  return () => update(true);
}
