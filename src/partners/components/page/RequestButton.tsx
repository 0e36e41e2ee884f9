import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { partnersStrings } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import { T60 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  text: string;
  isFilled?: boolean;
  isRequested: boolean;
  isRequesting: boolean;
  request: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Asks a partner for something, once. */
export function RequestButton({
  text,
  isFilled = false,
  isRequested,
  isRequesting,
  request,
  style,
}: Props) {
  const { colors } = useTheme();
  const lineColor = useMainColorOn('backgroundSkinColor');
  if (isRequested) {
    return (
      <PrimaryAccessibilityButton
        text={partnersStrings.requestSent}
        textStyle={[T60, { color: GREY_500 }]}
        icon="check-line-vesk"
        disabled
        style={style}
      />
    );
  }
  return (
    <VeskPrimaryButton
      text={text}
      isLoading={isRequesting}
      wheelSpinner
      pressedDarken={isFilled}
      backgroundColor={isFilled ? colors.mainColor : 'transparent'}
      borderColor={isFilled ? colors.mainColor : lineColor}
      buttonTextColor={isFilled ? colors.buttonTextColor : lineColor}
      onPress={request}
      style={style}
    />
  );
}
