import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/foundation/theme/useTheme';

/** A line from one side to the other. */
export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, useTheme().colorMode === 'dark' && styles.onDark, style]} />
);

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: '#E0E0E0' },
  /** There it would glare. */
  onDark: { opacity: 0.2 },
});
