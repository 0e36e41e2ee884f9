/*
 * Turns a meeting, or the parts of it that are known, into the JSON text for reports. Host and
 * guest are found by their roles among the participants.
 */
import type { Meeting, TimedMeeting } from '@/api/records/meetings';
import { safeStringify } from '@/foundation/utilities/json';

type Reported = Partial<
  Pick<
    Meeting | TimedMeeting,
    'id' | 'times' | 'physicalLocation' | 'intro' | 'duration' | 'participants'
  >
> & {
  /** The signed-in person, from whom `is_host` follows where it isn't given. */
  userProfileId?: number;
  /**
   * A given false holds: `??` falls back to comparing ids only for null and undefined.
   */
  is_host?: boolean;
  /**
   * Left out of the text when falsy, like the two below.
   */
  reason?: unknown;
  type?: string;
  page_type?: string;
};

/** What reports say of a meeting, as JSON text. */
export function parseMeetingAnalyticPayload(meeting: Reported) {
  const { id, times, physicalLocation, intro, duration, participants, reason, type } = meeting;
  // Undefined when nobody has the role or there are no participants.
  const idOf = (role: string) => participants?.find((one) => one.role === role)?.userProfileId;
  const host = idOf('ATTENDEE_HOST');
  return safeStringify({
    meeting_id: id,
    date: times?.[0],
    meeting_location: physicalLocation,
    intro,
    duration,
    host_user_id: host,
    guest_user_id: idOf('ATTENDEE_GUEST'),
    is_host: meeting.is_host ?? host === meeting.userProfileId,
    ...(reason ? { reason } : null),
    ...(type ? { type } : null),
    ...(meeting.page_type ? { page_type: meeting.page_type } : null),
  });
}
