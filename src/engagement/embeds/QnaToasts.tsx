/*
 * Turns the module's reports on a submitted question into toasts laid over a page. Mounting
 * subscribes first and then starts the polling for posted questions; unmounting ends both. Each
 * report replaces the last one in the state, and its toastType picks a look from the table. The
 * toast hides itself through setToastState, which leaves type and count as they were.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QnaToast, type QnaToastProps } from '@/engagement/components/qna/QnaToast';
import { qna } from '@/foundation/texts';
import {
  INDICATOR_COLOR_CURRENT,
  SUCCESS_GREEN,
  TARVOMAIN_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { QnaManagerNativeModule, qnaManagerEvents } from '@/qnaModule/actions';

type Look = Omit<QnaToastProps, 'textColor' | 'setToastState'>;

const sides = { left: 24, right: 24 };
const top = { ...sides, top: 16 };

/** What is said of a question that the person has asked. */
const toasts: Record<string, Look | undefined> = {
  sent: {
    text: qna.sentToast,
    leftIcon: 'checkbox-circle-line-vesk',
    backgroundColor: TARVOMAIN_COLOR_CURRENT,
    position: { ...sides, bottom: 120 },
  },
  failed: {
    text: qna.failToast,
    clickableText: qna.failToastClickable,
    clickableTextAction: QnaManagerNativeModule.showSubmitQuestionScreen,
    buttonIcon: 'close-line-vesk',
    backgroundColor: INDICATOR_COLOR_CURRENT,
    position: top,
  },
  posted: {
    text: qna.postedToast,
    buttonIcon: 'close-line-vesk',
    backgroundColor: SUCCESS_GREEN,
    position: top,
  },
};

/** Over a page: what becomes of the person's questions while the page is there. */
export function QnaToasts() {
  // count serves as the toast's key: two 'posted' reports in a row give 1 and 2, so the second
  // mounts a new toast with its full time.
  const [{ toastType, count, hidden }, setState] = useState({
    toastType: '',
    count: 0,
    hidden: true,
  });
  // The effect in QnaToast depends on this function; a new one at each render would start the fade
  // again.
  const setToastState = useCallback(
    (change: { hidden: boolean }) => setState((last) => ({ ...last, ...change })),
    [],
  );

  useEffect(() => {
    const reports = qnaManagerEvents.addListener('SUBMIT_QUESTION_STATE_UPDATE', (report) =>
      setState((last) => ({ ...report, count: last.count + 1, hidden: false })),
    );
    QnaManagerNativeModule.startPollingPostedQuestions();
    return () => {
      reports.remove();
      QnaManagerNativeModule.stopPolling();
    };
  }, []);

  // A type without an entry, such as the '' at the start, shows nothing.
  const toast = hidden ? undefined : toasts[toastType];
  return (
    <View aria-live="polite" style={styles.page}>
      {toast ? (
        <QnaToast key={count} {...toast} textColor="#fff" setToastState={setToastState} />
      ) : null}
    </View>
  );
}

/**
 * box-none lets presses through to the page everywhere but on the toast itself.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 200, pointerEvents: 'box-none' },
});
