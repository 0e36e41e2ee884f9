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

export const partnersReducer = eventScoped<PartnersState>({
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
});
