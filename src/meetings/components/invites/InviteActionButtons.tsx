import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MeetingPerson } from '@/api/endpoints/meetingPeople';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { singleMeeting } from '@/foundation/texts';
import { BUTTON_HEIGHT } from '@/foundation/theme/sizes';
import { MeetingActionPopup } from '@/meetings/components/actions/MeetingActionPopup';
import { useMeetingActions } from '@/meetings/components/actions/useMeetingActions';
import type { TimedMeeting } from '@/meetings/types';
import { useIsInConflict } from '@/meetings/useIsInConflict';

type Props = { meeting: TimedMeeting; participant?: MeetingPerson };

/** Declines an invitation, which is asked about first, or accepts it. A clash is told on its page. */
export function InviteActionButtons({ meeting, participant }: Props) {
  const navigation = useAppNavigation();
  const isConflicting = useIsInConflict(meeting);
  const [isAsking, setIsAsking] = useState(false);
  const { acceptInvitation, declineInvitation, isActionLoading } = useMeetingActions({ meeting });
  const stopAsking = () => setIsAsking(false);
  const common = {
    disabled: isActionLoading || !participant,
    isLoading: isActionLoading,
    style: styles.round,
  };
  return (
    <View style={styles.buttons}>
      <SecondaryAccessibilityButton
        {...common}
        aria-label={singleMeeting.declineButton}
        icon="close-line-vesk"
        onPress={() => setIsAsking(true)}
      />
      <PrimaryAccessibilityButton
        {...common}
        aria-label={singleMeeting.acceptButtonText}
        icon="check-line-vesk"
        onPress={() =>
          isConflicting ? navigation.navigate('SingleMeeting', { meeting }) : acceptInvitation()
        }
      />
      <MeetingActionPopup
        showPopup={isAsking}
        type={SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST}
        onCancel={() => {
          stopAsking();
          declineInvitation();
        }}
        onAccept={stopAsking}
        onDismiss={stopAsking}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  round: { width: BUTTON_HEIGHT, paddingHorizontal: 0 },
});
