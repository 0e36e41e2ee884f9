/*
 * Shows a centred message above a button that calls `tryAgain`. It keeps no state of its own and
 * shows no progress, so whoever draws it decides when to take it away and what stands there during
 * a new attempt.
 */
import { StyleSheet, View } from 'react-native';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { Text } from '@/components/text/Text';
import { qna } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** In place of questions that did not come. */
export const CannotLoad = ({ tryAgain }: { tryAgain: () => void }) => (
  <View style={styles.page}>
    <Text style={[T71, styles.text, { color: useTheme().colors.mainTextColor }]}>
      {qna.cannotLoad}
    </Text>
    <SecondaryAccessibilityButton text={qna.failToastClickable} onPress={tryAgain} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
});
