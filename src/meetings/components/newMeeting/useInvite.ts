/*
 * Checks the form's values, creates the meeting, and reports the outcome by tracking and a toast.
 * A success also calls onSent and then starts the chat with the introduction, while a failure
 * offers the chat instead. A ref shared by the calls keeps a second invitation from starting while
 * one is under way.
 */
import { useRef } from 'react';
import type { QueryFailure } from '@/api/axiosAuthenticatedBaseQuery';
import type { CreatedMeeting } from '@/api/records/meetings';
import { rootNavigation } from '@/foundation/navigation/rootNavigation';
import { newMeeting } from '@/foundation/texts';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';
import { trackInvitation, trackRefusal } from '@/meetings/components/actions/tracking';
import { useIntroduction } from '@/meetings/components/newMeeting/useIntroduction';
import { showMeetingToast } from '@/meetings/components/showMeetingToast';
import { type NewMeetingValues, transformRequestData } from '@/meetings/newMeetingRequest';
import { useCreateMeetingMutation } from '@/meetings/services/meetingsApi';
import type { Guest } from '@/meetings/types';

/**
 * NEW_MEETING_FORM is renamed to page_type so that it can go into the tracked description under
 * that key.
 */
const {
  MEETING_INVITATION_SENT,
  NEW_MEETING_FORM: page_type,
  ERROR_MESSAGE_LOADED,
} = events.MEETING_AREA;

type Options = {
  eventId: number;
  guest: Guest;
  isReschedule: boolean;
  openChat: () => void;
  /** Called for every meeting that was made, whether or not the sheet is still open. */
  onSent: (meeting: CreatedMeeting) => void;
};

/** Sends an invitation, one at a time, and says how that went. */
export function useInvite({ eventId, guest, isReschedule, openChat, onSent }: Options) {
  const [createMeeting, { isLoading }] = useCreateMeetingMutation();
  const introduce = useIntroduction(eventId);
  // A ref changes at once, while isLoading reaches the button with the next render. Two quick
  // presses would both see the old isLoading.
  const isBusy = useRef(false);
  const { firstName = '' } = guest;

  async function invite(values: NewMeetingValues) {
    const data = transformRequestData(guest.id, values);
    if (!data || isBusy.current) return; // the button is off only once it is drawn anew
    isBusy.current = true;
    const { data: meeting, error } = await createMeeting({
      eventId,
      data,
      isRepeated: values.wasSent,
    });
    // Reached after a failure too, since the mutation resolves with an error instead of throwing.
    // Otherwise one refusal would block later attempts.
    isBusy.current = false;

    if (!meeting) {
      const failure = error as QueryFailure;
      snowplowTracking.trackSystemInfo({
        sys_action_name: ERROR_MESSAGE_LOADED,
        action: MEETING_INVITATION_SENT,
        description: safeStringify({ page_type, reason: failure.data, is_host: true }),
      });
      trackRefusal(failure, { guestAttendeeId: guest.id });
      showMeetingToast({
        type: 'error',
        text: newMeeting.createErrorText,
        underlinedText: `${newMeeting.messageGuestText} ${firstName}`.trim(),
        onPress: openChat,
      });
      // Neither onSent nor the introduction runs for a meeting that wasn't made.
      return;
    }
    trackInvitation(meeting, isReschedule);
    showMeetingToast({
      text: [newMeeting.createSuccessText1, firstName, newMeeting.createSuccessText2].join(' '),
      underlinedText: newMeeting.goToScheduleText,
      onPress: () => rootNavigation.navigate('EventMain', { screen: 'MySchedule' }),
    });
    onSent(meeting);
    // Not awaited, so invite finishes without waiting for the chat. An empty introduction sends
    // nothing.
    introduce(guest.id, values.intro);
  }

  return { invite, isSending: isLoading };
}
