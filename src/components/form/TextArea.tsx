import { TextInput, type TextInputProps } from '@/components/form/TextInput';

/** For a few sentences. */
export const TextArea = (field: TextInputProps) => (
  <TextInput {...field} maxLength={400} multiline hasBottomCounter />
);
