/*
 * Draws a word with a line on either side, all in the one colour that the caller gives, so that it
 * suits the background of the page.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { login } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';

/** The word between two ways, with a short line on either side. */
export const OrLine = ({ color }: { color: string }) => (
  <View style={styles.row}>
    <View style={[styles.line, { backgroundColor: color }]} />
    <Text style={[T71, { color }]}>{login.or}</Text>
    <View style={[styles.line, { backgroundColor: color }]} />
  </View>
);

/**
 * The lines have a fixed width of 18 and don't stretch with the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  line: { width: 18, height: 1 },
});
