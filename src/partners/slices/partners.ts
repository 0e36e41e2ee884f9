/*
 * Keeps, for sponsors and exhibitors apart, whom the person asked for something and the state of
 * the search. A request passes through two actions: the first names the partner under way, the
 * second clears that and adds the mark. The selectors combine the marks and the search terms with
 * the cached lists, so each case builds new objects only for what it changes.
 */
import {
  ON_FOLLOW_OR_OFFER_START,
  ON_FOLLOW_OR_OFFER_SUCCESS,
  TOGGLE_EXHIBITORS_SEARCH,
  TOGGLE_SPONSORS_SEARCH,
  UPDATE_EXHIBITORS_SEARCH_TERM,
  UPDATE_SPONSORS_SEARCH_TERM,
} from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { OfferType, Partner, PartnerMarks, PartnerType } from '@/partners/types';

type PartnersState = {
  /** Whom the person asked for a follow-up or a special offer. */
  followedSponsors: PartnerMarks;
  specialOfferSponsors: PartnerMarks;
  followedExhibitors: PartnerMarks;
  specialOfferExhibitors: PartnerMarks;
  /** The partner of the request under way, and its kind. */
  isLoadingFollowOrOffer: Partner['id'] | false;
  /**
   * Set and cleared together with the partner above: '' goes with false.
   */
  loadingFollowOrOfferType: OfferType | '';
  /**
   * An empty term means no search, and the whole list is shown.
   */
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

/**
 * Leads from the type of request and the kind of partner to the field with the marks:
 * specialOfferRequest for sponsors gives specialOfferSponsors. The satisfies clause makes the
 * compiler demand a field for each pair.
 */
const marks = {
  followUpRequest: { sponsors: 'followedSponsors', exhibitors: 'followedExhibitors' },
  specialOfferRequest: { sponsors: 'specialOfferSponsors', exhibitors: 'specialOfferExhibitors' },
} as const satisfies Record<OfferType, Record<PartnerType, keyof PartnersState>>;

export const partnersReducer = eventScoped(
  initialState,
  (state, { type, payload }): PartnersState => {
    switch (type) {
      case ON_FOLLOW_OR_OFFER_START:
        return {
          ...state,
          isLoadingFollowOrOffer: payload.partnerId,
          loadingFollowOrOfferType: payload.type,
        };
      // The id is both key and value: a request to partner 8 turns {} into { 8: 8 }, and a
      // repeated one changes nothing in it. The other three records keep their identity, so
      // selectors that read them needn't compute again.
      case ON_FOLLOW_OR_OFFER_SUCCESS: {
        const { partnerId, type: kind, contentType } = payload;
        const marked = marks[kind][contentType];
        return {
          ...state,
          isLoadingFollowOrOffer: false,
          loadingFollowOrOfferType: '',
          [marked]: { ...state[marked], [partnerId]: partnerId },
        };
      }
      case UPDATE_SPONSORS_SEARCH_TERM:
        return { ...state, searchTermSponsors: payload };
      case UPDATE_EXHIBITORS_SEARCH_TERM:
        return { ...state, searchTermExhibitors: payload };
      // The term is emptied on opening as well as on closing, so a closed search never goes on
      // filtering the list unseen.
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
      // Handing back the same object tells the store's readers that nothing has changed.
      default:
        return state;
    }
  },
);
