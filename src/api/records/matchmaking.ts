import { anyId, filledText, flag, id, list, maybe, text } from '@/api/answers';
import { heldList, ProfileAttribute } from '@/api/records/profiles';
import * as v from '@/api/valibot';
import { FIELD_VISIBILITY } from '@/foundation/constants';

const contactId = maybe(anyId);

/** The person's own profile in the matchmaking community of an event. It is saved whole. */
export const PeopleProfile = v.looseObject({
  userProfileId: id,
  /** Their record in this event. */
  contactId,
  /** They are no member. */
  isHidden: flag,
  attributes: list(ProfileAttribute),
});
export type PeopleProfile = v.InferOutput<typeof PeopleProfile>;

/** As it came: it is saved whole, also what the app can't show. */
export const HeldProfile = v.looseObject({
  userProfileId: id,
  attributes: heldList,
});
export type HeldProfile = v.InferOutput<typeof HeldProfile>;

const withPublicAttributes = ({ attributes, ...profile }: PeopleProfile): unknown => {
  const shown = attributes.filter(({ visibility }) => visibility === FIELD_VISIBILITY.public);
  return { ...profile, ...Object.fromEntries(shown.map(({ key, value }) => [key, value])) };
};

/** Somebody else in it, with what everybody may learn of them. */
export const MatchedPerson = v.pipe(
  PeopleProfile,
  v.transform(withPublicAttributes),
  v.object({
    userProfileId: id,
    contactId,
    isHidden: flag,
    firstName: text,
    lastName: text,
    title: text,
    company: text,
    /** ISO code. */
    country: text,
    summary: text,
    thumbnailUrl: text,
    interests: list(filledText),
    twitter: text,
    linkedinPage: text,
    facebookPage: text,
  }),
);
export type MatchedPerson = v.InferOutput<typeof MatchedPerson>;
