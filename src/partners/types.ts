import type { Partner, PartnerTag as Tag } from '@/api/records/partners';
import type { OFFER_TYPES } from '@/foundation/constants';

export type { Partner, PartnerType } from '@/api/records/partners';

export type OfferType = (typeof OFFER_TYPES)[keyof typeof OFFER_TYPES];

/** Partner ids by themselves. */
export type PartnerMarks = Record<string, Partner['id']>;

/** A partner with what this person asked it for; the marks are known to this device only. */
export type MarkedPartner = Partner & { [Mark in OfferType]?: Partner['id'] };

/** With the number of partners that have it. */
export type PartnerTag = Tag & { count?: number };
