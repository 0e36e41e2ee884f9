import { joinCommunity, navigateToCommunity } from '@/community/actions';
import { useJoinCommunity } from '@/community/embeds/useJoinCommunity';
import { isOutsideCommunitySelector } from '@/community/memberSelectors';
import { getIsVenueCommunityEnabled, getIsVenueFetched } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { events } from '@/foundation/tracking/collector';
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
  // No member is invited while nobody can say that they are one.
  const isJoined = !useStoreSelector(isOutsideCommunitySelector);
  const isJoiningClassic = useStoreSelector((state) => state.community.isLoadingJoin);
  const { joinToCommunity, isLoading } = useJoinCommunity(events.EVENT_AREA.EVENT_HOME_VIEW);
  const { event, communityPageData, currentMoreTabRoute } = eventData;

  async function enter() {
    if (!isJoined && isVenue) await joinToCommunity();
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
  return { isShown, isJoined, isLoading: isLoading || isJoiningClassic, enter };
}
