/*
 * Lets somebody pick a span of the day with a two-handled slider, and writes both ends out below
 * it. The span is owned by the caller: each change goes up through onChange and comes back as the
 * time prop. Holding and letting go of a handle are reported apart from the value.
 */
import { StyleSheet, View } from 'react-native';
import { WHOLE_DAY } from '@/agenda/slices/agendaFilter';
import type { AgendaFilter } from '@/agenda/types';
import { RangeSlider } from '@/components/inputs/RangeSlider';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { agenda } from '@/foundation/texts';
import {
  cardContentWidthCurrent,
  HORIZONTAL_SCREEN_MARGIN_CURRENT as MARGIN,
} from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getHourOfDayFromMinutes } from '@/foundation/time/sessionTimes';

const [START, END] = WHOLE_DAY;
/** Minutes. */
const STEP = 30;

/**
 * Words for a minute of the day, shared by the slider and the two texts below it, so that they
 * can't disagree. The ends of the day get a name instead of an hour; a minute between them, such
 * as 570 for half past nine, is formatted as a time.
 */
function describe(minute: number) {
  if (minute === START) return agenda.start;
  return minute === END ? agenda.end : getHourOfDayFromMinutes(minute, 'hh:mm A');
}

type Props = {
  time: AgendaFilter['time'];
  onChange: (time: AgendaFilter['time']) => void;
  /** A handle is held, or no longer. */
  onHold: (isHeld: boolean) => void;
};

/** The hours of the day between which sessions start. */
export function TimeFilter({ time, onChange, onHold }: Props) {
  const { mainTextColor: color } = useTheme().colors;
  // Worked out anew when the screen turns. The row of texts gets the same width, which keeps them
  // under the slider's ends.
  const width = cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH) - 2.5 * MARGIN;
  return (
    <View style={styles.block}>
      <RangeSlider
        value={time}
        maximum={END}
        step={STEP}
        width={width}
        labels={['From', 'Until']}
        describe={describe}
        onChange={onChange}
        onHold={() => onHold(true)}
        onRelease={() => onHold(false)}
      />
      <View style={[styles.ends, { width }]}>
        {time.map((minute, end) => (
          <Text key={end === 0 ? 'from' : 'until'} style={[T71, { color }]}>
            {describe(minute)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
