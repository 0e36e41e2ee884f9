import { partnersSortingAndFilteringReducer } from '@/partners/slices/partnersSortingAndFiltering';

export const { cleanPartnersSelectedTagsByType } = partnersSortingAndFilteringReducer.actions;
