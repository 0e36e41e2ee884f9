/*
 * Decides from the session and its status whether questions are open, and hands that to the
 * general Q&A hook with the ids and colours it needs. Without a status, or with Q&A not enabled
 * for the session, the answer is no.
 */
import { isOpenNow } from '@/agenda/components/session/isOpenNow';
import type { SessionStatus } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { useQnA } from '@/engagement/embeds/useQnA';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useBackOnlineAt } from '@/foundation/hooks/useBackOnlineAt';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';

/** Whether the stage takes questions now. Tries again whenever the device or the session is back. */
export function useSessionQnA(session: DecoratedSession, status?: SessionStatus) {
  const { colors } = useTheme();
  const eventId = useStoreSelector(eventIdSelector);
  const connectedAt = useBackOnlineAt();
  const refreshes = useStoreSelector(({ answers }) => answers.to.session?.came ?? 0);
  // The last argument is a text that differs after a reconnection or a further session answer, for
  // example when the second number goes from 2 to 3.
  return useQnA(
    Boolean(status && session.qna?.enable && isOpenNow(session, status)),
    { eventId, qnaSessionId: session.id, colors },
    `${connectedAt} ${refreshes}`,
  );
}
