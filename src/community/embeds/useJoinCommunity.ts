/*
 * Joins the person to the open event's community and, if that succeeds, navigates there. With
 * matchmaking on, the join is a mutation run through changeMembership and then tracked; otherwise
 * it is the togglePeople action. The same flag picks which loading state is returned, so the
 * caller watches the request of the path that was taken.
 */
import { navigateToCommunity, togglePeople } from '@/community/actions';
import { changeMembership } from '@/community/services/changeMembership';
import { useJoinMatchmakingCommunityMutation } from '@/community/services/profileService';
import { useEventId } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';

/**
 * Joining a community with a venue, from any page of the event: who has joined is led there.
 * `pageType` says in the tracking where they came from.
 */
export function useJoinCommunity(pageType: string) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const eventId = useEventId();
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  // Read at render, so after the wait the navigation uses the values that the pressed button was
  // drawn with.
  const { communityPageData, currentMoreTabRoute } = useStoreSelector((state) => state.eventData);
  const isToggling = useStoreSelector((state) => state.people.isLoadingJoin);
  const [joinMatchmaking, { isLoading: isMatching }] = useJoinMatchmakingCommunityMutation();

  // The result is taken as a plain yes or no: a falsy one means no navigation.
  async function join(eventId: number) {
    if (!hasMatchmaking) return dispatch(togglePeople({ eventId, isHidden: false }));
    // Passed as a function, so the request starts only when changeMembership calls it. `unwrap`
    // makes a failure reject; without it the promise would resolve with the error inside and look
    // like a success.
    const ask = () => joinMatchmaking({ eventId }).unwrap();
    if (!(await dispatch(changeMembership(eventId, { ask })))) return false;
    const { COMMUNITY_JOINED, EVENT_COMMUNITY_VIEW } = events.EVENT_AREA;
    // Reached only after a truthy answer, so a join that failed isn't counted.
    snowplowTracking.trackButtonClick({
      button_type: COMMUNITY_JOINED,
      action: COMMUNITY_JOINED,
      sub_category: EVENT_COMMUNITY_VIEW,
      description: safeStringify({ page_type: pageType }),
    });
    return true;
  }

  async function joinToCommunity() {
    // Without an open event a press does nothing. The check also narrows the id to the number that
    // `join` needs.
    if (eventId && (await join(eventId))) {
      navigateToCommunity(navigation, communityPageData, currentMoreTabRoute);
    }
  }

  return { joinToCommunity, isLoading: hasMatchmaking ? isMatching : isToggling };
}
