import { useEffect, useRef, useState } from 'react';
import type { SessionChatMessage } from '@/chatModule/types';
import { useSessionChannelUpdate } from '@/messaging/useSessionChannels';

export type LatestMessages = {
  current: SessionChatMessage;
  /** What the current one has taken the place of. */
  previous?: SessionChatMessage;
};

/** Milliseconds for which a message stands at least. */
const GLANCE = 2000;

function next(shown: LatestMessages | undefined, arrived: SessionChatMessage): LatestMessages {
  const isSame = shown?.current.messageId === arrived.messageId;
  return { current: arrived, previous: isSame ? shown?.previous : shown?.current };
}

/**
 * The latest message of each channel, by its id. Of a lively chat only as many are shown as can be
 * read: each one costs an animation beside the session's video.
 */
export function useChannelMessages(isWatched: boolean) {
  const [shown, setShown] = useState<Record<string, LatestMessages | undefined>>({});
  const [arrived] = useState(() => new Map<string, SessionChatMessage>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function show() {
    timer.current = undefined;
    if (arrived.size === 0) return;
    const news = [...arrived];
    arrived.clear();
    setShown((last) => ({
      ...last,
      ...Object.fromEntries(news.map(([id, message]) => [id, next(last[id], message)])),
    }));
    timer.current = setTimeout(show, GLANCE);
  }

  useSessionChannelUpdate(isWatched, (message) => {
    if (!message.channelId) return;
    arrived.set(message.channelId, message);
    timer.current ??= setTimeout(show); // several come at once
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return shown;
}
