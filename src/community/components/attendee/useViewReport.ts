import { useEffect } from 'react';
import { sendActivityReport } from '@/api/activityReport';
import type { DisplayedPerson } from '@/community/types';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent, trackPageView } from '@/foundation/tracking/tracking';

/** How tracking knows somebody. */
const subjectOf = (person: DisplayedPerson) => ({
  ...person,
  firstName: person.firstname,
  lastName: person.lastname,
});

/** Tells the platform, and so the person, that somebody looks at their page: once, however long. */
export function useViewReport(person?: DisplayedPerson) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const track = (action: string) => () =>
    person && trackEvent(action, trackingTypes.attendee, event, subjectOf(person));

  // biome-ignore lint/correctness/useExhaustiveDependencies: fresh data doesn't make another view
  useEffect(() => {
    if (person) {
      const { viewAttendee } = trackingActions;
      trackPageView(viewAttendee, trackingTypes.attendee, event, subjectOf(person));
      const viewed = { entityType: 'person', entityId: person.id, activity: 'view' } as const;
      dispatch(sendActivityReport({ ...viewed, eventId: event.id }));
    }
    return () => dispatch(clearDeepLinkData(PUSH_DEEP_LINK, event.id));
  }, [dispatch, event.id, person?.id]);

  return {
    viewFacebookPage: track(trackingActions.viewFacebookPage),
    viewTwitterPage: track(trackingActions.viewTwitterPage),
    viewLinkedinPage: track(trackingActions.viewLinkedinPage),
  };
}
