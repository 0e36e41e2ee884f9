import { type SessionStatus, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';

const { STARTING, ONGOING } = sessionLifecycleStatuses;

/** Whether the person can ask and write in a session: it runs, and they have the seat it needs. */
export const isOpenNow = (
  { registration, isRegistered }: DecoratedSession,
  status: SessionStatus,
) => (status === STARTING || status === ONGOING) && (!registration || isRegistered);
