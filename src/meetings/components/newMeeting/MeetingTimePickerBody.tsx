/*
 * Shows a strip of days and, below it, the slots of one day, or the given empty view when there is
 * no day to show. The day in view is local state, while the picked start belongs to the parent, so
 * looking through the days changes no choice.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, TIMESLOT_BUTTON_HEIGHT } from '@/foundation/theme/sizes';
import { DayStrip } from '@/meetings/components/newMeeting/DayStrip';
import { SLOT_GAP, TimeSlotButton } from '@/meetings/components/newMeeting/TimeSlotButton';
import { dayOf, type FreeSlot } from '@/meetings/timeslots';

type Props = {
  /** The start that was picked. */
  value?: string;
  optionsMap: Map<string, FreeSlot[]>;
  onChange: (start: string) => void;
  timeZone: string;
  emptyComponent: ReactNode;
};

/** The days on which somebody can be met, and the times of one of them. */
export function MeetingTimePickerBody({
  value,
  optionsMap,
  onChange,
  timeZone,
  emptyComponent,
}: Props) {
  // The strip follows the map's insertion order, and the first key is the day shown by default.
  const days = [...optionsMap.keys()];
  const [pressedDay, setPressedDay] = useState<string>();
  // The first candidate that the map still has wins: the pressed day, then the day of the picked
  // start, then the first day. If Tuesday was pressed and a new fetch brings Monday and Friday,
  // Tuesday is passed over and a start on Friday opens Friday. With an empty map the result is
  // undefined.
  const day = [pressedDay, value && dayOf(value, timeZone), days[0]].find(
    (one) => one && optionsMap.has(one),
  );
  const slots = day ? optionsMap.get(day) : undefined;

  // The day is the list's key, so another day mounts a new list that begins at the top instead of
  // keeping the old scroll offset.
  return (
    <>
      <DayStrip days={days} selected={day} onSelect={setPressedDay} />
      {slots ? (
        <ScrollView key={day} nestedScrollEnabled style={styles.list}>
          {slots.map(({ start, end }) => (
            <TimeSlotButton
              key={start}
              startTime={start}
              endTime={end}
              timeZone={timeZone}
              selected={start === value}
              onPress={() => onChange(start)}
            />
          ))}
        </ScrollView>
      ) : (
        <View style={styles.list}>{emptyComponent}</View>
      )}
    </>
  );
}

/**
 * One height for both the slots and the empty view keeps the sheet from jumping between them. With
 * buttons of 40 and a gap of 8 it is 4.5 * 48 = 216.
 */
const styles = StyleSheet.create({
  /** Half a time in sight says that there are more. */
  list: {
    height: 4.5 * (TIMESLOT_BUTTON_HEIGHT + SLOT_GAP),
    marginTop: 8,
    marginBottom: 16,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
