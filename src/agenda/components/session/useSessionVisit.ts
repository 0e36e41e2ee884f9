import { useEffect } from 'react';
import type { DecoratedSession } from '@/agenda/types';
import { sendActivityReport } from '@/api/activityReport';
import { clearDownloadsDirectory } from '@/components/browser/attachments';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

/** Tells once that somebody looks at a session, as soon as its page has drawn itself. */
export function useSessionVisit(session: DecoratedSession, isDrawn: boolean) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit, whatever changes meanwhile
  useEffect(() => {
    if (!isDrawn) return;
    const viewed = { eventId: event.id, entityId: session.id } as const;
    trackPageView(trackingActions.viewSession, trackingTypes.session, event, session);
    dispatch(sendActivityReport({ ...viewed, entityType: 'session', activity: 'view' }));
    clearDownloadsDirectory();
  }, [isDrawn]);
}
