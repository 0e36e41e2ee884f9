/*
 * Serves one person's meetings at an event: the list, invitations, answers, free times and
 * preferences. Routes for a single meeting fetch it through `ownMeeting` first, and the answering
 * ones then hand the record to `answerMeeting` with the new status. Preferences are kept on the
 * event, under the person's id.
 */
import { notFound } from '../http/answer';
import type { Call } from '../http/call';
import { group, type Routes } from '../http/routes';
import { answerMeeting, freeTimes, invite, meetingSettings, takesPart } from '../services/meetings';
import type { MeetingSettings, NewMeeting } from '../world/records';

/**
 * A meeting that does not exist and one the caller has no part in end in the same answer, so a
 * caller cannot tell them apart.
 */
function ownMeeting({ world, params, me }: Call) {
  const record = world.meetings[Number(params.meeting)];
  if (!record || !takesPart(me)(record)) throw notFound(`meeting ${params.meeting}`);
  return record;
}

/**
 * In an invitation `from`, `to` and `time` stand after the spread body, so they win over fields of
 * the same name in it. It goes to the first member at the first selected time, so both lists need
 * an entry.
 */
export const meetings: Routes = {
  'GET /api/v2/meetings/events/:event/scheduledMeetings': group(({ world, eventId, me }) => ({
    content: Object.values(world.meetings)
      .filter((record) => record.eventId === eventId && takesPart(me)(record))
      .map(({ meeting }) => meeting),
  })),

  'POST /api/v2/meetings/events/:event/scheduledMeetings': group<NewMeeting>(
    ({ platform, event, me, body }) =>
      invite(platform, event, {
        ...body,
        from: me,
        to: body.members[0].userProfileId,
        time: body.selectedTimes[0],
      }),
  ),

  'GET /api/v2/meetings/events/:event/scheduledMeetings/:meeting': group(
    (call) => ownMeeting(call).meeting,
  ),

  'POST /api/v2/meetings/events/:event/scheduledMeetings/:meeting/selectTimes': group<{
    /**
     * Only the first time is taken on. Declining and cancelling pass no time.
     */
    selectedTimes: string[];
  }>((call) =>
    answerMeeting(
      call.platform,
      ownMeeting(call),
      call.me,
      'CONFIRMED',
      call.body.selectedTimes[0],
    ),
  ),

  'POST /api/v2/meetings/events/:event/scheduledMeetings/:meeting/decline': group((call) =>
    answerMeeting(call.platform, ownMeeting(call), call.me, 'DECLINED'),
  ),

  'POST /api/v2/meetings/events/:event/scheduledMeetings/:meeting/cancel': group((call) =>
    answerMeeting(call.platform, ownMeeting(call), call.me, 'CANCELLED'),
  ),

  'GET /api/v2/meetings/events/:event/timesAvailable': group(({ world, event, me, query }) =>
    freeTimes(world, event, Number(query.get('guestIds')), me),
  ),

  'GET /api/v2/meetings/events/:event/locations': group(({ event }) => event.meetingLocations),

  'GET /api/v2/meetings/events/:event/meetings/schedulingPreferences': group(({ event, me }) =>
    meetingSettings(event, me),
  ),

  'PUT /api/v2/meetings/events/:event/meetings/schedulingPreferences': group<MeetingSettings>(
    ({ event, me, body }) => {
      // What is sent wins and the rest stays: `{ a: 1, b: 2 }` with a body of `{ b: 3 }` is stored
      // as `{ a: 1, b: 3 }`.
      event.meetingSettings[me] = { ...meetingSettings(event, me), ...body };
      return event.meetingSettings[me];
    },
  ),
};
