import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { countdown } from '@/agenda/components/broadcast/countdown';
import { Text } from '@/components/text/Text';
import { time } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import { T60, T61 } from '@/foundation/theme/textStyles';

type Props = {
  absoluteStartTime: number | null;
  /** Milliseconds; the countdown goes on when its host gives the next one. */
  lastRenderTime: number;
  style?: StyleProp<TextStyle>;
};

/** How long it is until a session begins; nothing once it has begun. */
export function CounterToBroadcastVesk({ absoluteStartTime, lastRenderTime, style }: Props) {
  if (!absoluteStartTime || !lastRenderTime || absoluteStartTime <= lastRenderTime) return null;
  return (
    <Text role="timer" style={[T61, styles.text, style]}>
      {time.liveIn}
      {countdown(absoluteStartTime - lastRenderTime).map(({ value, unit }) => (
        <Text key={unit}>
          <Text style={[T60, styles.text]}>{` ${value}`}</Text>
          {unit && ` ${unit}`}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: GREY_500, fontVariant: ['tabular-nums'] },
});
