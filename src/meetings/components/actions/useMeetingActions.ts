import { useState } from 'react';
import type { QueryFailure } from '@/api/axiosAuthenticatedBaseQuery';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { singleMeeting as texts } from '@/foundation/texts';
import { events } from '@/foundation/tracking/collector';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import {
  showAcceptSuccessToast,
  showCancelSuccessToast,
  showDeclineSuccessToast,
  showErrorToast,
} from '@/meetings/components/actions/resultToasts';
import {
  trackMeetingActionCreator,
  trackMeetingActionErrorCreator,
  trackRefusal,
} from '@/meetings/components/actions/tracking';
import {
  useAcceptInvitationMutation,
  useCancelMeetingMutation,
  useDeclineInvitationMutation,
} from '@/meetings/services/meetingsApi';
import type { TimedMeeting } from '@/meetings/types';
import { useMeetingData } from '@/meetings/useMeetingData';
import { openVenueChat } from '@/messaging/actions';

const { MEETING_ACCEPTED, MEETING_CANCELED, MEETING_DECLINED, ERROR_MESSAGE_LOADED } =
  events.MEETING_AREA;

/** How each answer is reported, and what is said when it was refused. */
const answers = {
  accept: {
    button: MEETING_ACCEPTED,
    refusal: ERROR_MESSAGE_LOADED,
    message: texts.acceptErrorMessage,
  },
  decline: {
    button: MEETING_DECLINED,
    refusal: ERROR_MESSAGE_LOADED,
    message: texts.declineErrorMessage,
  },
  cancel: {
    button: MEETING_CANCELED,
    refusal: MEETING_CANCELED,
    message: texts.cancelErrorMessage,
  },
} as const;

/**
 * The answers to a meeting. How each went is told also where its card has gone from the screen
 * meanwhile.
 */
export function useMeetingActions({ meeting }: { meeting: TimedMeeting }) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const { participant, user } = useMeetingData(meeting);
  const openChat = () => participant && dispatch(openVenueChat(participant));
  const [accept, accepting] = useAcceptInvitationMutation();
  const [decline, declining] = useDeclineInvitationMutation();
  const [cancel, cancelling] = useCancelMeetingMutation();
  const [isActionSuccess, setIsActionSuccess] = useState(false);

  const subject = { meeting, userProfileId: user.userId };
  const name = concatFirstAndLastNames(participant?.firstName, participant?.lastName);
  const target = { eventId, meetingId: meeting.id };

  async function tell(
    kind: keyof typeof answers,
    request: PromiseLike<{ error?: unknown }>,
    showSuccess: () => void,
  ) {
    const { button, refusal, message } = answers[kind];
    const { error } = await request;
    if (error) {
      const failure = error as QueryFailure;
      trackMeetingActionErrorCreator(subject)({ action: refusal, reason: failure.data });
      trackRefusal(failure, { meetingId: meeting.id });
      showErrorToast(message);
      return;
    }
    showSuccess();
    trackMeetingActionCreator(subject)(button);
    setIsActionSuccess(true);
  }

  return {
    acceptInvitation: () =>
      tell('accept', accept({ ...target, times: meeting.times.slice(0, 1) }), () =>
        showAcceptSuccessToast(participant?.firstName, openChat),
      ),
    declineInvitation: () => tell('decline', decline(target), () => showDeclineSuccessToast(name)),
    cancelMeeting: () => tell('cancel', cancel(target), () => showCancelSuccessToast(name)),
    isActionLoading: accepting.isLoading || declining.isLoading || cancelling.isLoading,
    /** Stays true after the first success. */
    isActionSuccess,
  };
}
