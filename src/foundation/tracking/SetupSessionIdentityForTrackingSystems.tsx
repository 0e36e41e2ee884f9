/*
 * Reads the person, event and tickets from the store and passes them on in three effects, drawing
 * nothing. Each effect runs again only when a value it sends has changed, and waits until the id
 * of its person or event is known.
 */
import { useEffect } from 'react';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import snowplowTracking from '@/foundation/tracking/collector';
import { setCrashlyticsAttributes } from '@/foundation/tracking/crashReporting';
import { analytics } from '@/platform/analytics';
import { monitoring } from '@/platform/monitoring';

/** A ticket's number signs in whoever knows the address too: its end will do. */
const endOf = (ticket: { id: number | string }) => `…${String(ticket.id).slice(-3)}`;

/** Keeps the outside services informed of who uses the app, and at which event. */
export function SetupSessionIdentityForTrackingSystems() {
  const firstName = useStoreSelector((state) => state.userProfile.firstName);
  const lastName = useStoreSelector((state) => state.userProfile.lastName);
  const profile = useStoreSelector((state) => state.userProfile.userProfileData);
  const event = useStoreSelector((state) => state.eventData.event);
  const accountId = useStoreSelector((state) => state.eventGroupConfig.accountId);
  // Joined into one string, because effects compare dependencies by identity: a newly mapped array
  // would differ at each render and send everything again.
  const tickets = useStoreSelector((state) => state.tickets.tickets)
    .map(endOf)
    .join(',');

  // The id 0 stands for nobody known yet, and holds back both effects about the person.
  const { id: userId = 0, primaryEmail = '', company = '' } = profile;
  const eventId = event.id ? String(event.id) : '';

  useEffect(() => {
    if (!userId) return;
    const id = String(userId);
    const identity = { userId: id, firstName, lastName, primaryEmail, eventId, tickets };
    // A failure here is dropped, and the calls below don't wait for the result.
    setCrashlyticsAttributes(identity).catch(() => {});
    analytics.setUserId(id);
    analytics.setUserProperties({
      user_first_name: firstName,
      user_last_name: lastName,
      user_email: primaryEmail,
      event_id: eventId,
    });
    monitoring.setUser({ id, name: `${firstName} ${lastName}`, email: primaryEmail });
  }, [userId, firstName, lastName, primaryEmail, eventId, tickets]);

  // Separate from the effect above, so that a new event or ticket doesn't set the user context
  // again.
  useEffect(() => {
    if (!userId) return;
    const user = { id: userId, primaryEmail, firstName, lastName, company };
    snowplowTracking.setContext('user', user);
  }, [userId, primaryEmail, firstName, lastName, company]);

  // Taken apart so that the effect depends on the fields, not on the event object, which may be
  // replaced by an equal one.
  const { id, created, startDate, endDate, timezone, name } = event;
  useEffect(() => {
    if (!id) return;
    snowplowTracking.setContext('account', { id: accountId });
    snowplowTracking.setContext('event', { id, created, startDate, endDate, timezone, name });
  }, [id, created, startDate, endDate, timezone, accountId, name]);

  return null;
}
