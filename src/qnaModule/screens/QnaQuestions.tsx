/*
 * Shows a session's questions as a list under two tabs, by votes or by time, with a button for
 * asking one at the foot. The chosen tab is local state and sets the order that the selector
 * returns, while useQuestions gives the loading state and the refresh that pulling and retrying
 * share. The exported component calls its closing report outside the error boundary, so an error
 * while the list renders is caught below that hook.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { TabSelectorVesk } from '@/components/lists/TabSelectorVesk';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { FooterBar } from '@/components/screen/FooterBar';
import { AskButton } from '@/engagement/embeds/AskButton';
import { QnAQuestion } from '@/engagement/embeds/QnAQuestion';
import { QnaToasts } from '@/engagement/embeds/QnaToasts';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, qna } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { RecyclingList } from '@/platform/recyclingList';
import { useClosingReport, useQuestions } from '@/qnaModule/components/useQuestions';
import {
  getListedQuestions,
  notes,
  type QuestionOrder,
  toQuestionRecord,
} from '@/qnaModule/selectors';
import type { ListedQuestion } from '@/qnaModule/slices/questions';

const tabs: { type: QuestionOrder; name: string }[] = [
  { type: 'votes', name: qna.byVotes },
  { type: 'time', name: qna.byTime },
];

/** Points. */
const COMMON_CARD = 144;

/**
 * Ids stay the same when a vote changes a question, so its row is still known as the same one.
 */
const keyOf = ({ id }: ListedQuestion) => id;

/**
 * Stands outside the component so that the list gets the same function on each render. The record
 * is cached by question object, so an unchanged question passes on the same record too. It reads
 * styles, declared further down, and so must not be called while the module is still loading.
 */
const renderQuestion = ({ item }: { item: ListedQuestion }) => (
  <QnAQuestion
    key={item.id}
    question={toQuestionRecord(item)}
    note={notes[item.status]}
    style={styles.card}
  />
);

/**
 * The order is also the list's key: another tab mounts a new list instead of reordering the old
 * one. What loading came to is shown only while there are no questions, so a refresh that fails
 * over a filled list brings up no retry notice here.
 */
function Questions() {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const [order, setOrder] = useState<QuestionOrder>('votes');
  const { state, refresh } = useQuestions();
  // The selector returns the same array until the questions or the order change. By votes it sorts
  // by standing: of two questions that came with 5 and 4 votes, the second stays second even when
  // votes lift it to 6, until the next full refresh.
  const questions = useStoreSelector((store) => getListedQuestions(store, order));
  return (
    <View style={styles.page}>
      <TabSelectorVesk tabs={tabs} selectedType={order} onTabPressed={setOrder} />
      <RecyclingList
        key={order}
        followsStart
        data={questions}
        keyExtractor={keyOf}
        renderItem={renderQuestion}
        estimatedItemSize={COMMON_CARD}
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        ListEmptyComponent={
          state === 'failed' ? (
            <RetryNotice title={qna.cannotLoad} onRetry={refresh} />
          ) : (
            <QnAQuestion
              placeholder={state === 'loading'}
              noQuestions={state === 'here'}
              style={styles.card}
            />
          )
        }
        contentContainerStyle={styles.list}
      />
      <FooterBar style={{ backgroundColor }}>
        <AskButton style={styles.ask} />
      </FooterBar>
      <QnaToasts />
    </View>
  );
}

/** All questions of a session. */
export function QnaQuestions() {
  useClosingReport();
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <Questions />
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: 16 },
  card: { marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT, marginVertical: 4 },
  ask: { minWidth: 180 },
});
