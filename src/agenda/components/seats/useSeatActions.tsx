import { useCallback, useState } from 'react';
import { TicketSheet } from '@/agenda/components/seats/TicketSheet';
import { openRegisterPopup } from '@/agenda/services/seats';
import type { DecoratedSession } from '@/agenda/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

/**
 * For a screen with seat buttons: what they do, always the same function, and the sheet in which
 * somebody with several tickets chooses. The screen has to draw it.
 */
export function useSeatActions() {
  const dispatch = useStoreDispatch();
  /** The session that tickets are chosen for. */
  const [sessionId, chooseTickets] = useState<number>();
  const registerForSession = useCallback(
    (session: DecoratedSession) => dispatch(openRegisterPopup(session, chooseTickets)),
    [dispatch],
  );
  return {
    registerForSession,
    ticketSheet: <TicketSheet sessionId={sessionId} onClosed={() => chooseTickets(undefined)} />,
  };
}
