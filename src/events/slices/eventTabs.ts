import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type EventTabsState = {
  /** The chosen row of the More list; null while a tab of the bar shows. */
  tabIndex: number | null;
  currentTab: { tabName?: string; tabType?: string };
};

const initialState: EventTabsState = { tabIndex: null, currentTab: {} };

export const eventTabsReducer = createSlice({
  name: 'eventTabs',
  initialState,
  reducers: {
    setSelectedTabIndexInMoreTabs(state, { payload }: PayloadAction<number | null>) {
      state.tabIndex = payload;
    },
    setCurrentTab(state, { payload }: PayloadAction<EventTabsState['currentTab']>) {
      state.currentTab = payload;
    },
  },
});
