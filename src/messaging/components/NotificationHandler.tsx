/*
 * Three effects tie push handling to the store: an open event starts the permission check, an
 * event with a known person starts the token and chat set-up after a pause, and the same pair
 * keeps a push listener running. Their dependencies differ on purpose of timing, so a change of
 * person renews the set-up and the listener without repeating the permission check.
 */
import { useEffect } from 'react';
import { push } from '@/api/pushRegistration';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useLatest } from '@/foundation/hooks/useLatest';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { handleNotificationOpened } from '@/messaging/services/openedPush';
import { checkPermission, updatePushTokenAndInitChat } from '@/messaging/services/pushStart';
import { handleForegroundNotification } from '@/messaging/services/receivedPush';

/** Milliseconds in which an event has the device for its first screen. */
const FIRST_SCREEN = 2000;

/** Draws nothing: prepares the device for the pushes of an open event, and follows them. */
export function NotificationHandler() {
  const dispatch = useStoreDispatch();
  // Read through `current` at the moment of a tap, so the handler gets the navigation held then,
  // not the one from when listening began.
  const navigation = useLatest(useAppNavigation());
  const eventId = useStoreSelector(eventIdSelector);
  const personId = useStoreSelector((state) => state.userProfile.person.id);
  const hasEvent = Boolean(eventId);

  useEffect(() => {
    if (hasEvent) dispatch(checkPermission());
  }, [dispatch, hasEvent]);

  useEffect(() => {
    if (!eventId || !personId) return;
    // The cleanup clears this timer, so an event or person that changes within the 2000 ms starts
    // the wait again and nothing is dispatched for the earlier pair.
    const timer = setTimeout(() => dispatch(updatePushTokenAndInitChat()), FIRST_SCREEN);
    return () => clearTimeout(timer);
  }, [dispatch, eventId, personId]);

  useEffect(() => {
    if (!hasEvent || !personId) return;
    // The return value of `listen` serves as the effect's cleanup. The effect follows `hasEvent`,
    // not the id, so going straight from one event to another keeps the listener.
    return push.listen(personId, {
      onReceived: (data) => dispatch(handleForegroundNotification(data)),
      onTapped: (data) => dispatch(handleNotificationOpened(data, navigation.current)),
    });
  }, [dispatch, navigation, hasEvent, personId]);
  return null;
}
