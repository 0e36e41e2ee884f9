import { TOGGLE_EXHIBITORS_SEARCH, TOGGLE_SPONSORS_SEARCH } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { partnersSortingAndFilteringReducer } from '@/partners/slices/partnersSortingAndFiltering';

export { fetchPartners } from '@/partners/services/fetchPartners';
export { onFollowOrOffer, openSpecialOfferPopup } from '@/partners/services/requests';
export const { cleanPartnersSelectedTagsByType } = partnersSortingAndFilteringReducer.actions;

export const toggleSponsorsSearch = (): StoreAction => ({ type: TOGGLE_SPONSORS_SEARCH });
export const toggleExhibitorsSearch = (): StoreAction => ({ type: TOGGLE_EXHIBITORS_SEARCH });
