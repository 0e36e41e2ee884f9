import { ScrollView, StyleSheet } from 'react-native';
import type { PollChoice, PollVote } from '@/api/records/polls';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  CARD_BORDER_MEDIUM_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  choices?: PollChoice[];
  selectedChoice?: Partial<PollVote>;
  onChoiceSelected: (choice: PollChoice) => void;
};

/** One answer of several. Another takes its place; none can't. */
export function ChoicesScaleQuestion({
  choices = [],
  selectedChoice = {},
  onChoiceSelected,
}: Props) {
  const { mainTextColor, backgroundCardsColor } = useTheme().colors;
  const mainColor = useMainColorOn('backgroundCardsColor');
  return (
    <ScrollView
      role="radiogroup"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {choices.map((choice) => {
        const isChosen = choice.id === selectedChoice.answerId;
        return (
          <PressArea
            key={choice.id}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoiceSelected(choice)}
            style={[
              styles.choice,
              {
                backgroundColor: backgroundCardsColor,
                borderColor: isChosen ? mainColor : backgroundCardsColor,
              },
            ]}
          >
            <Text style={[T61, styles.text, { color: mainTextColor }]}>{choice.text}</Text>
            <CustomIcon
              name="check-line-vesk"
              size={ICON_SIZE_CURRENT}
              color={isChosen ? mainColor : 'transparent'}
            />
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: VERTICAL_MARGIN_CURRENT / 2, paddingVertical: 2 },
  choice: {
    ...CARD_BORDER_MEDIUM_CURRENT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 2,
  },
  text: { flex: 1 },
});
