import { createSelector } from '@reduxjs/toolkit';
import { getCurrentEventId } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';

export const getUpdateMessages = (state: RootState) => state.eventUpdates.updateMessages;

/** Those of the open event. */
export const getCurrentEventUpdates = createSelector(
  [getUpdateMessages, getCurrentEventId],
  (updates, openEvent) => updates.filter(({ eventId }) => eventId === openEvent),
);
