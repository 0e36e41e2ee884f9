import { TOGGLE_EXHIBITORS_SEARCH, TOGGLE_SPONSORS_SEARCH } from '@/foundation/store/actionTypes';
import { partnersSortingAndFilteringReducer } from '@/partners/slices/partnersSortingAndFiltering';

export const { cleanPartnersSelectedTagsByType } = partnersSortingAndFilteringReducer.actions;

export const toggleSponsorsSearch = () => ({ type: TOGGLE_SPONSORS_SEARCH });
export const toggleExhibitorsSearch = () => ({ type: TOGGLE_EXHIBITORS_SEARCH });
