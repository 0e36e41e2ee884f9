import {
  color,
  count,
  filledText,
  flag,
  id,
  list,
  maybe,
  maybeText,
  maybeTime,
  recognised,
  text,
} from '@/api/answers';
import * as v from '@/api/valibot';

const maybeMinute = maybe(v.pipe(v.number(), v.minValue(0), v.maxValue(1440)));

const SessionFields = v.object({
  id,
  title: text,
  description: text,
  /** Midnight UTC of the calendar day on the event's wall clock. */
  startDate: maybeTime,
  endDate: maybeTime,
  /** After that midnight. */
  startMinute: maybeMinute,
  endMinute: maybeMinute,
  /** The same instants, as ISO texts. */
  startTime: maybeText,
  endTime: maybeText,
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
  /** This person's, as of the last answer. A heart pressed since is among the markers. */
  isRegistered: flag,
  isAddedToSchedule: flag,
});
export type Session = v.InferOutput<typeof SessionFields>;

function wholeScheduleOrNone(session: Session): Session {
  const { startDate, endDate, startMinute, endMinute } = session;
  if (![startDate, endDate, startMinute, endMinute].includes(undefined)) return session;
  return {
    ...session,
    startDate: undefined,
    endDate: undefined,
    startMinute: undefined,
    endMinute: undefined,
  };
}

/** It has both dates and both minutes, or none of them: then it is not scheduled yet. */
export const Session = v.pipe(SessionFields, v.transform(wholeScheduleOrNone));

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

/** What a person marked: a favourite session, a liked speaker. */
export const EventMarker = v.object({
  eventId: id,
  markerType: filledText,
  entity: filledText,
  entityId: id,
});
export type EventMarker = v.InferOutput<typeof EventMarker>;

export type MarkerRequest = EventMarker & { removeMarker: boolean };
