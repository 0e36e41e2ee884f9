import type { OfferType, Partner, PartnerType } from '@/partners/types';

type Request = { partnerId: Partner['id']; type: OfferType };

export type PartnersPayloads = {
  UPDATE_SPONSORS_SEARCH_TERM: string;
  UPDATE_EXHIBITORS_SEARCH_TERM: string;
  TOGGLE_SPONSORS_SEARCH: undefined;
  TOGGLE_EXHIBITORS_SEARCH: undefined;
  ON_FOLLOW_OR_OFFER_START: Request;
  ON_FOLLOW_OR_OFFER_SUCCESS: Request & { contentType: PartnerType };
};
