import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { GREY_400 } from '@/foundation/theme/colors';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T80, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import type { ScheduleRow } from '@/meetings/types';

/** Of the column left of the cards: the longest time, and the line beside it. */
export const TIME_WIDTH = 90;

/** Beside a card: its times on the event's clock, and the line that leads through the day. */
export function ScheduleItemTimeslotView({
  item,
  isLast,
  shouldRenderTimeslot,
  shouldRenderIndicator,
}: ScheduleRow) {
  const color = useTheme().colors.mainTextColor;
  const { timezone = 'UTC' } = useStoreSelector(getEvent);
  const timeOf = (instant: string) => formatInTimeZone(instant, timezone, 'h:mmaa');
  return (
    <View style={styles.column}>
      {shouldRenderTimeslot ? (
        <View style={styles.times}>
          <Text style={[T80, { color }]}>{timeOf(item.startDate)}</Text>
          <Text style={[T81, { color }]}>{timeOf(item.endDate)}</Text>
        </View>
      ) : null}
      <View style={styles.rail}>
        {shouldRenderIndicator ? (
          <View style={[styles.dot, { borderColor: color }]}>
            <View style={[styles.core, { backgroundColor: color }]} />
          </View>
        ) : null}
        {isLast ? null : <View style={styles.line} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: TIME_WIDTH, flexDirection: 'row', justifyContent: 'flex-end' },
  times: { flex: 1 },
  rail: { width: VERTICAL_MARGIN_CURRENT, marginRight: 8, alignItems: 'center' },
  dot: {
    width: VERTICAL_MARGIN_CURRENT,
    height: VERTICAL_MARGIN_CURRENT,
    marginTop: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: VERTICAL_MARGIN_CURRENT / 2,
  },
  core: { width: 8, height: 8, borderRadius: 4 },
  /** Down to the next dot, past the space between two rows. */
  line: { flex: 1, width: 1, marginTop: 2, marginBottom: -10, backgroundColor: GREY_400 },
});
