import { push, registerForPushes } from '@/api/pushRegistration';
import { getEvent } from '@/foundation/event/selectors';
import { SHOW_STAY_CONNECTED } from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState } from '@/foundation/store/types';
import { sendToFirebase } from '@/foundation/tracking/tracking';
import { initChatManager } from '@/messaging/services/chatManager';
import type { PushPermission } from '@/platform/push/types';

/** What the device allows. A device that can't say so gets no pushes. */
const getPermission = (): Promise<PushPermission> =>
  push.getPermission().catch(() => 'unavailable');

const tell = (name: string, context: string, permission: PushPermission, state: RootState) =>
  sendToFirebase(name, {
    permission_status: permission,
    event_id: getEvent(state).id,
    user_id: state.userProfile.person.id,
    context,
  });

/** Invites to get pushes, where the device can still be asked. */
export const checkPermission = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const permission = await getPermission();
  const name = 'notification_permission_check_on_app_opening';
  tell(name, 'initial_check', permission, getState());
  if (permission === 'denied') dispatch({ type: SHOW_STAY_CONNECTED });
};

/** Both are there for the event that was opened, and for whoever is signed in. */
export const updatePushTokenAndInitChat =
  (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
    const permission = await getPermission();
    const state = getState();
    tell('notification_permission_check', 'push_token_update', permission, state);
    if (permission === 'granted') registerForPushes();
    const { id: eventIdInt, supportEmail: emailAddress } = getEvent(state);
    const { id: userId } = state.userProfile.person;
    if (eventIdInt && userId && emailAddress) {
      await initChatManager({ eventIdInt, userId, emailAddress });
    }
  };
