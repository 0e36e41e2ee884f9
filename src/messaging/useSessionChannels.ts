import { useEffect, useState } from 'react';
import { ChatManagerNativeModule, chatManagerEvents } from '@/chatModule/actions';
import type { SessionChatMessage } from '@/chatModule/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useLatest } from '@/foundation/hooks/useLatest';
import type { Subscription } from '@/foundation/utilities/createEmitter';
import { initChatManager } from '@/messaging/services/chatManager';

type SessionChat = {
  eventId: number;
  /** The signed-in person's. */
  userId?: number;
  /** Of the event's support. */
  emailAddress?: string;
  sessionId: number;
  channels: { channelId: string; title: string }[];
};

/**
 * Starts the chat of a session while somebody looks at it. Offline it goes on loading. A new
 * `reloadStamp` tries again.
 */
export function useSessionChannels(chat: SessionChat, isWatched: boolean, reloadStamp: number) {
  const [state, setState] = useState({ isLoading: true, hasErrorOnInit: false });
  // By its content: a refreshed session brings the same channels in new records.
  const asked = JSON.stringify({
    ...chat,
    channels: chat.channels.map(({ channelId, title }) => ({ channelId, title })),
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new stamp tries again
  useEffect(() => {
    const { eventId, userId, emailAddress, sessionId, channels }: SessionChat = JSON.parse(asked);
    let answer: Subscription | undefined;
    let isWanted = isWatched;
    const end = (isReady: boolean) => setState({ isLoading: false, hasErrorOnInit: !isReady });

    async function start() {
      if (!userId || !(await networkValidator()) || !isWanted) return;
      setState((last) => (last.hasErrorOnInit ? { ...last, isLoading: true } : last));
      const { status } = await initChatManager({ eventIdInt: eventId, userId, emailAddress });
      if (!isWanted) return;
      if (status !== 'STARTED') return end(false);
      answer = chatManagerEvents.addListener('SESSION_CHAT_CHANNELS_INIT', (isReady) => {
        answer?.remove();
        end(isReady);
      });
      ChatManagerNativeModule.initSessionChannels(String(eventId), String(sessionId), channels);
    }

    if (isWatched) start();
    return () => {
      isWanted = false;
      answer?.remove();
    };
  }, [asked, isWatched, reloadStamp]);

  return state;
}

/** Hands on each report about a session's channels, in the order in which they come. */
export function useSessionChannelUpdate(
  isWatched: boolean,
  onUpdate: (message: SessionChatMessage) => void,
) {
  const latest = useLatest(onUpdate);
  useEffect(() => {
    if (!isWatched) return;
    const reports = chatManagerEvents.addListener('SESSION_CHAT_CHANNELS_UPDATE', (message) =>
      latest.current(message),
    );
    return () => reports.remove();
  }, [isWatched, latest]);
}
