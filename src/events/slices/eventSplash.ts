/*
 * Keeps whether the splash of an event shows, what it shows, whether it is blocked, and which
 * event has the focus. Hiding leaves the source in place.
 */
import type { EventSplashState } from '@/events/types';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

const initialState: EventSplashState = {
  showSplash: false,
  splashSource: '',
  isSplashBlocked: false,
  focusedEventId: null,
};

export const eventSplashReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case types.SHOW_EVENT_SPLASH:
      return { ...state, splashSource: payload, showSplash: true };
    case types.HIDE_EVENT_SPLASH:
      return { ...state, showSplash: false };
    // Blocking also takes down a splash that is showing; unblocking does not bring it back.
    case types.BLOCK_SPLASH:
      return { ...state, isSplashBlocked: true, showSplash: false };
    case types.UNBLOCK_SPLASH:
      return { ...state, isSplashBlocked: false };
    case types.SET_FOCUSED_EVENT:
      return { ...state, focusedEventId: payload };
    default:
      return state;
  }
});
