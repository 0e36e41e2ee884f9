import { StyleSheet, View } from 'react-native';
import { JoinCommunityContentWrapper } from '@/community/embeds/JoinCommunityContentWrapper';
import { useJoinCommunity } from '@/community/embeds/useJoinCommunity';
import { community } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { events } from '@/foundation/tracking/collector';

/** For who is no member of an event's matchmaking community yet. */
export function JoinMatchmakingCommunity() {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { joinToCommunity, isLoading } = useJoinCommunity(events.EVENT_AREA.EVENT_COMMUNITY_VIEW);
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <JoinCommunityContentWrapper
        microcopy={community.startNetworking}
        onPress={joinToCommunity}
        isLoading={isLoading}
        isDisabled={isLoading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
