import { loadEventTabs } from '@/api/eventTabs';
import { getEventGroupSettings } from '@/api/groupSettings';
import { getProfileSettings, getUserProfileData, loadPeople } from '@/community/actions';
import { getVenueConfigAction, refreshEvent } from '@/events/actions';
import { type EventAnswers, join } from '@/events/services/askForEvent';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import type { AsyncAction } from '@/foundation/store/types';
import { isSameId } from '@/foundation/utilities/isSameId';

/** Tells the server that the person takes part, which it may not know yet. */
const takePart = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const { event, eventGroupId } = getState().eventData;
  const ask = async () => {
    await join(eventGroupId, event.id);
    return () => {};
  };
  return dispatch(forOpenEvent({ name: 'membership', eventId: event.id, ask }));
};

/** What the way into the event has brought, and at a start the group's settings, need not be asked for. */
type Known = { answers?: EventAnswers; isAtStart?: boolean };

/**
 * Fetches all that the open event consists of. Each answer shows when it comes, and is asked for
 * until it does. Ends when all have come, or failed for the first time.
 */
export const refreshOpenEvent =
  ({ answers, isAtStart }: Known): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) => {
    const { eventData, eventGroupConfig, userProfile } = getState();
    const { event, eventGroupId } = eventData;
    const { member, isListed, tabs, venue, settings, account } = answers ?? {};
    // At a start new colours would draw the first screen all anew.
    const keepsSettings = isAtStart && isSameId(eventGroupConfig.eventGroupId, eventGroupId);
    const isPublic = event.privacy === 'PUBLIC';
    dispatch(loadPeople({ userId: userProfile.person.id ?? 0, eventId: event.id, isPublic }));
    return Promise.all([
      member ?? dispatch(takePart()),
      isListed || dispatch(refreshEvent(event.id)),
      tabs ?? dispatch(loadEventTabs(event)),
      settings ?? (keepsSettings || getEventGroupSettings(eventGroupId)),
      venue ?? dispatch(getVenueConfigAction()),
      account ?? dispatch(getUserProfileData()),
      dispatch(getProfileSettings()),
    ]);
  };
