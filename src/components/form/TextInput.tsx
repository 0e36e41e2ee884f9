import { InputField, type InputFieldProps } from '@/components/inputs/InputField';

export type TextInputProps = Omit<InputFieldProps, 'onChange' | 'onChangeText'> & {
  onChange?: (text: string) => void;
  textColor?: string;
};

export const TextInput = ({
  onChange,
  textColor,
  showResetIcon = false,
  ...field
}: TextInputProps) => (
  <InputField
    {...field}
    onChangeText={onChange}
    inputTextColor={textColor}
    showResetIcon={showResetIcon}
  />
);
