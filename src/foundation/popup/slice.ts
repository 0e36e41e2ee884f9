import type { PopupState } from '@/foundation/popup/types';
import {
  HIDE_POPUP,
  HIDE_STAY_CONNECTED,
  SHOW_POPUP,
  SHOW_STAY_CONNECTED,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

const initialState: PopupState = { showPopup: false, showStayConnected: false };

export function popupReducer(state = initialState, { type, payload }: StoreAction): PopupState {
  switch (type) {
    case SHOW_POPUP:
      return { ...payload, showPopup: true, showStayConnected: state.showStayConnected };
    case HIDE_POPUP:
      return initialState; // with the prompt for push messages: the back button closes that too
    case SHOW_STAY_CONNECTED:
      return { ...state, showStayConnected: true };
    case HIDE_STAY_CONNECTED:
      return { ...state, showStayConnected: false };
    default:
      return state;
  }
}
