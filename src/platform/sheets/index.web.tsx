import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * In a browser a sheet brings its own provider when it first opens: the gesture and animation
 * libraries would double what loads before the first screen.
 */
export const SheetsRoot = ({ children }: PropsWithChildren) => (
  <View style={styles.root}>{children}</View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
