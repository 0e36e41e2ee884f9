/*
 * Shows a typed answer in a controlled input of several lines. It keeps nothing: each change goes
 * to the caller, who has to hand the text back in the answer. No answer, or one without a text,
 * shows as an empty field.
 */
import { ScrollView } from 'react-native';
import type { PollVote } from '@/api/records/polls';
import { InputField } from '@/components/inputs/InputField';
import { polls } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * In characters.
 */
const LONGEST_ANSWER = 500;

type Props = { answer?: Partial<PollVote>; onChoiceSelected: (text: string) => void };

/** An answer in the person's own words. */
export function FreeTextAnswer({ answer = {}, onChoiceSelected }: Props) {
  const { mainTextColor, backgroundCardsColor } = useTheme().colors;
  // With "handled", a tap on something that reacts to it still counts while the keyboard is open,
  // instead of only closing the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <InputField
        value={answer.text ?? ''}
        onChangeText={onChoiceSelected}
        placeholder={polls.yourAnswer}
        inputTextColor={mainTextColor}
        inputStyle={{ backgroundColor: backgroundCardsColor }}
        multiline
        maxLength={LONGEST_ANSWER}
        showCounter
        showResetIcon={false}
        autoCorrect
        spellCheck
        width="100%"
      />
    </ScrollView>
  );
}
