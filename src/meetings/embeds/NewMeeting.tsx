/*
 * Shows the form for inviting one guest and ties it to a draft in the store, to the request and to
 * the parent that opens and closes the sheet. Changes go from the form into the draft, and the
 * draft comes back as the form's values. Sending marks the draft first and then starts the
 * request; success clears the draft, closes the sheet and tells the parent. Other ways of closing
 * differ in whether they keep the draft, so they must not be merged.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CreatedMeeting } from '@/api/records/meetings';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useLedAway } from '@/foundation/navigation/hooks';
import { KEEP_MEETING_DRAFT } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { newMeeting } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { NewMeetingForm } from '@/meetings/components/newMeeting/NewMeetingForm';
import { NewMeetingHeader } from '@/meetings/components/newMeeting/NewMeetingHeader';
import { useInvite } from '@/meetings/components/newMeeting/useInvite';
import { EMPTY_VALUES, type NewMeetingValues, withoutPastTime } from '@/meetings/newMeetingRequest';
import type { Guest } from '@/meetings/types';

type Props = {
  /**
   * The parent owns this. The sheet hides once the parent answers `onDismiss` by passing false.
   */
  visible: boolean;
  /** The sheet has closed, or wants to. */
  onDismiss: () => void;
  guestAttendee: Guest;
  eventId: number;
  openChat: () => void;
  /** Called for every meeting that was made. */
  onInviteSent?: (sent: { newMeetingData: CreatedMeeting }) => void;
  /** The meeting takes the place of another one. */
  isReschedule?: boolean;
};

/** The sheet that invites somebody to a meeting. Closing it clears it. */
export function NewMeeting({
  visible,
  onDismiss,
  guestAttendee,
  eventId,
  openChat,
  onInviteSent,
  isReschedule = false,
}: Props) {
  const { mainTextColor, backgroundSkinColor, backgroundCardsColor } = useTheme().colors;
  // The sheet takes 95% of the height, but stays below the top inset. With a height of 800 and an
  // inset of 47 that is the smaller of 760 and 753, so 753.
  const { SCREEN_HEIGHT } = useOrientationChange();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useStoreDispatch();
  // One draft for each pair of event and guest: event 78 and guest 1007 share "78/1007", and
  // another guest starts with an empty form.
  const key = `${eventId}/${guestAttendee.id}`;
  const draft = useStoreSelector((state) => state.meetingDrafts.drafts[key]) ?? EMPTY_VALUES;
  // Called with changes it adds to the draft; called with nothing it clears it. A call without
  // arguments is therefore never harmless.
  const keep = (changes?: Partial<NewMeetingValues>) =>
    dispatch({ type: KEEP_MEETING_DRAFT, payload: { key, changes } });

  /** Who writes to the guest first finds the form as they left it. */
  function messageGuest() {
    // Goes to the parent directly and not through `onClosed`, which could clear the draft.
    onDismiss();
    openChat();
  }

  const { invite, isSending } = useInvite({
    eventId,
    guest: guestAttendee,
    isReschedule,
    openChat: messageGuest,
    // Clears the draft here because `onClosed` doesn't do so during a request. None of this
    // depends on `visible`, so a meeting is reported even if the sheet was closed before the
    // answer came.
    onSent(meeting) {
      keep();
      onDismiss();
      onInviteSent?.({ newMeetingData: meeting });
    },
  });

  // What is filled in stays for later.
  useLedAway(() => visible && onDismiss());

  function onClosed() {
    // True when the sheet is closed while the parent still wants it open. If the parent has
    // already passed false, as after `messageGuest`, the draft is left alone.
    const isByPerson = visible;
    // What is on its way may come back refused.
    if (isByPerson && !isSending) keep();
    onDismiss();
  }

  return (
    <BottomActionMenu
      hasPan
      title={newMeeting.meetButton}
      visible={visible}
      onDecline={onClosed}
      height={Math.min(0.95 * SCREEN_HEIGHT, SCREEN_HEIGHT - top)}
      style={[styles.sheet, { backgroundColor: backgroundSkinColor }]}
      handleStyle={styles.handle}
      component={({ animateHide }) => (
        <>
          <NewMeetingHeader participant={guestAttendee} />
          <View
            style={{
              flex: 1,
              marginBottom: -bottom, // below the system's buttons, too
              paddingBottom: bottom,
              backgroundColor: backgroundCardsColor,
            }}
          >
            <NewMeetingForm
              eventId={eventId}
              guestAttendee={guestAttendee}
              values={withoutPastTime(draft)}
              onChange={keep}
              onSend={(values) => {
                // Noted before the request starts, so that the draft still says so if the answer
                // gets lost. `onSent` removes the mark along with the draft.
                keep({ wasSent: true });
                invite(values);
              }}
              isSending={isSending}
              openChat={messageGuest}
            />
          </View>
          <TertiaryButtonVesk
            name="close-line-vesk"
            buttonTextColor={mainTextColor}
            onPress={animateHide}
            style={styles.close}
          />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  handle: { width: 80, height: 4, marginVertical: 6 },
  close: { position: 'absolute', top: 0, left: 4 },
});
