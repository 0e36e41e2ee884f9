import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { fetchAgenda, getSpeakersDefaultOrder } from '@/agenda/actions';
import { getEventTabsData } from '@/api/eventTabs';
import { fetchWhoViewedMyProfile, searchEventAttendees } from '@/community/actions';
import { isJoinedAnyCommunitySelector } from '@/community/memberSelectors';
import { getEventPolls } from '@/engagement/actions';
import { getVenueConfigAction } from '@/events/actions';
import { getCardsOrder } from '@/events/home/cardsOrder';
import { canSeeViewers } from '@/events/home/useProfileViewers';
import { markEventAsVisited } from '@/foundation/appSettings/slice';
import { networkValidator } from '@/foundation/connection/connectivity';
import { LONG_AWAY, WEB_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getEvent, getIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { getChats } from '@/messaging/actions';

/**
 * Fetches what the home and the other tabs show: at the opening, when the person comes back to the
 * app, and when one of the returned calls is made. Nothing waits for it.
 */
export function useHomeData() {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const isLoaded = useStoreSelector(({ eventData }) => eventData.currentEventId === event.id);
  const isMember = useStoreSelector(
    (state) => getIsVenueCommunityEnabled(state) && isJoinedAnyCommunitySelector(state),
  );
  const hasViewers = useStoreSelector(canSeeViewers);
  const { id: eventId } = event;

  useOnActiveAppCallback(() => dispatch(fetchAgenda()), {
    invokeOnMount: true,
    backgroundTimeDuration: LONG_AWAY,
  });

  useFocusEffect(
    useCallback(() => {
      dispatch({ type: HIDE_OVER_APP_LOADER });
      if (eventId) dispatch(markEventAsVisited(eventId)); // not before: it may be drawn behind the first visit's profile
    }, [dispatch, eventId]),
  );

  const fetchViewers = useCallback(() => {
    if (hasViewers) dispatch(fetchWhoViewedMyProfile());
  }, [dispatch, hasViewers]);
  useEffect(fetchViewers, [fetchViewers]);

  const fetchHome = useCallback(() => {
    dispatch(getSpeakersDefaultOrder({ eventId }));
    dispatch(getCardsOrder());
    if (isMember) dispatch(searchEventAttendees({ eventId, page: 0, isLoadingList: true }));
  }, [dispatch, eventId, isMember]);

  useEffect(() => {
    if (!isLoaded || !event.id) return;
    networkValidator(() => {}); // says so where there is none
    fetchHome();
    if (event.twitterHashtag) dispatch(getChats());
    dispatch(getEventPolls({ eventId: event.id }));
    dispatch(clearDeepLinkData(WEB_DEEP_LINK, event.id)); // a link to this event has done its work
    trackPageView(trackingActions.eventHomePage, trackingTypes.event, event);
  }, [dispatch, event, isLoaded, fetchHome]);

  return useCallback(() => {
    dispatch(fetchAgenda({ isRefreshing: true }));
    dispatch(getEventTabsData());
    dispatch(getVenueConfigAction());
    fetchHome();
    fetchViewers();
  }, [dispatch, fetchHome, fetchViewers]);
}
