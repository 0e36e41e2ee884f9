import { Alert } from 'react-native';
import { push, registerForPushes } from '@/api/pushRegistration';
import { updateProfileSettings } from '@/community/actions';
import { onError } from '@/foundation/errors/onError';
import { HIDE_STAY_CONNECTED } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { general, stayConnected } from '@/foundation/texts';
import { openAppSettings } from '@/platform/appSettings';
import type { PushPermission } from '@/platform/push/types';

/** Milliseconds in which the prompt is gone, and the system's own question can come. */
const CLOSING = 100;

/** Whether the device shows them. Null where it has no switch for that: the person's setting decides. */
export const checkPushStatus = async (): Promise<boolean | null> =>
  push.hasDeviceSwitch ? (await push.getPermission()) === 'granted' : null;

/** Offers the device's settings: only there a permission is taken back, or given after a refusal. */
export function redirectToSettingsNotifications() {
  const { pushSettingsAlertTitle, pushSettingsAlertMessage } = stayConnected;
  Alert.alert(
    pushSettingsAlertTitle,
    pushSettingsAlertMessage,
    [{ text: general.cancel }, { text: general.ok, onPress: openAppSettings }],
    { cancelable: false },
  );
}

async function askForPermission() {
  const before = await push.getPermission();
  const permission = before === 'denied' ? await push.requestPermission() : before;
  if (permission === 'blocked') redirectToSettingsNotifications();
  if (permission === 'granted') {
    registerForPushes();
    getStore()?.dispatch(updateProfileSettings({ notificationsPush: true, chatPush: true }));
  }
  return permission;
}

/** Asks the person for the permission, and gives what it is then. Never fails. */
export async function enablePushNotifications(): Promise<PushPermission> {
  getStore()?.dispatch({ type: HIDE_STAY_CONNECTED });
  await new Promise((resolve) => setTimeout(resolve, CLOSING));
  try {
    return await askForPermission();
  } catch (error) {
    onError({ error, msg: "Can't allow pushes" });
    return 'denied';
  }
}
