import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getTotalEntityMarkers } from '@/agenda/services/markers';
import { getSessionRating } from '@/agenda/services/rating';
import { getSession } from '@/agenda/services/sessions';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/**
 * Brings a session up to date whenever its page comes to the front, though not before it has drawn
 * itself, and when a person pulls.
 */
export function useSessionRefresh(sessionId: number, isDrawn: boolean) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);

  const refresh = useCallback(
    () =>
      Promise.all([
        dispatch(getSession({ eventId, sessionId })),
        dispatch(getSessionRating({ eventId, sessionId })),
        dispatch(getTotalEntityMarkers({ eventId, entity: 'sessions', entityId: sessionId })),
      ]),
    [dispatch, eventId, sessionId],
  );
  useFocusEffect(
    useCallback(() => {
      if (isDrawn) networkValidator(refresh);
    }, [isDrawn, refresh]),
  );
  return refresh;
}
