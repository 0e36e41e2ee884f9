import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60, T91 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { ScheduleCard } from '@/meetings/components/schedule/ScheduleCard';
import {
  ScheduleItemTimeslotView,
  TIME_WIDTH,
} from '@/meetings/components/schedule/ScheduleItemTimeslotView';
import { getUsLocaleTimezoneName } from '@/meetings/schedule';
import { toScheduleRows } from '@/meetings/scheduleRows';
import type { ScheduleDay, ScheduleItem } from '@/meetings/types';

/** A session can have the id of a meeting. */
const keyOf = ({ id, status }: ScheduleItem) => `${status ? 'meeting' : 'session'} ${id}`;

type Props = {
  day: ScheduleDay;
  /** Says in which zone its times are. */
  isFirst: boolean;
};

/** One day of the schedule. */
export function ScheduleSection({ day, isFirst }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { timezone } = useStoreSelector(getEvent);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text style={[T91, styles.zone, { color: mainTextColor }]}>
          {isFirst ? getUsLocaleTimezoneName(timezone) : ''}
        </Text>
        <Text role="heading" style={[T60, styles.day, { color: mainTitleColor }]}>
          {day.title.split('::')[1]}
        </Text>
      </View>
      {toScheduleRows(day.data).map((row) => (
        <View key={keyOf(row.item)} style={styles.row}>
          <ScheduleItemTimeslotView {...row} />
          <ScheduleCard item={row.item} isConflicting={row.isConflicting} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, paddingBottom: 1.5 * VERTICAL_MARGIN_CURRENT },
  header: { flexDirection: 'row', alignItems: 'center' },
  /** Names of zones can be long. */
  zone: { minWidth: TIME_WIDTH, paddingRight: 8 },
  day: { flex: 1 },
  row: { flexDirection: 'row' },
});
