/*
 * Shows a prompt whose texts depend on the kind of meeting: a scheduled one is cancelled, an
 * invitation sent is withdrawn, one received is declined. The popup only reports the choice; the
 * caller does the work and controls showPopup.
 */
import { Popup } from '@/components/overlays/Popup';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { singleMeeting as texts } from '@/foundation/texts';
import { RED_800, WHITE } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';
import type { ScheduleItemKind } from '@/meetings/types';

const { SCHEDULED, PENDING_HOST, PENDING_GUEST } = SCHEDULE_ITEM_PROPERTIES;

/**
 * The accept button is the one that keeps the meeting, so it bears the text for backing out, and
 * the popup's cancel button bears the one that confirms. Swapping the texts alone would make each
 * button do the opposite of what it says.
 */
const wording = {
  [SCHEDULED.type]: {
    title: texts.cancelMeetingPopupTitle,
    message: texts.cancelMeetingPopupBody,
    acceptBtnTxt: texts.cancelMeetingPopupCancel,
    cancelBtnTxt: texts.cancelMeetingPopupConfirm,
  },
  [PENDING_HOST.type]: {
    title: texts.cancelInvitePopupTitle,
    message: texts.cancelInvitePopupBody,
    acceptBtnTxt: texts.cancelInviteCancel,
    cancelBtnTxt: texts.cancelInviteConfirm,
  },
  [PENDING_GUEST.type]: {
    title: texts.declinePopupTitle,
    message: texts.declinePopupBody,
    acceptBtnTxt: texts.declinePopupCancel,
    cancelBtnTxt: texts.declinePopupConfirm,
  },
};

type Props = {
  showPopup: boolean;
  /**
   * An object, whose own type field is the key into wording.
   */
  type: ScheduleItemKind;
  /** Give the meeting up. */
  onCancel: () => void;
  /** Keep it. */
  onAccept: () => void;
  /** The close button, and a press beside the card. */
  onDismiss: () => void;
};

/** Asks before somebody gives up a meeting or an invitation. */
export function MeetingActionPopup({ showPopup, type, onCancel, onAccept, onDismiss }: Props) {
  const { backgroundSkinColor, mainTitleColor, mainTextColor } = useTheme().colors;
  // A kind without an entry spreads false, which adds no props, so the popup then comes without
  // texts. The red button is the one that gives the meeting up.
  return (
    <Popup
      {...(type.type in wording && wording[type.type as keyof typeof wording])}
      type="prompt"
      withClose
      showPopup={showPopup}
      onAccept={onAccept}
      onDecline={onCancel}
      onPressOut={onDismiss}
      onBack={onDismiss}
      useDefaultColors={false}
      backgroundColor={backgroundSkinColor}
      titleColor={mainTitleColor}
      mainTextColor={mainTextColor}
      acceptBtnMainColor={backgroundSkinColor}
      acceptBtnTxtColor={mainTitleColor}
      acceptBtnBorderColor={mainTitleColor}
      cancelBtnMainColor={RED_800}
      cancelBtnBorderColor={RED_800}
      cancelBtnTxtColor={WHITE}
    />
  );
}
