/*
 * Draws a question and below it the answers, as texts or as bars. The same component serves the
 * list, where the answers are cut short and a link tells how many more there are, and the full
 * page, where all are shown and the link is gone. shorten supplies both numbers, and the limit
 * goes on to whichever component draws the answers.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { ChoicesScaleResult } from '@/engagement/components/polls/ChoicesScaleResult';
import { Question } from '@/engagement/components/polls/Question';
import { TextResult } from '@/engagement/components/polls/TextResult';
import { type QuestionWithResult, shorten } from '@/engagement/pollResults';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { errors, polls } from '@/foundation/texts';
import { PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import {
  BUTTON_TOUCH_AREA_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** From 0. */
  index: number;
  /**
   * Holds the question's own fields and its results together. A missing text is shown as empty,
   * and a missing mandatory counts as false.
   */
  questionWithResult: QuestionWithResult;
  /** All answers, on a page of their own. */
  isFull?: boolean;
};

/** One question with its answers. Among others it shows the first few. */
export function QuestionResult({ index, questionWithResult, isFull = false }: Props) {
  const { backgroundSkinColor, mainTextColor } = useTheme().colors;
  const navigation = useAppNavigation();
  const { text = '', mandatory = false, entryType } = questionWithResult;
  const { shown, more } = shorten(questionWithResult);
  // slice takes Infinity as "to the end", so the components for the answers need no special case
  // for the full page.
  const limit = isFull ? Number.POSITIVE_INFINITY : shown;
  // Every type other than TEXT is drawn as bars.
  const Answers = entryType === 'TEXT' ? TextResult : ChoicesScaleResult;
  // Each question has a boundary of its own. The link hands on the index alone, so the page it
  // opens has to count the questions in the same order as here.
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <View style={[styles.block, { backgroundColor: backgroundSkinColor }]}>
        <Question currentIndex={index} question={text} mandatory={mandatory} showCounter={false} />
        <Answers questionWithResult={questionWithResult} limit={limit} isFull={isFull} />
        {isFull || more === 0 ? null : (
          <PressArea
            hitSlop={BUTTON_TOUCH_AREA_CURRENT}
            onPress={() => navigation.navigate('PollResult', { index })}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text style={[T71, styles.linkText, { color: mainTextColor }]}>
              {`${polls.showAll} (${more} ${polls.more})`}
            </Text>
          </PressArea>
        )}
      </View>
    </ErrorBoundaryWithNavigation>
  );
}

/**
 * The margin below a block lets the list's background through, and that is what separates one
 * question from the next.
 */
const styles = StyleSheet.create({
  block: {
    gap: VERTICAL_MARGIN_CURRENT,
    marginBottom: 8,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingVertical: 1.5 * VERTICAL_MARGIN_CURRENT,
  },
  link: { alignSelf: 'center', borderRadius: 4 },
  pressed: { backgroundColor: PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT },
  linkText: { textDecorationLine: 'underline' },
});
