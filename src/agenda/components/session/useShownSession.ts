import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { updateCurrentSession } from '@/agenda/actions';
import { getCurrentSession } from '@/agenda/sessionSelectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/**
 * The session that the page was opened for. It is the store's current one while the page is in
 * front: coming back from the page of another session makes it that again.
 */
export function useShownSession() {
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  const currentId = useStoreSelector((state) => state.agenda.currentSessionId);
  const lastCurrentId = useRef(currentId);
  const [sessionId, setSessionId] = useState(currentId);

  if (lastCurrentId.current !== currentId) {
    lastCurrentId.current = currentId;
    if (isFocused) setSessionId(currentId); // a push, for one, led to another session
  }
  useFocusEffect(
    useCallback(() => {
      if (sessionId !== null && sessionId !== lastCurrentId.current) {
        dispatch(updateCurrentSession(sessionId));
      }
    }, [dispatch, sessionId]),
  );
  return {
    sessionId,
    session: useStoreSelector((state) => getCurrentSession(state, { sessionId })),
  };
}
