import { useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';

/** Whether people have a profile of their own for this event's networking. */
export function useHasNetworkingProfile() {
  const hasProfile = useFeatureFlag(featureFlagKeys.attendeeNetworkingProfile);
  return useIsVenueCommunityEnabled() && Boolean(hasProfile);
}
