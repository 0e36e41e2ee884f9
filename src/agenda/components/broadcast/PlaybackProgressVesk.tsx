import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { clockText } from '@/agenda/components/broadcast/countdown';
import { Text } from '@/components/text/Text';
import { T60, T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  absoluteStartTime: number | null;
  absoluteEndTime: number | null;
  /** Milliseconds; the time goes on when its host gives the next one. */
  lastRenderTime: number;
  style?: StyleProp<TextStyle>;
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
    <Text role="timer" style={[T61, styles.text, { color }, style]}>
      <Text style={[T60, styles.text, { color }]}>{`${clockText(lastRenderTime - start)} / `}</Text>
      {clockText(end - start)}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { fontVariant: ['tabular-nums'] } });
