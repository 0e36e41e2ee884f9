import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import {
  getVideoRecordingEndPoint,
  getVirtualSessionEndPoint,
  leaveVideo,
} from '@/agenda/services/video';
import { getVirtualSessionData } from '@/agenda/sessionSelectors';
import type { DecoratedSession } from '@/agenda/types';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

type Moment = {
  /** It can be played, and nobody should have to ask for it. */
  startsByItself: boolean;
  liveSessionIsOver: boolean;
};

/** The video of a session on its page. */
export function useVideo({ id }: DecoratedSession, { startsByItself, liveSessionIsOver }: Moment) {
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  const current = useStoreSelector(getVirtualSessionData);
  const video = current?.sessionId === id ? current : undefined;
  const isLoading = useStoreSelector((state) => state.agenda.isVirtualSessionLoading);

  const track = () =>
    trackEvent(trackingActions.startVirtualSessionFromSession, trackingTypes.session, undefined, {
      id,
    });

  const { isConnected } = useIsConnected();
  const isDue = startsByItself && isFocused && isConnected;
  const hasStarted = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when its time has come
  useEffect(() => {
    if (!isDue) hasStarted.current = false;
    if (!isDue || hasStarted.current || video || isLoading) return;
    hasStarted.current = true; // without a connection there will be neither a video nor an error
    track();
    dispatch(getVirtualSessionEndPoint({ sessionId: id, playOnlyInline: true }));
  }, [isDue, video, isLoading]);

  // Also when the broadcast has ended: its recording is another video.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => () => dispatch(leaveVideo(id)), [dispatch, id, liveSessionIsOver]);

  function play(isRecording: boolean) {
    track();
    if (isRecording) dispatch(getVideoRecordingEndPoint(id));
    else dispatch(getVirtualSessionEndPoint({ sessionId: id }));
  }
  return { video, isLoading, play };
}
