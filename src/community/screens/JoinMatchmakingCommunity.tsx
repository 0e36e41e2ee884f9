import { StyleSheet, View } from 'react-native';
import { useJoinMatchmakingCommunityMutation } from '@/community/services/profileService';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';

/** For who is no member of an event's matchmaking community yet. */
export function JoinMatchmakingCommunity() {
  const { backgroundSkinColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const [join, { isLoading }] = useJoinMatchmakingCommunityMutation();

  async function onPress() {
    const { error } = await join({ eventId });
    if (error) onError({ error, errorType: ERROR_TYPES.joinCommunityError });
    const { COMMUNITY_JOINED, EVENT_COMMUNITY_VIEW } = events.EVENT_AREA;
    snowplowTracking.trackButtonClick({
      button_type: COMMUNITY_JOINED,
      action: COMMUNITY_JOINED,
      description: safeStringify({ page_type: EVENT_COMMUNITY_VIEW }),
      sub_category: EVENT_COMMUNITY_VIEW,
    });
  }

  return (
    <View style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
      <VeskPrimaryButton
        text={community.startNetworking.button}
        isLoading={isLoading}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
