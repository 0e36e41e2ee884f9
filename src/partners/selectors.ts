import { createSelector } from '@reduxjs/toolkit';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { setFollower } from '@/partners/services/partnerLists';
import { partnersApi } from '@/partners/services/partnersApi';
import type { Partner } from '@/partners/types';

/** What the cache holds for an event and an order. */
export const getSponsors = partnersApi.endpoints.getSponsors.select;
export const getExhibitors = partnersApi.endpoints.getExhibitors.select;

export const getPartnersSortingAndFiltering = (state: RootState) =>
  state.partnersSortingAndFiltering;
export const getSponsorsSortingField = (state: RootState) =>
  state.partnersSortingAndFiltering.sponsors.sortField;
export const getExhibitorsSortingField = (state: RootState) =>
  state.partnersSortingAndFiltering.exhibitors.sortField;

const NONE: Record<string, Partner> = {};

const getSponsorItems = (state: RootState) => {
  const list = { eventId: eventIdSelector(state), sortField: getSponsorsSortingField(state) };
  return getSponsors(list)(state).data?.items ?? NONE;
};

/** The open event's sponsors by id, with what this person asked them for. */
export const getSponsorsById = createSelector(
  [
    getSponsorItems,
    (state: RootState) => state.partners.followedSponsors,
    (state: RootState) => state.partners.specialOfferSponsors,
  ],
  (sponsors, followed, specialOffers) =>
    Object.fromEntries(
      Object.entries(sponsors).map(([id, partner]) => [
        id,
        setFollower(partner, followed, specialOffers),
      ]),
    ),
);
