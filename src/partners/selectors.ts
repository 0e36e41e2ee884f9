import { createSelector } from '@reduxjs/toolkit';
import type { NormalizedPartners, SortField } from '@/api/endpoints/partners';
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
import type { MarkedPartner, Partner, PartnerType } from '@/partners/types';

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

const lists = { sponsors: getSponsors, exhibitors: getExhibitors };

/** Made at once by the app itself, and kept as long as the server's has not come. */
const inAlphabeticalOrder = ({ ids, items }: NormalizedPartners): NormalizedPartners => {
  const nameOf = (id: Partner['id']) => items[id]['company-name'] ?? '';
  return { ids: [...ids].sort((one, other) => nameOf(one).localeCompare(nameOf(other))), items };
};

/** What is held of one kind, in the chosen order if it is known. */
function createHeld(type: PartnerType) {
  const inOrder = (sortField: SortField) => (state: RootState) =>
    lists[type]({ eventId: eventIdSelector(state), sortField })(state).data;
  const getSortField = (state: RootState) => state.partnersSortingAndFiltering[type].sortField;
  return createSelector(
    [inOrder('position'), inOrder('name'), getSortField],
    (byPosition, byName, sortField) =>
      sortField === 'position'
        ? (byPosition ?? byName)
        : (byName ?? (byPosition && inAlphabeticalOrder(byPosition))),
  );
}

const sources = {
  sponsors: {
    getFollowed: (state: RootState) => state.partners.followedSponsors,
    getOffers: (state: RootState) => state.partners.specialOfferSponsors,
    getTerm: (state: RootState) => state.partners.searchTermSponsors,
  },
  exhibitors: {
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
  const { getFollowed, getOffers, getTerm } = sources[type];
  const getHeld = createHeld(type);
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
    /** The list is held, be it empty. */
    getIsKnown: (state: RootState) => getHeld(state) !== undefined,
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
