/*
 * Leads through a poll's questions, with the current index and the votes in the store rather than
 * here. A vote lies at the same position as its question. Each answer writes a new array of votes
 * to the store, from where it comes back into the field. The controller moves the index, or at the
 * last question passes submit to networkValidator.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setCurrentIndex, setVotes } from '@/engagement/actions';
import { ChoicesScaleQuestion } from '@/engagement/components/polls/ChoicesScaleQuestion';
import { FreeTextAnswer } from '@/engagement/components/polls/FreeTextAnswer';
import { PollController } from '@/engagement/components/polls/PollController';
import { Question } from '@/engagement/components/polls/Question';
import { answerTo, currentIndexSelector, votesSelector } from '@/engagement/selectors';
import type { DecoratedPoll } from '@/engagement/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useScreenHeightWithKeyboard } from '@/foundation/hooks/useScreenHeightWithKeyboard';
import { useShake } from '@/foundation/hooks/useShake';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';

/** Milliseconds. */
const SHAKE = 500;

type Props = {
  poll: DecoratedPoll;
  submit: () => void;
  /** The answers were sent, and don't count: they can be sent again. */
  isRefused: boolean;
};

/** Asks one question after the other. Answers are kept until the poll is sent, however long. */
export function VotingWizard({ poll: { questions }, submit, isRefused }: Props) {
  const dispatch = useStoreDispatch();
  const isSubmitting = useStoreSelector((state) => state.polls.isSubmitting);
  // Waits until sending is over, so the buttons don't shake while a new attempt is under way.
  const shake = useShake(isRefused && !isSubmitting, SHAKE);
  const votes = useStoreSelector(votesSelector);
  const { keyboardOpened } = useScreenHeightWithKeyboard();
  const { bottom } = useSafeAreaInsets();
  // It is -1 for a poll without questions. The index then becomes -1 too, finds no question, and
  // nothing is drawn. With a stored index of 4 and three questions, last is 2 and the third one is
  // shown.
  const last = questions.length - 1;
  // The organiser may have taken questions away since.
  const index = Math.min(useStoreSelector(currentIndexSelector), last);
  const question = questions[index];
  if (!question) return null;

  const vote = answerTo(question, votes[index]);
  const isText = question.entryType === 'TEXT';
  // A text that was typed and deleted leaves a vote with an empty text, which counts as no answer.
  // A vote for a choice isn't caught by this, as only an empty string is.
  const isMissing = !vote || vote.text === '';

  function answer(given: { answerId: string | number } | { text: string }) {
    // Copied, because the array belongs to the store and mustn't be changed in place. Optional
    // questions can be skipped, so gaps are normal: with no votes yet and index 2, the new array
    // has length 3 and only its last place filled.
    const changed = [...votes];
    // Replaces the whole vote, so nothing of an earlier answer stays in it.
    changed[index] = { questionId: question.id, ...given };
    dispatch(setVotes(changed));
  }

  // One element for two places: above the question while the keyboard is open, and below the
  // answer otherwise. A question that isn't mandatory can be passed without an answer.
  const controller = (
    <Animated.View style={shake}>
      <PollController
        isFirst={index === 0}
        isLast={index === last}
        isNextDisabled={question.mandatory && isMissing}
        isSubmitting={isSubmitting}
        onPressPrev={() => dispatch(setCurrentIndex(index - 1))}
        onPressNext={() =>
          index === last ? networkValidator(submit) : dispatch(setCurrentIndex(index + 1))
        }
      />
    </Animated.View>
  );
  // The key gives each question a new answer field. Without it, two text questions in a row would
  // share one input, along with its focus and scroll position.
  return (
    <View style={[styles.page, { paddingBottom: bottom + VERTICAL_MARGIN_CURRENT }]}>
      {keyboardOpened ? controller : null}
      <Question
        currentIndex={index}
        numberOfQuestions={questions.length}
        question={question.text}
        mandatory={question.mandatory}
      />
      <View key={question.id} style={styles.answer}>
        {isText ? (
          <FreeTextAnswer answer={vote} onChoiceSelected={(text) => answer({ text })} />
        ) : (
          <ChoicesScaleQuestion
            choices={question.choices}
            selectedChoice={vote}
            onChoiceSelected={({ id }) => answer({ answerId: id })}
          />
        )}
      </View>
      {keyboardOpened ? null : controller}
    </View>
  );
}

/**
 * The answer takes the free height, which keeps the controller at the bottom while the keyboard is
 * closed.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: VERTICAL_MARGIN_CURRENT,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  answer: { flex: 1 },
});
