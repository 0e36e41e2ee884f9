/*
 * Puts its children under the gesture library's root view, which gesture handlers need as an
 * ancestor.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Where the gestures of all screens live. */
export const GesturesRoot = ({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
);

/**
 * Fills the parent; otherwise the height would depend on the children.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });
