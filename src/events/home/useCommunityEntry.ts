import { joinCommunity, navigateToCommunity, togglePeople } from '@/community/actions';
import { getIsLoading, isJoinedAnyCommunitySelector } from '@/community/selectors';
import { getIsVenueCommunityEnabled, getIsVenueFetched } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

/** The way into the event's community, which takes people in as it leads them there. */
export function useCommunityEntry() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const eventData = useStoreSelector((state) => state.eventData);
  const userId = useStoreSelector((state) => state.userProfile.userProfileData.id);
  const isVenue = useStoreSelector(getIsVenueCommunityEnabled);
  const isVenueFetched = useStoreSelector(getIsVenueFetched);
  const isJoined = useStoreSelector(isJoinedAnyCommunitySelector);
  const isLoading = useStoreSelector(getIsLoading);
  const { event, communityPageData, currentMoreTabRoute } = eventData;

  async function enter() {
    if (!isJoined && isVenue) await dispatch(togglePeople({ eventId: event.id, isHidden: false }));
    if (!isJoined && event.privacy === 'PUBLIC') {
      dispatch(joinCommunity({ code: '', userId, eventId: event.id }));
    }
    navigateToCommunity(navigation, communityPageData, currentMoreTabRoute);
    const { eventHomeVisitCommunity, eventHomeJoinCommunity } = trackingActions;
    trackEvent(
      isJoined ? eventHomeVisitCommunity : eventHomeJoinCommunity,
      trackingTypes.event,
      event,
    );
  }

  const isShown = eventData.isCommunityEnabled && isVenueFetched;
  return { isShown, isJoined, isLoading, enter };
}
