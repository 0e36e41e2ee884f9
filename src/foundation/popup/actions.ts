import type { PopupDescription } from '@/foundation/popup/types';
import { HIDE_POPUP, SHOW_POPUP } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** Takes the place of a popup that is already up. */
export const openPopup = (description: PopupDescription): StoreAction => ({
  type: SHOW_POPUP,
  payload: description,
});

export const closePopup = (): StoreAction => ({ type: HIDE_POPUP });
