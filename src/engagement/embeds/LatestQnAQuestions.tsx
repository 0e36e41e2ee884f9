/*
 * Shows a session's latest questions as a row of cards that scrolls sideways, and keeps them up to
 * date. The hook fetches them through the native module. WithPoller is given that fetch with a
 * pause of a minute, and the module's events trigger it in between, on 'qnaClosed' and on a
 * 'posted' question. The loading state belongs to the parent; while the list is empty, it decides
 * between a placeholder and the notice that there are no questions.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { WithPoller } from '@/components/screen/WithPoller';
import { Text } from '@/components/text/Text';
import { openOnce } from '@/engagement/components/qna/openOnce';
import { QnAQuestion } from '@/engagement/embeds/QnAQuestion';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { qna } from '@/foundation/texts';
import {
  CARD_CONTENT_WIDTH_IN_PERCENT,
  cardContentWidthCurrent,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { QnaManagerNativeModule, qnaManagerEvents } from '@/qnaModule/actions';
import type { QnaQuestionRecord } from '@/qnaModule/types';

/**
 * The most that is asked for. Records without text are dropped afterwards, so fewer cards can
 * appear.
 */
const HOW_MANY = 3;
/** Milliseconds. */
const PAUSE = 60_000;

/**
 * The code here only ever sets isLoading to false, so the parent has to start with true for the
 * placeholder to show.
 */
type Props = { isLoading: boolean; setIsLoading: (isLoading: boolean) => void };

/** The latest questions of the session that the module was started for. */
function useLatestQuestions(setIsLoading: Props['setIsLoading']) {
  const navigation = useScreenNavigation();
  const [questions, setQuestions] = useState<QnaQuestionRecord[]>([]);
  const failures = useRef(0);
  // The number of the latest request. With two under way, the answer to number 1 finds 2 here and
  // leaves the list alone.
  const asked = useRef(0);

  const fetchLatest = useCallback(
    () =>
      new Promise<void>((resolve) => {
        asked.current += 1;
        const turn = asked.current;
        // A first failure keeps the placeholder up for another try; from the second on loading
        // ends, and an empty list then reads as no questions. The promise resolves here too, so
        // callers have no rejection to handle.
        const onFailure = () => {
          failures.current += 1;
          if (failures.current > 1) setIsLoading(false);
          resolve();
        };
        QnaManagerNativeModule.getQuestionsByCreatedTime(HOW_MANY, onFailure, (answer) => {
          // Asked for anew meanwhile: what comes next knows more.
          if (turn === asked.current) setQuestions(answer.filter(({ text }) => text));
          setIsLoading(false);
          resolve();
        });
      }),
    [setIsLoading],
  );

  useEffect(() => {
    // A page below others asks when it comes back to the front.
    const askNow = () => navigation.isFocused() && fetchLatest();
    const reports = [
      qnaManagerEvents.addListener('QNA_STATE_UPDATE', ({ qnaEventType }) => {
        if (qnaEventType === 'qnaClosed') askNow();
      }),
      qnaManagerEvents.addListener('SUBMIT_QUESTION_STATE_UPDATE', ({ toastType }) => {
        if (toastType === 'posted') askNow();
      }),
    ];
    // Without this the listeners would go on calling askNow for a page that is gone.
    return () => {
      for (const report of reports) report.remove();
    };
  }, [navigation, fetchLatest]);

  return { questions, fetchLatest };
}

/** What was asked last in a session, and the way to all questions. */
export function LatestQnAQuestions({ isLoading, setIsLoading }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { questions, fetchLatest } = useLatestQuestions(setIsLoading);
  const { SCREEN_WIDTH } = useOrientationChange();
  // An empty list counts as alone too, so the placeholder or the notice gets the same width as a
  // single card. From two on, each card takes a fixed share of the screen's width.
  const isAlone = questions.length < 2;
  const width = isAlone
    ? cardContentWidthCurrent(SCREEN_WIDTH)
    : CARD_CONTENT_WIDTH_IN_PERCENT * SCREEN_WIDTH;

  return (
    <WithPoller apiCall={fetchLatest} delay={PAUSE} leading>
      <View style={styles.section}>
        <Text role="heading" style={[T60, styles.inset, { color: mainTitleColor }]}>
          {qna.qna}
        </Text>
        <View style={[styles.head, styles.inset]}>
          <Text style={[T71, { color: mainTextColor }]}>{qna.latestQuestions}</Text>
          <LinkVesk
            text={qna.viewAll}
            onPress={() => openOnce(QnaManagerNativeModule.showQnaScreen)}
            style={styles.all}
          />
        </View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.cards, styles.inset]}
        >
          {questions.length === 0 ? (
            <QnAQuestion
              placeholder={isLoading}
              noQuestions={!isLoading}
              style={[isLoading && styles.card, { width }]}
            />
          ) : null}
          {questions.map((question) => (
            <QnAQuestion key={question.id} question={question} style={[styles.card, { width }]} />
          ))}
        </ScrollView>
      </View>
    </WithPoller>
  );
}

/**
 * The fixed height keeps the cards level whatever the length of their text. The notice that there
 * are no questions is drawn without it.
 */
const styles = StyleSheet.create({
  section: { marginBottom: VERTICAL_MARGIN_CURRENT },
  inset: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  all: { marginRight: -8 }, // its words end where the cards do
  cards: { gap: 8, paddingTop: 8 },
  card: { height: 163 },
});
