import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { useLedAway, useScreenNavigation } from '@/foundation/navigation/hooks';
import { singleMeeting as texts } from '@/foundation/texts';
import { MeetingActionPopup } from '@/meetings/components/actions/MeetingActionPopup';
import { useMeetingActions } from '@/meetings/components/actions/useMeetingActions';
import type { ScheduleItemKind, TimedMeeting } from '@/meetings/types';

type Props = {
  type: ScheduleItemKind;
  isConflicting?: boolean;
  openNewMeeting: () => void;
  meeting: TimedMeeting;
  /** With whom the meeting is, and whether its time is free. Until then nothing can be answered. */
  isKnown: boolean;
  openChat: () => void;
};

function deriveButtonsText(type: ScheduleItemKind) {
  if (type === SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST) {
    return { giveUp: texts.declineButton, goOn: texts.acceptButtonText };
  }
  const isOwnInvite = type === SCHEDULE_ITEM_PROPERTIES.PENDING_HOST;
  const giveUp = isOwnInvite ? texts.cancelInviteButton : texts.cancelMeetingButton;
  return { giveUp, goOn: texts.chatButtonText };
}

/** The answers to a meeting. The page closes after one that went well. */
export function MeetingActionButtons({
  type,
  isConflicting = false,
  openNewMeeting,
  meeting,
  isKnown,
  openChat,
}: Props) {
  const navigation = useScreenNavigation();
  const [isAsking, setIsAsking] = useState(false);
  const actions = useMeetingActions({ meeting });
  const { isActionLoading, isActionSuccess } = actions;
  const isInvited = type === SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST;
  const { giveUp, goOn } = deriveButtonsText(type);
  const isChat = !isInvited && !isConflicting;
  const answer = isInvited ? actions.acceptInvitation : openChat;

  useEffect(() => {
    if (isActionSuccess && navigation.isFocused()) navigation.goBack();
  }, [isActionSuccess, navigation]);

  const stopAsking = () => setIsAsking(false);
  useLedAway(stopAsking);
  const common = {
    isLoading: isActionLoading,
    disabled: isActionLoading || !isKnown,
    style: styles.button,
  };
  return (
    <View style={styles.buttons}>
      <SecondaryAccessibilityButton {...common} text={giveUp} onPress={() => setIsAsking(true)} />
      <PrimaryAccessibilityButton
        {...common}
        text={isConflicting ? texts.sendNewInvite : goOn}
        icon={isChat ? 'chat-3-line-vesk' : undefined}
        onPress={isConflicting ? openNewMeeting : answer}
      />
      <MeetingActionPopup
        showPopup={isAsking}
        type={type}
        onCancel={() => {
          stopAsking();
          if (isInvited) actions.declineInvitation();
          else actions.cancelMeeting();
        }}
        onAccept={stopAsking}
        onDismiss={stopAsking}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  /** On a narrow phone one stands below the other. */
  button: { flexGrow: 1, flexBasis: 140, paddingHorizontal: 8 },
});
