/*
 * Keeps the current route names and the loader flag in the store, and derives from them whether
 * the loader shows. Navigation reports both names in one action, and two others switch the flag.
 * `leadToLogin` and `useLedAway` read the names. The last selector joins the flag with the splash
 * state, which lives in another slice: with both on, the loader stays hidden.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  HIDE_OVER_APP_LOADER,
  SHOW_OVER_APP_LOADER,
  UPDATE_CURRENT_ROUTE_NAME,
} from '@/foundation/store/actionTypes';
import type { RootState, StoreAction } from '@/foundation/store/types';

/** Where the person is, and whether a flow holds the screen. After a reset only some fields are set. */
type AppLoadingState = {
  currentRoute?: string;
  currentDrawerRouteName?: string;
  showOverAppLoader: boolean;
};

const initialState: AppLoadingState = {
  currentRoute: '',
  currentDrawerRouteName: '',
  showOverAppLoader: false,
};

export function appLoadingReducer(
  state = initialState,
  { type, payload }: StoreAction,
): AppLoadingState {
  switch (type) {
    // Both names are replaced together, so one that the payload lacks becomes undefined instead of
    // keeping its old value.
    case UPDATE_CURRENT_ROUTE_NAME:
      return {
        ...state,
        currentRoute: payload.currentScreen,
        currentDrawerRouteName: payload.currentDrawerRouteName,
      };
    case SHOW_OVER_APP_LOADER:
      return { ...state, showOverAppLoader: true };
    case HIDE_OVER_APP_LOADER:
      return { ...state, showOverAppLoader: false };
    // The same object goes back, so an unrelated action doesn't make the memoized selectors
    // compute again.
    default:
      return state;
  }
}

export const appLoadingSelector = (state: RootState) => state.appLoading;
export const eventSplashSelector = (state: RootState) => state.eventSplash;

export const isOverAppLoaderVisibleSelector = createSelector(
  [appLoadingSelector],
  ({ showOverAppLoader }) => showOverAppLoader,
);
export const isEventSplashVisibleSelector = createSelector(
  [eventSplashSelector],
  ({ showSplash }) => showSplash,
);
/** The loader gives way to a splash. */
export const showOverAppLoaderSelector = createSelector(
  [isOverAppLoaderVisibleSelector, isEventSplashVisibleSelector],
  (isLoading, hasSplash) => isLoading && !hasSplash,
);
