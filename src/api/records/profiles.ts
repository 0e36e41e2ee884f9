import {
  count,
  filledText,
  flag,
  goodOnes,
  id,
  list,
  listOrNone,
  maybe,
  maybeText,
  recognised,
  recognisedOrNone,
  text,
} from '@/api/answers';
import * as v from '@/api/valibot';

// The person's own records are saved whole, so they keep the fields that the app doesn't know.

const personal = {
  firstName: text,
  lastName: text,
  title: text,
  company: text,
  /** ISO code. */
  country: text,
  summary: text,
  web: text,
  blog: text,
  primaryEmail: text,
  emails: list(v.unknown()),
  photoUrl: text,
  twitterHandle: text,
};

const recordAsText = v.pipe(
  v.looseObject({}),
  v.transform((record) => JSON.stringify(record)),
);

/** The signed-in person's account. */
export const AccountProfile = v.looseObject({
  ...personal,
  id,
  groupId: maybe(id),
  oneLiner: text,
  industry: text,
  /** JSON text of a record, also where the record itself came. */
  linkedinProfile: v.fallback(v.union([v.string(), recordAsText]), ''),
  /** `generated`: the server made it at the first entry to a group; the person hasn't seen it. */
  status: maybeText,
});
export type AccountProfile = v.InferOutput<typeof AccountProfile>;

/** As it came: it is saved whole, and with nothing that nobody has said. */
export const HeldAccount = v.looseObject({ id });

/** The person's own entry in the people directory of one event. */
export const VenueProfile = v.looseObject({
  ...personal,
  userProfileId: id,
  linkedinId: text,
  isHidden: flag,
});
export type VenueProfile = v.InferOutput<typeof VenueProfile>;

/** As it came. */
export const HeldVenueProfile = v.looseObject({ userProfileId: id });

/** What others may learn, and what the person wants to hear of. */
export const UserSettings = recognised(
  v.looseObject({
    /** Others learn when this person views them, and the other way round. */
    profileViewActivity: flag,
    profileViewPush: flag,
    notificationsPush: flag,
    chatPush: maybe(v.boolean()),
  }),
);
export type UserSettings = v.InferOutput<typeof UserSettings>;

/** What somebody filled in for a field that the organiser defined. */
export const ProfileAttribute = v.looseObject({
  key: filledText,
  value: maybe(v.union([v.string(), v.number(), v.boolean(), v.array(v.string())])),
  /** `PUBLIC` or `PRIVATE`. */
  visibility: maybeText,
});
export type ProfileAttribute = v.InferOutput<typeof ProfileAttribute>;

/** None, where the person has filled in nothing yet. */
export const OwnAttributes = recognisedOrNone(
  v.object({ attributes: listOrNone(ProfileAttribute) }),
);

/** All of them as they came. They are saved whole, also what the app can't show. */
export const heldList = v.nullish(v.array(v.looseObject({ key: v.optional(v.unknown()) })), []);

/** An answer without a body doesn't count as none: the save would take away all that there are. */
export const HeldAttributes = v.pipe(
  v.custom<unknown>(Boolean),
  recognisedOrNone(v.object({ attributes: heldList })),
);
export type HeldAttributes = v.InferOutput<typeof HeldAttributes>;

/** Such a field. */
export const AttributeDefinition = v.object({
  key: filledText,
  type: v.fallback(filledText, 'text'),
  displayName: text,
  position: count,
  defaultVisibility: maybeText,
  allowHide: flag,
  editAvailable: flag,
  deletable: flag,
  /** What can be chosen. */
  values: list(v.object({ value: filledText })),
});
export type AttributeDefinition = v.InferOutput<typeof AttributeDefinition>;

/** In the order in which they are shown. */
export const AttributeDefinitions = v.object({
  attributes: v.pipe(
    goodOnes(AttributeDefinition),
    v.transform((all) => all.sort((one, other) => one.position - other.position)),
  ),
});
