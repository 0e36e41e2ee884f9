/*
 * Fits the Google Cast library to the app's own type. The library is required inside the calls
 * instead of imported above, so loading this module doesn't load it, and later calls get the same
 * module again.
 */
import { Platform } from 'react-native';
import type { Cast } from './types';

/** Loaded with the first video that can be cast. */
const library = (): typeof import('react-native-google-cast') =>
  require('react-native-google-cast');

const openChooser = () => void library().CastContext.showCastDialog();

export const cast: Cast = {
  useConnection() {
    // These are hooks, so all four must run at every render, in the same order. They answer null
    // for what is missing, where the app's type has undefined.
    const { useCastDevice, useCastState, useMediaStatus, useRemoteMediaClient } = library();
    return {
      state: useCastState() ?? undefined,
      device: useCastDevice() ?? undefined,
      client: useRemoteMediaClient() ?? undefined,
      mediaStatus: useMediaStatus() ?? undefined,
    };
  },
  Button({ size, color }) {
    const { CastButton } = library();
    return <CastButton style={{ width: size, height: size, tintColor: color }} />;
  },
  chooseDevice: Platform.OS === 'android' ? openChooser : undefined,
  showExpandedController: () => void library().CastContext.showExpandedControls(),
  onSession(listener) {
    const { sessionManager } = library().CastContext;
    // The three belong together: the returned function must end them all.
    const subscriptions = [
      sessionManager.onSessionStarted(() => listener('started')),
      sessionManager.onSessionStartFailed((_, error) => listener('startFailed', error)),
      sessionManager.onSessionEnded((_, error) => listener('ended', error)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
