import { fetchWhoViewedMyProfile } from '@/community/actions';
import { PUSH_TYPE } from '@/foundation/constants';
import { getCurrentEventId } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { refreshSchedule } from '@/meetings/actions';
import { getEventUpdates, getUnreadMessagesStatus } from '@/messaging/actions';
import { readPush } from '@/messaging/services/readPush';
import type { PushData } from '@/platform/push/types';

const refreshMessages =
  (_targetId?: number): AsyncAction =>
  (dispatch, getState) => {
    const { id } = getState().userProfile.person;
    if (id) dispatch(getUnreadMessagesStatus(id));
  };

/** A push that comes while somebody uses the app shows nothing: what it tells of is asked for anew. */
export const handleForegroundNotification =
  (payload: PushData): AsyncAction =>
  (dispatch, getState) => {
    const { type, eventId, targetId } = readPush(payload);
    if (eventId && eventId !== getCurrentEventId(getState())) return;

    if (type === PUSH_TYPE.personal) dispatch(refreshMessages(targetId));
    if (!eventId) return;
    if (type === PUSH_TYPE.meeting) dispatch(refreshSchedule());
    if (type === PUSH_TYPE.profile_view) dispatch(fetchWhoViewedMyProfile());
    if (
      type === PUSH_TYPE.organizer_push ||
      type === PUSH_TYPE.profile_view ||
      type === PUSH_TYPE.meeting
    ) {
      dispatch(getEventUpdates({ eventId, showLoader: true }));
    }
  };
