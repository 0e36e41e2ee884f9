import {
  count,
  flag,
  id,
  listOrNone,
  maybe,
  maybeText,
  recognisedOrNone,
  text,
} from '@/api/answers';
import * as v from '@/api/valibot';

const personal = {
  firstName: text,
  lastName: text,
  title: text,
  company: text,
  photoUrl: text,
  summary: text,
  web: text,
  blog: text,
  twitterHandle: text,
  /** A record, or its JSON text. */
  linkedinProfile: maybe(
    v.union([v.string(), v.object({ linkedinUrl: maybeText, publicProfileUrl: maybeText })]),
  ),
};

/** A member of an event's classic community. */
export const ClassicPerson = v.object({
  ...personal,
  id,
  prefix: text,
  suffix: text,
  thumbnailSet: maybe(v.object({ medium: maybeText })),
  myLead: flag,
});
export type ClassicPerson = v.InferOutput<typeof ClassicPerson>;

/** Somebody in an event's people directory. */
export const VenuePerson = v.object({
  ...personal,
  userProfileId: id,
  /** ISO code. */
  country: text,
  isHidden: flag,
});
export type VenuePerson = v.InferOutput<typeof VenuePerson>;

/** Counted from 0. */
const Page = v.object({ number: count, size: count, totalElements: count, totalPages: count });
export type Page = v.InferOutput<typeof Page>;

/** One page of a search. */
export const pageOf = <S extends v.GenericSchema>(entry: S) =>
  recognisedOrNone(
    v.object({
      content: listOrNone(entry),
      page: v.fallback(Page, { number: 0, size: 0, totalElements: 0, totalPages: 0 }),
    }),
  );
