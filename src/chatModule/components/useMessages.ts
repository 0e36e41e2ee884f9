/*
 * Merges two sources: the room's messages from its cell, and from the store those this owner has
 * written for the same place but the service hasn't confirmed.
 */
import { useEffect, useMemo } from 'react';
import { keyOf, type Place, type UnsentMessage } from '@/chatModule/records';
import { getUnsentMessages } from '@/chatModule/selectors';
import { useCell } from '@/chatModule/services/cell';
import { keepSoon } from '@/chatModule/services/currentChat';
import type { EventChat } from '@/chatModule/services/eventChat';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import type { ChannelMessage } from '@/platform/chatClient/types';

export type ShownMessage = ChannelMessage | UnsentMessage;

/**
 * Tells the two kinds apart by `place`, which a `ChannelMessage` therefore must not get.
 */
export const isUnsent = (message: ShownMessage): message is UnsentMessage => 'place' in message;

/** The messages of a place, the newest first, with those that the person has not got rid of yet. */
export function useMessages(chat: EventChat, place: Place) {
  const key = keyOf(place);
  const room = chat.room(place);
  const { messages, isKnown, hasFailed } = useCell(room.state);
  const unsent = useStoreSelector(getUnsentMessages);

  // `keepSoon` is returned, not called: it runs as the cleanup when the screen goes.
  useEffect(() => keepSoon, []);

  const all = useMemo(() => {
    // A message can be in the room before the store has forgotten it; its shared id keeps it from
    // showing twice.
    const sent = new Set(messages.map(({ id }) => id));
    const own = unsent.filter(
      (one) => one.owner === chat.owner && keyOf(one.place) === key && !sent.has(one.id),
    );
    // Handing back the same array spares the list a change. It relies on the room's order being
    // newest first.
    if (own.length === 0) return messages;
    return [...own, ...messages].sort((one, other) => other.created - one.created);
  }, [chat, key, messages, unsent]);

  return { room, messages: all as ShownMessage[], isKnown, hasFailed };
}
