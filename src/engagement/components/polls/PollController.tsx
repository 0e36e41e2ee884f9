/*
 * Draws the row of buttons that leads through a poll: a round one to go back and a wide one to go
 * on. It keeps no index and sends nothing itself, as the caller says where the person is and what
 * a press does.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { CirclePrimaryButton } from '@/engagement/components/polls/CirclePrimaryButton';
import { polls } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  isFirst: boolean;
  /**
   * Changes only the text of the wide button. Both cases call onPressNext, so the caller has to
   * tell sending from moving on.
   */
  isLast: boolean;
  onPressPrev: () => void;
  onPressNext: () => void;
  /**
   * Counts at the last question too, where it holds back the sending.
   */
  isNextDisabled: boolean;
  isSubmitting: boolean;
};

/** From question to question, and the way to send the answers. */
export function PollController({
  isFirst,
  isLast,
  onPressPrev,
  onPressNext,
  isNextDisabled,
  isSubmitting,
}: Props) {
  const { backgroundSkinColor } = useTheme().colors;
  // Arrow and border lie on the skin colour, so their colour is asked for against that.
  const mainColor = useMainColorOn('backgroundSkinColor');
  return (
    <View style={styles.bar}>
      {isFirst ? null : (
        <CirclePrimaryButton
          iconName="arrow-left-s-line-vesk"
          buttonTextColor={mainColor}
          borderColor={mainColor}
          backgroundColor={backgroundSkinColor}
          onPress={onPressPrev}
        />
      )}
      <PrimaryAccessibilityButton
        text={isLast ? polls.submit : polls.next}
        disabled={isNextDisabled}
        isLoading={isSubmitting}
        onPress={onPressNext}
        style={styles.next}
      />
    </View>
  );
}

/**
 * The wide button takes what the round one leaves, which is the whole row at the first question.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  next: { flex: 1 },
});
