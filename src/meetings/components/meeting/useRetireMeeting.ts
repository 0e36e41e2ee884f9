import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { ScreenNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { singleMeeting as texts } from '@/foundation/texts';
import { showErrorToast } from '@/meetings/components/actions/resultToasts';
import { meetingsApi } from '@/meetings/services/meetingsApi';
import type { ScheduleItemKind, TimedMeeting } from '@/meetings/types';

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

  return async () => {
    if (navigation.isFocused()) navigation.goBack();
    await giveUp();
  };
}
