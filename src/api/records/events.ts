import { anyId, filledText, flag, id, maybe, maybeText, maybeTime, text } from '@/api/answers';
import * as v from '@/api/valibot';

const degrees = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.regex(/\d/), v.transform(Number))]),
  v.number(),
  v.minValue(-180),
  v.maxValue(180),
);
/** No longer than a timer can wait, also as seconds. */
const maybeSpan = maybe(v.pipe(v.number(), v.minValue(0), v.maxValue(500_000)));
const maybeFlag = maybe(v.boolean());
const maybeId = maybe(anyId);

/** Where an event takes place. */
const EventVenue = v.object({
  name: maybeText,
  city: maybeText,
  address1: maybeText,
  address2: maybeText,
  displayAddress: maybeText,
  latitude: maybe(degrees),
  longitude: maybe(degrees),
  /** The same point. */
  location: maybe(v.object({ lat: degrees, lon: degrees })),
});

/** By field of the person's profile or registration form: the name that a link gives it. */
const UserMapper = v.record(v.string(), v.string());
export type UserMapper = v.InferOutput<typeof UserMapper>;

/** What an organiser left empty is absent. */
export const Event = v.object({
  id,
  name: text,
  description: maybeText,
  created: maybeTime,
  /** Decides what the zone is called beside the times of sessions. */
  startDate: maybeTime,
  endDate: maybeTime,
  startTimestamp: maybeTime,
  endTimestamp: maybeTime,
  /** IANA name. */
  timezone: maybeText,
  /** `IN_PERSON`: nobody follows it from another time zone. */
  attendanceType: maybeText,
  hideDates: maybeFlag,
  datesPlaceholder: maybeText,
  location: maybeText,
  headerLogoUrl: maybeText,
  coverPhotoUrl: maybeText,
  /** A floor plan. */
  indoorMapUrl: maybeText,
  venue: maybe(EventVenue),
  splashScreenPhotoSet: maybe(v.object({ large: maybeText })),
  /** Milliseconds. */
  splashScreenDuration: maybeSpan,
  /** Seconds. */
  splashScreenInterval: maybeSpan,
  /** In one of two spellings. */
  accountId: maybeId,
  'account-id': maybeId,
  /** `PUBLIC`: open to everybody. */
  privacy: maybeText,
  /** In an organiser's list: false when everybody may enter. */
  associatedOnly: maybeFlag,
  supportEmail: maybeText,
  twitterHandle: maybeText,
  twitterHashtag: maybeText,
  // The organiser's own buttons on the event's home.
  customButton1Name: maybeText,
  customButton1Url: maybeText,
  customButton1MobileUserMapper: maybe(UserMapper),
  customButton2Name: maybeText,
  customButton2Url: maybeText,
  customButton2MobileUserMapper: maybe(UserMapper),
  customButton3Name: maybeText,
  customButton3Url: maybeText,
  customButton3MobileUserMapper: maybe(UserMapper),
});
export type Event = v.InferOutput<typeof Event>;

export const EventTab = v.object({
  /** The home tab has none. */
  id: maybeId,
  type: filledText,
  name: maybeText,
  /** The label in the app; `name` when absent. */
  mobileName: maybeText,
  url: maybeText,
});
export type EventTab = v.InferOutput<typeof EventTab>;

/** One of the cards on the event's home. */
export const HomeCard = v.object({ name: filledText, show: v.boolean() });
export type HomeCard = v.InferOutput<typeof HomeCard>;

/** The networking features of one event. */
export const VenueConfig = v.object({
  enabled: flag,
  available: flag,
  accountId: maybe(id),
  features: maybe(v.object({ community: flag })),
});
export type VenueConfig = v.InferOutput<typeof VenueConfig>;
