/*
 * Asks NetInfo about the connection, once or at every change, and brings its answers into the
 * app's own shape through `read`.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { Network, NetworkState } from './types';

/**
 * `details` may be null, as when there is no connection; an empty object lets callers look up a
 * field without a check.
 */
const read = (state: NetInfoState): NetworkState => ({
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
  type: state.type,
  isWifiEnabled: state.isWifiEnabled,
  details: (state.details ?? {}) as NetworkState['details'],
});

export const network: Network = {
  configure: ({ address }) =>
    NetInfo.configure({
      reachabilityUrl: address,
      reachabilityMethod: 'GET',
      // Only a plain 200 counts as reached: 204 or 503 does not.
      reachabilityTest: async (response) => response.status === 200,
      reachabilityShortTimeout: 5000,
      reachabilityLongTimeout: 60000,
      reachabilityRequestTimeout: 30000,
      reachabilityShouldRun: () => true,
      useNativeReachability: Platform.OS !== 'ios',
    }),
  getState: async () => read(await NetInfo.fetch()),
  watch: (onChange) => NetInfo.addEventListener((state) => onChange(read(state))),
};
