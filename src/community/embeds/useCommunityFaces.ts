import { getCommunityFaces } from '@/community/memberSelectors';
import { useGetJoinCommunityPeopleQuery } from '@/community/services/matchmakingPeopleService';
import { eventIdSelector } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Who invites to the event's community, of whichever kind it is: how many people, and their faces. */
export function useCommunityFaces() {
  const eventId = useStoreSelector(eventIdSelector);
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  useGetJoinCommunityPeopleQuery(
    { eventId },
    {
      skip: !hasMatchmaking || !eventId,
      refetchOnMountOrArgChange: true,
    },
  );
  return useStoreSelector(getCommunityFaces);
}
