/*
 * Leads a person through the stages of a community by one number, `step`, which is read from the
 * `people` slice for a venue and from `community` otherwise. At 0 the page loads, below 0 it
 * offers a retry, at 1 it shows the first step of joining and from 2 on the members. Effects ask
 * for the membership while the step isn't known, and for the first page of people once the person
 * is listed.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { searchEventAttendees } from '@/community/actions';
import { JoinStep1 } from '@/community/components/join/JoinStep1';
import { JoinStep2 } from '@/community/components/join/JoinStep2';
import { CommunityContent } from '@/community/components/members/CommunityContent';
import { checkMembership } from '@/community/services/members';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { getEvent, useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

/** The classic community of an event, or its directory of people: first the way in, then the members. */
export function Community() {
  const dispatch = useStoreDispatch();
  const { backgroundSkinColor } = useTheme().colors;
  const event = useStoreSelector(getEvent);
  const isVenue = useIsVenueCommunityEnabled();
  // False for a classic community, whatever the `people` slice holds, so the search below is for
  // venues alone.
  const isListed = useStoreSelector((state) => isVenue && state.people.isJoined);
  const step = useStoreSelector((state) => (isVenue ? state.people : state.community).step);
  // Both 0 and a negative step count as unknown. A failure that turns 0 into -1 leaves this false,
  // so the effect that asks doesn't run again and the retry is left to the person.
  const isKnown = step > 0;
  const { id: eventId } = event;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refreshed event is no new view
  useEffect(() => {
    trackPageView(trackingActions.viewCommunityPage, trackingTypes.event, event);
  }, []);

  // Runs on joining and on a change of event, and starts from page 0 both times.
  useEffect(() => {
    if (isListed) dispatch(searchEventAttendees({ eventId, page: 0, isLoadingList: true }));
  }, [dispatch, eventId, isListed]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each event is asked about its own
  useEffect(() => {
    if (!isKnown) dispatch(checkMembership());
  }, [dispatch, eventId, isKnown]);

  const color = { backgroundColor: backgroundSkinColor };
  if (!isKnown) {
    return (
      <View style={[styles.page, color]}>
        {step === 0 ? (
          <FirstLoad />
        ) : (
          <RetryNotice title={community.cannotLoad} onRetry={() => dispatch(checkMembership())} />
        )}
      </View>
    );
  }
  // Step 2 draws the members and `JoinStep2` together, while step 3 draws the members alone.
  return (
    <View style={[styles.page, color]}>
      {step < 2 ? <JoinStep1 /> : <CommunityContent />}
      {step === 2 ? <JoinStep2 /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
