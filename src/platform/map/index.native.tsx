import { Platform } from 'react-native';
import type { MapProps } from './types';

/** Degrees that the map shows in both directions. */
const SPAN = 0.001;

/** Loaded with the first map: an Android build without a key links none, and shows none. */
const library = (): typeof import('react-native-maps') => require('react-native-maps');

export function PlaceMap({ latitude, longitude, width, height, isDark, color, label }: MapProps) {
  const { default: MapView, Marker, PROVIDER_DEFAULT, PROVIDER_GOOGLE } = library();
  return (
    <MapView
      aria-label={label}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
      region={{ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN }}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      loadingEnabled
      style={{ width, height }}
    >
      <Marker coordinate={{ latitude, longitude }} pinColor={color} />
    </MapView>
  );
}
