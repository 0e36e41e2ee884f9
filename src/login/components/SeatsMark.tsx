import { StyleSheet, View } from 'react-native';
import { ACCENT_700, OFF_WHITE_400, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';

const FREE = OFF_WHITE_400;
const TAKEN = TARVOMAIN_COLOR_CURRENT;
const YOURS = ACCENT_700;

/** The app's sign: seats of a hall. Those taken form a T, and one is yours. */
const seats = [
  [TAKEN, TAKEN, TAKEN],
  [FREE, TAKEN, FREE],
  [FREE, YOURS, FREE],
];

export const SeatsMark = () => (
  <View aria-hidden style={styles.rows}>
    {seats.map((row, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the seats stay where they are
      <View key={at} style={styles.row}>
        {row.map((color, seat) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <View key={seat} style={[styles.seat, { backgroundColor: color }]} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', gap: 4 },
  seat: { width: 16, height: 16, borderRadius: 8 },
});
