import { Answer } from '../http/answer';
import type { Platform } from '../platform';
import type { EventUpdate, Meeting, MeetingSettings } from '../world/records';
import type { EventWorld, MeetingRecord, World } from '../world/types';
import { fullName } from './people';
import { sendUpdate } from './updates';

const later = (start: string, ms: number) => new Date(Date.parse(start) + ms).toISOString();

export const takesPart =
  (personId: number) =>
  ({ meeting }: MeetingRecord) =>
    meeting.participants.some(({ userProfileId }) => userProfileId === personId);

export const meetingSettings = (event: EventWorld, personId: number): MeetingSettings =>
  event.meetingSettings[personId] ?? event.defaultMeetingSettings;

type Step = NonNullable<EventUpdate['meetingNotificationType']>;
const sentences: Record<Step, string> = {
  CREATED: 'invited you to a meeting',
  CONFIRMED: 'accepted your meeting',
  DECLINED: 'declined your meeting',
  CANCELLED: 'cancelled your meeting',
};

function tellTheOther(
  platform: Platform,
  { eventId, meeting }: MeetingRecord,
  by: number,
  step: Step,
) {
  const other = meeting.participants.find(({ userProfileId }) => userProfileId !== by);
  sendUpdate(platform, {
    eventId,
    to: other?.userProfileId ?? by,
    action: 'scheduled_meeting',
    text: `${fullName(platform.world.people[by])} ${sentences[step]}. See details.`,
    triggeredBy: by,
    meetingId: meeting.id,
    meetingNotificationType: step,
  });
}

export type Invitation = { from: number; to: number; time: string } & Partial<
  Pick<Meeting, 'intro' | 'locationId' | 'physicalLocation'>
>;

export function invite(platform: Platform, event: EventWorld, invitation: Invitation): Meeting {
  const { from, to, time, intro = '', locationId = null, physicalLocation = null } = invitation;
  const { world } = platform;
  const meeting: Meeting = {
    id: world.nextId++,
    status: 'PENDING',
    participants: [
      { userProfileId: from, role: 'ATTENDEE_HOST' },
      { userProfileId: to, role: 'ATTENDEE_GUEST' },
    ],
    times: [new Date(time).toISOString()],
    duration: meetingSettings(event, to).meetingDuration,
    locationId,
    physicalLocation,
    intro,
  };
  const record = { eventId: event.event.id, meeting };
  world.meetings[meeting.id] = record;
  tellTheOther(platform, record, from, 'CREATED');
  return meeting;
}

/** Accepts, declines or cancels for one of the two. */
export function answerMeeting(
  platform: Platform,
  record: MeetingRecord,
  by: number,
  step: Exclude<Step, 'CREATED'>,
  time = record.meeting.startDate ?? record.meeting.times[0],
): Meeting {
  const { meeting } = record;
  if (!takesPart(by)(record)) throw new Answer(409, { message: 'This is a meeting of others.' });
  const status = step === 'CONFIRMED' ? 'SCHEDULED' : 'CANCELLED';
  if (meeting.status === status) return meeting;
  if (meeting.status === 'CANCELLED') throw new Answer(409, { message: 'The meeting is off.' });
  meeting.status = status;
  meeting.startDate = new Date(time).toISOString();
  meeting.endDate = later(time, meeting.duration);
  tellTheOther(platform, record, by, step);
  return meeting;
}

/** Starts from now on at which the guest is available and neither of the two has a meeting. */
export function freeTimes(world: World, event: EventWorld, guest: number, host: number) {
  const { schedulingHours, meetingDuration: duration } = meetingSettings(event, guest);
  const booked = Object.values(world.meetings)
    .filter((record) => takesPart(guest)(record) || takesPart(host)(record))
    .filter(({ meeting }) => meeting.status !== 'CANCELLED')
    .map(({ meeting }) => {
      const start = Date.parse(meeting.startDate ?? meeting.times[0]);
      return { start, end: start + meeting.duration };
    });

  const times = schedulingHours.flatMap(({ date, intervals }) =>
    intervals.flatMap(({ start, end }) => {
      const first = Date.parse(`${date}T${start}Z`);
      const sameDay = Date.parse(`${date}T${end}Z`);
      const last = sameDay > first ? sameDay : sameDay + 86_400_000;
      const slots = Math.max(0, Math.floor((last - first) / duration));
      return Array.from({ length: slots }, (_, slot) => first + slot * duration);
    }),
  );
  return {
    times: times
      .filter((start) => start > Date.now())
      .filter((start) => !booked.some((one) => start < one.end && one.start < start + duration))
      .map((start) => new Date(start).toISOString()),
    duration,
  };
}
