import type { EventUpdate } from '@/api/records/messages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type EventUpdatesState = {
  updateMessages: EventUpdate[];
  isUnreadUpdates: boolean;
};

const initialState: EventUpdatesState = {
  updateMessages: [],
  isUnreadUpdates: false,
};

export const eventUpdatesReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case types.GET_EVENT_UPDATES_ONLINE:
      return { updateMessages: payload, isUnreadUpdates: payload.some(({ read }) => !read) };
    case types.REMOVE_EVENT_UPDATES_BADGE:
      return { ...state, isUnreadUpdates: false };
    default:
      return state;
  }
});
