/*
 * Shows one question, picked from the store by the id in the route. `useQuestions` refreshes the
 * store whenever the screen comes to the front, and the selector then draws the question anew. Its
 * loading state matters only while the question isn't in the store.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { QnAQuestion } from '@/engagement/embeds/QnAQuestion';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, qna } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { SystemButtons } from '@/platform/systemButtons';
import { useClosingReport, useQuestions } from '@/qnaModule/components/useQuestions';
import { notes, toQuestionRecord } from '@/qnaModule/selectors';

function Question({ questionId }: { questionId: string }) {
  const color = useTheme().colors.mainTextColor;
  const { state, refresh } = useQuestions();
  // Gives `undefined` for an id that isn't in the list, which leads on to the three cases below.
  const question = useStoreSelector(({ questions }) =>
    questions.questions.find(({ id }) => id === questionId),
  );
  // Comes before the checks of `state`, so a question already in the store shows at once and stays
  // when a refresh fails.
  if (question) {
    return (
      <QnAQuestion isWhole question={toQuestionRecord(question)} note={notes[question.status]} />
    );
  }
  if (state === 'loading') return <QnAQuestion placeholder />;
  if (state === 'failed') return <RetryNotice title={qna.cannotLoad} onRetry={refresh} />;
  // Reached only after a refresh that succeeded without bringing this id; any earlier, the
  // question might still arrive.
  return <Text style={[T71, styles.gone, { color }]}>{qna.isGone}</Text>;
}

/** One question, with every word of it. */
export function QnaQuestion({ route }: OfRoute<'QnaQuestion'>) {
  // Stands in the screen itself, so it counts the screen whatever `Question` shows.
  useClosingReport();
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <ScrollView contentContainerStyle={styles.page}>
        <Question questionId={route.params.questionId} />
        <SystemButtons />
      </ScrollView>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  gone: { textAlign: 'center', padding: 32 },
});
