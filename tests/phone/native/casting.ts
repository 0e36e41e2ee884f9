/*
 * Answers as a phone that is already connected: state, session and device fit together, and each
 * query is answered in a later turn, through the run.
 */
import type { Run } from '../run';

/** A TV in the room, on which nothing plays yet. */
export const casting = (run: Run) => ({
  RNGCCastContext: {
    CAST_STATE_CHANGED: 'castState',
    getCastState: () => run.answer(() => 'connected'),
  },
  RNGCSessionManager: {
    SESSION_STARTED: 'sessionStarted',
    SESSION_START_FAILED: 'sessionStartFailed',
    SESSION_SUSPENDED: 'sessionSuspended',
    SESSION_RESUMED: 'sessionResumed',
    SESSION_ENDED: 'sessionEnded',
    getCurrentCastSession: () => run.answer(() => ({ id: 'session-1' })),
  },
  RNGCCastSession: { getCastDevice: () => run.answer(() => ({ friendlyName: 'Hall TV' })) },
  RNGCRemoteMediaClient: {
    MEDIA_STATUS_UPDATED: 'mediaStatus',
    // Null means that the session has no media loaded.
    getMediaStatus: () => run.answer(() => null),
  },
  RNGCDiscoveryManager: {},
});
