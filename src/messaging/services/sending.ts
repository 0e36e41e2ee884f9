/*
 * Sends a chat message and judges afterwards whether it arrived. sendDraft gathers the text, the
 * two people and the event from the input and the store, and passes them to send, which posts the
 * message, loads the conversation again and then either reports a failure or tracks the success.
 */
import { Keyboard } from 'react-native';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import type { AsyncAction } from '@/foundation/store/types';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { getChatMessages, sendChatMessage } from '@/messaging/actions';
import { getPartnerDraft, getPartnerId, getReturnedMessage } from '@/messaging/selectors';
import { isSameOwn } from '@/messaging/slices/outbox';
import type { OwnMessage } from '@/messaging/types';

/** Sends a message, and tells when it has not arrived. */
export const send =
  (uiMessage: OwnMessage, eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { targetId, text } = uiMessage;
    const partner = getState().chat.targetDetails;
    const message = { targetId, eventId, uiMessage, text };
    // A failure is kept as a value instead of thrown, so that the reload below runs either way.
    const failure: unknown = await dispatch(sendChatMessage(message)).catch((error) => error);
    // The chat of somebody else may have opened meanwhile, and its load must not end.
    if (getPartnerId(getState()) === targetId) await dispatch(getChatMessages(targetId));
    // An error alone doesn't count as a failure: the message must also still be held as the
    // person's own. If it isn't, it is tracked as sent.
    const isHeld = getState().chat.messages[targetId]?.some((one) => isSameOwn(one, uiMessage));
    if (failure && isHeld) {
      Keyboard.dismiss();
      onError({ error: failure, errorType: ERROR_TYPES.errorSendingMessage, isAwaited: true });
    } else {
      trackEvent(trackingActions.messageSent, trackingTypes.inbox, null, partner);
    }
  };

/** Sends what stands in the input. */
export const sendDraft =
  (eventId: number): AsyncAction =>
  (dispatch, getState) =>
    networkValidator(() => {
      const text = getPartnerDraft(getState());
      const targetId = getPartnerId(getState());
      const { id: sourceId } = getState().userProfile.person;
      if (!text || !targetId || !sourceId || !eventId) return;
      // A message that came back is sent again as it was, with its own created time; otherwise a
      // new one is made.
      const returned = getReturnedMessage(getState());
      dispatch(send(returned ?? { created: Date.now(), text, sourceId, targetId }, eventId));
    });
