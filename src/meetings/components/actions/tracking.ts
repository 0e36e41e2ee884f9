/*
 * Reports what people do with meetings to two receivers, the snowplow collector and
 * trackButtonClick. Steps that succeed go to both through trackStep. Failures go to one only:
 * trackRefusal uses trackButtonClick, and the error creator uses the collector.
 */
import type { QueryFailure } from '@/api/axiosAuthenticatedBaseQuery';
import type { CreatedMeeting, Meeting } from '@/api/records/meetings';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { buttonClickTypes } from '@/foundation/tracking/tables';
import { trackButtonClick } from '@/foundation/tracking/tracking';
import { safeStringify } from '@/foundation/utilities/json';
import { parseMeetingAnalyticPayload } from '@/meetings/parseMeetingAnalyticPayload';
import type { TimedMeeting } from '@/meetings/types';

/**
 * The two constants are renamed to the field names that the collector's records use, so they can
 * be put in by shorthand.
 */
const {
  MEETING_AREA: sub_category,
  SINGLE_MEETING_VIEW: page_type,
  ERROR_MESSAGE_LOADED,
  MEETING_ACCEPTED,
  MEETING_DECLINED,
  MEETING_CANCELED,
  MEETING_INVITATION_SENT,
  MEETING_RESCHEDULED,
  NEW_MEETING_FORM,
} = events.MEETING_AREA;

/**
 * The parameter type is taken from the parser, so the two can't drift apart.
 */
function trackStep(step: string, meeting: Parameters<typeof parseMeetingAnalyticPayload>[0]) {
  snowplowTracking.trackButtonClick({
    sub_category,
    action: step,
    button_type: step,
    description: parseMeetingAnalyticPayload(meeting),
  });
  // This receiver gets just the meeting's id, not the parsed description.
  trackButtonClick(buttonClickTypes.meetingsBtnType, step, { meetingId: meeting.id });
}

/** The person has invited somebody, in place of an invitation that clashed or for the first time. */
export const trackInvitation = (meeting: CreatedMeeting, isReschedule: boolean) =>
  trackStep(isReschedule ? MEETING_RESCHEDULED : MEETING_INVITATION_SENT, {
    ...meeting,
    page_type: NEW_MEETING_FORM,
    is_host: true,
  });

/** The service takes texts only. What lies behind the failure holds the person's token, and stays here. */
export const trackRefusal = (
  { status, data }: QueryFailure,
  of: { meetingId: Meeting['id'] } | { guestAttendeeId: number },
) =>
  trackButtonClick(buttonClickTypes.meetingsBtnType, ERROR_MESSAGE_LOADED, {
    error: safeStringify({ status, data }),
    ...of,
  });

type Subject = { meeting: TimedMeeting; userProfileId?: number };

/**
 * The meeting is bound first and the button named later, so one returned function can serve
 * accepting, declining and cancelling. page_type is spread in after the meeting and wins over a
 * field of that name.
 */
export const trackMeetingActionCreator =
  ({ meeting, userProfileId }: Subject) =>
  (buttonType: typeof MEETING_ACCEPTED | typeof MEETING_DECLINED | typeof MEETING_CANCELED) =>
    trackStep(buttonType, { ...meeting, page_type, userProfileId });

/**
 * Bound in the same two steps. The reason travels inside the description, while the action is a
 * field of its own.
 */
export const trackMeetingActionErrorCreator =
  ({ meeting, userProfileId }: Subject) =>
  ({ action, reason }: { action: string; reason: string }) =>
    snowplowTracking.trackSystemInfo({
      sys_action_name: ERROR_MESSAGE_LOADED,
      action,
      description: parseMeetingAnalyticPayload({ ...meeting, page_type, reason, userProfileId }),
    });
