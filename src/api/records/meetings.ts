import {
  anyId,
  count,
  goodOnes,
  id,
  instant,
  list,
  listOrNone,
  maybe,
  maybeText,
  recognised,
  recognisedOrNone,
  text,
  writtenInstant,
} from '@/api/answers';
import * as v from '@/api/valibot';

const MeetingParticipant = v.pipe(
  v.object({ userProfileId: id, role: v.picklist(['ATTENDEE_HOST', 'ATTENDEE_GUEST']) }),
  v.transform((one) => ({ ...one, isHost: one.role === 'ATTENDEE_HOST' })),
);
export type MeetingParticipant = v.InferOutput<typeof MeetingParticipant>;

/** A meeting of two people, or the invitation to one. Its times are ISO texts. */
export const Meeting = v.object({
  id: anyId,
  status: v.picklist(['PENDING', 'SCHEDULED', 'CANCELLED']),
  participants: v.pipe(
    goodOnes(MeetingParticipant),
    v.transform((all) => all.slice(0, 2)),
  ),
  /** The starts that were proposed, as the server wrote them. */
  times: list(writtenInstant),
  /** Milliseconds. */
  duration: count,
  /** Absent while it is pending. */
  startDate: maybe(instant),
  endDate: maybe(instant),
  locationId: maybe(id),
  physicalLocation: maybeText,
  intro: text,
});
export type Meeting = v.InferOutput<typeof Meeting>;

/** What the server says of a meeting that it has just made: perhaps nothing. */
export const CreatedMeeting = recognisedOrNone(v.fallback(v.partial(Meeting), {}));
export type CreatedMeeting = v.InferOutput<typeof CreatedMeeting>;

/** A meeting that has its times, or the time that it has left free. */
export type TimedMeeting = Omit<Meeting, 'status'> & {
  status: 'PENDING' | 'SCHEDULED' | 'FREE_TIMESLOT';
  /** Of an invitation: as it was proposed first. */
  startDate: string;
  endDate: string;
};

/** When somebody can be met: starts, as the server wrote them, and a meeting's milliseconds. */
export const MeetingAvailability = recognisedOrNone(
  v.object({ times: listOrNone(writtenInstant), duration: count }),
);
export type MeetingAvailability = v.InferOutput<typeof MeetingAvailability>;

export const MeetingLocation = v.looseObject({ id: v.number(), name: v.string() });
export type MeetingLocation = v.InferOutput<typeof MeetingLocation>;

const TimeOfDay = v.pipe(v.string(), v.regex(/^\d\d:\d\d/));

/** How the person wants to be met, as it travels. Saved whole. */
export const MeetingSettings = recognised(
  v.object({
    timezoneId: text,
    bufferTime: count,
    leadTime: count,
    /** Milliseconds. */
    meetingDuration: count,
    maxMeetingsPerDay: v.fallback(
      v.custom<number | null>((max) => typeof max === 'number'),
      null,
    ),
    /** Times of day in UTC on that date. An end before its start lies on the next day. */
    schedulingHours: goodOnes(
      v.object({
        date: v.pipe(v.string(), v.regex(/^\d{4}-\d\d-\d\d$/)),
        intervals: list(v.object({ start: TimeOfDay, end: TimeOfDay })),
      }),
    ),
  }),
);
export type MeetingSettings = v.InferOutput<typeof MeetingSettings>;

/** An invitation on its way to the server. */
export type NewMeetingRequest = {
  locationType: 'PHYSICAL';
  /** The start, as the guest's availability has it. */
  selectedTimes: string[];
  /** The guest. */
  members: { userProfileId: number; required: true }[];
  intro: string;
  physicalLocation: string | null;
  locationId: number | null;
  source: { type: 'CHAT'; id: 0 };
  meetingChannel: { type: 'VIDEO'; subtype: 'AGORA' };
};
