import { userJoinedMatchmakingCommunitySelector } from '@/community/matchmakingSelectors';
import { JoinMatchmakingCommunity } from '@/community/screens/JoinMatchmakingCommunity';
import { MatchmakingCommunity } from '@/community/screens/MatchmakingCommunity';
import { PlainScreen } from '@/components/screen/PlainScreen';
import type { OfTab } from '@/events/types';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The people of the event, in whichever of its three kinds of community. */
export function CommunityScreenWrapper({ tab }: OfTab) {
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const isMember = useStoreSelector(userJoinedMatchmakingCommunitySelector);
  if (!hasMatchmaking) return <PlainScreen title={tab.mobileName ?? tab.name} />;
  return isMember ? <MatchmakingCommunity /> : <JoinMatchmakingCommunity />;
}
