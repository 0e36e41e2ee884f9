import type { AbsoluteTimes, DecoratedSession } from '@/agenda/types';
import type { Session } from '@/api/records/agenda';
import { MINUTE } from '@/foundation/time/timestamps';
import { getTimeZoneDate } from '@/foundation/time/zoneTimes';

/** The session, with the instants at which it starts and ends by the event's clock. */
export function getSessionWithAbsoluteTimes(
  zone: string | undefined,
  session: Session,
): Session & AbsoluteTimes {
  const { startDate, endDate, startMinute = 0, endMinute = 0 } = session;
  const isScheduled = Boolean(startDate && endDate);
  return {
    ...session,
    absoluteStartTime: isScheduled ? getTimeZoneDate(startDate, startMinute, zone) : null,
    absoluteEndTime: isScheduled ? getTimeZoneDate(endDate, endMinute, zone) : null,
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

/** Where a session stands between its announcement and its recording. */
export function extractWebcastStatus(session: Life, now = Date.now()): SessionStatus {
  const { absoluteStartTime: start, absoluteEndTime, recordingSession } = session;
  const { enableVirtualSession: isVirtual, enableRecordingSession: isRecorded } = session;

  if (start !== null && start > now) {
    const isNear = start - now <= ALMOST_STARTED;
    return isNear ? sessionLifecycleStatuses.STARTING : sessionLifecycleStatuses.BEFORE_START;
  }
  if (start !== null && !checkIfSessionIsOver({ absoluteEndTime, isVirtual }, now)) {
    return sessionLifecycleStatuses.ONGOING;
  }
  if (!isRecorded) return sessionLifecycleStatuses.FINISHED;
  const { recordingIsReady, broadcastRecording } = recordingSession ?? {};
  return recordingIsReady || broadcastRecording
    ? sessionLifecycleStatuses.VOD_READY
    : sessionLifecycleStatuses.PREPARING_VOD;
}
