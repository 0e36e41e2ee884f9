/*
 * Draws the button that leads to the event updates and marks it while the store says that some are
 * unread; it keeps no state of its own, so the mark goes when the store's flag does.
 */
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { SELECTED_EVENT_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { UnreadButton } from '@/messaging/components/UnreadButton';

export function EventUpdatesIcon() {
  const navigation = useAppNavigation();
  return (
    <UnreadButton
      name="notification-3-line-vesk"
      isUnread={useStoreSelector((state) => state.eventUpdates.isUnreadUpdates)}
      onPress={() => navigation.navigate(SELECTED_EVENT_STACK_SCREENS_NAMES.EVENT_UPDATES)}
    />
  );
}
