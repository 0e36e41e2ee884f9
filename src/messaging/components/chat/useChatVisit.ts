import { useEffect } from 'react';
import { updateMessagesAsRead } from '@/api/endpoints/messages';
import { networkValidator } from '@/foundation/connection/connectivity';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { getChatMessages, getChats, getUnreadMessagesStatus } from '@/messaging/actions';
import { getPartnerId, isUnread } from '@/messaging/selectors';
import type { ConversationMessage } from '@/messaging/types';

/** The person has seen these. Others may still be unread, so the server is asked. */
const markAsRead =
  (messages: ConversationMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    await updateMessagesAsRead(messages);
    const { id } = getState().userProfile.person;
    if (id) await dispatch(getUnreadMessagesStatus(id));
    // The inbox may have asked before the server knew.
    if (messages.some((one) => isUnread(one, id))) await dispatch(getChats());
  };

/** The person closes a conversation, with the messages that it has by then. */
const leave =
  (partnerId: number): AsyncAction =>
  (dispatch, getState) => {
    const { messages } = getState().chat;
    networkValidator(() => dispatch(markAsRead(messages[partnerId] ?? [])));
  };

const comeBack = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const partnerId = getPartnerId(getState());
  if (!partnerId || !(await networkValidator())) return;
  const messages = await dispatch(getChatMessages(partnerId));
  if (messages) await dispatch(markAsRead(messages));
};

/** Counts the messages as read that somebody had before them, on leaving and on coming back. */
export function useChatVisit() {
  const dispatch = useStoreDispatch();
  const partnerId = useStoreSelector(getPartnerId);
  const eventId = useStoreSelector(eventIdSelector);

  useEffect(() => {
    trackPageView(trackingActions.viewMessagePage, trackingTypes.eventGroup);
    return partnerId ? () => dispatch(leave(partnerId)) : undefined;
  }, [dispatch, partnerId]);

  useEffect(() => {
    dispatch(clearDeepLinkData(PUSH_DEEP_LINK, eventId));
  }, [dispatch, eventId]);

  useOnActiveAppCallback(() => dispatch(comeBack()).catch((error) => onError({ error })));
}
