/*
 * Draws one time slot as a button, with its start and end written in the given time zone. Whether
 * it is selected comes from the parent, and a press is simply reported back.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { chosen } from '@/foundation/texts/spoken';
import { OFF_WHITE_500 } from '@/foundation/theme/colors';
import { TIMESLOT_BUTTON_HEIGHT } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { useChoiceColors } from '@/meetings/components/newMeeting/useChoiceColors';

/** Below each. */
export const SLOT_GAP = 8;

type Props = {
  startTime: string;
  endTime: string;
  timeZone: string;
  selected: boolean;
  onPress: () => void;
};

/**
 * The selected slot takes the tint for both background and border. Its text goes through colorOn,
 * because the usual text colour of the dark mode is not meant for a light tint.
 */
export function TimeSlotButton({ startTime, endTime, timeZone, selected, onPress }: Props) {
  const { mainTextColor } = useTheme().colors;
  const { tint, colorOn } = useChoiceColors();
  // Both ends are formatted before they are compared, so slots whose ends read the same to the
  // minute show one time. Others show a range, such as 9:00AM - 9:30AM.
  const [start, end] = [startTime, endTime].map((time) =>
    formatInTimeZone(time, timeZone, 'h:mmaa'),
  );
  return (
    <PressArea
      {...chosen(selected)}
      onPress={onPress}
      style={[styles.slot, selected && { backgroundColor: tint, borderColor: tint }]}
    >
      <Text style={[T61, { color: selected ? colorOn(mainTextColor) : mainTextColor }]}>
        {start === end ? start : `${start} - ${end}`}
      </Text>
    </PressArea>
  );
}

/**
 * The border is there in both states and merely changes colour, so selecting a slot doesn't shift
 * its text. Height and bottom margin add up to the row height that the list of times counts with.
 */
const styles = StyleSheet.create({
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    height: TIMESLOT_BUTTON_HEIGHT,
    marginBottom: SLOT_GAP,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OFF_WHITE_500,
    outlineOffset: -2,
  },
});
