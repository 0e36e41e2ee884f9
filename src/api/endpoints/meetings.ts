import { listOrNone, recognisedOrNone } from '@/api/answers';
import type { Query } from '@/api/axiosAuthenticatedBaseQuery';
import { checkedQuery } from '@/api/queryService';
import {
  CreatedMeeting,
  Meeting,
  MeetingAvailability,
  type MeetingLocation,
  MeetingSettings,
  type NewMeetingRequest,
} from '@/api/records/meetings';
import * as v from '@/api/valibot';
import { inUtc } from '@/foundation/time/timestamps';

export type OfEvent = { eventId: number };
/** The id comes from the server, or as a text from a push. */
export type OfMeeting = OfEvent & { meetingId: Meeting['id'] };

/** More than anybody has at one event. */
const ALL = 250;

const meetingsOf = (eventId: number) => `/api/v2/meetings/events/${Number(eventId)}`;
const scheduledOf = (eventId: number) => `${meetingsOf(eventId)}/scheduledMeetings`;
const addressOf = ({ eventId, meetingId }: OfMeeting) =>
  `${scheduledOf(eventId)}/${encodeURIComponent(meetingId)}`;

const Meetings = v.pipe(
  recognisedOrNone(v.object({ content: listOrNone(Meeting) })),
  v.transform(({ content }) => content),
);

/** The person's meetings and invitations. `shape` makes the list that the app keeps. */
export const meetingsQuery = <Args extends OfEvent, Kept>(
  shape: (meetings: Meeting[], args: Args) => Kept,
) =>
  checkedQuery(
    Meetings,
    ({ eventId }: Args) => ({
      url: scheduledOf(eventId),
      params: { size: ALL, page: 0, statusFilterList: 'PENDING,SCHEDULED' },
    }),
    shape,
  );

export const meetingQuery = <Kept>(shape: (meeting: Meeting) => Kept) =>
  checkedQuery(Meeting, (meeting: OfMeeting) => ({ url: addressOf(meeting) }), shape);

/** When a person can be met. */
export const availabilityQuery = checkedQuery(
  MeetingAvailability,
  ({ eventId, userProfileId }: OfEvent & { userProfileId: number }) => ({
    url: `${meetingsOf(eventId)}/timesAvailable`,
    params: { guestIds: userProfileId },
  }),
);

/** The places that the organiser named for meetings. */
export const locationsQuery = (shape: (answer: unknown) => MeetingLocation[]) =>
  checkedQuery(
    v.unknown(),
    ({ eventId }: OfEvent) => ({ url: `${meetingsOf(eventId)}/locations` }),
    shape,
  );

type Invitation = OfEvent & {
  data: NewMeetingRequest;
  /** It was sent before, and may have arrived. */
  isRepeated?: boolean;
};

const sending = checkedQuery(CreatedMeeting, ({ eventId, data }: Invitation) => ({
  url: scheduledOf(eventId),
  method: 'POST',
  data,
}));

const lookingForIt = meetingsQuery((meetings, { data }: Invitation) => {
  const [guest] = data.members;
  const isSameTime = (one: string, other: string) =>
    Date.parse(inUtc(one)) === Date.parse(inUtc(other));
  return meetings.find(
    ({ status, times, participants }) =>
      status !== 'CANCELLED' &&
      isSameTime(times[0], data.selectedTimes[0]) &&
      participants.some((one) => !one.isHost && one.userProfileId === guest.userProfileId),
  );
});

/** Invites somebody, unless that has worked before: the server would make a second meeting of it. */
export const meetingCreation = {
  async queryFn(...call: Parameters<typeof sending.queryFn>): ReturnType<typeof sending.queryFn> {
    const { data, error } = call[0].isRepeated ? await lookingForIt.queryFn(...call) : {};
    if (error) return { error };
    return data ? { data } : sending.queryFn(...call);
  },
};

export const cancelling = (meeting: OfMeeting): Query => ({
  url: `${addressOf(meeting)}/cancel`,
  method: 'POST',
});

export const declining = (meeting: OfMeeting): Query => ({
  url: `${addressOf(meeting)}/decline`,
  method: 'POST',
});

export const accepting = ({ times, ...meeting }: OfMeeting & { times: string[] }): Query => ({
  url: `${addressOf(meeting)}/selectTimes`,
  method: 'POST',
  data: { selectedTimes: times, timezone: 'UTC' },
});

const preferencesOf = (eventId: number) => `${meetingsOf(eventId)}/meetings/schedulingPreferences`;

/** When and for how long the person wants to meet others. */
export const settingsQuery = <Kept>(shape: (settings: MeetingSettings) => Kept) =>
  checkedQuery(MeetingSettings, (eventId: number) => ({ url: preferencesOf(eventId) }), shape);

export const settingsUpdate = (eventId: number, data: MeetingSettings): Query => ({
  url: preferencesOf(eventId),
  method: 'PUT',
  data,
});
