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
} from '@/meetings/components/actions/tracking';
import {
  useAcceptInvitationMutation,
  useCancelMeetingMutation,
  useDeclineInvitationMutation,
} from '@/meetings/services/meetingsApi';
import type { TimedMeeting } from '@/meetings/types';
import { useMeetingData } from '@/meetings/useMeetingData';
import { openHostedChat } from '@/messaging/actions';

const { MEETING_ACCEPTED, MEETING_CANCELED, MEETING_DECLINED, ERROR_MESSAGE_LOADED } =
  events.MEETING_AREA;

type Answer = PromiseLike<{ error?: unknown }>;

/**
 * The answers to a meeting. How each went is told also where its card has gone from the screen
 * meanwhile.
 */
export function useMeetingActions({ meeting }: { meeting: TimedMeeting }) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const { participant, user } = useMeetingData(meeting);
  const openChat = () => participant && dispatch(openHostedChat(participant));
  const [accept, accepting] = useAcceptInvitationMutation();
  const [decline, declining] = useDeclineInvitationMutation();
  const [cancel, cancelling] = useCancelMeetingMutation();
  const [isActionSuccess, setIsActionSuccess] = useState(false);

  const subject = { meeting, userProfileId: user.userId };
  const name = concatFirstAndLastNames(participant?.firstName, participant?.lastName);
  const target = { eventId, meetingId: meeting.id };

  async function tell(
    answer: Answer,
    done: {
      button: Parameters<ReturnType<typeof trackMeetingActionCreator>>[0];
      toast: () => void;
    },
    refused: { action: string; message: string },
  ) {
    const { error } = await answer;
    if (error) {
      const { data: reason } = error as QueryFailure;
      trackMeetingActionErrorCreator(subject)({ action: refused.action, reason });
      showErrorToast(refused.message);
      return;
    }
    done.toast();
    trackMeetingActionCreator(subject)(done.button);
    setIsActionSuccess(true);
  }

  return {
    acceptInvitation: () =>
      tell(
        accept({ ...target, times: [meeting.startDate] }),
        {
          button: MEETING_ACCEPTED,
          toast: () => showAcceptSuccessToast(participant?.firstName, openChat),
        },
        { action: ERROR_MESSAGE_LOADED, message: texts.acceptErrorMessage },
      ),
    declineInvitation: () =>
      tell(
        decline(target),
        { button: MEETING_DECLINED, toast: () => showDeclineSuccessToast(name) },
        { action: ERROR_MESSAGE_LOADED, message: texts.declineErrorMessage },
      ),
    cancelMeeting: () =>
      tell(
        cancel(target),
        { button: MEETING_CANCELED, toast: () => showCancelSuccessToast(name) },
        { action: MEETING_CANCELED, message: texts.cancelErrorMessage },
      ),
    isActionLoading: accepting.isLoading || declining.isLoading || cancelling.isLoading,
    /** Stays true after the first success. */
    isActionSuccess,
  };
}
