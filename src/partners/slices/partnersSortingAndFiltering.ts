/*
 * Keeps the sort order, chosen tags and number of results of each partner list. Both kinds behave
 * alike, so small factories take the kind and return the reducer for it, and the slice registers
 * each one twice under its own action name. The reducers write to Immer drafts, so the assignments
 * here never alter the previous state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SortField } from '@/api/endpoints/partners';
import { CLEAR_EVENT_DATA_ON_CHANGE } from '@/foundation/store/actionTypes';
import type { PartnerTag, PartnerType } from '@/partners/types';

type ListState = {
  sortField: SortField;
  /** In the order in which they were chosen. */
  selectedTags: { ids: PartnerTag['id'][]; filters: PartnerTag[] };
  numberOfResults: number;
};

/**
 * Both kinds start from this one object. Immer copies on writing, so a change to one leaves the
 * other and the initial state as they were.
 */
const list: ListState = {
  sortField: 'position',
  selectedTags: { ids: [], filters: [] },
  numberOfResults: 0,
};
type State = Record<PartnerType, ListState>;
const initialState: State = { sponsors: list, exhibitors: list };

const switchSortingType =
  (type: PartnerType) =>
  (state: State, { payload }: PayloadAction<SortField>) => {
    state[type].sortField = payload;
  };

/**
 * With tags 4 and 9 chosen, 9 leaves [4], while 5 gives [4, 9, 5]. Tags are compared by id, as the
 * value may be another object for the same tag. The ids are derived from the filters each time, so
 * the two can't drift apart.
 */
const toggleFilterTag =
  (type: PartnerType) =>
  (state: State, { payload: { value } }: PayloadAction<{ value: PartnerTag }>) => {
    const chosen = state[type].selectedTags.filters;
    const others = chosen.filter(({ id }) => id !== value.id);
    const filters = others.length < chosen.length ? others : [...chosen, value];
    state[type].selectedTags = { ids: filters.map(({ id }) => id), filters };
  };

const updateNumberOfResults =
  (type: PartnerType) =>
  (state: State, { payload }: PayloadAction<number>) => {
    state[type].numberOfResults = payload;
  };

export const partnersSortingAndFilteringReducer = createSlice({
  name: 'partnersSortingAndFiltering',
  initialState,
  reducers: {
    switchSortingTypeForSponsors: switchSortingType('sponsors'),
    switchSortingTypeForExhibitors: switchSortingType('exhibitors'),
    toggleFilterTagForSponsors: toggleFilterTag('sponsors'),
    toggleFilterTagForExhibitors: toggleFilterTag('exhibitors'),
    updateSponsorsNumberOfResults: updateNumberOfResults('sponsors'),
    updateExhibitorsNumberOfResults: updateNumberOfResults('exhibitors'),
    // Only the tags are dropped; the sort order and the number of results stay.
    cleanPartnersSelectedTagsByType(state, { payload }: PayloadAction<PartnerType>) {
      state[payload].selectedTags = { ids: [], filters: [] };
    },
  },
  extraReducers: (build) => {
    // Returning a state replaces the draft whole, so the sort orders go back to position too.
    build.addCase(CLEAR_EVENT_DATA_ON_CHANGE, () => initialState);
  },
});
