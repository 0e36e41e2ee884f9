/*
 * Lets somebody write a question for the session in the store and send it. The draft lives in the
 * store under the session's id, not in the form: each change is dispatched and comes back through
 * the selector as the field's new value. Sending dispatches the session and leaves the screen at
 * once, so the outcome has to be read from the store, where a failed draft brings its error
 * message back into the form.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { InputField } from '@/components/inputs/InputField';
import { OnOffSwitch } from '@/components/inputs/OnOffSwitch';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, qna } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T71, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { useClosingReport } from '@/qnaModule/components/useQuestions';
import { keepQuestionDraft, submitQuestion } from '@/qnaModule/services/ask';
import type { QuestionDraft } from '@/qnaModule/slices/questionDrafts';
import type { QnaSession } from '@/qnaModule/slices/questions';

/** Characters. */
const LONGEST = 500;

/**
 * Applied outside the selector, which thus gives a plain `undefined` for a session without a
 * draft.
 */
const NOTHING: QuestionDraft = { text: '', anonymous: false };

function QuestionForm({ session, close }: { session: QnaSession; close: () => void }) {
  const dispatch = useStoreDispatch();
  const { mainTextColor: color } = useTheme().colors;
  const { sessionId, moderated, allowAnonymous } = session;
  const draft = useStoreSelector((state) => state.questionDrafts.drafts[sessionId]) ?? NOTHING;
  // One flag for all sessions: while any question is on its way, the field, the switch and the
  // button are locked here too.
  const isSending = useStoreSelector((state) => state.questionDrafts.isSending);
  const { text, anonymous, hasFailed } = draft;
  // Hands on a whole draft, as each change names only one part: with "Why?" kept as anonymous,
  // typing "Why now?" gives that text and still `anonymous: true`. `hasFailed` is left out on
  // purpose of the spread, so the new draft carries no old error.
  const keep = (change: Partial<QuestionDraft>) =>
    dispatch(keepQuestionDraft(sessionId, { text, anonymous, ...change }));

  function send() {
    // Only the session is passed, so the text must already be in the store; `keep` has put it
    // there at each change. The button stays disabled for a text of mere spaces.
    dispatch(submitQuestion(session)); // the page behind says what becomes of it
    close();
  }
  return (
    <>
      <InputField
        autoFocus
        multiline
        minHeight={132}
        maxLength={LONGEST}
        hasBottomCounter
        showResetIcon={false}
        value={text}
        onChangeText={(typed) => keep({ text: typed })}
        isDisabled={isSending}
        placeholder={qna.questionHint}
        errorMessage={hasFailed ? qna.notSent : undefined}
        isError={hasFailed}
        autoCorrect
        spellCheck
        autoCapitalize="sentences"
        width="100%"
      />
      {allowAnonymous ? (
        <View style={styles.row}>
          <Text style={[T71, styles.label, { color }]}>{qna.askAnonymously}</Text>
          <OnOffSwitch
            aria-label={qna.askAnonymously}
            isOn={anonymous}
            onChange={(isOn) => keep({ anonymous: isOn })}
            disabled={isSending}
          />
        </View>
      ) : null}
      <PrimaryAccessibilityButton
        text={qna.send}
        onPress={send}
        isLoading={isSending}
        disabled={isSending || !text.trim()}
      />
      {moderated ? <Text style={[T81, styles.note, { color }]}>{qna.isModerated}</Text> : null}
    </>
  );
}

/** Where a question to the stage is written. */
export function AskQuestion({ navigation }: OfScreen) {
  // Counts this screen among the module's open ones, so that `qnaClosed` is told only when the
  // last of them goes.
  useClosingReport();
  // The keyboard is measured from the top of the screen, but this page begins below the header;
  // without the offset the padding would fall short by the header's height.
  const headerHeight = useHeaderHeight();
  // Without a session there is nothing to ask about, and the page stays empty.
  const session = useStoreSelector((state) => state.questions.session);
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={headerHeight}
        style={styles.page}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          {session ? <QuestionForm session={session} close={navigation.goBack} /> : null}
        </ScrollView>
      </KeyboardAvoidingView>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: 24, padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
  note: { textAlign: 'center' },
});
