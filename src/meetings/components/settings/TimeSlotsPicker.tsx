/*
 * Edits the intervals of one day, each as a pair of time pickers between a remove and an add
 * button, with its fault below. It keeps no state of its own: an edit builds a new day and hands
 * it to onChange, and the result comes back through the props. Faults belong to intervals by
 * position, so both lists must keep the same order.
 */
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { ERROR_COLOR } from '@/foundation/theme/colors';
import {
  BUTTON_TOUCH_AREA_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T61, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { TimePicker } from '@/meetings/components/settings/TimePicker';
import type { DayHours, Interval } from '@/meetings/settingsRules';

type ButtonProps = { label: string; onPress: () => void };

/**
 * Makes a button component for one icon. It is called at module level so that each component stays
 * the same between renders; made during a render, it would be a new type every time and React
 * would remount the button. The returned function is itself a component, which is why it may call
 * useTheme.
 */
const glyphButton =
  (name: GlyphName) =>
  ({ label, onPress }: ButtonProps) => (
    <PressArea aria-label={label} hitSlop={BUTTON_TOUCH_AREA_CURRENT} onPress={onPress}>
      <CustomIcon name={name} size={ICON_SIZE_CURRENT} color={useTheme().colors.mainTextColor} />
    </PressArea>
  );

const AddTimeslotButton = glyphButton('add-line');
const RemoveTimeslotButton = glyphButton('close-circle-fill');

/**
 * The alert role lets screen readers announce the fault when it appears, without focus having to
 * move there.
 */
const ValidationErrorMessage = ({ message }: { message: string }) => (
  <View role="alert" style={styles.message}>
    <CustomIcon name="error-warning-line-vesk" size={16} color={ERROR_COLOR} />
    <Text style={[T71, styles.fault]}>{message}</Text>
  </View>
);

type IntervalProps = {
  /**
   * Either end can be missing, as in an interval that was just added.
   */
  interval: Interval;
  /** The day that it belongs to: as the server writes it, and as people say it. */
  date: string;
  dayName: string;
  timeZone: string;
  fault?: string;
  /**
   * Receives the whole interval with one end replaced, so the other end stays as it was.
   */
  onChange: (interval: Interval) => void;
  onAdd: () => void;
  onRemove: () => void;
};

/**
 * After the named props are taken out, the rest holds date and timeZone, which both pickers need
 * alike.
 */
function SingleTimeslotPicker({
  interval,
  dayName,
  fault,
  onChange,
  onAdd,
  onRemove,
  ...day
}: IntervalProps) {
  const { mainTextColor } = useTheme().colors;
  return (
    <View style={styles.interval}>
      <View style={styles.row}>
        <RemoveTimeslotButton label={`Remove this time on ${dayName}`} onPress={onRemove} />
        <TimePicker
          {...day}
          label={`From, ${dayName}`}
          value={interval.start}
          onChange={(start) => onChange({ ...interval, start })}
        />
        <Text style={[T71, { color: mainTextColor }]}>-</Text>
        <TimePicker
          {...day}
          label={`Until, ${dayName}`}
          value={interval.end}
          onChange={(end) => onChange({ ...interval, end })}
        />
        <AddTimeslotButton label={`Add a time on ${dayName}`} onPress={onAdd} />
      </View>
      {fault ? <ValidationErrorMessage message={fault} /> : null}
    </View>
  );
}

type Props = {
  day: DayHours;
  timeZone: string;
  /** What is wrong with each interval. */
  faults?: (string | undefined)[];
  onChange: (day: DayHours) => void;
};

/** The times of one day at which somebody can be met. */
export function TimeSlotsPicker({ day, timeZone, faults = [], onChange }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { date, intervals } = day;
  // The date is a calendar day without a zone, so it is formatted in UTC: west of Greenwich,
  // midnight UTC on "2024-05-14" would still be the 13th. The pattern gives "Tuesday:May 14",
  // which the colon splits into its two parts.
  const [weekday, dayOfMonth] = formatInTimeZone(date, 'UTC', 'cccc:LLL d').split(':');
  // Adding, changing and removing all go through here. They pass a new array and leave the one
  // from the props untouched, and the copied day keeps its date.
  const change = (changed: Interval[]) => onChange({ ...day, intervals: changed });
  // The empty interval goes to the end, whichever row's button was pressed. A day without rows has
  // no such button, so it gets one of its own below.
  const add = () => change([...intervals, {}]);

  return (
    <View style={styles.day}>
      <Text role="heading" aria-level={2} style={[T60, { color: mainTitleColor }]}>
        {weekday} <Text style={[T61, { color: mainTextColor }]}>{dayOfMonth}</Text>
      </Text>
      {intervals.map((interval, index) => (
        <SingleTimeslotPicker
          // biome-ignore lint/suspicious/noArrayIndexKey: rows keep nothing of their own
          key={index}
          interval={interval}
          date={date}
          dayName={dayOfMonth}
          timeZone={timeZone}
          fault={faults[index]}
          onChange={(changed) => change(intervals.map((one, at) => (at === index ? changed : one)))}
          onAdd={add}
          onRemove={() => change(intervals.filter((_, at) => at !== index))}
        />
      ))}
      {intervals.length === 0 ? (
        <AddTimeslotButton label={`Add a time on ${dayOfMonth}`} onPress={add} />
      ) : null}
    </View>
  );
}

/**
 * The day aligns its children to the left, which keeps a lone add button at its own width;
 * intervals stretch so that their pickers can share the full row.
 */
const styles = StyleSheet.create({
  day: { alignItems: 'flex-start', gap: VERTICAL_MARGIN_CURRENT },
  interval: { alignSelf: 'stretch', gap: VERTICAL_MARGIN_CURRENT / 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flexDirection: 'row', gap: 4 },
  fault: { flexShrink: 1, color: ERROR_COLOR },
});
