import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { chosen } from '@/foundation/texts/spoken';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { useChoiceColors } from '@/meetings/components/newMeeting/useChoiceColors';

export const DAY_WIDTH = 56;

type Props = {
  /** A calendar date: "2024-05-14". */
  dateStr: string;
  selected: boolean;
  onPress: () => void;
};

export function DayButton({ dateStr, selected, onPress }: Props) {
  const { mainTitleColor } = useTheme().colors;
  const { tint, colorOn } = useChoiceColors();
  const color = selected ? colorOn(mainTitleColor) : mainTitleColor;
  // A date by itself is read as midnight UTC. In any other zone it could become the day before.
  const inWords = (pattern: string) => formatInTimeZone(dateStr, 'UTC', pattern);
  return (
    <PressArea
      {...chosen(selected)}
      onPress={onPress}
      style={[styles.day, selected && { backgroundColor: tint }]}
    >
      <Text style={[T71, { color }]}>{inWords('iii')}</Text>
      <Text style={[T60, { color }]}>{inWords('dd')}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DAY_WIDTH,
    height: DAY_WIDTH,
    borderRadius: 8,
    outlineOffset: -2,
  },
});
