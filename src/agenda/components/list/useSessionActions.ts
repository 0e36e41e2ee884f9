/*
 * Gives session cards their handlers for opening a session or a speaker and for marking a
 * favourite. Registering and playing a video both open the session's page, through the same
 * handler as a press on the card.
 */
import { useMemo } from 'react';
import { toggleFavourite, updateCurrentSession } from '@/agenda/actions';
import type { DecoratedSession, Speaker } from '@/agenda/types';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

/** What a session's card can do. The same functions each time: no card is drawn anew for them. */
export function useSessionActions() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  return useMemo(() => {
    const onPress = ({ id }: DecoratedSession) => {
      // Set before navigating, since the route's parameters don't say which session to show.
      dispatch(updateCurrentSession(id));
      navigation.navigate('Session', { isFromAgenda: true });
    };
    return {
      onPress,
      onPressSpeaker: ({ id }: Speaker) => navigation.navigate('SingleSpeaker', { speakerId: id }),
      addToMyFavorites: (session: DecoratedSession) => dispatch(toggleFavourite(session)),
      registerForSession: onPress,
      playVideo: ({ session }: { session: DecoratedSession }) => onPress(session),
    };
  }, [dispatch, navigation]);
}
