import { useState } from 'react';
import { useIsVenueCommunityEnabled, useIsVenueFetched } from '@/foundation/event/selectors';
import { useLatest } from '@/foundation/hooks/useLatest';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { SELECTED_EVENT_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { firstAndLast } from '@/foundation/utilities/firstAndLast';
import { openVenueChats } from '@/messaging/actions';
import { UnreadButton } from '@/messaging/components/UnreadButton';
import { useHasUnreadConversations } from '@/messaging/useHasUnreadConversations';

/** Milliseconds in which further presses are one with the first. */
const BURST = 2000;

/** Leads to the messages of the kind that the event has, and is off until that is known. */
export function ConversationsIcon() {
  const navigation = useScreenNavigation();
  const isKnown = useIsVenueFetched();
  const hasHostedChat = useIsVenueCommunityEnabled();
  const hasUnreadConversations = useHasUnreadConversations();
  const isUnreadMessages = useStoreSelector((state) => state.inbox.isUnreadMessages);
  const dispatch = useStoreDispatch();
  const [isOpening, setIsOpening] = useState(false);

  async function openHostedChat() {
    setIsOpening(true); // which takes a while where the chat hasn't started
    await dispatch(openVenueChats());
    setIsOpening(false);
  }
  const open = useLatest(() => {
    if (!navigation.isFocused()) return; // the first press has led away
    if (hasHostedChat) openHostedChat();
    else navigation.navigate(SELECTED_EVENT_STACK_SCREENS_NAMES.INBOX);
  });
  const [press] = useState(() => firstAndLast(() => open.current(), BURST));

  return (
    <UnreadButton
      name="chat-3-line-vesk"
      isUnread={hasHostedChat ? hasUnreadConversations : isKnown && isUnreadMessages}
      disabled={!isKnown}
      isLoading={isOpening}
      onPress={press}
    />
  );
}
