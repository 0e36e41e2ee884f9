import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { keyOf, type Place } from '@/chatModule/records';
import type { EventChat } from '@/chatModule/services/eventChat';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';

/** Milliseconds. Some networks let no connection through that would tell of what is new. */
const POLL = 15_000;

/**
 * Keeps a place's messages up to date while its screen is in front, where they count as read, or
 * without a place the list of chats.
 */
export function useUpdates(chat: EventChat, place?: Place) {
  const isFocused = useIsFocused();
  const [isActive, setIsActive] = useState(AppState.currentState !== 'background');
  const isInFront = isFocused && isActive;
  const key = place && keyOf(place);

  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => setIsActive(state === 'active'));
    return () => changes.remove();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says when the place is another
  useEffect(() => {
    if (!isInFront || !place) return;
    chat.lookAt(place);
    return () => chat.lookAt();
  }, [chat, key, isInFront]);
  useRecursiveTimeout(() => chat.keepUp(place), isInFront ? POLL : null, true);
}
