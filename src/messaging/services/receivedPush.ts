/*
 * Turns a push that arrives during use into requests for fresh data. The payload is read into
 * typed ids first, pushes of another event are dropped, and the type then decides what is loaded
 * again: messages, schedule, profile views or event updates.
 */
import { fetchWhoViewedMyProfile } from '@/community/actions';
import { PUSH_TYPE } from '@/foundation/constants';
import { getCurrentEventId } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { refreshSchedule } from '@/meetings/actions';
import { getEventUpdates } from '@/messaging/actions';
import { getChatsIfInRelevantChat } from '@/messaging/services/conversation';
import { getChats, getUnreadMessagesStatus } from '@/messaging/services/inbox';
import { readPush } from '@/messaging/services/readPush';
import type { PushData } from '@/platform/push/types';

const refreshMessages =
  (sender?: number): AsyncAction =>
  (dispatch, getState) => {
    const { id } = getState().userProfile.person;
    if (id) dispatch(getUnreadMessagesStatus(id));
    if (sender) dispatch(getChatsIfInRelevantChat(sender));
    dispatch(getChats({ isRefreshing: true }));
  };

/**
 * Typed to hold undefined as well, so that includes accepts the type of a push that names none.
 */
const TOLD_IN_UPDATES: (string | undefined)[] = [
  PUSH_TYPE.organizer_push,
  PUSH_TYPE.profile_view,
  PUSH_TYPE.meeting,
];

/** A push that comes while somebody uses the app shows nothing: what it tells of is asked for anew. */
export const handleForegroundNotification =
  (payload: PushData): AsyncAction =>
  (dispatch, getState) => {
    const { type, eventId, targetId } = readPush(payload);
    if (eventId && eventId !== getCurrentEventId(getState())) return;

    if (type === PUSH_TYPE.personal) dispatch(refreshMessages(targetId));
    // From here on an event id is required, since the updates are loaded by it. Personal pushes
    // have been served above and end here.
    if (!eventId || !TOLD_IN_UPDATES.includes(type)) return;
    if (type === PUSH_TYPE.meeting) dispatch(refreshSchedule());
    if (type === PUSH_TYPE.profile_view) dispatch(fetchWhoViewedMyProfile());
    dispatch(getEventUpdates({ eventId }));
  };
