import { anyId, filledText, goodOnes, list, maybe, recognisedOrNone, text } from '@/api/answers';
import * as v from '@/api/valibot';
import type { PARTNERS_CONTENT_TYPES } from '@/foundation/constants';
import { objToArray } from '@/foundation/utilities/collections';

/** The number of a booth may come as one. */
const words = v.pipe(v.union([filledText, v.number()]), v.transform(String));
const maybeWords = maybe(words);

/** A sponsor or an exhibitor. What it lacks is not shown. */
export const Partner = v.object({
  id: anyId,
  'company-name': maybeWords,
  'logo-url': maybeWords,
  description: maybeWords,
  /** The booth. */
  'location-at-event': maybeWords,
  'tier-label': maybeWords,
  /** Hexadecimal digits, without the "#". */
  'tier-color': maybe(v.pipe(words, v.regex(/^([0-9a-f]{3}|[0-9a-f]{6})$/i))),
  /** Sponsors only. */
  'offer-text': maybeWords,
  email: maybeWords,
  'website-url': maybeWords,
  'linkedin-url': maybeWords,
  'facebook-url': maybeWords,
  'twitter-handle': maybeWords,
  'custom-button-1-name': maybeWords,
  'custom-button-1-url': maybeWords,
  'custom-button-2-name': maybeWords,
  'custom-button-2-url': maybeWords,
  'partner-type': maybeWords,
});
export type Partner = v.InferOutput<typeof Partner>;

export type PartnerType = (typeof PARTNERS_CONTENT_TYPES)[keyof typeof PARTNERS_CONTENT_TYPES];

/** One alone may stand in place of the list. */
const Partners = v.pipe(v.unknown(), v.transform(objToArray), goodOnes(Partner));

/** Holds the kind of partner that was asked for, unless there is none. */
export const PartnersAnswer = recognisedOrNone(
  v.object({
    'event-partners': v.optional(
      recognisedOrNone(
        v.object({ sponsors: v.optional(Partners), exhibitors: v.optional(Partners) }),
      ),
    ),
  }),
);
export type PartnersAnswer = v.InferOutput<typeof PartnersAnswer>;

const PartnerTag = v.object({ id: anyId, name: text });
export type PartnerTag = v.InferOutput<typeof PartnerTag>;

/** Tags that have something in common: what partners do, whom they look for. */
const TagFilterGroup = v.object({ id: anyId, name: text, tags: list(PartnerTag) });
export type TagFilterGroup = v.InferOutput<typeof TagFilterGroup>;

export const PartnerTagsAnswer = recognisedOrNone(
  v.object({
    /** By partner. */
    entityFilters: v.fallback(v.record(v.string(), list(TagFilterGroup)), {}),
  }),
);
export type PartnerTagsAnswer = v.InferOutput<typeof PartnerTagsAnswer>;
