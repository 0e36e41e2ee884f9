import { useIsVenueCommunityEnabled, useIsVenueFetched } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { SELECTED_EVENT_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { UnreadButton } from '@/messaging/components/UnreadButton';

/** Off until it is known which kind of messages the event has. */
export function ConversationsIcon() {
  const navigation = useAppNavigation();
  const isKnown = useIsVenueFetched();
  const hasHostedChat = useIsVenueCommunityEnabled();
  const isUnread = useStoreSelector((state) => state.inbox.isUnreadMessages);
  return (
    <UnreadButton
      name="chat-3-line-vesk"
      isUnread={isKnown && !hasHostedChat && isUnread}
      disabled={!isKnown}
      onPress={() => navigation.navigate(SELECTED_EVENT_STACK_SCREENS_NAMES.INBOX)}
    />
  );
}
