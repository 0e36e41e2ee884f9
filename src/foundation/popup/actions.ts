import type { PopupDescription } from '@/foundation/popup/types';
import { HIDE_POPUP, SHOW_POPUP } from '@/foundation/store/actionTypes';

/** Takes the place of a popup that is already up. */
export const openPopup = (description: PopupDescription) => ({
  type: SHOW_POPUP,
  payload: description,
});

export const closePopup = () => ({ type: HIDE_POPUP });
