import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/foundation/store/types';

type AppSettingsState = {
  /** Milliseconds since the epoch; 0 for never. */
  updatePromptTimestamp: number;
  /** The events that this device has shown: event ids by themselves. */
  visitedEvents: Record<string, number>;
};

const initialState: AppSettingsState = { updatePromptTimestamp: 0, visitedEvents: {} };

export const appSettingsReducer = createSlice({
  name: 'appSettings',
  initialState,
  reducers: {
    setUpdatePromptTimestamp: {
      prepare: () => ({ payload: Date.now() }),
      reducer(state, { payload }: PayloadAction<number>) {
        state.updatePromptTimestamp = payload;
      },
    },
    markEventAsVisited(state, { payload }: PayloadAction<number>) {
      state.visitedEvents[payload] = payload;
    },
  },
});

export const { setUpdatePromptTimestamp, markEventAsVisited } = appSettingsReducer.actions;

/** Whether the person has seen the open event on this device before. */
export const ifEventVisitedSelector = createSelector(
  [
    (state: RootState) => state.appSettings.visitedEvents,
    (state: RootState) => state.eventData.currentEventId,
  ],
  (visitedEvents, eventId) => Boolean(eventId && visitedEvents[eventId]),
);
