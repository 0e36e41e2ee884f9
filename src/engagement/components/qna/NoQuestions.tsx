/*
 * Draws a card that says there are no questions yet, with a link that opens the native screen for
 * sending one. It keeps no state, and leaves the opening to openOnce.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { openOnce } from '@/engagement/components/qna/openOnce';
import { qna } from '@/foundation/texts';
import { BUTTON_TOUCH_AREA_CURRENT, CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { QnaManagerNativeModule } from '@/qnaModule/actions';

/** Invites to ask the first question. */
export function NoQuestions({ style }: { style?: StyleProp<ViewStyle> }) {
  const { backgroundCardsColor: backgroundColor, mainTextColor: color } = useTheme().colors;
  // The link lies on the card and not on the page, so its colour is asked for against the card's
  // background.
  const mainColor = useMainColorOn('backgroundCardsColor');
  // The caller's style comes last and can override the card's height or background. The native
  // method is passed on without being called, so that openOnce decides when it runs.
  return (
    <View style={[styles.card, { backgroundColor }, style]}>
      <Text style={[T71, { color }]}>{qna.emptyFirst}</Text>
      <View style={styles.row}>
        <Text style={[T71, { color }]}>{qna.emptySecond}</Text>
        <PressArea
          hitSlop={BUTTON_TOUCH_AREA_CURRENT}
          onPress={() => openOnce(QnaManagerNativeModule.showSubmitQuestionScreen)}
        >
          <Text style={[T71, styles.link, { color: mainColor }]}>{qna.emptyThird}</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * The height is fixed, and the text is centred in it both ways. The row puts the link beside the
 * words that lead up to it.
 */
const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, height: 112, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 4 },
  link: { textDecorationLine: 'underline' },
});
