import { useEffect, useRef, useState } from 'react';
import { ChatManagerNativeModule, chatManagerEvents } from '@/chatModule/actions';
import type { SessionChatMessage } from '@/chatModule/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useLatest } from '@/foundation/hooks/useLatest';
import type { Subscription } from '@/foundation/utilities/createEmitter';
import { initChatManager } from '@/messaging/services/chatManager';

type SessionChat = {
  eventId: number;
  /** The signed-in person's. */
  userId: number;
  /** Of the event's support. */
  emailAddress?: string;
  sessionId: number;
  channels: { channelId: string; title: string }[];
};

const LOADING = { isLoading: true, hasErrorOnInit: false };
const STARTED = { isLoading: false, hasErrorOnInit: false };
const FAILED = { isLoading: false, hasErrorOnInit: true };

/**
 * Starts the chat of a session. Offline it goes on loading. A new `reloadStamp` tries again, unless
 * the chat runs.
 */
export function useSessionChannels(chat: SessionChat, reloadStamp?: number) {
  const [state, setState] = useState(LOADING);
  const running = useRef<string>(undefined);
  // By its content: a refreshed session brings the same channels in new records.
  const asked = JSON.stringify({
    ...chat,
    channels: chat.channels.map(({ channelId, title }) => ({ channelId, title })),
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new stamp tries again
  useEffect(() => {
    if (running.current === asked) return;
    const { eventId, userId, emailAddress, sessionId, channels }: SessionChat = JSON.parse(asked);
    let answer: Subscription | undefined;
    let isWanted = true;

    async function start() {
      if (!(await networkValidator()) || !isWanted) return;
      setState(LOADING);
      const { status } = await initChatManager({ eventIdInt: eventId, userId, emailAddress });
      if (!isWanted) return;
      if (status !== 'STARTED') return setState(FAILED);
      answer = chatManagerEvents.addListener('SESSION_CHAT_CHANNELS_INIT', (isReady) => {
        answer?.remove();
        running.current = isReady ? asked : undefined;
        setState(isReady ? STARTED : FAILED);
      });
      ChatManagerNativeModule.initSessionChannels(String(eventId), String(sessionId), channels);
    }

    start();
    return () => {
      isWanted = false;
      answer?.remove();
    };
  }, [asked, reloadStamp]);

  return state;
}

/** Hands on each report about a session's channels, in the order in which they come. */
export function useSessionChannelUpdate(onUpdate: (message: SessionChatMessage) => void) {
  const latest = useLatest(onUpdate);
  useEffect(() => {
    const reports = chatManagerEvents.addListener('SESSION_CHAT_CHANNELS_UPDATE', (message) =>
      latest.current(message),
    );
    return () => reports.remove();
  }, [latest]);
}
