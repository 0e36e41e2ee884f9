/*
 * Keeps what is needed to play a session's video: the data or the failure, whether it is loading,
 * and whether the video modal is open. Each action sets one of the three and leaves the others
 * alone, so closing the modal keeps the data.
 */
import type { VirtualSessionData, VirtualSessionFailure } from '@/agenda/types';
import { playbackTypes } from '@/foundation/constants';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type VideoState = {
  /**
   * Replaced as a whole, never merged, so no field of an earlier session's data stays behind under
   * a failure.
   */
  virtualSessionData: VirtualSessionData | VirtualSessionFailure;
  isVirtualSessionLoading: boolean;
  isVideoModalOpen: boolean;
};

export const INIT_VIRTUAL_STATE: VirtualSessionData = {
  videoSolutionNotImplemented: false,
  sessionId: null,
  virtualData: null,
  virtualUrl: null,
  playbackType: playbackTypes.INLINE,
};

export const NO_VIDEO: VideoState = {
  virtualSessionData: INIT_VIRTUAL_STATE,
  isVirtualSessionLoading: false,
  isVideoModalOpen: false,
};

export function reactToVideo<State extends VideoState>(
  state: State,
  { type, payload }: StoreAction,
): State {
  switch (type) {
    case types.SET_VIRTUAL_SESSION_DATA:
      return { ...state, virtualSessionData: payload };
    case types.SET_VIRTUAL_SESSION_LOADING:
      return { ...state, isVirtualSessionLoading: payload };
    case types.OPEN_VIDEO_MODAL:
      return { ...state, isVideoModalOpen: true };
    case types.CLOSE_VIDEO_MODAL:
      return { ...state, isVideoModalOpen: false };
    default:
      return state;
  }
}
