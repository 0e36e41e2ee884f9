import { View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import type { FormFieldProps } from '@/components/form/types';
import { Text } from '@/components/text/Text';
import { GREY_500 } from '@/foundation/theme/colors';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Pick<
  FormFieldProps<boolean>,
  'value' | 'onChange' | 'label' | 'isDisabled' | 'textColor' | 'inputStyle' | 'ref'
> & {
  size?: number;
  /** Of a ticked box. */
  mainColor?: string;
  isLoading?: boolean;
};

export function Checkbox({
  value = false,
  onChange,
  label,
  isDisabled = false,
  size = 18,
  textColor,
  mainColor,
  isLoading = false,
  inputStyle,
  ref,
}: Props) {
  const { colors } = useTheme();
  const color = textColor ?? colors.mainTextColor;
  const emptyColor = isDisabled ? GREY_500 : color;

  return (
    <View ref={ref} style={[{ alignItems: 'flex-start' }, inputStyle]}>
      <TertiaryButtonVesk
        role="checkbox"
        aria-label={label}
        aria-checked={value}
        name={value ? 'checkbox-fill-vesk' : 'checkbox-blank-line-vesk'}
        size={size}
        buttonTextColor={value ? (mainColor ?? color) : emptyColor}
        isLoading={isLoading}
        disabled={isDisabled}
        marginLeft={0}
        onPress={() => onChange?.(!value)}
      >
        {label ? <Text style={[T71, { color, marginLeft: 6, flexShrink: 1 }]}>{label}</Text> : null}
      </TertiaryButtonVesk>
    </View>
  );
}
