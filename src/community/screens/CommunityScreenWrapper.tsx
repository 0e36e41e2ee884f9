import { userJoinedMatchmakingCommunitySelector } from '@/community/matchmakingSelectors';
import { Community } from '@/community/screens/Community';
import { JoinMatchmakingCommunity } from '@/community/screens/JoinMatchmakingCommunity';
import { MatchmakingCommunity } from '@/community/screens/MatchmakingCommunity';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The people of the event, in whichever of its three kinds of community. */
export function CommunityScreenWrapper() {
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const isMember = useStoreSelector(userJoinedMatchmakingCommunitySelector);
  if (!hasMatchmaking) return <Community />;
  return isMember ? <MatchmakingCommunity /> : <JoinMatchmakingCommunity />;
}
