import type { Middleware } from '@reduxjs/toolkit';
import { UPDATE_APP_SETTINGS_ONLINE, USER_PROFILE_ONLINE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { updateTrackingGroupAndUserProperties } from '@/foundation/tracking/tracking';

/** Keeps the tracking services informed of the group and the person. */
export const AppSettingUpdatedMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  const { type, payload } = action as StoreAction;
  if (type === UPDATE_APP_SETTINGS_ONLINE) {
    const { eventGroupId, appName } = payload.data ?? {};
    if (eventGroupId && appName) {
      updateTrackingGroupAndUserProperties({ eventGroupId, eventGroupName: appName });
    }
  }
  if (type === USER_PROFILE_ONLINE) {
    const { id, firstName = '', lastName = '' } = payload.data ?? {};
    if (id) {
      updateTrackingGroupAndUserProperties({ userId: id, firstName, lastName });
    }
  }
  return result;
};
