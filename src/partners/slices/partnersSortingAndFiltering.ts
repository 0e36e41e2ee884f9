import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SortField } from '@/api/endpoints/partners';
import type { PartnerTag, PartnerType } from '@/partners/types';

type ListState = {
  sortField: SortField;
  /** In the order in which they were chosen. */
  selectedTags: { ids: PartnerTag['id'][]; filters: PartnerTag[] };
  numberOfResults: number;
};

const list: ListState = {
  sortField: 'position',
  selectedTags: { ids: [], filters: [] },
  numberOfResults: 0,
};
const initialState: Record<PartnerType, ListState> = { sponsors: list, exhibitors: list };

export const partnersSortingAndFilteringReducer = createSlice({
  name: 'partnersSortingAndFiltering',
  initialState,
  reducers: {
    cleanPartnersSelectedTagsByType(state, { payload }: PayloadAction<PartnerType>) {
      state[payload].selectedTags = { ids: [], filters: [] };
    },
  },
});
