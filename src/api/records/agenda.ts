import {
  color,
  count,
  filledText,
  flag,
  id,
  instant,
  list,
  maybe,
  maybeText,
  maybeTime,
  recognised,
  text,
} from '@/api/answers';
import * as v from '@/api/valibot';

const maybeMinute = maybe(v.pipe(v.number(), v.minValue(0), v.maxValue(1440)));

export const Session = v.object({
  id,
  title: text,
  description: text,
  /** Midnight UTC of the calendar day on the event's wall clock. */
  startDate: maybeTime,
  endDate: maybeTime,
  /** After that midnight. A session may have its day before its hour. */
  startMinute: maybeMinute,
  endMinute: maybeMinute,
  /** The same instants, as ISO texts. */
  startTime: maybe(instant),
  endTime: maybe(instant),
  locationId: maybe(id),
  sublocationId: maybe(id),
  speakers: list(v.object({ speakerId: id, role: text })),
  sponsors: list(id),
  sponsorsTitle: maybeText,
  /** Its tags, group by group. */
  filters: list(v.object({ id, tags: list(id) })),
  /** A seat is needed; seats are limited; none is left. */
  registration: flag,
  registrationCapacityEnable: flag,
  registrationFull: flag,
  enableVirtualSession: flag,
  enableRecordingSession: flag,
  recordingSession: maybe(v.object({ recordingIsReady: flag, broadcastRecording: flag })),
  recordingImageUrl: maybeText,
  thumbnailUrl: maybeText,
  backgroundColor: maybe(color),
  qna: maybe(v.object({ enable: flag })),
  chat: maybe(
    v.object({
      enable: flag,
      channels: list(v.object({ channelId: filledText, title: text, rank: count })),
    }),
  ),
  attachments: list(v.object({ id, type: text, icon: maybeText, name: text, url: filledText })),
  attachmentsTitle: maybeText,
});
export type Session = v.InferOutput<typeof Session> & {
  /** Height by width of `thumbnailUrl`, which the app finds out. */
  pictureRatio?: number;
};

const named = { id, name: text };

export const AgendaSettings = recognised(
  v.object({
    locations: list(v.object({ ...named, sublocations: list(v.object(named)) })),
    filters: list(v.object({ ...named, tags: list(v.object(named)) })),
    /** The agenda's first and last day, as day stamps. */
    startDate: maybeTime,
    endDate: maybeTime,
    /** `LABELS`: days are called as the mapping says. */
    datesLabelType: maybeText,
    datesLabelMapping: maybe(v.record(v.string(), maybeText)),
    allowRating: maybe(v.boolean()),
    rateAfterSessionStart: maybe(v.boolean()),
    showAddToCal: maybe(v.boolean()),
  }),
);
export type AgendaSettings = v.InferOutput<typeof AgendaSettings>;
export type TagGroup = AgendaSettings['filters'][number];
export type Tag = TagGroup['tags'][number];
export type Location = AgendaSettings['locations'][number];
export type Sublocation = Location['sublocations'][number];

/** What a session's card says of its seats, by kind: "Custom" or the label itself. */
export const RegistrationLabels = v.object({
  capacityLimitReached: text,
  capacityLimitReachedEnabled: flag,
  capacityLimitReachedCustom: text,
  capacityLimit: text,
  capacityLimitEnabled: flag,
  capacityLimitCustom: text,
  capacityUnlimit: text,
  capacityUnlimitEnabled: flag,
  capacityUnlimitCustom: text,
});
export type RegistrationLabels = v.InferOutput<typeof RegistrationLabels>;

/** This person's stars, 0 to 5, and words for a session. */
export const Rating = v.object({ rate: count, feedback: text });
export type Rating = v.InferOutput<typeof Rating>;

export const Speaker = v.object({
  id,
  firstname: text,
  lastname: text,
  prefix: text,
  suffix: text,
  title: text,
  company: text,
  role: text,
  bio: text,
  web: text,
  blog: text,
  twitterHandle: text,
  /** An address. */
  linkedinProfile: text,
  countryCode: text,
  country: text,
  thumbnailUrl: text,
  thumbnailSet: maybe(v.object({ large: text, medium: text })),
});
export type Speaker = v.InferOutput<typeof Speaker>;

/** How a session's video is delivered. The player's page gets the whole of it. */
export const VirtualSession = v.looseObject({
  type: maybeText,
  attendeeUrl: maybeText,
  token: maybeText,
  recordingUrl: maybeText,
});
export type VirtualSession = v.InferOutput<typeof VirtualSession>;

/** What a person marked: a favourite session, a liked speaker. */
export const EventMarker = v.object({
  eventId: id,
  markerType: filledText,
  entity: filledText,
  entityId: id,
});
export type EventMarker = v.InferOutput<typeof EventMarker>;

export type MarkerRequest = EventMarker & { removeMarker: boolean };
