import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { InputField } from '@/components/inputs/InputField';
import { Text } from '@/components/text/Text';
import { StarButtons } from '@/engagement/components/StarButtons';
import type { RatingChange } from '@/engagement/types';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { agenda } from '@/foundation/texts';
import { GREY_500, OFF_WHITE_100, OFF_WHITE_600 } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import {
  CARD_BORDER_CURRENT,
  cardContentWidthCurrent,
  WIDEST_POPUP,
} from '@/foundation/theme/sizes';
import { T50_MEDIUM, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

const LONGEST_FEEDBACK = 1000;

type Props = {
  ratingIndex: number;
  ratingText: string;
  rateSession: (change: RatingChange) => void;
  isDisabled: boolean;
};

/** Stars, a few words, and what becomes of them. */
export function RatingCard({ ratingIndex, ratingText, rateSession, isDisabled }: Props) {
  const { colors, colorMode } = useTheme();
  const { backgroundCardsColor, mainTextColor, mainTitleColor } = colors;
  const mainColor = useMainColorOn('backgroundCardsColor');
  const width = cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH);
  const { top: marginVertical } = useSafeAreaInsets();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.card, { width, marginVertical, backgroundColor: backgroundCardsColor }]}
      contentContainerStyle={styles.content}
    >
      {isDisabled ? (
        <Text style={[T71, styles.text, { color: mainTextColor }]}>
          {agenda.sessionRatingDisabled}
        </Text>
      ) : null}
      <Text
        role="heading"
        style={[T50_MEDIUM, styles.text, { color: isDisabled ? GREY_500 : mainTitleColor }]}
      >
        {agenda.rateSession}
      </Text>
      <StarButtons
        rating={ratingIndex}
        onRate={(rating) => rateSession({ ratingIndex: rating, ratingText })}
        disabled={isDisabled}
      />
      <InputField
        value={ratingText}
        onChangeText={(text) => rateSession({ ratingIndex, ratingText: text })}
        isDisabled={isDisabled}
        multiline
        maxLength={LONGEST_FEEDBACK}
        placeholder={`${agenda.leaveFeedback}...`}
        inputTextColor={mainTextColor}
        showResetIcon={false}
        autoCorrect
        spellCheck
        autoCapitalize="sentences"
        borderColor={colorMode === 'dark' ? OFF_WHITE_100 : OFF_WHITE_600}
        width="100%"
        inputStyle={{
          backgroundColor: deriveInputBgColor({ colorMode, backgroundColor: backgroundCardsColor }),
        }}
        textInputStyle={styles.feedback}
      />
      <PrimaryAccessibilityButton
        text={agenda.send}
        disabled={isDisabled || (ratingIndex === 0 && ratingText === '')}
        onPress={() => rateSession({ save: true })}
      />
      <VeskPrimaryButton
        text={agenda.cancel}
        pressedDarken
        backgroundColor={backgroundCardsColor}
        borderColor={backgroundCardsColor}
        buttonTextColor={mainColor}
        onPress={() => rateSession({ cancel: true })}
        style={styles.cancel}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    zIndex: 100,
    flexGrow: 0,
    flexShrink: 1, // above a keyboard little room is left
    maxWidth: WIDEST_POPUP,
  },
  content: { gap: 16, padding: 24, paddingBottom: 16 },
  text: { textAlign: 'center' },
  /** With the frame around it the box is 124 high. */
  feedback: { height: 100 },
  cancel: { alignSelf: 'stretch', marginTop: -8 },
});
