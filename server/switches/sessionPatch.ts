/*
 * Applies a patch to a session and to what the world keeps around it. `patchSession` first handles
 * the short forms, which set several fields at once, and leaves times to `move`. Plain fields are
 * copied last, so they win over what a short form has set on the session.
 */
import { inAgendaOrder } from '../world/build/agenda';
import type { QuestionRules, Session } from '../world/records';
import { MINUTE, sessionTimes } from '../world/tools/clock';
import type { SessionRecord, World } from '../world/types';

export type SessionPatch = Partial<Session> & {
  /** 0: it begins now; below 0 it began that long ago. */
  startsInMinutes?: number;
  lengthMinutes?: number;
  full?: boolean;
  recordingReady?: boolean;
  videoType?: string;
  /** The text that refuses the video, such as `TICKET_TYPE`; null lets everybody watch. */
  refusalReason?: string | null;
  questionRules?: Partial<QuestionRules>;
};

export function patchSession(world: World, record: SessionRecord, patch: SessionPatch) {
  const { startsInMinutes, lengthMinutes, full, ...others } = patch;
  const { recordingReady, videoType, refusalReason, questionRules, ...fields } = others;
  const { session } = record;

  if (startsInMinutes !== undefined || lengthMinutes !== undefined) {
    move(world, record, startsInMinutes, lengthMinutes);
  }
  if (full !== undefined) {
    // `full: false` does not undo the registration: it stays switched on, with 20 seats left.
    record.seatsLeft = full ? 0 : 20;
    Object.assign(session, {
      registration: true,
      registrationCapacityEnable: true,
      registrationFull: full,
    });
  }
  if (recordingReady !== undefined) {
    session.enableRecordingSession = true;
    session.recordingSession.recordingIsReady = recordingReady;
    // Only fills a gap: a recording that is there keeps its type. It happens for `recordingReady:
    // false` as well.
    record.recording ??= { type: 'EMBEDDED' };
  }
  if (videoType) {
    session.enableVirtualSession = true;
    record.video = { ...record.video, type: videoType };
  }
  if (refusalReason !== undefined) record.videoRefusal = refusalReason;
  Object.assign(record.questionRules, questionRules);
  return Object.assign(session, fields);
}

/** Sets all times together, in whole minutes, and keeps the agenda in order. */
function move(
  world: World,
  { eventId, session }: SessionRecord,
  startsIn?: number,
  length?: number,
) {
  const event = world.events[eventId];
  // Rounded down to the minute: at 10:07:42, a start in 0 minutes is 10:07 and one in -30 is 9:37.
  const thisMinute = Math.floor(Date.now() / MINUTE) * MINUTE;
  // A missing time becomes NaN, which counts as false in the fallbacks below.
  const [from, to] = [session.startTime, session.endTime].map((time) => Date.parse(time ?? ''));
  const start = startsIn === undefined && from ? from : thisMinute + (startsIn ?? 0) * MINUTE;
  // Keeps the old length unless one is given: 10:00 to 11:30 stays 90 minutes wherever it moves.
  // 45 is for a missing time or a length of zero.
  const minutes = length ?? ((to - from) / MINUTE || 45);
  const times = sessionTimes(start, minutes, event.event.timezone);
  Object.assign(session, times);

  // The agenda's range only grows here; moving a session inwards does not shrink it.
  event.agenda.startDate = Math.min(event.agenda.startDate, times.startDate);
  event.agenda.endDate = Math.max(event.agenda.endDate, times.endDate);
  // Sorted last, when the session already has its new times.
  event.sessionIds = inAgendaOrder(event.sessionIds.map((id) => world.sessions[id]));
}
