import { useState } from 'react';
import type { UserSettings } from '@/api/records/profiles';
import { pushes } from '@/community/services/profileSettings';
import { syncPushSetting } from '@/community/services/syncPushSetting';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import {
  checkPushStatus,
  enablePushNotifications,
  redirectToSettingsNotifications,
} from '@/messaging/actions';

/**
 * Whether the person gets push messages, and a way to change it. The device has the last word: the
 * switch shows its permission, which may have changed whenever somebody comes back to the app.
 */
export function usePushSetting(
  isWanted: boolean,
  save: (change: Partial<UserSettings>) => Promise<UserSettings | undefined>,
) {
  const dispatch = useStoreDispatch();
  const [isAllowed, setIsAllowed] = useState<boolean | null>(null);

  async function sync() {
    if (await networkValidator()) setIsAllowed(await dispatch(syncPushSetting()));
  }
  useOnActiveAppCallback(sync, { invokeOnMount: true });

  async function turnOn() {
    await enablePushNotifications();
    const saved = await save(pushes(true));
    const isNowAllowed = await checkPushStatus();
    if (saved) setIsAllowed(isNowAllowed && saved.notificationsPush);
  }
  async function turnOff() {
    await save(pushes(false));
    if (isAllowed !== null) redirectToSettingsNotifications();
  }

  return {
    isOn: isAllowed ?? isWanted,
    change: (isOn: boolean) => networkValidator(isOn ? turnOn : turnOff),
  };
}
