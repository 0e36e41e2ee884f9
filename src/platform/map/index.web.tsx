/*
 * Shows a still picture with a pin over its middle, all of it one link. The picture's address is
 * made from the place and the colour scheme: 47.5 and 8.25 in the dark give "47.5,8.25-dark.svg"
 * under `pictures`.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import type { MapProps } from './types';

/** A picture of the place that leads to the maps service. */
export const PlaceMap = ({
  latitude,
  longitude,
  width,
  height,
  isDark,
  color,
  label,
  pictures,
  onPress,
}: MapProps) => (
  <Pressable
    role="link"
    aria-label={label}
    onPress={onPress}
    style={[styles.map, { width, height }]}
  >
    <Image
      source={{ uri: `${pictures}/${latitude},${longitude}${isDark ? '-dark' : ''}.svg` }}
      alt=""
      style={StyleSheet.absoluteFill}
    />
    <View style={[styles.pin, { backgroundColor: color }]} />
  </Pressable>
);

/**
 * The picture is placed absolutely and takes no room, so `map` centres the pin alone. The pin is
 * right only if the picture has the place in its middle.
 */
const styles = StyleSheet.create({
  map: { alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
  pin: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 4,
    borderColor: '#fff',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.4)',
  },
});
