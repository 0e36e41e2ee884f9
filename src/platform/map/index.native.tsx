import { Platform } from 'react-native';
import MapView, { Marker, PROVIDER_DEFAULT, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapProps } from './types';

/** Degrees that the map shows in both directions. */
const SPAN = 0.001;

export const PlaceMap = ({
  latitude,
  longitude,
  width,
  height,
  isDark,
  color,
  label,
}: MapProps) => (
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
