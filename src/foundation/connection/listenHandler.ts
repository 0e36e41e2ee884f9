import type { Action, Dispatch } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { network } from '@/platform/network';

type QueryLayerActions = Record<'onFocus' | 'onFocusLost' | 'onOnline' | 'onOffline', () => Action>;

/**
 * Tells the query layer when the app comes back to the front and when the network does, so that
 * it asks again for what may be out of date. Returns the way to stop.
 */
export function listenHandler(
  dispatch: Dispatch,
  { onFocus, onFocusLost, onOnline, onOffline }: QueryLayerActions,
) {
  let lastState = AppState.currentState;
  const appState = AppState.addEventListener('change', (state) => {
    const cameBack = lastState !== 'active' && state === 'active';
    dispatch(cameBack ? onFocus() : onFocusLost());
    lastState = state;
  });
  const stopWatching = network.watch(({ isConnected }) =>
    dispatch(isConnected ? onOnline() : onOffline()),
  );

  return () => {
    appState.remove();
    stopWatching();
  };
}
