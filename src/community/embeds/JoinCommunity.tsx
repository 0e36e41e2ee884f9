/*
 * Centres the community's invitation on a page and gives its button the joining function of
 * useJoinCommunity, whose loading flag both turns the spinner on and blocks further presses.
 */
import { StyleSheet, View } from 'react-native';
import { JoinCommunityContentWrapper } from '@/community/embeds/JoinCommunityContentWrapper';
import { useJoinCommunity } from '@/community/embeds/useJoinCommunity';
import { mySchedule } from '@/foundation/texts';
import { events } from '@/foundation/tracking/collector';

/** In place of a schedule, for who has not joined the event's community. */
export function JoinCommunity() {
  // Goes along as the page type in the tracking event of a successful matchmaking join.
  const { joinToCommunity, isLoading } = useJoinCommunity(
    events.MEETING_AREA.MY_SCHEDULE_OPENED_VIEW,
  );
  return (
    <View style={styles.page}>
      <JoinCommunityContentWrapper
        microcopy={mySchedule.joinNetworking}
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
