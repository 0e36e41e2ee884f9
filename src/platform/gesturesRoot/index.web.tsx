import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Browsers do without the gesture library: it would load before the first screen. */
export const GesturesRoot = ({ children }: PropsWithChildren) => (
  <View style={styles.root}>{children}</View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
