/*
 * Chooses between the classic community, the matchmaking community and the way into the latter.
 * The choice waits until the kind of the event is known; meanwhile a placeholder shows a loader,
 * or a retry when the venue's configuration is missing. The placeholder reads the state of that
 * answer from the store and asks for it again just on a retry.
 */
import { StyleSheet, View } from 'react-native';
import { userJoinedMatchmakingCommunitySelector } from '@/community/matchmakingSelectors';
import { Community } from '@/community/screens/Community';
import { JoinMatchmakingCommunity } from '@/community/screens/JoinMatchmakingCommunity';
import { MatchmakingCommunity } from '@/community/screens/MatchmakingCommunity';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { getVenueConfigAction } from '@/events/actions';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { getIsKindKnown } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

/** Nobody is asked to join a community that the event may not have. */
function WaitForKind() {
  const dispatch = useStoreDispatch();
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  // Any state other than 'missing' shows the loader, so a request under way doesn't look like a
  // failure.
  const isMissing = useStoreSelector((state) => getAnswerState(state, 'venue') === 'missing');
  const ask = () => dispatch(getVenueConfigAction());
  return (
    <View style={[styles.page, { backgroundColor }]}>
      {isMissing ? <RetryNotice title={community.cannotLoad} onRetry={ask} /> : <FirstLoad />}
    </View>
  );
}

/** The people of the event, in whichever of its three kinds of community. */
export function CommunityScreenWrapper() {
  // The three values are read before the first return, because hooks can't be skipped from one
  // render to the next.
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const isMember = useStoreSelector(userJoinedMatchmakingCommunitySelector);
  const isKindKnown = useStoreSelector(getIsKindKnown);
  // Must come before the flag is acted on. Otherwise an event whose kind is still open could show
  // the classic page first and then switch.
  if (!isKindKnown) return <WaitForKind />;
  if (!hasMatchmaking) return <Community />;
  return isMember ? <MatchmakingCommunity /> : <JoinMatchmakingCommunity />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
