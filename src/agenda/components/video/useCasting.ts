/*
 * Connects a video to the platform's cast connection: loads it on the connected device, opens the
 * expanded controller and tracks how the cast session goes. Each concern has its own effect with
 * its own dependencies, so that a change in one doesn't repeat the others. The connection is
 * returned for the caller to draw.
 */
import { useEffect } from 'react';
import { onError } from '@/foundation/errors/onError';
import { useLatest } from '@/foundation/hooks/useLatest';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { cast } from '@/platform/cast';
import {
  type CastClient,
  type CastMedia,
  type CastMediaStatus,
  type CastSessionEvent,
  CastState,
} from '@/platform/cast/types';

const actions: Record<CastSessionEvent, string> = {
  started: trackingActions.googleCastStarted,
  startFailed: trackingActions.googleCastStartFailed,
  ended: trackingActions.googleCastEnded,
};

/**
 * Numbers are sent as text. A session that ends or fails before any media status has only its
 * error to tell, and an unknown duration is left out instead of becoming the word "undefined".
 */
function track(event: CastSessionEvent, status?: CastMediaStatus, error?: string) {
  const duration = status?.mediaInfo?.streamDuration;
  trackEvent(actions[event], trackingTypes.googleCast, undefined, {
    ...(status && {
      playerState: status.playerState,
      streamPosition: String(status.streamPosition),
      volume: String(status.volume),
      ...(duration !== undefined && { streamDuration: String(duration) }),
    }),
    error,
  });
}

/** A device that plays it already goes on where it is. */
async function load(client: CastClient, mediaInfo: CastMedia) {
  // A device that holds nothing gives undefined here, which differs from the address and leads to
  // a load.
  const status = await client.getMediaStatus();
  const held = status?.mediaInfo?.customData as { contentUrl?: string } | undefined;
  if (held?.contentUrl !== mediaInfo.contentUrl) await client.loadMedia({ mediaInfo });
}

/** Plays a video on whatever device the person connects, and tells how that stands. */
export function useCasting(media: CastMedia) {
  const connection = cast.useConnection();
  const { client, mediaStatus } = connection;
  const isConnected = connection.state === CastState.CONNECTED;
  // Lets the effects read the newest media and status without depending on them; `media` is a new
  // object at each render of the caller.
  const latest = useLatest({ media, mediaStatus });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each video and device
  useEffect(() => {
    if (client && isConnected)
      load(client, latest.current.media).catch((error) => onError({ error }));
  }, [client, isConnected, media.contentUrl]);

  // Kept apart from loading, so that another video on the same connection doesn't open the
  // controller again.
  useEffect(() => {
    if (isConnected) cast.showExpandedController();
  }, [isConnected]);

  useEffect(() => {
    if (mediaStatus) track('started', mediaStatus);
  }, [mediaStatus]);

  // What `onSession` returns is handed to React as the effect's cleanup. The status is read when
  // the event comes, not when the listener is set.
  useEffect(
    () => cast.onSession((event, error) => track(event, latest.current.mediaStatus, error)),
    [latest],
  );
  return connection;
}
