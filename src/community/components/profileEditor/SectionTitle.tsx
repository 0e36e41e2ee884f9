/*
 * Draws a section's title in the middle of a row with a thin line on either side, in greys that
 * follow the colour mode.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { GREY_400, GREY_600 } from '@/foundation/theme/colors';
import { T70 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** The heading over some fields, between two short rules. */
export function SectionTitle({ title }: { title: string }) {
  const isDark = useTheme().colorMode === 'dark';
  // One element can stand in both places, as React elements are never changed. In dark mode the
  // same grey is just made fainter.
  const rule = <View style={[styles.rule, isDark && styles.onDark]} />;
  return (
    <View style={styles.row}>
      {rule}
      <Text role="heading" style={[T70, { color: isDark ? GREY_400 : GREY_600 }]}>
        {title}
      </Text>
      {rule}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  rule: { width: 40, height: 1, backgroundColor: '#E0E0E0' },
  onDark: { opacity: 0.2 },
});
