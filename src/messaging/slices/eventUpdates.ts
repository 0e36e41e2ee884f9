import type { EventUpdate } from '@/api/records/messages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type EventUpdatesState = {
  isLoadingUpdates: boolean;
  isUpdatesLoaded: boolean;
  /** The last load brought nothing, which says nothing of the updates. */
  hasFailed: boolean;
  updateMessages: EventUpdate[];
  isUnreadUpdates: boolean;
  isRefresh: boolean;
};

const initialState: EventUpdatesState = {
  isLoadingUpdates: false,
  isUpdatesLoaded: false,
  hasFailed: false,
  updateMessages: [],
  isUnreadUpdates: false,
  isRefresh: false,
};

const ENDED = { isLoadingUpdates: false, isUpdatesLoaded: true, isRefresh: false };

export const eventUpdatesReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case types.GET_EVENT_UPDATES_START:
      return {
        ...state,
        isLoadingUpdates: payload.showLoader,
        isUpdatesLoaded: !payload.showLoader,
        isRefresh: payload.isRefresh,
      };
    case types.GET_EVENT_UPDATES_ONLINE: {
      const isUnreadUpdates = payload.some(({ read }) => !read);
      return { ...state, ...ENDED, hasFailed: false, updateMessages: payload, isUnreadUpdates };
    }
    case types.GET_EVENT_UPDATES_OFFLINE:
      return { ...state, ...ENDED, hasFailed: true };
    case types.REMOVE_EVENT_UPDATES_BADGE:
      return { ...state, isUnreadUpdates: false };
    default:
      return state;
  }
});
