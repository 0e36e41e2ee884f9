import { Keyboard } from 'react-native';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import type { AsyncAction } from '@/foundation/store/types';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { getChatMessages, sendChatMessage } from '@/messaging/actions';
import { getPartnerDraft, getPartnerId } from '@/messaging/selectors';
import type { OwnMessage } from '@/messaging/types';

/** Sends a message, and tells where that fails. */
export const send =
  (uiMessage: OwnMessage, eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { targetId, text } = uiMessage;
    const partner = getState().chat.targetDetails;
    try {
      await dispatch(sendChatMessage({ targetId, eventId, uiMessage, text }));
    } catch (error) {
      Keyboard.dismiss();
      onError({ error, errorType: ERROR_TYPES.errorSendingMessage, isAwaited: true });
      return;
    }
    trackEvent(trackingActions.messageSent, trackingTypes.inbox, null, partner);
    // The chat of somebody else may have opened meanwhile, and its load must not end.
    if (getPartnerId(getState()) === targetId) dispatch(getChatMessages(targetId));
  };

/** Sends what the person has typed to the partner. */
export const sendDraft =
  (eventId: number): AsyncAction =>
  (dispatch, getState) =>
    networkValidator(() => {
      const text = getPartnerDraft(getState());
      const targetId = getPartnerId(getState());
      const { id: sourceId } = getState().userProfile.person;
      if (!text || !targetId || !sourceId || !eventId) return;
      dispatch(send({ created: Date.now(), text, sourceId, targetId }, eventId));
    });
