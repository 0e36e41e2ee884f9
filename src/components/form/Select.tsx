import { View } from 'react-native';
import type { FormFieldProps, Option } from '@/components/form/types';
import { ValueField } from '@/components/form/ValueField';
import { ChoicePicker } from '@/components/inputs/ChoicePicker';
import { general } from '@/foundation/texts';

type Props = FormFieldProps<string> & { options: Option[] };

/** One choice of several. */
export const Select = ({
  value = '',
  onChange,
  options,
  isDisabled,
  customContainerStyle,
  ref,
  ...field
}: Props) => (
  <View ref={ref} style={customContainerStyle}>
    <ChoicePicker
      isOptional
      label={field.label || field.placeholder || general.select}
      value={value}
      options={options.map((option) => option.value)}
      isDisabled={isDisabled}
      onChoose={(choice) => onChange?.(choice)}
    >
      <ValueField {...field} isDisabled={isDisabled} value={value} icon="arrow-down-s-line" />
    </ChoicePicker>
  </View>
);
