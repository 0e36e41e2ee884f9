import { useMemo } from 'react';
import {
  getVideoRecordingEndPoint,
  getVirtualSessionEndPoint,
  toggleFavourite,
  updateCurrentSession,
} from '@/agenda/actions';
import type { DecoratedSession, Speaker } from '@/agenda/types';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

type Video = { session: DecoratedSession; isRecording: boolean };

/** What a session's card can do. The same functions each time: no card is drawn anew for them. */
export function useSessionActions({ isFromAgenda }: { isFromAgenda: boolean }) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  return useMemo(() => {
    const onPress = ({ id }: DecoratedSession) => {
      dispatch(updateCurrentSession(id));
      navigation.navigate('Session', { isFromAgenda });
    };
    return {
      onPress,
      onPressSpeaker: ({ id }: Speaker) => navigation.navigate('SingleSpeaker', { speakerId: id }),
      addToMyFavorites: (session: DecoratedSession) => dispatch(toggleFavourite(session)),
      /** On the session's page, where a seat can be had first if it takes one. */
      playVideo({ session, isRecording }: Video) {
        const { id: sessionId, registration, isRegistered } = session;
        if (!registration || isRegistered) {
          if (isRecording) dispatch(getVideoRecordingEndPoint(sessionId));
          else dispatch(getVirtualSessionEndPoint({ sessionId }));
        }
        onPress(session);
      },
    };
  }, [dispatch, navigation, isFromAgenda]);
}
