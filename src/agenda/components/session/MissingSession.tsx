/*
 * Tells MissingRecord how to fetch the event's sessions, whether that list is already on its way,
 * and what to say if the session is gone.
 */
import { useCallback } from 'react';
import { MissingRecord } from '@/agenda/components/MissingRecord';
import { getAgendaSessions } from '@/agenda/services/sessions';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';

export function MissingSession() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  // Any value but true, undefined included, counts as no list on its way.
  const isListOnItsWay = useStoreSelector((state) => state.agenda.isFirstLoad === true);
  // Stays the same function until the event changes.
  const fetchList = useCallback(
    () => dispatch(getAgendaSessions({ eventId })),
    [dispatch, eventId],
  );
  return (
    <MissingRecord
      fetchList={fetchList}
      isListOnItsWay={isListOnItsWay}
      isGone={agenda.sessionIsGone}
    />
  );
}
