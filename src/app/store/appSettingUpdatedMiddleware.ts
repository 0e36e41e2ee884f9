/*
 * Passes each action on first, then picks out fresh app settings and profiles and hands their
 * group or person to tracking. The result of `next` is returned untouched.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { UPDATE_APP_SETTINGS_ONLINE, USER_PROFILE_ONLINE } from '@/foundation/store/actionTypes';
import { isAction } from '@/foundation/store/isAction';
import { updateTrackingGroupAndUserProperties } from '@/foundation/tracking/tracking';

/** Keeps the tracking services informed of the group and the person. */
export const AppSettingUpdatedMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isAction(action, UPDATE_APP_SETTINGS_ONLINE)) {
    const { eventGroupId, appName } = action.payload.data;
    if (eventGroupId && appName) {
      updateTrackingGroupAndUserProperties({ eventGroupId, eventGroupName: appName });
    }
  }
  if (isAction(action, USER_PROFILE_ONLINE)) {
    // The defaults replace undefined only; a null name goes on as null. Without an id nothing is
    // sent.
    const { id, primaryEmail: email = '', firstName = '', lastName = '' } = action.payload.data;
    if (id) {
      updateTrackingGroupAndUserProperties({ userId: id, email, firstName, lastName });
    }
  }
  return result;
};
