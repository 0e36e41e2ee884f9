import {
  getProfileSettings,
  pushes,
  updateProfileSettings,
} from '@/community/services/profileSettings';
import type { AsyncAction } from '@/foundation/store/types';
import { checkPushStatus } from '@/messaging/actions';

/**
 * Tells the server what the device's permission has become since. Gives that permission, null where
 * there is none.
 */
export const syncPushSetting =
  (): AsyncAction<Promise<boolean | null>> => async (dispatch, getState) => {
    await dispatch(getProfileSettings());
    const isAllowed = await checkPushStatus();
    const { notificationsPush } = getState().settings.userProfileSettings;
    if (isAllowed !== null && isAllowed !== notificationsPush)
      await dispatch(updateProfileSettings(pushes(isAllowed)));
    return isAllowed;
  };
