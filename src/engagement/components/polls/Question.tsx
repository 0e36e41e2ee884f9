/*
 * Shows a question as a heading, in one of two forms: with a line above it that counts the
 * questions, or with its number in front of the text. VotingWizard uses the first and
 * QuestionResult the second.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { polls } from '@/foundation/texts';
import { T50_MEDIUM, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** From 0. */
  currentIndex: number;
  /**
   * Has to come with the counter, which prints it as it is. Without the counter it isn't read.
   */
  numberOfQuestions?: number;
  question: string;
  /**
   * Puts an asterisk after the question.
   */
  mandatory: boolean;
  /** Says how many there are; else the question bears its number. */
  showCounter?: boolean;
};

/** What is asked. A press puts the keyboard away. */
export function Question({
  currentIndex,
  numberOfQuestions,
  question,
  mandatory,
  showCounter = true,
}: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  // Index 1 becomes 2, so without the counter a mandatory question reads "2. Question *".
  const number = currentIndex + 1;
  // The heading can be pressed, but tabIndex keeps it out of the focus order, since a press opens
  // nothing.
  return (
    <PressArea role="heading" tabIndex={-1} onPress={Keyboard.dismiss} style={styles.header}>
      {showCounter ? (
        <Text style={[T71, { color: mainTextColor }]}>
          {`${number} ${polls.outOf} ${numberOfQuestions}`}
        </Text>
      ) : null}
      <Text style={[T50_MEDIUM, { color: mainTitleColor }]}>
        {`${showCounter ? '' : `${number}. `}${question}${mandatory ? ' *' : ''}`}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ header: { gap: 8, cursor: 'auto' } });
