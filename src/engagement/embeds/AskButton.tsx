import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { openOnce } from '@/engagement/components/qna/openOnce';
import { qna } from '@/foundation/texts';
import { QnaManagerNativeModule } from '@/qnaModule/actions';

/** Leads to where a question is written. */
export const AskButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <PrimaryAccessibilityButton
    icon="question-line-vesk"
    text={qna.askAQuestion}
    onPress={() => openOnce(QnaManagerNativeModule.showSubmitQuestionScreen)}
    style={style}
  />
);
