import type { GroupSettings } from '@/api/records/eventGroups';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import type { QuestionName } from '@/foundation/event/answersSlice';
import type { FlagValues } from '@/foundation/flags/registry';
import type { PopupDescription } from '@/foundation/popup/types';
import type { EventGroupConfig } from '@/foundation/theme/types';

export type FoundationPayloads = {
  /** Sent once, at the start: the slices that an earlier run left, by name. */
  STATE_RESTORED: Record<string, object | undefined>;
  CLEAN_STORE: undefined;

  SHOW_OVER_APP_LOADER: undefined;
  HIDE_OVER_APP_LOADER: undefined;
  UPDATE_CURRENT_ROUTE_NAME: { currentScreen?: string; currentDrawerRouteName?: string };

  SHOW_POPUP: PopupDescription;
  HIDE_POPUP: undefined;
  SHOW_STAY_CONNECTED: undefined;
  HIDE_STAY_CONNECTED: undefined;

  DEEP_LINK_DATA: DeepLinkRecord;
  CLEAR_DEEP_LINK_DATA: undefined;

  /** What has become of a question about the open event. Asked anew, no earlier answer counts. */
  ANSWER_AWAITED: { name: QuestionName; about: string; number: number; isAnew: boolean };
  ANSWER_CAME: { name: QuestionName; number: number };
  ANSWER_MISSED: { name: QuestionName; number: number; isRefused: boolean };

  UPDATE_APP_SETTINGS_ONLINE: { data: GroupSettings };
  UPDATE_APP_SETTINGS_OFFLINE: undefined;
  UPDATE_COLOR_MODE: EventGroupConfig['colorMode'];
  UPDATE_FEATURE_FLAGS: { flags: FlagValues };
  /** Milliseconds since the epoch. */
  UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE: number;
};
