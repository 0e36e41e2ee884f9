import { UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type SettingsState = {
  userProfileSettings: {
    /** Others learn when this person views them, and the other way round. */
    profileViewActivity: boolean;
    profileViewPush: boolean;
    notificationsPush: boolean;
  };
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

export const settingsReducer = (
  state = initialState,
  { type, payload }: StoreAction,
): SettingsState =>
  type === UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE
    ? { ...state, latestPoorConnectivityToastAppearance: payload }
    : state;
