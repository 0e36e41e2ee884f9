/*
 * Draws one question as a card: author, text, time and votes, with a thumb that toggles the
 * person's own vote. Count and state of the vote come from useVote, which changes them before the
 * server answers, so the card shows those and not the record's. A card that isn't whole opens the
 * question by its id through the native module. A note takes the place of both the votes and the
 * thumb.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { openOnce } from '@/engagement/components/qna/openOnce';
import { QuestionAuthor } from '@/engagement/components/qna/QuestionAuthor';
import { useVote } from '@/engagement/components/qna/useVote';
import { qna } from '@/foundation/texts';
import { chosen, spoken } from '@/foundation/texts/spoken';
import { GREY_500 } from '@/foundation/theme/colors';
import {
  BUTTON_TOUCH_AREA_CURRENT_2X,
  CARD_BORDER_CURRENT,
  ICON_SMALL_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T71, T81 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { useToday } from '@/foundation/time/messageTimes';
import { QnaManagerNativeModule } from '@/qnaModule/actions';
import type { QnaQuestionRecord } from '@/qnaModule/types';

type Props = {
  question: QnaQuestionRecord;
  /** Shows all of a long question. There is nothing more to open then. */
  isWhole?: boolean;
  /** Nobody can vote yet: this says why. */
  note?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Nothing for 0 votes, then " • 1 vote" and " • 2 votes": the s comes from 2 up.
 */
const votesText = (count: number) =>
  count > 0 ? ` • ${count} ${qna.vote}${count > 1 ? 's' : ''}` : '';

export function QuestionCard({ question, isWhole = false, note, style }: Props) {
  useToday();
  const { backgroundCardsColor: backgroundColor, mainTextColor } = useTheme().colors;
  const mainColor = useMainColorOn('backgroundCardsColor');
  const { voteCount, voted, toggle } = useVote(question);
  const { id, text, created } = question;
  // Shared by both frames below: a plain view for the whole question, whose text can be selected,
  // and a press area for the one cut to three lines.
  const content = (
    <>
      <QuestionAuthor question={question} />
      <Text
        selectable={isWhole}
        numberOfLines={isWhole ? undefined : 3}
        style={[T71, styles.text, { color: mainTextColor }]}
      >
        {text}
      </Text>
      <Text numberOfLines={1} style={[T81, styles.bottom]}>
        {created}
        {note ? ` • ${note}` : votesText(voteCount)}
      </Text>
    </>
  );
  // The thumb is a sibling of the press area and lies over it, so that a press on it votes and
  // doesn't open the question as well.
  return (
    <View style={[styles.card, { backgroundColor }, style]}>
      {isWhole ? (
        <View style={styles.content}>{content}</View>
      ) : (
        <PressArea
          onPress={() => openOnce(() => QnaManagerNativeModule.showQnaQuestion(id))}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
        >
          {content}
        </PressArea>
      )}
      {note ? null : (
        <PressArea
          aria-label={`${spoken.vote}: ${text}`}
          {...chosen(voted)}
          hitSlop={BUTTON_TOUCH_AREA_CURRENT_2X}
          onPress={toggle}
          style={styles.vote}
        >
          <CustomIcon
            name={voted ? 'thumb-up-fill-vesk' : 'thumb-up-line-vesk'}
            size={ICON_SMALL_SIZE_CURRENT}
            color={mainColor}
          />
        </PressArea>
      )}
    </View>
  );
}

const PADDING = 16;
const GAP = 8;

/**
 * The text leaves the icon's width and 12 more free at its right for the thumb, which is placed
 * absolutely, 16 + 40 + 8 = 64 from the top. The auto margin pushes the last line to the foot of a
 * card that is given a fixed height.
 */
const styles = StyleSheet.create({
  card: CARD_BORDER_CURRENT,
  content: { flexGrow: 1, gap: GAP, padding: PADDING },
  pressed: { opacity: 0.5 },
  text: { marginRight: ICON_SMALL_SIZE_CURRENT + 12 },
  bottom: { marginTop: 'auto', color: GREY_500 },
  /** Beside the first line of the question. */
  vote: { position: 'absolute', top: PADDING + 40 + GAP, right: PADDING },
});
