/*
 * Remembers in which events the person has seen the two prompts, and what the list of matches is
 * asked for. The reducers write to Immer drafts, so assigning in place still gives a new state. A
 * change of event resets only queryArgs; the marks stay, since they are kept by event.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { QueryArgs } from '@/community/types';
import { CLEAR_EVENT_DATA_ON_CHANGE } from '@/foundation/store/actionTypes';

/** Event ids by themselves. */
type ShownEvents = Record<string, number>;

type MatchingCommunityState = {
  /** Events in which the person was asked for interests and for a picture: once is enough. */
  userInterestsShownEvents: ShownEvents;
  imageUploadPromoShownEvents: ShownEvents;
  queryArgs: QueryArgs;
};

export const initialState: MatchingCommunityState = {
  userInterestsShownEvents: {},
  imageUploadPromoShownEvents: {},
  queryArgs: { query: '', filters: [], sortBy: 'COMMON_INTERESTS', sortOrder: 'DESC' },
};

export const matchingCommunityReducer = createSlice({
  name: 'matchingCommunity',
  initialState,
  reducers: {
    markInterestsAsShown(state, { payload }: PayloadAction<number>) {
      state.userInterestsShownEvents[payload] = payload;
    },
    setImageShown(state, { payload }: PayloadAction<number>) {
      state.imageUploadPromoShownEvents[payload] = payload;
    },
    setQueryArgs(state, { payload }: PayloadAction<Partial<QueryArgs>>) {
      // Only the given arguments change: a new query leaves filters and sorting alone.
      Object.assign(state.queryArgs, payload);
    },
    clearFilters(state) {
      state.queryArgs.filters = [];
    },
    clearQueryArgs(state) {
      // The object of initialState can be shared, as Immer copies it before a later change.
      state.queryArgs = initialState.queryArgs;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(CLEAR_EVENT_DATA_ON_CHANGE, (state) => {
      state.queryArgs = initialState.queryArgs;
    }),
});
