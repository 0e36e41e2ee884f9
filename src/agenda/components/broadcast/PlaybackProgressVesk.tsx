import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clockText } from '@/agenda/components/broadcast/countdown';
import { Text } from '@/components/text/Text';
import { T60, T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  absoluteStartTime: number | null;
  absoluteEndTime: number | null;
  /** Milliseconds; the time goes on when its host gives the next one. */
  lastRenderTime: number;
  style?: StyleProp<ViewStyle>;
};

/** How long a session has been on, and how long it is. */
export function PlaybackProgressVesk({
  absoluteStartTime: start,
  absoluteEndTime: end,
  lastRenderTime,
  style,
}: Props) {
  const color = useTheme().colors.mainTextColor;
  if (!start || !end || !lastRenderTime) return null;
  return (
    <View role="timer" style={[styles.row, style]}>
      <Text style={[T60, styles.time, { color }]}>{clockText(lastRenderTime - start)}</Text>
      <Text style={[T60, { color }]}>/</Text>
      <Text style={[T61, styles.time, styles.length, { color }]}>{clockText(end - start)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: 180 },
  time: { flex: 1, fontVariant: ['tabular-nums'] },
  length: { textAlign: 'right' },
});
