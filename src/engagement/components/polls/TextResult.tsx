/*
 * Lists written answers one below the other, each in a disabled input field that grows with its
 * text. The limit cuts the list, and an empty list draws no fields.
 */
import { StyleSheet, View } from 'react-native';
import { InputField } from '@/components/inputs/InputField';
import type { QuestionWithResult } from '@/engagement/pollResults';
import { GREY_500, OFF_WHITE_100, OFF_WHITE_600 } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { questionWithResult: QuestionWithResult; limit: number };

/** What people wrote. */
export function TextResult({ questionWithResult, limit }: Props) {
  const { colors, colorMode } = useTheme();
  // Worked out once, as all fields share it. It depends on the colour mode and on the skin colour,
  // which QuestionResult puts behind the fields.
  const backgroundColor = deriveInputBgColor({
    colorMode,
    backgroundColor: colors.backgroundSkinColor,
  });
  // The position can serve as key because the fields can't be edited and take their text from
  // value, so nothing typed could end up in the wrong one.
  return (
    <View style={styles.list}>
      {questionWithResult.textResults.slice(0, limit).map((text, index) => (
        <InputField
          // biome-ignore lint/suspicious/noArrayIndexKey: two may write the same
          key={index}
          value={text}
          isDisabled
          multiline
          minHeight={42}
          showResetIcon={false}
          inputTextColor={GREY_500}
          borderColor={colorMode === 'dark' ? OFF_WHITE_100 : OFF_WHITE_600}
          width="100%"
          inputStyle={{ backgroundColor }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 8 } });
