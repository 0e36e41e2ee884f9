/*
 * Keeps the user's profile settings and the time of the last poor-connectivity toast, two
 * independent values that each have one action to replace them.
 */
import type { UserSettings } from '@/api/records/profiles';
import {
  UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE,
  UPDATE_PROFILE_SETTINGS_ONLINE,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type SettingsState = {
  userProfileSettings: UserSettings;
  /** Milliseconds since the epoch. */
  latestPoorConnectivityToastAppearance: number;
};

const initialState: SettingsState = {
  userProfileSettings: {
    profileViewActivity: false,
    profileViewPush: false,
    notificationsPush: false,
  },
  latestPoorConnectivityToastAppearance: 0,
};

export function settingsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): SettingsState {
  switch (type) {
    case UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE:
      return { ...state, latestPoorConnectivityToastAppearance: payload };
    case UPDATE_PROFILE_SETTINGS_ONLINE:
      // Swaps the settings whole instead of merging, so the payload has to carry every flag: one
      // left out would read as undefined, not as the false it started with.
      return { ...state, userProfileSettings: payload };
    default:
      return state;
  }
}
