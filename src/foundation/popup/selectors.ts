/*
 * Plain reads of the popup slice; they compute nothing, so an unchanged slice gives identical
 * results.
 */
import type { RootState } from '@/foundation/store/types';

export const popupSelector = (state: RootState) => state.popup;
export const isPopupVisibleSelector = (state: RootState) => state.popup.showPopup;
export const isStayConnectedVisibleSelector = (state: RootState) => state.popup.showStayConnected;
