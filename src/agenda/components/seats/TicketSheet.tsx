/*
 * Lets somebody choose tickets for one session in a bottom menu, and draws nothing without a
 * session id. The menu hands its content animateHide, which the list gets as close, while a
 * decline calls onClosed.
 */
import { SelectSessionTickets } from '@/agenda/components/seats/SelectSessionTickets';
import { getSelectedTicketsIdsSelector } from '@/agenda/ticketSelectors';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';

/** The sheet is open while it has a session. */
type Props = { sessionId?: number; onClosed: () => void };

export function TicketSheet({ sessionId, onClosed }: Props) {
  const { SCREEN_HEIGHT } = useOrientationChange();
  // Just the number of selected ids counts: 2 give a sheet of 0.6 of the screen height, 3 give
  // 0.8.
  const { length } = useStoreSelector(getSelectedTicketsIdsSelector);
  // Stands below the hooks, which React needs in the same order on each render. An id of 0 still
  // opens the sheet.
  if (sessionId === undefined) return null;
  return (
    <BottomActionMenu
      visible
      hasPan
      title={agenda.ticketSelectionTitle}
      onDecline={onClosed}
      height={SCREEN_HEIGHT * (length > 2 ? 0.8 : 0.6)}
      component={({ animateHide }) => (
        <SelectSessionTickets sessionId={sessionId} close={animateHide} />
      )}
    />
  );
}
