import { createSelector } from '@reduxjs/toolkit';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import {
  filterPartnersBySearchTerm,
  filterPartnersByTags,
} from '@/partners/services/filterPartners';
import {
  convertFromNormalizedToArr,
  extractPartnersFilters,
} from '@/partners/services/partnerLists';
import { partnersApi } from '@/partners/services/partnersApi';
import type { MarkedPartner, PartnerType } from '@/partners/types';

/** What the cache holds for an event and an order. */
export const getSponsors = partnersApi.endpoints.getSponsors.select;
export const getExhibitors = partnersApi.endpoints.getExhibitors.select;
const getAssociatedTags = partnersApi.endpoints.getAssociatedTags.select;

export const getPartnersSortingAndFiltering = (state: RootState) =>
  state.partnersSortingAndFiltering;
export const getSponsorsSortingField = (state: RootState) =>
  state.partnersSortingAndFiltering.sponsors.sortField;
export const getExhibitorsSortingField = (state: RootState) =>
  state.partnersSortingAndFiltering.exhibitors.sortField;

const getHeldSponsors = (state: RootState) =>
  getSponsors({ eventId: eventIdSelector(state), sortField: getSponsorsSortingField(state) })(state)
    .data;
const getHeldExhibitors = (state: RootState) =>
  getExhibitors({
    eventId: eventIdSelector(state),
    sortField: getExhibitorsSortingField(state),
  })(state).data;

const sources = {
  sponsors: {
    getHeld: getHeldSponsors,
    getFollowed: (state: RootState) => state.partners.followedSponsors,
    getOffers: (state: RootState) => state.partners.specialOfferSponsors,
    getTerm: (state: RootState) => state.partners.searchTermSponsors,
  },
  exhibitors: {
    getHeld: getHeldExhibitors,
    getFollowed: (state: RootState) => state.partners.followedExhibitors,
    getOffers: (state: RootState) => state.partners.specialOfferExhibitors,
    getTerm: (state: RootState) => state.partners.searchTermExhibitors,
  },
};

const getTags = (state: RootState) => getAssociatedTags(eventIdSelector(state))(state).data;

/** Whether any partner of the open event has a tag. */
export const hasPartnerTags = (state: RootState) =>
  Object.keys(getTags(state)?.entityFilters ?? {}).length > 0;

/** All questions about one kind of partner at the open event. */
function createSelectors(type: PartnerType) {
  const { getHeld, getFollowed, getOffers, getTerm } = sources[type];
  const getList = (state: RootState) => state.partnersSortingAndFiltering[type];
  const getSelectedTags = (state: RootState) => getList(state).selectedTags;
  /** In the chosen order, with what this person asked them for. */
  const getAll = createSelector([getHeld, getFollowed, getOffers], convertFromNormalizedToArr);
  const getFound = createSelector([getAll, getTerm], filterPartnersBySearchTerm);
  return {
    getList,
    getTerm,
    getAll,
    /** Those that are searched for and have the chosen tags. */
    getShown: createSelector([getFound, getSelectedTags, getTags], (found, { ids }, tags) =>
      filterPartnersByTags(found, ids, tags?.entitiesTagsIds),
    ),
    /** The groups of their tags, to choose from. */
    getFilters: createSelector([getAll, getTags], (all, tags) =>
      extractPartnersFilters(all, tags?.entityFilters),
    ),
    /** None are there, and that is known. */
    isEmpty: (state: RootState) => getHeld(state)?.ids.length === 0,
  };
}

export const partnerSelectors = {
  sponsors: createSelectors('sponsors'),
  exhibitors: createSelectors('exhibitors'),
} satisfies Record<PartnerType, unknown>;

/** The open event's sponsors by id, with what this person asked them for. */
export const getSponsorsById = createSelector(
  [partnerSelectors.sponsors.getAll],
  (sponsors): Record<string, MarkedPartner> =>
    Object.fromEntries(sponsors.map((sponsor) => [sponsor.id, sponsor])),
);
