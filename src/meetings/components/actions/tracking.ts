import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { buttonClickTypes } from '@/foundation/tracking/tables';
import { trackButtonClick } from '@/foundation/tracking/tracking';
import { parseMeetingAnalyticPayload } from '@/meetings/parseMeetingAnalyticPayload';
import type { TimedMeeting } from '@/meetings/types';

const {
  MEETING_AREA: sub_category,
  SINGLE_MEETING_VIEW: page_type,
  ERROR_MESSAGE_LOADED,
  MEETING_ACCEPTED,
  MEETING_DECLINED,
  MEETING_CANCELED,
} = events.MEETING_AREA;

type Subject = { meeting: TimedMeeting; userProfileId?: number };

export const trackMeetingActionCreator =
  ({ meeting, userProfileId }: Subject) =>
  (buttonType: typeof MEETING_ACCEPTED | typeof MEETING_DECLINED | typeof MEETING_CANCELED) => {
    snowplowTracking.trackButtonClick({
      sub_category,
      action: buttonType,
      button_type: buttonType,
      description: parseMeetingAnalyticPayload({ ...meeting, page_type, userProfileId }),
    });
    trackButtonClick(buttonClickTypes.meetingsBtnType, buttonType, { meetingId: meeting.id });
  };

export const trackMeetingActionErrorCreator =
  ({ meeting, userProfileId }: Subject) =>
  ({ action, reason }: { action: string; reason: string }) => {
    snowplowTracking.trackSystemInfo({
      sys_action_name: ERROR_MESSAGE_LOADED,
      action,
      description: parseMeetingAnalyticPayload({ ...meeting, page_type, reason, userProfileId }),
    });
    trackButtonClick(buttonClickTypes.meetingsBtnType, ERROR_MESSAGE_LOADED, {
      meetingId: meeting.id,
      error: reason,
    });
  };
