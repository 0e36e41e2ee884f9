/*
 * Fills the screen when a schedule has no rows to show, picking one of three views in a fixed
 * order: placeholders while loading, a notice with a retry after a failure, and otherwise an
 * invitation to the community. The placeholders take their column width and card height from the
 * same constants as the real rows, so little should move once the schedule arrives.
 */
import { StyleSheet, View } from 'react-native';
import { failureText } from '@/api/failures';
import { navigateToCommunity } from '@/community/actions';
import { JoinCommunityContentWrapper } from '@/community/embeds/JoinCommunityContentWrapper';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Shimmer } from '@/components/loaders/Shimmer';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { mySchedule } from '@/foundation/texts';
import { SHIMMER_TEXT_HEIGHT } from '@/foundation/theme/sizes';
import { TIME_WIDTH } from '@/meetings/components/schedule/ScheduleItemTimeslotView';

/**
 * The numbers are only React keys; how many there are decides how many placeholder cards are
 * drawn.
 */
const ROWS = [1, 2, 3, 4, 5, 6];

const Skeleton = () => (
  <View aria-busy style={styles.skeleton}>
    <View style={styles.row}>
      <View style={styles.time}>
        <Shimmer width="70%" height={SHIMMER_TEXT_HEIGHT} />
      </View>
      <Shimmer width="30%" height={SHIMMER_TEXT_HEIGHT} />
    </View>
    {ROWS.map((row) => (
      <View key={row} style={styles.row}>
        <View style={styles.time}>
          <Shimmer width="70%" height={SHIMMER_TEXT_HEIGHT} />
        </View>
        <View style={styles.card}>
          <Shimmer width="100%" height={SCHEDULE_ITEM_PROPERTIES.SCHEDULED.style.height} />
        </View>
      </View>
    ))}
  </View>
);

type Props = { isLoading: boolean; failure?: unknown; onRetry: () => Promise<unknown> };

/** In place of a schedule: it is on its way, couldn't be had, or there is nothing in it. */
export function MyScheduleEmpty({ isLoading, failure, onRetry }: Props) {
  // Both hooks stand above the early returns because React needs the same hooks in the same order
  // on each render.
  const navigation = useAppNavigation();
  const { communityPageData, currentMoreTabRoute } = useStoreSelector((state) => state.eventData);
  // Tested before the failure, so a retry shows the skeleton even while the earlier failure is
  // still passed in.
  if (isLoading) return <Skeleton />;
  if (failure) return <RetryNotice title={failureText(failure)} onRetry={onRetry} />;
  return (
    <View style={styles.page}>
      <JoinCommunityContentWrapper
        microcopy={mySchedule.scheduleNetworking}
        onPress={() => {
          // With a falsy index the press goes back to the previous screen; otherwise it opens the
          // community page.
          if (!communityPageData.index) navigation.goBack();
          else navigateToCommunity(navigation, communityPageData, currentMoreTabRoute);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  skeleton: { gap: 8 },
  row: { flexDirection: 'row' },
  time: { width: TIME_WIDTH },
  card: { flex: 1 },
});
