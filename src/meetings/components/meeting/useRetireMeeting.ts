import type { Meeting } from '@/api/records/meetings';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { ScreenNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { singleMeeting as texts } from '@/foundation/texts';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { buttonClickTypes } from '@/foundation/tracking/tables';
import { trackButtonClick } from '@/foundation/tracking/tracking';
import { showErrorToast } from '@/meetings/components/actions/resultToasts';
import { parseMeetingAnalyticPayload } from '@/meetings/parseMeetingAnalyticPayload';
import { meetingsApi } from '@/meetings/services/meetingsApi';
import type { ScheduleItemKind, TimedMeeting } from '@/meetings/types';

const {
  MEETING_AREA: sub_category,
  MEETING_RESCHEDULED,
  NEW_MEETING_FORM: page_type,
} = events.MEETING_AREA;

function trackRescheduled(meeting: Meeting) {
  snowplowTracking.trackButtonClick({
    sub_category,
    action: MEETING_RESCHEDULED,
    button_type: MEETING_RESCHEDULED,
    description: parseMeetingAnalyticPayload({ ...meeting, page_type, is_host: true }),
  });
  trackButtonClick(buttonClickTypes.meetingsBtnType, MEETING_RESCHEDULED, {
    meetingId: meeting.id,
  });
}

type Options = { meeting: TimedMeeting; type: ScheduleItemKind; navigation: ScreenNavigation };

/** Gives up an invitation once another one has taken its place. */
export function useRetireMeeting({ meeting, type, navigation }: Options) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const { declineInvitation, cancelMeeting } = meetingsApi.endpoints;

  async function giveUp() {
    const target = { eventId, meetingId: meeting.id };
    if (type === SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST) {
      const { error } = await dispatch(declineInvitation.initiate(target));
      if (error) showErrorToast(texts.declineErrorMessage);
    } else if (type === SCHEDULE_ITEM_PROPERTIES.PENDING_HOST) {
      const { error } = await dispatch(cancelMeeting.initiate(target));
      if (error) showErrorToast(texts.cancelErrorMessage);
    }
  }

  return async ({ newMeetingData }: { newMeetingData: Meeting }) => {
    trackRescheduled(newMeetingData);
    if (navigation.isFocused()) navigation.goBack();
    await giveUp();
  };
}
