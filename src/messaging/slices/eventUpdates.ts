/*
 * Keeps the updates of an event and the mark that tells of unread ones. The start of a fetch sets
 * `isRefresh` and either outcome clears it, but only a successful one replaces the list.
 */
import type { EventUpdate } from '@/api/records/messages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type EventUpdatesState = {
  updateMessages: EventUpdate[];
  /** The server has told of them, also when there are none. */
  isKnown: boolean;
  isUnreadUpdates: boolean;
  isRefresh: boolean;
};

const initialState: EventUpdatesState = {
  updateMessages: [],
  isKnown: false,
  isUnreadUpdates: false,
  isRefresh: false,
};

export const eventUpdatesReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case types.GET_EVENT_UPDATES_START:
      return { ...state, isRefresh: payload.isRefresh };
    case types.GET_EVENT_UPDATES_ONLINE: {
      // One unread update is enough for the mark, and an empty list clears it.
      const isUnreadUpdates = payload.some(({ read }) => !read);
      return { updateMessages: payload, isKnown: true, isUnreadUpdates, isRefresh: false };
    }
    case types.GET_EVENT_UPDATES_OFFLINE:
      return { ...state, isRefresh: false };
    case types.REMOVE_EVENT_UPDATES_BADGE:
      // The updates keep their own `read`, so the next successful fetch can bring the mark back.
      return { ...state, isUnreadUpdates: false };
    default:
      return state;
  }
});
