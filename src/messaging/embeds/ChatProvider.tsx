/*
 * Holds the chat connection for the components below it and hands it out through `ChatContext`.
 * The venue flag decides whether there is a service, and the event id decides which user is looked
 * up. Once service, event and user are all there, an effect connects; its cleanup starts the
 * disconnection when one of them changes or the provider unmounts. The results of these calls set
 * `connected`, from which consumers get `isConnected` and `currentUser`.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import type { StreamUser } from '@/api/records/chat';
import { useEventId, useIsVenueEnabled } from '@/foundation/event/selectors';
import { ChatContext, NO_CHAT } from '@/messaging/embeds/useChatService';
import { chatConsoleError, chatConsoleLog } from '@/messaging/services/chatConsole';
import { createChatService } from '@/messaging/services/streamClient';
import { useChatUser } from '@/messaging/useChatUser';

type Props = { children: ReactNode; provider?: 'stream' };

/** Keeps the person connected to the hosted chat of the open event, where that has a venue. */
export function ChatProvider({ children, provider = 'stream' }: Props) {
  const isVenue = useIsVenueEnabled();
  const eventId = useEventId();
  const { currentData: user, isLoading, error } = useChatUser(eventId);
  const [connected, setConnected] = useState<StreamUser | null>(null);
  // Memoized so that one service lasts across renders; a new one each time would rerun the effect
  // below and reconnect.
  const service = useMemo(
    () => (isVenue ? createChatService(provider) : null),
    [isVenue, provider],
  );

  useEffect(() => {
    if (!service) chatConsoleLog('Chat service not initialized: venue is disabled');
    if (!service || !eventId || !user) return;
    service.connectUser(user).then((result) => {
      if (result.success) chatConsoleLog('User connected to chat:', result.currentUser);
      else chatConsoleError('User failed to connect to chat:', result.error);
      setConnected(result.currentUser);
    });
    return () => {
      service.disconnectUser().then((result) => {
        // A failed disconnection is only logged, and `connected` stays as it was.
        if (result.success) setConnected(null);
        else chatConsoleError('Error disconnecting user:', result.error);
      });
    };
  }, [service, eventId, user]);

  const chat = useMemo(
    () => ({
      chatService: service,
      isConnected: connected !== null,
      currentUser: connected,
      isLoadingUser: isLoading,
      userError: error ?? null,
    }),
    [service, connected, isLoading, error],
  );
  // Without a venue the constant goes out at once, which hides the user still held in `connected`
  // until the disconnection ends, as well as the state of the user lookup.
  return <ChatContext.Provider value={isVenue ? chat : NO_CHAT}>{children}</ChatContext.Provider>;
}
