/*
 * Turns a session's dates and minutes into instants, and tells from these, the current time and
 * the state of the recording where the session stands. The absolute times have to be there first:
 * extractWebcastStatus reads them, and hasVideo takes its result.
 */
import type { AbsoluteTimes, DecoratedSession } from '@/agenda/types';
import type { Session } from '@/api/records/agenda';
import { isScheduled } from '@/foundation/time/sessionTimes';
import { MINUTE } from '@/foundation/time/timestamps';
import { getTimeZoneDate } from '@/foundation/time/zoneTimes';

/** The session, with the instants at which it starts and ends by the event's clock. */
export function getSessionWithAbsoluteTimes(
  zone: string | undefined,
  session: Session,
): Session & AbsoluteTimes {
  // Both are null together, so hasVideo needs to test the start alone.
  if (!isScheduled(session)) return { ...session, absoluteStartTime: null, absoluteEndTime: null };
  const { startDate, startMinute, endDate, endMinute } = session;
  return {
    ...session,
    absoluteStartTime: getTimeZoneDate(startDate, startMinute, zone),
    absoluteEndTime: getTimeZoneDate(endDate, endMinute, zone),
  };
}

export const sessionLifecycleStatuses = {
  BEFORE_START: 'BEFORE_START',
  STARTING: 'STARTING',
  ONGOING: 'ONGOING',
  FINISHED: 'FINISHED',
  PREPARING_VOD: 'PREPARING_VOD',
  VOD_READY: 'VOD_READY',
} as const;

export type SessionStatus = keyof typeof sessionLifecycleStatuses;

const ALMOST_STARTED = 5 * MINUTE;
/** Live video may run on past the session's end. */
const GRACE = 20 * MINUTE;

type End = { absoluteEndTime: number | null; isVirtual?: boolean };

/**
 * The end itself counts as over: with an end at minute 60, a virtual session is over from minute
 * 80. A null end gives false, so callers must tell an unscheduled session apart themselves.
 */
export const checkIfSessionIsOver = (
  { absoluteEndTime, isVirtual = false }: End,
  now = Date.now(),
) => absoluteEndTime !== null && absoluteEndTime + (isVirtual ? GRACE : 0) <= now;

type Life = Pick<
  DecoratedSession,
  | 'absoluteStartTime'
  | 'absoluteEndTime'
  | 'recordingSession'
  | 'enableRecordingSession'
  | 'enableVirtualSession'
>;

/** Whether there is anything to say of its video. Without a time, that is a recording alone. */
export const hasVideo = (session: Life, status: SessionStatus) =>
  (session.enableVirtualSession || session.enableRecordingSession) &&
  (session.absoluteStartTime !== null || status === sessionLifecycleStatuses.VOD_READY);

/** Where a session stands between its announcement and its recording. */
export function extractWebcastStatus(session: Life, now = Date.now()): SessionStatus {
  const { absoluteStartTime: start, absoluteEndTime, recordingSession } = session;
  const { enableVirtualSession: isVirtual, enableRecordingSession: isRecorded } = session;

  if (start !== null && start > now) {
    // Exactly five minutes before the start is already STARTING; six minutes before is
    // BEFORE_START.
    const isNear = start - now <= ALMOST_STARTED;
    return isNear ? sessionLifecycleStatuses.STARTING : sessionLifecycleStatuses.BEFORE_START;
  }
  // start is tested again because checkIfSessionIsOver gives false for a session without times,
  // which would otherwise count as ONGOING.
  if (start !== null && !checkIfSessionIsOver({ absoluteEndTime, isVirtual }, now)) {
    return sessionLifecycleStatuses.ONGOING;
  }
  // Reached by sessions that are over and by those without a time, so an unscheduled one can still
  // be VOD_READY.
  if (!isRecorded) return sessionLifecycleStatuses.FINISHED;
  // Without a recordingSession both flags are undefined, which leads to PREPARING_VOD.
  const { recordingIsReady, broadcastRecording } = recordingSession ?? {};
  return recordingIsReady || broadcastRecording
    ? sessionLifecycleStatuses.VOD_READY
    : sessionLifecycleStatuses.PREPARING_VOD;
}
