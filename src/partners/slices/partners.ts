import { TOGGLE_EXHIBITORS_SEARCH, TOGGLE_SPONSORS_SEARCH } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { PartnerMarks } from '@/partners/types';

type PartnersState = {
  /** Whom the person asked for a follow-up or a special offer. */
  followedSponsors: PartnerMarks;
  specialOfferSponsors: PartnerMarks;
  followedExhibitors: PartnerMarks;
  specialOfferExhibitors: PartnerMarks;
  isLoadingFollowOrOffer: number | string | false;
  loadingFollowOrOfferType: string;
  searchTermSponsors: string;
  searchSponsorsActive: boolean;
  searchTermExhibitors: string;
  searchExhibitorsActive: boolean;
};

const initialState: PartnersState = {
  followedSponsors: {},
  specialOfferSponsors: {},
  followedExhibitors: {},
  specialOfferExhibitors: {},
  isLoadingFollowOrOffer: false,
  loadingFollowOrOfferType: '',
  searchTermSponsors: '',
  searchSponsorsActive: false,
  searchTermExhibitors: '',
  searchExhibitorsActive: false,
};

export const partnersReducer = eventScoped(initialState, (state, { type }) => {
  switch (type) {
    case TOGGLE_SPONSORS_SEARCH:
      return {
        ...state,
        searchSponsorsActive: !state.searchSponsorsActive,
        searchTermSponsors: '',
      };
    case TOGGLE_EXHIBITORS_SEARCH:
      return {
        ...state,
        searchExhibitorsActive: !state.searchExhibitorsActive,
        searchTermExhibitors: '',
      };
    default:
      return state;
  }
});
