/*
 * Renders the row above a day's cards, with the zone's name on the left and the day on the right.
 * The left column is at least as wide as the times below it, so the day lines up with the cards
 * unless a long zone name pushes it along.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { T60, T91 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { TIME_WIDTH } from '@/meetings/components/schedule/ScheduleItemTimeslotView';
import { getUsLocaleTimezoneName } from '@/meetings/schedule';

type Props = {
  /**
   * Must contain "::", as only what follows it is shown: "1::Monday" gives "Monday".
   */
  title: string;
  /** Says in which zone its times are. */
  isFirst: boolean;
};

/** The head of a day. */
export function ScheduleSection({ title, isFirst }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { timezone } = useStoreSelector(getEvent);
  // Later days still render an empty zone text, which holds the column's width.
  return (
    <View style={styles.header}>
      <Text style={[T91, styles.zone, { color: mainTextColor }]}>
        {isFirst ? getUsLocaleTimezoneName(timezone) : ''}
      </Text>
      <Text role="heading" style={[T60, styles.day, { color: mainTitleColor }]}>
        {title.split('::')[1]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  /** Names of zones can be long. */
  zone: { minWidth: TIME_WIDTH, paddingRight: 8 },
  day: { flex: 1 },
});
