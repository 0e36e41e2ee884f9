/*
 * Wraps the app in the gesture root and, within it, the provider of bottom sheets, whose dragging
 * needs that root above it.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Where gestures and bottom sheets of all screens live. */
export const SheetsRoot = ({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={styles.root}>
    <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
  </GestureHandlerRootView>
);

/**
 * Fills the parent, since gestures work only inside this view.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });
