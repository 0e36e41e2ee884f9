import { eventTabsReducer } from '@/events/slices/eventTabs';
import type { RootNavigation } from '@/foundation/navigation/types';
import * as types from '@/foundation/store/actionTypes';

export const { setSelectedTabIndexInMoreTabs } = eventTabsReducer.actions;

/** Leads to the person's events, or into the one that is meant. A silent sign-in is no new login. */
export const goToMyEvents = (
  navigation: RootNavigation,
  params: { callerContext?: 'handleSilentSignIn' } = {},
) => ({ type: types.AUTHORIZE_TO_MY_EVENTS, payload: { navigation, params } });

export const clearEventData = () => ({ type: types.CLEAR_EVENT_DATA_ON_CHANGE });

export const toggleEventsSearch = () => ({ type: types.TOGGLE_EVENTS_SEARCH });

export const showEventSplash = (image: string) => ({
  type: types.SHOW_EVENT_SPLASH,
  payload: image,
});
export const hideEventSplash = () => ({ type: types.HIDE_EVENT_SPLASH });
export const blockEventSplash = () => ({ type: types.BLOCK_SPLASH });
export const unblockEventSplash = () => ({ type: types.UNBLOCK_SPLASH });

/** The event whose screens are in front, or null. */
export const setFocusedEvent = (focusedEventId: number | null) => ({
  type: types.SET_FOCUSED_EVENT,
  focusedEventId,
});
