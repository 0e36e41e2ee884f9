import { useEffect, useState } from 'react';
import { type SessionStatus, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { useQnA } from '@/engagement/embeds/useQnA';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';

const { STARTING, ONGOING } = sessionLifecycleStatuses;

/** Whether the stage takes questions now. Tries again once the device or the session is back. */
export function useSessionQnA(
  { id, qna, registration, isRegistered }: DecoratedSession,
  status: SessionStatus,
  refreshedAt: number,
) {
  const { colors } = useTheme();
  const eventId = useStoreSelector(eventIdSelector);
  const { connectionBack } = useIsConnected();
  const [connectedAt, setConnectedAt] = useState(0);
  useEffect(() => {
    if (connectionBack) setConnectedAt(Date.now());
  }, [connectionBack]);

  const isLive = status === STARTING || status === ONGOING;
  const isOpen = isLive && (!registration || isRegistered);
  return useQnA(
    isOpen && Boolean(qna?.enable),
    { eventId, qnaSessionId: id, colors },
    Math.max(refreshedAt, connectedAt),
  );
}
