import { extractWebcastStatus } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { useClock } from '@/foundation/hooks/useClock';

/** Where a session stands now. */
export const useSessionStatus = (session: DecoratedSession) =>
  useClock(() => extractWebcastStatus(session));
