/*
 * Gathers the actions of the sponsor and exhibitor lists, so that components can import them from
 * one place. Sorting and filtering come from their slice, while the search actions are built here
 * by hand.
 */
import { Keyboard } from 'react-native';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { partnersSortingAndFilteringReducer } from '@/partners/slices/partnersSortingAndFiltering';

export { fetchPartners } from '@/partners/services/fetchPartners';
export { onFollowOrOffer, openSpecialOfferPopup } from '@/partners/services/requests';
/**
 * These names have to match the keys of the slice's reducers.
 */
export const {
  cleanPartnersSelectedTagsByType,
  switchSortingTypeForExhibitors,
  switchSortingTypeForSponsors,
  toggleFilterTagForExhibitors,
  toggleFilterTagForSponsors,
  updateExhibitorsNumberOfResults,
  updateSponsorsNumberOfResults,
} = partnersSortingAndFilteringReducer.actions;

export const updateSponsorsSearchTerm = (payload: string): StoreAction => ({
  type: types.UPDATE_SPONSORS_SEARCH_TERM,
  payload,
});
export const updateExhibitorsSearchTerm = (payload: string): StoreAction => ({
  type: types.UPDATE_EXHIBITORS_SEARCH_TERM,
  payload,
});

/**
 * Calling this hides the keyboard at once, even before the action is dispatched. The action has no
 * payload, so the reducer has to derive the new value from the old one.
 */
export function toggleSponsorsSearch(): StoreAction {
  Keyboard.dismiss();
  return { type: types.TOGGLE_SPONSORS_SEARCH };
}
export function toggleExhibitorsSearch(): StoreAction {
  Keyboard.dismiss();
  return { type: types.TOGGLE_EXHIBITORS_SEARCH };
}
