/*
 * Keeps the popup and the push prompt in one state, where opening a popup leaves the prompt as it
 * was.
 */
import type { PopupState } from '@/foundation/popup/types';
import {
  HIDE_POPUP,
  HIDE_STAY_CONNECTED,
  SHOW_POPUP,
  SHOW_STAY_CONNECTED,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

const initialState: PopupState = { showPopup: false, showStayConnected: false, count: 0 };

export function popupReducer(state = initialState, { type, payload }: StoreAction): PopupState {
  switch (type) {
    case SHOW_POPUP: {
      const { showStayConnected, count } = state;
      // The old description is dropped, not merged, so no title or callback of it stays behind.
      // The flags come after the payload and win over it.
      return { ...payload, showPopup: true, showStayConnected, count: count + 1 };
    }
    case HIDE_POPUP:
      return { ...initialState, count: state.count }; // with the prompt for push messages: the back button closes that too
    case SHOW_STAY_CONNECTED:
      return { ...state, showStayConnected: true };
    case HIDE_STAY_CONNECTED:
      return { ...state, showStayConnected: false };
    default:
      return state;
  }
}
