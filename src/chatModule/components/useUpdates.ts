import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { keyOf, type Place } from '@/chatModule/records';
import type { EventChat } from '@/chatModule/services/eventChat';

/**
 * Asks for a place's messages when its screen comes to the front, where they count as read, or
 * without a place for the list of chats.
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
    if (!isInFront) return;
    chat.keepUp(place);
    if (!place) return;
    chat.lookAt(place);
    return () => chat.lookAt();
  }, [chat, key, isInFront]);
}
